/*
 * Checks both pages through the rendered app: the list with its toggle, the details of differing
 * payments, the analytics of the back arrow and an opening that fails. Most tests open the newer
 * page and, where the payments matter, replace the route's answer with a listing of their own. The
 * base payment is varied by spreading changes over it.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { API_ROUTES } from "@quarvel/core/config/routes";
import { getPaymentHistoryData, openPaymentHistory } from "@quarvel/features/payments/openers";
import { type Bench, renderInApp, renderScreen, type Situation } from "@quarvel/testing/screens";
import { expect, it, onTestFinished, vi } from "vitest";

const route = `GET ${API_ROUTES.PAYMENTS.paymentHistory}`;
const params = { accountNumber: "004417285", headerTitle: "Wireless" };

const open = (situation?: Situation) =>
  renderScreen("PaymentHistoryPageZidarudu", { customer: "jane", params, ...situation });
/**
 * The id belongs to a row, so the number of matches is the number of rows drawn, which in a long
 * list is fewer than the payments held.
 */
const rows = (app: Bench) => app.getByTestId("button_payment_history");

/**
 * Midnight UTC is still December 31 by American clocks; the tests below expect January 1.
 */
const payment = {
  paymentDate: "2027-01-01T00:00:00Z",
  paymentAmount: 1084.5,
  paymentMethod: "CREDITCARD",
  paymentDetailMethodType: "VISA",
  paymentDetailMethodLastFour: "1234",
  paymentStatus: "POSTED",
  confirmationNumber: "Q123",
};
const listing = (...paymentActivityList: object[]) => [{ route, body: { paymentActivityList } }];

// The customer's default answer holds nine payments, hence six at first and nine after the press.
it("shows six payments at once, and the rest on request", async () => {
  const app = await open();
  await expect.element(rows(app)).toHaveLength(6);
  await app.getByRole("button", { name: "See more payments" }).click();
  await expect.element(rows(app)).toHaveLength(9);
  await app.getByRole("button", { name: "See fewer payments" }).click();
  await expect.element(rows(app)).toHaveLength(6);
});

it("keeps its list when another account's payments arrive late", async () => {
  const app = await open();
  await expect.element(rows(app)).toHaveLength(6);
  // Loads a second account while the page is open; the page selects by its own account number, so
  // its rows must not change.
  await getPaymentHistoryData("318820417");
  await expect.element(rows(app)).toHaveLength(6);
});

it("draws only the near rows of a long history", async () => {
  const app = await open({ faults: listing(...Array(200).fill(payment)) });
  await app.getByRole("button", { name: "See more payments" }).click();
  // Polling waits until the expanded list has passed six rows; after that, fewer than 100 of the
  // 200 may be drawn.
  await expect.poll(() => rows(app).elements().length).toBeGreaterThan(6);
  expect(rows(app).elements().length).toBeLessThan(100);
});

it("names the months in the customer's language", async () => {
  // The language is switched before the page opens, so that both the short month in the row (ene)
  // and the long one in the details (enero) are formatted with it.
  const languages = vi.spyOn(navigator, "languages", "get").mockReturnValue(["es-US"]);
  onTestFinished(() => languages.mockRestore());
  const app = await open({ faults: listing(payment) });
  await app.getByRole("button", { name: /^1 ene / }).click();
  await expect.element(app.getByText(/enero/)).toBeVisible();
});

const split = { paymentSourceCode: "SPLITPAY", preAssignedServiceHandle: "5125550143" };

// Each case changes the base payment and tests the dialog's whole text, in which neighbouring
// texts run together: amount and status read $1,084.50Paid. The order within a pattern is
// therefore the order of the rows.
it.each([
  { of: "a card", change: {}, says: /\$1,084.50Paid.*January 1, 2027.*•••• •••• •••• 1234.*Q123/ },
  {
    of: "a bank account",
    change: { paymentMethod: "ACH", paymentDetailMethodType: "SAVINGS" },
    says: /Savings •••• 1234/,
  },
  {
    of: "a wallet",
    change: { paymentMethod: "APPLEPAY", paymentDetailMethodType: "" },
    says: /Apple Pay/,
    not: /1234/,
  },
  { of: "a returned payment", change: { paymentStatus: "RETURNED" }, says: /Returned unpaid/, not: /Q123/ },
  { of: "a declined payment", change: { paymentStatus: "Declined" }, says: /Not paid/, not: /Q123/ },
  { of: "a payment in error", change: { paymentStatus: "ERROR" }, says: /Not confirmed/, not: /Q123/ },
  {
    of: "a refund on its way",
    change: { paymentStatus: "PENDING", paymentAmount: "-1084.50" },
    says: /Refund or reversal/,
    not: /Received/,
  },
  { of: "a share", change: split, says: /Split payment.*Paid from.*512.*555.0143/ },
  {
    of: "a share, where they are off",
    change: split,
    flags: { SVC_BP_SPLIT_PAYMENTS: false },
    says: /Paid/,
    not: /Split|Paid from/,
  },
])("tells the details of $of", async ({ change, flags, says, not }) => {
  const app = await open({ faults: listing({ ...payment, ...change }), flags });
  await app.getByRole("button", { name: /^Jan 1 .*\$1,084.50/ }).click();
  const details = () => app.getByRole("dialog").query()?.textContent;
  await expect.poll(details).toMatch(says);
  // Checked only once the expected words have appeared, since an absence proves nothing while the
  // dialog is still missing.
  if (not) expect(details()).not.toMatch(not);
});

it("gives the confirmation number of a failed payment in the classic details", async () => {
  const faults = listing({ ...payment, paymentStatus: "FAILED" });
  const app = await renderScreen("PaymentHistoryPage", {
    customer: "jane",
    flagSet: "legacy",
    params,
    faults,
  });
  await app.getByRole("button", { name: /Visa ending in 1234 .*Not paid/ }).click();
  await expect.element(app.getByText("Q123")).toBeVisible();
});

it.each([
  { flagSet: "newest", isClassic: false, destination: /\/account$/ },
  { flagSet: "legacy", isClassic: true, destination: /\/home/ },
] as const)("reports where its back arrow leads in $flagSet", async ({ flagSet, isClassic, destination }) => {
  const app = await renderInApp(null, { customer: "jane", flagSet });
  await openPaymentHistory({ ...params, isClassic });
  // The spy starts after the opening, so clicks reported on the way in do not count. The result
  // must equal a list of one, so a second report would fail too.
  const clicks = vi.spyOn(AnalyticsManager, "sendRNLinkClick");
  onTestFinished(() => clicks.mockRestore());
  await app.getByRole("button", { name: /back/i }).click();
  expect(clicks.mock.calls.map(([click]) => click?.linkDestinationUrl)).toEqual([
    expect.stringMatching(destination),
  ]);
});

it("does not open when its payments do not come", async () => {
  const app = await renderInApp(null, {
    customer: "jane",
    faults: [{ route, body: { error: { errorId: "E1" } } }],
  });
  await openPaymentHistory(params);
  await expect
    .element(app.getByText("Something went wrong. Please try again in a little while."))
    .toBeVisible();
  // Looked for after the message is visible, when the attempt to open has already ended.
  expect(app.getByText("Payment history").query()).toBeNull();
});
