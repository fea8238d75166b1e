/*
 * Checks the date rules at their edges: the wording of a due date, the category of a payment, the
 * pausing of automatic payments, and the reasons for which a later day is refused. Most cases pass
 * a fixed today, so they don't depend on the clock. The tables share one service and one payment
 * answer, and each row changes just what it is about.
 */
import type { OneClickPaymentData } from "@quarvel/features/payments/model";
import { expect, it, onTestFinished, vi } from "vitest";
import { eligibilityOn, type PaymentSoFar, paymentDateSection } from "./dateSection";
import { formatDay, getFormattedBillDueDate, isTodayEqualOrPastBillDueDate } from "./dueDates";
import { getPaymentCategory, isAutoPayPaused } from "./paymentDay";

const service = {
  accountNumber: "1",
  serviceName: "Wireless",
  accountBalanceSummaryDetails: { billDueDate: "2027-03-10T00:00:00Z" },
  autoPayDetails: { cancelNextAutopayPaymentAllowed: true },
};

// The label is picked by the distance in days plus one: on 9 March that is 1 + 1 = 2, the word for
// tomorrow. On 8 March it is 3 and on 12 March it is -1, which find no word, so the date itself is
// shown.
it.each([
  { today: "2027-03-08", reads: "Mar 10", isDue: false },
  { today: "2027-03-09", reads: "tomorrow", isDue: false },
  { today: "2027-03-10", reads: "today", isDue: true },
  { today: "2027-03-11", reads: "yesterday", isDue: true },
  { today: "2027-03-12", reads: "Mar 10", isDue: true },
])("on $today a bill of 10 March is due $reads", ({ today, reads, isDue }) => {
  const words = { todayText: "today", tomorrowText: "tomorrow", yesterdayText: "yesterday" };
  expect(getFormattedBillDueDate(words, service.accountBalanceSummaryDetails.billDueDate, today)).toBe(reads);
  expect(isTodayEqualOrPastBillDueDate(service, today)).toBe(isDue);
});

// The edges count as the earlier category: a day equal to today is paid today, and the due day
// itself is still scheduled rather than arranged.
it.each([
  { day: undefined, category: "PAY_TODAY", pauses: false },
  { day: "2027-03-01", category: "PAY_TODAY", pauses: false },
  { day: "2027-03-02", category: "PAY_SCHEDULED", pauses: true },
  { day: "2027-03-10", category: "PAY_SCHEDULED", pauses: true },
  { day: "2027-03-11", category: "PAY_ARRANGED", pauses: false },
])("a payment on $day is $category", ({ day, category, pauses }) => {
  expect(getPaymentCategory(day, "2027-03-01", "2027-03-10")).toBe(category);
  expect(isAutoPayPaused(service, day, "2027-03-01")).toBe(pauses);
  // Without the account's permission to cancel the next automatic payment, no day pauses it.
  expect(isAutoPayPaused({ ...service, autoPayDetails: {} }, day, "2027-03-01")).toBe(false);
});

// Spanish turns "MMM DD, YYYY" into "D MMM YYYY", losing the comma and the leading zero. A format
// without a day doesn't match the pattern and stays as it is.
it.each([
  ["MMM D", "5 ene"],
  ["MMM DD, YYYY", "5 ene 2027"],
  ["MMM", "ene"],
])("in Spanish, %s reads %s", (format, reads) => {
  // Registered before the stub is set, so the browser's languages come back even if the
  // expectation fails.
  onTestFinished(() => void vi.unstubAllGlobals());
  vi.stubGlobal("navigator", { languages: ["es-US"] });
  expect(formatDay("2027-01-05", format)).toBe(reads);
});

/**
 * Names a date for cards only, which is why a bank account is refused in the table below.
 */
const latestOn = (day: string) => ({
  futurePaymentAllowed: true,
  latestPaymentDates: { CARD: `${day}T00:00:00Z` },
});

/**
 * With 50.00 on a card on 1 March, this answer allows a later day. A row's change replaces whole
 * top-level fields.
 */
const data: OneClickPaymentData = {
  service,
  schedulePaymentAllowed: true,
  paymentOptionOne: latestOn("2027-03-24"),
  eligibilityAmounts: { maxAmountAllowed: "100.00" },
  paymentRecommendationDetails: { minimumTotalAmountByDueDate: "10.00" },
};

it.each<[string, Partial<PaymentSoFar>, OneClickPaymentData?]>([
  ["enabled", { amountDue: "100.00" }],
  ["enabled", { amountDue: "10.00" }],
  ["amountTooLow", { amountDue: "9.00" }],
  ["amountTooHigh", { amountDue: "100.01" }],
  ["points", { isRewardsPointsApplied: true }],
  ["immediateMethod", { methodType: "APPLE_PAY" }],
  ["methodNotAllowed", { methodType: "BANKACCOUNT" }],
  ["methodNotAllowed", {}, { paymentOptionOne: latestOn("2027-03-01") }],
  ["nothingToSchedule", {}, { eligibilityAmounts: { maxAmountAllowed: "0.00" } }],
  ["hidden", {}, { eligibilityAmounts: undefined }],
  ["hidden", {}, { service: { ...service, accountBalanceSummaryDetails: {} } }],
])("the date section is %s for %o", (expected, payment, change) => {
  const section = paymentDateSection(
    { ...data, ...change },
    { amountDue: "50.00", methodType: "CARD", isRewardsPointsApplied: false, ...payment },
    "2027-03-01",
  );
  expect(section.state === "disabled" ? section.obstacle.kind : section.state).toBe(expected);
});

it.each([
  { record: undefined, bank: true },
  { record: { card: true, bank: true }, bank: true },
  { record: { card: true, bank: false }, bank: false },
])("the date's row and the list of methods agree on a bank account for $record", ({ record, bank }) => {
  const answer = {
    ...data,
    paymentOptionOne: { futurePaymentAllowed: true },
    paymentMethodEligibility: record,
  };
  const payment = { amountDue: "50.00", methodType: "BANKACCOUNT", isRewardsPointsApplied: false } as const;
  const day = "2027-03-10";
  // With no latest dates in the answer, the days of grace apply, and the record alone decides
  // about the bank account.
  expect(paymentDateSection(answer, payment, "2027-03-01").state).toBe(bank ? "enabled" : "disabled");
  // eligibilityOn reads the real clock, but its limit here is 24 March 2027 or later whatever the
  // day, so 10 March stays within it.
  expect(eligibilityOn(day, answer)).toEqual({ card: true, bank });
});
