/*
 * Tests the bill cards through the rendered app: customers press buttons, and the checks read the
 * route, the opened links, the alerts and the journal of requests. Server answers are bent by
 * faults, which can drop fields, replace a body or set a status. Late answers are made by holding
 * requests and letting them through after the customer has moved on. Checks that something did not
 * happen first wait for the app to settle.
 */
import { API_ROUTES } from "@quarvel/core/config/routes";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import {
  holdRequests,
  renderBuilderCard,
  renderScreen,
  type Situation,
  untilQuiet,
} from "@quarvel/testing/screens";
import { expect, it } from "vitest";

/**
 * The situation is spread last, so it can override the customer or the params.
 */
const cardsOf = (customer: string, situation?: Situation, accountNumber?: string) =>
  renderScreen("MyQuarvelRnBillAndPaymentUnified", { customer, params: { accountNumber }, ...situation });

it.each([
  { press: /^Make a payment/, opens: "makePayment", asks: "oneClickPayment" },
  { press: /^AutoPay/, opens: "manageAutoPay", asks: "manageAutoPayData" },
  { press: /^Bill history/, opens: "billHistoryPage", asks: "billHistory" },
  { press: /^Manage payment methods/, opens: "selectPaymentMethodPage", asks: "getPaymentMethods" },
] as const)("$opens opens for the account that the page shows", async ({ press, opens, asks }) => {
  const app = await cardsOf("jane", {}, "318820417");
  await app.getByRole("button", { name: press }).click();
  await expect.poll(() => app.route()?.name).toBe(opens);
  // The first request must carry the number somewhere in its query; the parameter's name is left
  // open, since it is not checked.
  const [request] = await app.journal(API_ROUTES.PAYMENTS[asks]);
  expect(Object.values(request?.query ?? {})).toContain("318820417");
});

it("offers both buttons, and pays for the account that the page is about, when the card tells only an amount", async () => {
  const told = ["accountNumber", "serviceName", "ctas", "billAndPaymentStatus", "adb_reporting"];
  // With these fields dropped, the card no longer names its account, so the number must come from
  // the page, and without ctas both buttons must come from SummaryCard's own defaults.
  const app = await cardsOf("jane", { faults: [{ route: "GET */cards", without: told }] }, "318820417");
  await expect.element(app.getByText("$80.00").first()).toBeVisible();
  await expect.element(app.getByRole("button", { name: "See bill details" })).toBeVisible();
  await app.getByRole("button", { name: "Make a payment" }).click();
  await expect
    .poll(() => app.route())
    .toMatchObject({ name: "makePayment", params: { accountNumber: "318820417" } });
});

/**
 * Goes into each case below, though only the last one presses AutoPay.
 */
const SITE_HAS_AUTOPAY = {
  route: `GET ${API_ROUTES.PAYMENTS.manageAutoPayData}`,
  body: { hasSystemAndDivisionId: false },
};

// Each case takes away fields that could name a way and expects the next best address. In the
// first, the details have neither url nor nativeFlowId, so the address that SummaryCard builds
// with selectedAcct must open.
it.each([
  { press: "See bill details", without: ["url", "nativeFlowId"], opens: "mybillingcenter?selectedAcct=" },
  { press: /^Bill history/, without: ["viewBillCTA"], opens: "/acctmgmt/passthrough/history" },
  {
    press: /^Bill history/,
    without: ["viewBillCTA", "viewAndDownloadBills"],
    opens: "/acctmgmt/billing/mybillingcenter",
  },
  { press: /^Bill history/, without: ["url"], opens: "/acctmgmt/billing/mybillingcenter" },
  // It is on: whoever wants to end it must get there.
  { press: /^AutoPay/, without: ["autoPayCTA"], opens: "/acctmgmt/billing/mybillingcenter" },
])("$press leads to the site where the card lacks $without", async ({ press, without, opens }) => {
  const app = await cardsOf("jane", {
    flags: { SVC_BP_SHOW_BILLING_HISTORY: false },
    faults: [{ route: "GET */cards", without }, SITE_HAS_AUTOPAY],
  });
  await app.getByRole("button", { name: press }).click();
  // Looks at the latest opened link and only for a part of it, so the host and the account number
  // do not matter.
  await expect.poll(() => app.links().at(-1)?.url).toContain(opens);
});

it("home leads to the payment of another account's bill that it names", async () => {
  const app = await renderBuilderCard("HOME_BILL_AND_PAYMENT_SUMMARY_CARD", { customer: "jane" });
  await app.getByRole("link", { name: "Internet, 1418 Alder Lane" }).click();
  await expect.element(app.getByRole("button", { name: "Swipe to pay $80.00" })).toBeVisible();
});

it("a payment that cannot be opened says so and can be tried again", async () => {
  const app = await renderBuilderCard("HOME_BILL_AND_PAYMENT_SUMMARY_CARD", { customer: "jane" });
  // The fault counts for one request: the first press fails with an alert, the second gets the
  // normal answer and opens the payment.
  await app.haveFaults({ route: `GET ${API_ROUTES.PAYMENTS.oneClickPayment}`, status: 404, times: 1 });
  await app.getByRole("button", { name: "Make a payment" }).click();
  await expect.element(app.getByRole("alert")).toBeVisible();
  await app.getByRole("button", { name: "Make a payment" }).click();
  await expect.poll(() => app.route()?.name).toBe("makePayment");
});

it.each([
  { press: /^AutoPay/, asks: "manageAutoPayData" },
  { press: /^Bill history/, asks: "billHistory" },
  { press: /^Manage payment methods/, asks: "getPaymentMethods" },
  { press: /^Payment history/, asks: "paymentHistory" },
] as const)("does not lay $asks over a payment that was opened while it loaded", async ({ press, asks }) => {
  const app = await cardsOf("jane");
  // The hold must be in place before the press, or the answer could arrive before the payment is
  // opened.
  const letThrough = holdRequests(API_ROUTES.PAYMENTS[asks]);
  await app.getByRole("button", { name: press }).click();
  await app.getByRole("button", { name: "Make a payment" }).click();
  await app.getByRole("button", { name: /Everyday card/ }).click();
  await expect.poll(() => app.route()?.name).toBe("selectPaymentMethodPage");
  // Remembers the whole route, params included, so that a late page of the same name would be
  // noticed too.
  const choosing = app.route();
  letThrough();
  // Waits for the held request to be logged and then for quiet. Comparing at once could pass
  // before a late navigation had its chance.
  await expect.poll(() => app.journal(API_ROUTES.PAYMENTS[asks])).not.toEqual([]);
  await untilQuiet();
  expect(app.route()).toEqual(choosing);
});

// The empty case is a normal answer that comes late, the other a late failure. Neither may move
// the customer or raise an alert.
it.each([{}, { status: 404 }])(
  "leaves whoever has gone on where they are when their payment comes late with %o",
  async (fault) => {
    const { oneClickPayment } = API_ROUTES.PAYMENTS;
    const app = await cardsOf("jane", { faults: [{ route: `GET ${oneClickPayment}`, ...fault }] });
    const letThrough = holdRequests(oneClickPayment);
    const button = app.getByRole("button", { name: "Make a payment" });
    await button.click();
    // Shows that the payment is still loading when the customer goes elsewhere.
    await expect.element(button).toHaveAttribute("aria-busy", "true");
    rootNavigation.navigate("MoreTabSettings");
    letThrough();
    await expect.poll(() => app.journal(oneClickPayment)).not.toEqual([]);
    await untilQuiet();
    expect(app.route().name).toBe("MoreTabSettings");
    expect(app.getByRole("alert").query()).toBeNull();
  },
);

it("offers no payment, no details and no history before the first bill", async () => {
  const app = await cardsOf("nell");
  await expect.element(app.getByText(/There's nothing to pay/)).toBeVisible();
  await expect.element(app.getByRole("button", { name: "Payment history" })).toBeVisible();
  // Absence is checked only after two things of the loaded page are visible; on an empty page it
  // would hold for no reason.
  expect(
    app.getByRole("button", { name: /Make a payment|See bill details|Bill history/ }).elements(),
  ).toEqual([]);
});

it.each([
  { status: 403, why: "This isn't possible with your user ID. If it should be, call us." },
  // Nobody has seen it before it changed.
  { status: 410, why: "" },
])("says, where the customer is, why a page refused with $status closed, and reopens it", async (row) => {
  const { status, why } = row;
  const app = await renderScreen("MainPage", { customer: "jane" });
  // The query limits the refusal to this skeleton, so other requests to the same route are not
  // matched.
  await app.haveFaults({
    route: "GET */feed/page",
    query: { skeletonId: "bill-and-payment-skeleton" },
    status,
  });
  rootNavigation.navigate("MyQuarvelRnBillAndPaymentUnified");
  // The reason follows the general sentence directly. For 410 it is empty, so the alert must hold
  // the general sentence and nothing more.
  await expect
    .poll(() => app.getByRole("alert").query()?.textContent)
    .toBe(`We can’t load this page right now${why}`);
  await expect.poll(() => app.route().name).not.toBe("MyQuarvelRnBillAndPaymentUnified");

  // Called with nothing, it lifts the refusal, so the second visit must load the page.
  await app.haveFaults();
  rootNavigation.navigate("MyQuarvelRnBillAndPaymentUnified");
  await expect.element(app.getByRole("button", { name: /^Bill history/ })).toBeVisible();
});
