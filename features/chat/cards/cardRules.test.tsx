/*
 * Checks the rules behind the chat's cards: form fields, list rows, modals, bills, calendar days
 * and the submits of adaptive cards. Nothing is rendered; the functions are called on small
 * records and their results compared. The fixtures between the tests are shared, and cases spread
 * their own changes over them, so a change to a fixture reaches several tests.
 */
import { dateToCalendarString } from "@quarvel/features/chat/dialogs";
import type { ListCardRecord, ListRow } from "@quarvel/features/dialog";
import { readCard } from "@quarvel/frame/adaptive-cards";
import { expect, it, onTestFinished, vi } from "vitest";
import { actionsOfSet, inputsOf, withFormData } from "./adaptive/cardRules";
import type { FormField, FormRecord } from "./contents";
import {
  cancelMessage,
  checkError,
  cleanValue,
  generateTabLabel,
  getMaxLength,
  insuranceText,
  isRefused,
  takesApplePay,
  updateData,
} from "./form/formRules";
import { pdfOf } from "./list/downloadBill";
import { LIST_TRAITS, modalOfLink, rowValue, serviceText } from "./list/listRules";

/**
 * A case states only what differs from this field. It has no value and does not say whether it is
 * required, which the rules take as required: a blank value is refused unless required is false.
 */
const field = (change: Partial<FormField>): FormField => ({
  type: "textBox",
  key: "name",
  errorMessage: "Wrong",
  ...change,
});
/**
 * Stands beside the field under test, because a security code depends on the card number in the
 * same form: with this one it takes four digits.
 */
const amex = field({ type: "creditCardNumber", val: "378282246310005" });
/**
 * The limits come both as a number and as text, here 5 and "100", so 100.01 is just over the upper
 * one.
 */
const amount = { type: "amount", minCheck: true, RequiredMinPaymentAmount: 5, MaxPaymentAmount: "100" };

it.each([
  { what: "a name of any length", change: { val: "Jo" }, refused: false },
  { what: "a blank required field", change: { val: " " }, refused: true },
  { what: "an empty optional one", change: { required: false }, refused: false },
  {
    what: "the right length against the pattern",
    change: { key: "zipCode", val: "00000", regexp: "^[1-9]", showErrors: true },
    refused: true,
  },
  { what: "a pattern that does not compile", change: { val: "Jo", regexp: "(" }, refused: false },
  { what: "a short routing number", change: { key: "routingNumber", val: "02100002" }, refused: true },
  {
    what: "an account of fewer than 17 digits",
    change: { key: "bankAccountNumber", val: "123456" },
    refused: false,
  },
  { what: "an account of three digits", change: { key: "bankingNumber", val: "123" }, refused: true },
  { what: "a short ZIP code under any name", change: { type: "zipCode", val: "787" }, refused: true },
  { what: "three digits for an amex card", change: { type: "securityCode", val: "737" }, refused: true },
  { what: "an amount over the limit", change: { ...amount, val: "100.01" }, refused: true },
  { what: "the same in the older form", change: { ...amount, val: "100.01" }, isOlder: true, refused: false },
  { what: "12,50 there", change: { ...amount, val: "12,50" }, isOlder: true, refused: true },
  { what: "thousands there", change: { ...amount, val: "1,250.00" }, isOlder: true, refused: false },
])("refused: $refused for $what", ({ change, refused, isOlder }) => {
  // The older form does not judge amounts against their limits, so 100.01 passes there. It still
  // judges how they are written: 12,50 is refused and 1,250.00 is taken.
  expect(isRefused(field(change), { fields: [amex], judgesAmounts: !isOlder })).toBe(refused);
});

it("judges an empty field only once errors are to be shown", () => {
  // The same empty field gives no error at first, and its own errorMessage once showErrors is set.
  const form = { fields: [], judgesAmounts: true };
  expect([false, true].map((showErrors) => checkError(field({ showErrors }), form))).toEqual([
    undefined,
    "Wrong",
  ]);
});

// The order of the sources shows in the cases. The card number's 4 beats a security code's own
// maxLength of 9, and a maxLength of 7 beats the pattern's 9. "0" does not count and leaves the
// default of 12. Of {3,5} and {9} the first upper bound, 5, is taken, and {3,} has none, so there
// is no limit. An amount passes over its pattern, whose {1,2} would allow two characters, and gets
// 12.
it.each([
  [{ type: "securityCode", maxLength: 9 }, 4],
  [{ maxLength: 7, regexp: "\\d{9}" }, 7],
  [{ maxLength: "0" as never }, 12],
  [{ regexp: "^\\d{3,5}-\\d{9}$" }, 5],
  [{ regexp: "^\\d{3,}$" }, undefined],
  [{ type: "amount", regexp: "^\\d+(\\.\\d{1,2})?$" }, 12],
  [{ key: "routingNumber" }, 9],
  [{}, 12],
])("%j takes %s characters", (change, length) => {
  expect(getMaxLength(field(change), [amex])).toBe(length);
});

// written is how the device writes 1.5, which shows its decimal sign. With a point, the comma in
// $1,200.50 only groups digits and goes; with a comma, 25,50 becomes 25.50.
it.each([
  { typed: "$1,200.50", written: "1.5", kept: "1200.50" },
  { typed: "25,50", written: "1,5", kept: "25.50" },
])("keeps of the amount $typed its digits and its point where the device writes $written", (row) => {
  // Replaces the method on the prototype, so the result does not hang on the locale of the machine
  // that runs the test.
  vi.spyOn(Number.prototype, "toLocaleString").mockReturnValue(row.written);
  // Runs even when the expectation fails; otherwise later tests would still meet the replaced
  // method.
  onTestFinished(() => void vi.restoreAllMocks());
  expect(cleanValue(field({ key: "amount" }), row.typed)).toBe(row.kept);
});

it("finds a list's items in both of their nestings", () => {
  const [a, b] = [{ submitValue: "a" }, { submitValue: "b" }];
  const outer = { choicelist: [a] };
  // An option list may wrap items in arrays, and [[a], b] is flattened to a, b. In a card list an
  // item may carry a choicelist of its own: its items come first, then the item itself.
  const input = [
    field({ type: "optionList", choicelist: [[a], b] }),
    field({ type: "cardList", choicelist: [outer] }),
  ];
  expect(updateData({ input }).map(({ list }) => list?.values)).toEqual([
    [a, b],
    [a, outer],
  ]);
});

const form: FormRecord = {
  input: { values: [amex] },
  header: { values: [{ tabLabel: "Credit card", showCount: true }] },
  button: { values: [{ type: "cancel", labels: "Never mind" }] },
};

it("names the cancel and the tab", () => {
  // For an order status the message is fixed; in other forms the button's own label is sent.
  expect(cancelMessage({ ...form, mappings: { case: "orderStatus" } }, "Never mind")).toBe("Cancelled form");
  expect(cancelMessage(form, "Never mind")).toBe("Never mind");
  expect(generateTabLabel(form)).toBe("Credit card (1)");
});

// Each refusal changes one thing in a form that is accepted: first the account is emptied, then
// the tab is no longer that of a credit card.
it("offers Apple Pay only to pay a known amount on a known account", () => {
  const answer = { merchantId: "merchant", Amount: "20.00", BanDetermined: "004419930" };
  expect(takesApplePay(form, answer)).toBe(true);
  expect(takesApplePay(form, { ...answer, BanDetermined: "" })).toBe(false);
  expect(takesApplePay({ ...form, header: { values: [{ tabLabel: "Gift card" }] } }, answer)).toBe(false);
});

it("links every placeholder of the insurance text", () => {
  // The placeholder stands twice, so replacing only the first would fail.
  const terms = field({ CommonContent: "!DynamicHyperlink !DynamicHyperlink" });
  const usecase = "confirmInsurancePolicyMenu";
  // protectionPlanURL holds the name of a member, not an address: "link" leads to the second
  // argument's link, /plan. Without it each placeholder becomes #, and without the use case there
  // is no text at all.
  expect(insuranceText(terms, { link: "/plan" }, { usecase, protectionPlanURL: "link" })).toBe("/plan /plan");
  expect(insuranceText(terms, {}, { usecase })).toBe("# #");
  expect(insuranceText(terms, {}, {})).toBeUndefined();
});

const bill = { elementCase: "billView" };
const visit = { displayName: "Start time", displayText: "1400" };

// A bill is known by elementCase, on the row, on the card or in the card's mappings, and only then
// does the number 42.5 get its dollar sign. "$5" does not get a second one, and an empty cost,
// reached through the mapping of displayText, stays empty. A visit's 1400 becomes 2 p.m. ET
// whether the case stands in casetype or in the mappings.
it.each<{ row: ListRow; card: ListCardRecord; value: unknown; service: string }>([
  { row: { displayText: 42.5, ...bill }, card: {}, value: "$42.5", service: "" },
  { row: { displayText: 42.5 }, card: { mappings: bill }, value: "$42.5", service: "" },
  { row: { displayText: 42.5, serviceType: "Wireless" }, card: {}, value: 42.5, service: "Wireless " },
  { row: { displayText: "$5", serviceType: "Wireless" }, card: bill, value: "$5", service: "" },
  {
    row: { cost: "", ServiceType: "Wireless", tn: "555" },
    card: { ...bill, mappings: { displayText: "cost" } },
    value: "",
    service: "Wireless 555",
  },
  { row: visit, card: { casetype: "schedappointment" }, value: "2 p.m. ET", service: "" },
  { row: visit, card: { mappings: { case: "schedappointment" } }, value: "2 p.m. ET", service: "" },
])("writes the row $row of $card", ({ row, card, value, service }) => {
  expect([rowValue(row, card, LIST_TRAITS.V2), serviceText(row, card, LIST_TRAITS.V2)]).toEqual([
    value,
    service,
  ]);
});

it("opens the last modal of a link's id, or what that wraps", () => {
  // Two entries answer to 7: the first by its id, the second by its code, which its mappings name
  // as the id, and as text rather than a number. The last one wins. "inner" gives the list value
  // it wraps, and an undefined id must not find the entry that has none.
  const values = [
    { id: 7, title: "First" },
    { code: "7", mappings: { id: "code" }, title: "Last" },
    { id: "inner", components: [{ componentType: "list", list: { values: [{ title: "Wrapped" }] } }] },
    { title: "Nameless" },
  ];
  const answer = { components: [{ componentType: "Modal", Modal: { values } }] };
  expect([7, "inner", undefined].map((id) => modalOfLink(answer, id)?.title)).toEqual([
    "Last",
    "Wrapped",
    undefined,
  ]);
});

// A bill beside the response's data is taken, with its content type in mixed case. One nested
// inside data, without a content type, gives undefined.
it("takes the bill from where it was found", () => {
  const content = { pdfData: "JVBER", ContentType: "application/PDF" };
  expect(pdfOf({ status: 200, data: {}, content })).toBe("JVBER");
  expect(pdfOf({ status: 200, data: { content: { pdfData: "JVBER" } } })).toBeUndefined();
});

// Without a format, the year-first form is read. Empty and unreadable dates give undefined, which
// CalendarChip relies on to leave them out.
it.each([
  ["03-07-2025", "MM-DD-YYYY", "2025-03-07"],
  ["2025-03-07", undefined, "2025-03-07"],
  ["", "MM-DD-YYYY", undefined],
  ["soon", undefined, undefined],
])("reads the day %j, written as %s, as %s", (date, format, day) => {
  expect(dateToCalendarString(date, format)).toBe(day);
});

it("submits the inputs that are drawn, over the action's own data", () => {
  // ColumnSet is not among the drawn elements, so its required input is neither collected nor
  // sent.
  const card = readCard({
    type: "AdaptiveCard",
    body: [
      { type: "ColumnSet", items: [{ type: "Input.Text", id: "unseen", isRequired: true }] },
      { type: "Container", items: [{ type: "Input.Text", id: "zip" }] },
    ],
  });
  // The entered "78701 " is trimmed and replaces the action's own zip, while step, which no input
  // names, is kept.
  const action = { type: "Action.Submit", data: { zip: "none", step: "2" } };
  expect(withFormData(action, inputsOf(card), { zip: "78701 " }).data).toEqual({ zip: "78701", step: "2" });
});

// The set becomes a single action whose choices carry each submit's data as their value; the link
// action drops out.
it("lists only the submits of a date list", () => {
  const actions = [{ type: "Action.Submit", title: "Monday", data: 1 }, { type: "Action.OpenUrl" }];
  expect(actionsOfSet({ type: "ActionSet", style: "dateList", actions }, "Select Time")).toEqual([
    { type: "Action.Execute", title: "Select Time", data: { choices: [{ title: "Monday", value: 1 }] } },
  ]);
});
