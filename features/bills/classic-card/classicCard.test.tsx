/*
 * Tests the classic card in two ways. The first tests render it for a named customer, press its
 * buttons and look at the route, the opened links and the journal of requests, with `faults` and
 * `flags` to change the situation. The later ones call the status and footer functions directly on
 * services made by `bill`, without rendering. Where a test expects that nothing happens, it first
 * waits for a sign that the app is done, because an empty result would otherwise pass too early.
 */
import { API_ROUTES } from "@quarvel/core/config/routes";
import { getAppSelector } from "@quarvel/core/store";
import type { BillService } from "@quarvel/features/bills/model";
import { billLabels } from "@quarvel/features/bills/wording";
import type { AutoPayStatus } from "@quarvel/features/payments/model";
import { deepLinkBanSelector } from "@quarvel/features/payments/state";
import { nativeFlowNavigationHandler } from "@quarvel/frame/navigation/native-flow";
import {
  holdNavigation,
  holdRequests,
  renderCard,
  type Situation,
  untilQuiet,
} from "@quarvel/testing/screens";
import { expect, it } from "vitest";
import { billStatus, scheduledPaymentNote } from "./billStatus";
import { footerButton } from "./footerButton";

/**
 * The situation is spread last, so a test can override the flag set and even the customer.
 */
const cardOf = (customer: string, situation?: Situation) =>
  renderCard("BILL_AND_PAYMENT_CARD", { customer, flagSet: "legacy", ...situation });

it("pays for the service that was switched to, once for two presses", async () => {
  const app = await cardOf("jane");
  await expect.element(app.getByText("$184.37")).toBeVisible();
  await app.getByRole("button", { name: /Switch account/ }).click();
  await app.getByRole("button", { name: /Internet.*318820417/ }).click();
  await expect.element(app.getByText("$80.00")).toBeVisible();
  await expect.element(app.getByRole("button", { name: "Set up AutoPay" })).toBeVisible();

  // The element itself is pressed, not the locator: two direct `click()` calls run back to back,
  // with no waiting in between that would let the first opening finish.
  const pay = app.getByRole("button", { name: "Make a payment" }).element() as HTMLElement;
  pay.click();
  pay.click();
  await expect.poll(() => app.route()?.name).toBe("makePayment");
  // Matching against an array also checks its length, so the single entry proves that the second
  // press sent no payment request. The account is that of the service switched to, not the one
  // shown at first.
  expect(await app.journal(API_ROUTES.PAYMENTS.oneClickPayment)).toMatchObject([
    { query: { selectedAcct: "318820417" } },
  ]);
});

it("leads to the bills on the site where the service names no page for its newest", async () => {
  // Takes the service's own bill link out of the answer, so the address has to come from the
  // fallback.
  const faults = [{ route: "GET */cards", without: ["viewBillCTA"] }];
  const app = await cardOf("cole", { faults });
  // Counted from zero, so this presses the second of the buttons.
  await app.getByRole("button", { name: "See bill details" }).nth(1).click();
  await expect.poll(() => app.links().at(-1)?.url).toContain("/acctmgmt/passthrough/history");
});

it("offers no payment where nothing is owed", async () => {
  const app = await cardOf("pia");
  // Waiting for this button comes first: on a card that is not drawn yet, the search for a payment
  // button would come back empty as well.
  await expect.element(app.getByRole("button", { name: "Payment history" })).toBeVisible();
  expect(app.getByRole("button", { name: "Make a payment" }).elements()).toEqual([]);
});

it("tells homes whose services share a name apart by their address", async () => {
  const app = await cardOf("wes");
  await app.getByRole("button", { name: /Switch account/ }).click();
  await app.getByRole("button", { name: /312 Mesa Drive/ }).click();
  await expect.element(app.getByText("Account 541210048")).toBeVisible();
});

// "nothing" is not a field of the card, so those rows leave the answer whole. The row without
// `autoPayCTA` shows that the autopay page opens even when the server sends no link for it.
it.each([
  { row: "Bill history", lacks: "nothing", opens: "billHistoryPage" },
  { row: "Manage AutoPay", lacks: "nothing", opens: "manageAutoPay" },
  { row: "Manage AutoPay", lacks: "autoPayCTA", opens: "manageAutoPay" },
  { row: "Manage payment methods", lacks: "nothing", opens: "managePaymentMethods" },
  { row: "Payment history", lacks: "nothing", opens: "PaymentHistoryPage" },
])("the row '$row' opens $opens where the card lacks $lacks", async ({ row, lacks, opens }) => {
  const app = await cardOf("jane", { faults: [{ route: "GET */cards", without: [lacks] }] });
  await app.getByRole("button", { name: row, exact: true }).click();
  await expect.poll(() => app.route()?.name).toBe(opens);
});

// Three separate causes lead to the same web page. Whatever a row holds besides `why` and
// `customer` goes into the situation, so a row can set flags or faults.
it.each([
  { why: "for fixed wireless", customer: "wes" },
  { why: "with the history switched off", customer: "jane", flags: { SVC_BP_SHOW_BILLING_HISTORY: false } },
  {
    why: "when the history fails",
    customer: "jane",
    faults: [{ route: `GET ${API_ROUTES.PAYMENTS.billHistory}`, status: 404 }],
  },
])("bill details are on the web $why", async ({ why, customer, ...situation }) => {
  const app = await cardOf(customer, situation);
  await app.getByRole("button", { name: "Bill history", exact: true }).click();
  await expect.poll(() => app.links().at(-1)?.url).toContain("/acctmgmt/billandpay/bill");
});

it("opens no bill of a customer who signed out while her history loaded", async () => {
  const app = await cardOf("jane");
  // Must be in place before the press. It gives back the function that releases the answer, which
  // is called only after the sign-out, so the history arrives when the customer is already gone.
  const answer = holdRequests(API_ROUTES.PAYMENTS.billHistory);
  await app.getByRole("button", { name: "Bill history", exact: true }).click();
  await app.signOut();
  answer();
  // There is no event to poll for when nothing should happen. Checked at once, the links would be
  // empty even if a late answer went on to open a bill.
  await untilQuiet();
  expect(app.links()).toEqual([]);
  expect(app.route()?.name).not.toBe("billHistoryPage");
});

it("leaves a payment link that waits for the account tab alone", async () => {
  const app = await cardOf("jane", { flags: { SVC_ENABLE_VOVOVAVAZ_BILLING_ACCOUNT_TAB: true } });
  await expect.element(app.getByText("$184.37")).toBeVisible();
  // Set up once the card has loaded and before the link is opened, so that the link is still
  // waiting when the checks run.
  holdNavigation();
  await app.openLink("native://payment");
  await untilQuiet();
  expect(await app.journal(API_ROUTES.PAYMENTS.manageAutoPayData)).toEqual([]);
  // The account is still in the store, so the waiting link has not been used up by the card.
  expect(getAppSelector(deepLinkBanSelector)).toBe("004417285");
});

it("asks for the autopay of a linked account under the name that its card gives it", async () => {
  const app = await cardOf("jane");
  await expect.element(app.getByText("$184.37")).toBeVisible();
  // Only the account number is passed on. The service name in the request below therefore has to
  // be looked up in the card's data.
  nativeFlowNavigationHandler.navigate({ nativeFlowId: "manageAutoPay", accountNumber: "318820417" });
  await expect
    .poll(() => app.journal(API_ROUTES.PAYMENTS.manageAutoPayData))
    .toMatchObject([{ query: { selectedAcct: "318820417", serviceName: "Internet" } }]);
});

it("says why a suspended account cannot set up autopay, and asks nothing", async () => {
  const app = await cardOf("omar");
  await app.getByRole("button", { name: "Set up AutoPay" }).click();
  await expect.element(app.getByText("AutoPay can't be set up for this account right now.")).toBeVisible();
  // The message seen above shows that the press has been dealt with, so an empty journal means
  // that no request was made for it.
  expect(await app.journal(API_ROUTES.PAYMENTS.manageAutoPayData)).toEqual([]);
});

it("lists the accounts of a customer with a combined bill, and opens one of them", async () => {
  const app = await cardOf("cole");
  await expect.element(app.getByText(/isn't linked to your user ID\. AutoPay pays it on/)).toBeVisible();
  expect(app.getByRole("button", { name: "More for this account" }).elements()).toHaveLength(2);
  await app.getByRole("button", { name: "More for this account" }).first().click();
  await expect.element(app.getByRole("button", { name: "Payment history" })).toBeVisible();
  await expect.element(app.getByText("On this bill")).toBeVisible();
});

/**
 * A service that owes 84.50, is due on March 10 and, with autopay, is paid on March 8. `change`
 * replaces whole fields and does not merge into them: an empty `accountBalanceSummaryDetails`
 * removes both the billed amount and the due date.
 */
const bill = (autoPayStatus?: AutoPayStatus, change?: Partial<BillService>): BillService => ({
  accountNumber: "004417285",
  serviceName: "Wireless",
  amount: { amountDue: "84.50", currency: "$" },
  autoPayDetails: { enrolled: Boolean(autoPayStatus), autoPayStatus, paymentDate: "2027-03-08T00:00:00Z" },
  accountBalanceSummaryDetails: { amountDue: "84.50", billDueDate: "2027-03-10T00:00:00Z" },
  ...change,
});
/**
 * Replaces the default details, so the due date goes too. The text for a pending update does not
 * need it, as it uses the payment date.
 */
const withCard = {
  accountBalanceSummaryDetails: {
    autopayResponse: { cardInfo: { cardType: "VISA", cardNumber: "XXXX1111" } },
  },
};
/**
 * These two fields together make a bill count as combined and unlinked. `as const` keeps their
 * literal types when they are spread into a service.
 */
const unlinked = { combinedAccountType: "Combined", combinedIcon: "orangeTriangle" } as const;

// Rows without a day of their own run on 2027-03-01, nine days before the due date. Amounts are
// told apart finely: "0.00" means nothing is due, "N/A" gives no text, and 84.50 with the payment
// type "CR" counts as nothing due. An amount past due still makes the bill late when the new
// charges are 0.00.
it.each([
  { service: bill(), today: "2027-03-09", says: "Your payment is due on Mar 10." },
  { service: bill(), today: "2027-03-10", says: "Your bill is due today." },
  { service: bill(), today: "2027-03-11", says: "Your bill was due on Mar 10, 2027." },
  {
    service: bill(undefined, {
      accountBalanceSummaryDetails: { amountDue: "0.00", billDueDate: "2027-03-10T00:00:00Z" },
    }),
    says: "No payment is due.",
  },
  {
    // Late, without new charges.
    service: bill(undefined, {
      accountBalanceSummaryDetails: {
        amountDue: "0.00",
        amountPastDue: "84.50",
        billDueDate: "2027-03-10T00:00:00Z",
      },
    }),
    today: "2027-03-20",
    says: "Your bill was due on Mar 10, 2027.",
  },
  { service: bill(undefined, { accountBalanceSummaryDetails: {} }), says: "Check back to see your due date" },
  {
    service: bill(undefined, { isPastDue: true, accountBalanceSummaryDetails: {} }),
    says: "Past due",
  },
  {
    service: bill(undefined, { amount: { amountDue: "0.00" }, accountBalanceSummaryDetails: {} }),
    says: "Check back later for your next bill.",
  },
  {
    service: bill(undefined, {
      amount: { amountDue: "N/A" },
      accountBalanceSummaryDetails: { amountDue: "N/A", billDueDate: "2027-03-10T00:00:00Z" },
    }),
    says: "",
  },
  {
    service: bill(undefined, { amount: { amountDue: "84.50", paymentType: "CR" } }),
    says: "No payment is due.",
  },
  {
    service: bill(undefined, { ...unlinked, paymentMessage: { text: "" } }),
    says: "Your payment is due on Mar 10.",
  },
  { service: bill("Scheduled_NoActionRequired"), says: "AutoPay pays this bill on Mar 08." },
  {
    service: bill("Scheduled_UpdatePending", withCard),
    says: "AutoPay pays this bill on Mar 08 with Visa •••• 1111.",
  },
  { service: bill("Scheduled_UpdatePending"), says: "" },
  { service: bill("Paused_BalanceDue"), says: "" },
  {
    service: bill("NotScheduled_NotReady_BalanceDue"),
    isInstantAutopayOn: true,
    today: "2027-03-11",
    says: "Your bill was due on Mar 10, 2027.",
  },
])("status %#: '$says'", ({ service, today = "2027-03-01", isInstantAutopayOn = false, says }) => {
  // The redesign is on for all rows, which is why a pending update names the card, and gives an
  // empty text where no card is known.
  expect(
    billStatus(service, {
      labels: billLabels(),
      today,
      isInstantAutopayOn,
      isRedesignOn: true,
      dayFormat: "MMM DD",
    }).statusMessage,
  ).toBe(says);
});

it("marks a scheduled payment only when it comes after the due date", () => {
  // Only the day of the payment varies; the due date stays March 10 from `bill`.
  const on = (day: string) =>
    bill(undefined, {
      scheduledPayment: { amount: { amountDue: "50" }, scheduledPaymentDate: `${day}T00:00:00Z` },
    });
  // The due date itself and the day after it mark the border between in time and late.
  expect(
    ["2027-03-10", "2027-03-11"].map((day) => scheduledPaymentNote(on(day), billLabels())?.isLate),
  ).toEqual([false, true]);
});

// A missing amount and an unreadable one differ: without an amount the payment button stays
// usable, with "N/A" it is disabled.
it.each([
  { when: "autopay is paused", service: bill("Paused_BalanceDue"), button: "payment" },
  { when: "autopay failed", service: bill("Failed_BalanceDue"), button: "billHistory" },
  { when: "the bill is not linked", service: bill(undefined, unlinked), button: "billOnTheWeb" },
  {
    when: "the amount is no number",
    service: bill(undefined, { amount: { amountDue: "N/A" } }),
    button: "disabledPayment",
  },
  { when: "there is no amount", service: bill(undefined, { amount: undefined }), button: "payment" },
])("the footer is $button when $when", ({ service, button }) => {
  // `true` turns on the autopay branch. Without it the failed row would give "payment", because
  // its 84.50 is a known amount.
  expect(footerButton(service, true)).toBe(button);
});
