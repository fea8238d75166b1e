/*
 * Checks the account tab at two levels. The earlier tests run cards inside the app for prepared
 * customers, press or follow links, and then look at the route, the requests and the words on
 * screen. The later ones give hand-made bills straight to the rules for messages, colours, the
 * main button and reports. Those bills come from `bill`, which each case changes only where it
 * matters.
 */
import { API_ROUTES } from "@quarvel/core/config/routes";
import { getAppSelector } from "@quarvel/core/store";
import type { BillAction, BillService } from "@quarvel/features/bills/model";
import {
  billAndPaymentDispatch,
  setDeepLinkBan,
  setDeepLinkNavigationLink,
  setWasCalledWithDeepLink,
  wasCalledWithDeepLinkSelector,
} from "@quarvel/features/payments/state";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { holdRequests, renderCard, renderInApp, type Situation, untilQuiet } from "@quarvel/testing/screens";
import { expect, it } from "vitest";
import { impressionFieldsOf } from "./reports";
import { getPriorityMessage, priceColor, primaryCta } from "./rules";
import VovOvavazBillAndPaymentManager from "./VovOvavazBillAndPaymentManager";

/**
 * With this flag a press leads to `vovOvavazBillDetails`, without it to `billDetails`.
 */
const SERVER_DRIVEN = { SVC_ENABLE_VOVOVAVAZ_BILL_DETAILS_PAGE_SKELETON: true };

/**
 * `situation` is spread last, so a test can add flags or faults and can also replace the defaults.
 */
const accountsOf = (customer: string, situation?: Situation) =>
  renderCard("VOVOVAVAZ_ACCOUNT_BILL_AND_PAYMENT_CARD", { customer, flagSet: "new", ...situation });

it.each([
  { page: "billDetails", flags: {} },
  { page: "vovOvavazBillDetails", flags: SERVER_DRIVEN },
])("$page shows the service that was pressed, and pays for it", async ({ page, flags }) => {
  const app = await accountsOf("jane", { flags });
  const internet = app.getByRole("button", { name: /Account 318820417/ });
  await expect.element(internet).toBeVisible();
  await app.control("single-card", { name: "VOVOVAVAZ_BILL_DETAILS_CARD" });
  await internet.click();
  await expect.poll(() => app.route()?.name).toBe(page);
  await app.getByRole("button", { name: "Make a payment" }).click();
  await expect
    .poll(() => app.route())
    .toMatchObject({ name: "makePayment", params: { accountNumber: "318820417" } });
});

it("gives way to the built-in details when the server's page does not load", async () => {
  const app = await accountsOf("cole", { flags: SERVER_DRIVEN });
  const combined = app.getByRole("button", { name: /Combined.*004436712/ });
  await expect.element(combined).toBeVisible();
  // The fault is set once the account card is visible, so it strikes only what is requested
  // afterwards, which is the page behind the details.
  await app.haveFaults({ route: "GET */page", status: 404 });
  await combined.click();
  await expect.element(app.getByText("Total bill for Wireless and TV")).toBeVisible();
  expect(app.route()?.name).toBe("billDetails");
  // The check for absence has to wait for quiet. Made earlier, it could pass simply because the
  // error had not been drawn yet.
  await untilQuiet();
  expect(app.getByText("We can’t load this page right now").elements()).toEqual([]);
});

/** For the card, which may not have been there when it was followed. */
function leaveLink(url: string) {
  // The account and the address go into the store before the flag that says a link was followed,
  // so whoever reacts to the flag finds both.
  billAndPaymentDispatch(setDeepLinkBan("318820417"));
  billAndPaymentDispatch(setDeepLinkNavigationLink(url));
  billAndPaymentDispatch(setWasCalledWithDeepLink(true));
}

/**
 * `asks` names the request that tells which account the opened page works for.
 */
const LINKS = [
  { url: "native://payment", opens: "makePayment", asks: "oneClickPayment" },
  { url: "native://autopay", opens: "manageAutoPay", asks: "manageAutoPayData" },
] as const;

it.each(LINKS)(
  "follows a waiting link to $opens for its account, and forgets it",
  async ({ url, opens, asks }) => {
    // The card is already there when the link is left, so this also shows that a mounted card
    // notices it.
    const app = await accountsOf("jane");
    leaveLink(url);
    await expect.poll(() => app.route()?.name).toBe(opens);
    // Matching against a list of one also checks the length, so a link that was followed twice
    // would fail here.
    expect(await app.journal(API_ROUTES.PAYMENTS[asks])).toMatchObject([
      { query: { selectedAcct: "318820417" } },
    ]);
    expect(getAppSelector(wasCalledWithDeepLinkSelector)).toBe(false);
  },
);

it.each(["Home", "MoreTabSettings"] as const)(
  "drops a link whose bill is slow when the customer goes on to %s",
  async (page) => {
    const app = await renderInApp(null, { customer: "jane", flagSet: "new" });
    // The cards are held back before the link opens. Otherwise the bill could arrive before the
    // customer has moved on.
    const letThrough = holdRequests("/cards");
    await app.openLink("native://autopay");
    await expect.poll(() => app.route().name).toBe("MoreTabScreen");
    rootNavigation.navigate(page);
    await untilQuiet();
    // The place is read from the route, since a route's name may differ from the name that was
    // navigated to.
    const place = app.route().name;
    letThrough();
    await untilQuiet();
    expect(app.route().name).toBe(place);
    // Going back to the tab shows that the link was dropped, and was not just waiting for the bill
    // to be on screen again.
    rootNavigation.navigate("More");
    await untilQuiet();
    expect(app.route().name).toBe("MoreTabScreen");
  },
);

it("shows a credit with one currency sign, in the list and in its details", async () => {
  const app = await accountsOf("pia");
  // The pattern allows one sign, with or without a space before the figure. In the details,
  // `exact` does the same work: "$$12.50" would not match.
  await app.getByRole("button", { name: /Account \d+ \$ ?12\.50 Credit/ }).click();
  await expect
    .element(app.getByTestId(/bill_details_modal/).getByText("$12.50", { exact: true }))
    .toBeVisible();
});

it("sends nobody away whose bill is late and has no due day", async () => {
  // Taking the due date out of the answer leaves a late bill without a day. The past due label
  // must remain, and the line that asks the customer to check back must not appear.
  const app = await accountsOf("dana", { faults: [{ route: "GET */cards", without: ["billDueDate"] }] });
  await expect.element(app.getByText("Past due")).toBeVisible();
  expect(app.getByText(/^Check back/).elements()).toEqual([]);
});

it("tells a customer on the home page that her bill is past due", async () => {
  const app = await renderCard("VOVOVAVAZ_HOME_BILL_AND_PAYMENT_CARD", { customer: "dana", flagSet: "new" });
  await expect.element(app.getByText("Your bill is past due")).toBeVisible();
});

/**
 * Makes an unpaid bill of 84.50 with nothing late. The change is spread over it one level deep, so
 * giving `accountBalanceSummaryDetails: {}` removes the due date along with the amounts.
 */
const bill = (change?: Partial<BillService>): BillService => ({
  accountNumber: "004417285",
  serviceName: "Wireless",
  amount: { amountDue: "84.50" },
  accountBalanceSummaryDetails: {
    amountDue: "84.50",
    amountPastDue: "0.00",
    billDueDate: "2027-03-10T00:00:00Z",
  },
  ...change,
});
const failed = { enrolled: true, autoPayStatus: "Failed_BalanceDue" } as const;
/**
 * There is deliberately no text for a past due bill here; one case below expects no message
 * because of that.
 */
const labels = {
  billingIsDuePriorityMessage: "Due [[DUE_PLACEHOLDER]]",
  billDueTodayLabel: "today",
  billDueTomorrowLabel: "tomorrow",
  paymentMethodExpiredPriorityMessage: "Expired",
  paymentFailedPriorityMessage: "Failed",
};

/**
 * Account 318820417 exists here only inside the bill of 004417285, so it has no card of its own
 * for a link to find.
 */
const SHARED_BILL = bill({
  combinedAccountType: "Unified",
  innerServices: { services: [bill(), bill({ accountNumber: "318820417", serviceName: "Internet" })] },
});
const ACTIONS: BillAction[] = [
  { type: "native", url: "PaymentHistoryPage", icon: "PaymentHistoryIcon", text: "Payment history" },
];
/**
 * The component is rendered with these props directly, so the list of actions comes from here and
 * not from a delivered card.
 */
const openSharedBill = () =>
  renderInApp(
    <VovOvavazBillAndPaymentManager
      services={[SHARED_BILL]}
      redesignLabels={{ billAndPayActionsList: ACTIONS }}
    />,
    { customer: "jane", flagSet: "new" },
  );

it("has all that belongs to a bill in the details of one that accounts share, too", async () => {
  const app = await openSharedBill();
  await app.getByRole("button", { name: /Account 004417285/ }).click();
  await app.getByRole("button", { name: "Payment history" }).click();
  await expect.poll(() => app.route().name).toBe("PaymentHistoryPage");
});

it.each(LINKS)(
  "opens $opens for an account that shares another one's bill, and nothing beneath",
  async (link) => {
    const app = await openSharedBill();
    leaveLink(link.url);
    await expect.poll(() => app.route().name).toBe(link.opens);
    expect(await app.journal(API_ROUTES.PAYMENTS[link.asks])).toMatchObject([
      { query: { selectedAcct: "318820417" } },
    ]);
    // Going back leads to the start, which proves that no details were opened under the page.
    rootNavigation.goBack();
    await expect.poll(() => app.route().name).toBe("Start");
  },
);

// The cases fix an order. A due day of today or tomorrow goes before failed autopay: one day
// ahead, the placeholder is filled with "tomorrow" and the answer is "Due tomorrow" although the
// payment failed. Nine days ahead the failure is told, and an expired card goes before the general
// failure text. A paid bill says nothing.
it.each([
  { when: "due today", service: bill(), today: "2027-03-10", says: "Due today" },
  {
    when: "due tomorrow, autopay failed",
    service: bill({ autoPayDetails: failed }),
    today: "2027-03-09",
    says: "Due tomorrow",
  },
  {
    when: "past due, without a text for that",
    service: bill({ isPastDue: true }),
    today: "2027-03-10",
    says: undefined,
  },
  {
    when: "paid",
    service: bill({
      accountBalanceSummaryDetails: { amountDue: "0.00", billDueDate: "2027-03-10T00:00:00Z" },
    }),
    today: "2027-03-10",
    says: undefined,
  },
  {
    when: "failed by an expired card",
    service: bill({ autoPayDetails: { ...failed, expired: true } }),
    today: "2027-03-01",
    says: "Expired",
  },
  { when: "failed", service: bill({ autoPayDetails: failed }), today: "2027-03-01", says: "Failed" },
])("the home page says $says of a bill that is $when", ({ service, today, says }) => {
  expect(getPriorityMessage(labels, service, today)).toBe(says);
});

// A past due bill keeps the normal colour until its due day is over: at 23:59 it is still plain,
// two minutes later it is red. Without a due day it is red at once. A late date alone does not
// count if the bill is not marked past due, and a credit stays green even when it is.
it.each([
  { service: bill({ isPastDue: true }), now: "2027-03-10T23:59:00Z", color: "HIGH_EMPHASIS" },
  { service: bill({ isPastDue: true }), now: "2027-03-11T00:01:00Z", color: "RED" },
  { service: bill(), now: "2027-04-01T00:00:00Z", color: "HIGH_EMPHASIS" },
  {
    service: bill({ isPastDue: true, accountBalanceSummaryDetails: {} }),
    now: "2027-03-01T00:00:00Z",
    color: "RED",
  },
  {
    service: bill({ isPastDue: true, amount: { amountDue: "12.50", paymentType: "CR" } }),
    now: "2027-04-01T00:00:00Z",
    color: "GREEN",
  },
])("price %# is $color at $now", ({ service, now, color }) => {
  expect(priceColor(service, new Date(now))).toBe(color);
});

// Failed autopay leads to its settings only while the account is enrolled; the same failure
// without enrolment leads to a payment. With 0.00 due, the button leads to the overview.
it.each([
  { service: bill({ autoPayDetails: failed }), cta: "manageAutoPayCTA" },
  { service: bill({ autoPayDetails: { ...failed, enrolled: false } }), cta: "makePaymentCTA" },
  {
    service: bill({ autoPayDetails: { enrolled: true }, amount: { amountDue: "0.00" } }),
    cta: "seeBillingOverviewCTA",
  },
])("the main button is $cta", ({ service, cta }) => {
  expect(primaryCta(service)).toBe(cta);
});

it("reports every service in the last products field", () => {
  const fields = impressionFieldsOf([bill(), bill({ serviceName: "Internet" })]);
  expect(fields).toHaveLength(4);
  // Both bills share one string, each entry closed by a comma. The entries differ in the service
  // name and in the number before FOLGRANE, which goes from 1 to 2.
  expect(fields[2]?.rptFieldVal).toBe(
    ";impression;;;event352=1;eVar243=~1~~~1~FOLGRANE~Wireless~MY PAYMENTS~~,;impression;;;event352=1;eVar243=~1~~~2~FOLGRANE~Internet~MY PAYMENTS~~,",
  );
});
