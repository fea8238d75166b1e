/*
 * Checks the wording helpers of bills from the outside: the due-date message, the list of services
 * on a combined bill, label filling, amounts, analytics names and the parsing of markup. Most
 * cases about bills start from one sample service and change just the fields that matter to them.
 * Today's date is passed in as text, so the results do not hang on the clock.
 */
import type { BillService } from "@quarvel/features/bills/model";
import { expect, it } from "vitest";
import { formatCombinedBillServices } from "./formatCombinedBillServices";
import { formatMessage } from "./formatMessage";
import { billLabels, fill } from "./labels";
import { runsOf } from "./markup";
import { bareAmount, currencyOf, getBanInFocusServiceName, mayOwe, signedAmount } from "./services";

/**
 * The balance is spread last, so a case can override the amount or the date, and an explicit
 * undefined removes the default too. That is how the cases without a due date are made.
 */
const service = (balance: BillService["accountBalanceSummaryDetails"], isPastDue = false): BillService => ({
  accountNumber: "004417285",
  serviceName: "Wireless",
  isPastDue,
  accountBalanceSummaryDetails: { amountDue: "84.50", billDueDate: "2027-03-10T00:00:00Z", ...balance },
});

// Around the due date the day decides: on the 10th a bill marked past due still reads "due today",
// and on the 11th one without the mark reads "was due yesterday". By the 13th the mark alone
// decides between "was due" and "due".
it.each([
  { today: "2027-03-01", bill: service({}), says: "Payment due Mar 10" },
  { today: "2027-03-09", bill: service({}), says: "Payment due tomorrow" },
  { today: "2027-03-10", bill: service({}, true), says: "Payment due today" },
  { today: "2027-03-11", bill: service({}), says: "Payment was due yesterday" },
  { today: "2027-03-13", bill: service({}, true), says: "Payment was due Mar 10" },
  { today: "2027-03-13", bill: service({}), says: "Payment due Mar 10" },
  { today: "2027-03-01", bill: service({ billDueDate: undefined }), says: "Check back to see your due date" },
  { today: "2027-03-01", bill: service({ amountDue: "0.00", billDueDate: undefined }), says: "" },
  {
    today: "2027-03-01",
    bill: { ...service({}), amount: { amountDue: "84.50", paymentType: "CR" } },
    says: "",
  },
])("on $today a bill's message is '$says'", ({ today, bill, says }) => {
  const { message = "", inlineMessage = "" } = formatMessage(billLabels(), bill, today);
  // The text may come in either field. The empty defaults keep the word "undefined" out of the
  // joined string, and a text in both fields would fail the case.
  expect(message + inlineMessage).toBe(says);
});

// Two names are joined by "and" alone, and four take commas with one before the "and". HSIA by
// itself names nothing, so that sentence ends right after "for ".
it.each([
  { codes: ["UMC", "HSIA", "VBP", "CVOIP", "WSPBAN"], says: "Internet, TV, Home Phone, and Wireless" },
  { codes: ["WSPBAN", "HSIA", "UMC"], says: "Wireless and Internet" },
  { codes: ["OTTVM"], says: "Home Phone" },
  { codes: ["HSIA"], says: "" },
])("the codes $codes are a bill for '$says'", ({ codes, says }) => {
  expect(formatCombinedBillServices(codes, "for [[services]]", "services")).toBe(`for ${says}`);
});

it("fills a placeholder once, and takes a dollar sign for what it is", () => {
  // Used as a plain replacement string, "$$&" would come out as "$&", because String.replace reads
  // "$$" as one dollar sign.
  expect(fill("[[X]] or [[X]]", { X: "$$&" })).toBe("$$& or [[X]]");
});

it("writes an amount without its sign, and what is none as it came", () => {
  // With no currency given the sign falls back to "$", but "N/A" gets none, since it is there and
  // is no number.
  const written = ["1234.5", "1,234.50", "-12.50", undefined, "N/A"].map(
    (amountDue) => currencyOf({ amountDue }) + bareAmount(amountDue),
  );
  expect(written).toEqual(["$1,234.50", "$1,234.50", "$12.50", "$0.00", "N/A"]);
});

it("tells a credit among other amounts by its minus", () => {
  const amounts = [
    { amountDue: "45.10" },
    { amountDue: "-12.50" },
    { amountDue: "12.50", paymentType: "CR" },
    { amountDue: "N/A", paymentType: "CR" },
  ];
  // A minus in the text and the mark CR lead to the same "-$12.50". "N/A" has no cents to compare
  // with zero, so it gets no minus even with the mark.
  expect(amounts.map(signedAmount)).toEqual(["$45.10", "-$12.50", "-$12.50", "N/A"]);
});

it("names a service for analytics by what is the matter with it", () => {
  // Without "as const" the status would widen to string and no longer fit the type of the field.
  const late = { ...service({}, true), autoPayDetails: { autoPayStatus: "Paused_BalanceDue" as const } };
  expect([service({}), late].map(getBanInFocusServiceName)).toEqual([
    "Wireless",
    "Wireless_Paused_BalanceDue_PastDueBalance",
  ]);
});

it("reads bold inside urgent, entities and paragraphs, and drops other tags", () => {
  // The break between two paragraphs is a run of its own. Dropping the i tag still splits the
  // words around it, and the entity inside the link is decoded as well.
  expect(
    runsOf(
      '<p><span>Due <b>today</b></span></p><p><i>Tax</i> &amp; fees, <a href="native://payment?ban=1&amp;needs=moreTime">Pay</a> now</p>',
    ),
  ).toEqual([
    { words: "Due ", isBold: false, isUrgent: true },
    { words: "today", isBold: true, isUrgent: true },
    { words: "\n", isBold: false, isUrgent: false },
    { words: "Tax", isBold: false, isUrgent: false },
    { words: " & fees, ", isBold: false, isUrgent: false },
    { words: "Pay", isBold: false, isUrgent: false, url: "native://payment?ban=1&needs=moreTime" },
    { words: " now", isBold: false, isUrgent: false },
  ]);
});

// The last row holds the rule for a missing amount: toCents gives undefined, 1 takes its place,
// and 1 > 0 offers the payment. "0.00" gives 0 and does not.
it.each([
  { amount: { amountDue: "12.50" }, isOffered: true },
  { amount: { amountDue: "12.50", paymentType: "CR" }, isOffered: false },
  { amount: { amountDue: "-12.50" }, isOffered: false },
  { amount: { amountDue: "0.00" }, isOffered: false },
  { amount: undefined, isOffered: true },
])("a payment is offered for $amount: $isOffered", ({ amount, isOffered }) => {
  // The amount comes after the spread, and the sample's balance of 84.50 plays no part, since
  // mayOwe reads amount alone.
  expect(mayOwe({ ...service({}), amount })).toBe(isOffered);
});
