/*
 * Runs the form's rules on small tables of cases: what a field accepts, when its error shows, what
 * a submit sends or refuses, which input holds the amount, and how typed text becomes a stored
 * value. Nearly every case passes a partial input through `input()`, so a row states only what
 * differs from a required text box. Validation is tested directly and again through `submitForm`,
 * which settles values first and marks the faults that `checkError` then reads. The editing cases
 * go both ways, from typed text to value and from value to shown text.
 */
import { Tempo } from "@quarvel/core/utils/pure";
import { expect, it, onTestFinished, vi } from "vitest";
import type { FormInput } from "../records";
import { amountOnForm } from "./amountOnForm";
import { checkError, validateInputValue } from "./fieldChecks";
import { getFormattedValue, valueOfTyped } from "./fieldEditing";
import { submitForm } from "./submitForm";

/**
 * `more` is spread last, so a case can override any default. A case that gives no `val` leaves it
 * undefined, which stands for a field never touched.
 */
const input = (more: Partial<FormInput>): FormInput => ({
  key: "key",
  type: "textBox",
  required: true,
  errorMessage: "Wrong",
  ...more,
});
/**
 * The minimum is a string and the maximum a number, so the cases that use these limits cover both
 * kinds. Of the two amounts tested, 100.00 equals the maximum and passes, and 100.01 does not.
 */
const limits = { minCheck: true, RequiredMinPaymentAmount: "5", MaxPaymentAmount: 100 };

// The two expiry cases are built from the current date, so they hold in whatever month the tests
// run: a card is good through its month of expiry and refused one month later.
it.each<[string, Partial<FormInput>, boolean]>([
  ["an amount of 0", { type: "amount", val: 0 }, false],
  ["an amount at its limit", { type: "amount", val: "100.00", ...limits }, true],
  ["an amount a cent above it", { type: "amount", val: "100.01", ...limits }, false],
  ["a Visa number of 13 digits", { type: "creditCardNumber", val: "4".repeat(13) }, true],
  ["a Visa number of 17", { type: "creditCardNumber", val: "4".repeat(17) }, false],
  ["an Amex number of 19", { type: "creditCardNumber", val: "37".padEnd(19, "0") }, true],
  ["a number of no brand", { type: "creditCardNumber", val: "9".repeat(16) }, false],
  ["a card that expires this month", { type: "expirationDate", val: Tempo().format("MM/YY") }, true],
  ["one of last month", { type: "expirationDate", val: Tempo().subtract(1, "month").format("MM/YY") }, false],
  ["a 13th month", { type: "expirationDate", val: "13/99" }, false],
  ["seven digits as a phone number", { type: "phoneNumber", val: "555-0142" }, false],
  ["a text beside its pattern", { val: "abc", regexp: "^\\d+$" }, false],
  ["any text where the pattern is in another dialect", { val: "Ann 2", regexp: "(?i)^[a-z ]+$" }, true],
])("judges %s", (_, more, passes) => {
  expect(validateInputValue(input(more))).toBe(passes);
});

// Each row is the second input of a form whose first is in order. The lower-case limits do not
// save an amount of 20, though it lies between 1 and 50: the check on submit still refuses it.
it.each<[string, Partial<FormInput>]>([
  ["a pattern, with the right length", { val: "abcde", regexp: "^\\d+$", length: 5 }],
  [
    "limits that only the field reads",
    { type: "amount", val: "20", minCheck: true, maxPaymentAmount: 50, requiredMinPaymentAmount: 1 },
  ],
  ["nothing typed", { val: null }],
  ["no option chosen", { type: "optionList", list: { values: [{ submitValue: "a" }] } }],
])("tells why a form was refused for %s", (_, more) => {
  // The good input goes along to show that a refusal returns every input, in order, and marks only
  // the faulty one.
  const outcome = submitForm([input({ val: "fine" }), input(more)]);
  // If the form were accepted, the left side would be `false` and not a list, so the comparison
  // fails instead of passing unnoticed.
  expect("refused" in outcome && outcome.refused.map(checkError)).toEqual([undefined, "Wrong"]);
});

// A zip code's fault waits for `showErrors`, which a refused submit sets, while a phone number of
// three digits shows its fault at once. In the last row the pattern allows ten digits and nothing
// else, so it fits only because the punctuation is dropped before matching.
it.each<[string, Partial<FormInput>, string | undefined]>([
  ["a short code without a pattern", { type: "zipCode", val: "787" }, undefined],
  ["the same after a refusal", { type: "zipCode", val: "787", showErrors: true }, "Wrong"],
  ["a mended code after a refusal", { type: "zipCode", val: "78704", showErrors: true }, undefined],
  ["a short phone number at once", { type: "phoneNumber", val: "555" }, "Wrong"],
  [
    "a phone number whose digits fit",
    { type: "phoneNumber", val: "(555) 010-0142", regexp: "^\\d{10}$", showErrors: true },
    undefined,
  ],
])("shows under %s", (_, more, error) => {
  expect(checkError(input(more))).toBe(error);
});

/**
 * Each argument is one option and says whether it is chosen: `options(false, true)` gives s0
 * unchosen and s1 chosen. `plan` differs from `submitValue`, so a test can tell which of the two
 * fields was sent.
 */
const options = (...chosen: boolean[]) => ({
  values: chosen.map((expand, place) => ({ expand, submitValue: `s${place}`, plan: `p${place}` })),
});

// The optional fourth entry is the form's mappings. Without it an option is sent by its amount or
// `submitValue`; with the use case given here, by the field that the mapping names.
it.each<[string, Partial<FormInput>, unknown, Record<string, string>?]>([
  ["a phone number as digits", { type: "phoneNumber", val: "(555) 010-0142" }, "5550100142"],
  ["an empty optional input as null", { required: false }, null],
  [
    "the checked radio",
    { type: "radio", list: { values: [{ value: "a" }, { value: "b", checked: true }] } },
    "b",
  ],
  ["one payment option bare", { type: "optionList", case: "payments", list: options(false, true) }, "s1"],
  [
    "two as a list",
    { type: "optionList", case: "payments", list: options(true, true) },
    [{ submitValue: "s0" }, { submitValue: "s1" }],
  ],
  [
    "a plan by its mapped field",
    { type: "optionList", list: options(true) },
    [{ submitValue: "p0" }],
    { usecase: "addfibreCrossPlans", submitValue: "plan" },
  ],
])("sends %s", (_, more, value, mappings = undefined) => {
  // `toEqual` treats an undefined `case` like a missing one, so rows without a case need no
  // special treatment.
  expect(submitForm([input(more)], mappings)).toEqual({ formData: [{ key: "key", case: more.case, value }] });
});

/**
 * These options carry an amount and no `submitValue`. Naming "pastDue" alone chooses the second,
 * 30.00.
 */
const bill = (...chosen: ("total" | "pastDue")[]): Partial<FormInput> => ({
  type: "optionList",
  case: "payments",
  list: {
    values: [
      { amount: "80.00", expand: chosen.includes("total") },
      { amount: "30.00", expand: chosen.includes("pastDue") },
    ],
  },
});

// Two empty results are kept apart: `{ val: undefined }` means the form has an amount input with
// nothing chosen yet, and `undefined` means that it has no amount at all.
it.each<[string, Partial<FormInput>, unknown]>([
  ["what was typed", { type: "amount", val: "50" }, { val: "50" }],
  ["the chosen part of a bill", bill("pastDue"), { val: "30.00" }],
  ["none before one is chosen", bill(), { val: undefined }],
  [
    "none where only an account is chosen",
    { type: "optionList", case: "payments", list: options(true) },
    undefined,
  ],
])("finds on a form as its amount %s", (_, more, amount) => {
  // The text box with "Jane" stands first, so the search has to pass over inputs that hold no
  // amount.
  const found = amountOnForm([input({ val: "Jane" }), input(more)]);
  expect(found && { val: found.val }).toEqual(amount);
});

// `val` is both the expected result of typing and the input for display. 1,234.567 becomes
// 1234.56, so extra decimals are cut; rounding would give 1234.57. The slash of an expiry date
// appears only once a digit follows the month.
it.each<[FormInput["type"], string, string, string]>([
  ["amount", "$1,234.567", "1234.56", "$1234.56"],
  ["amount", "$", "", ""],
  ["creditCardNumber", "4242-4242 4242", "424242424242", "4242 4242 4242"],
  ["expirationDate", "03/", "03", "03"],
  ["expirationDate", "0329", "03/29", "03/29"],
])("keeps of a typed %s %j the value %j", (type, typed, val, shown) => {
  expect(valueOfTyped(input({ type }), typed)).toBe(val);
  expect(getFormattedValue(input({ type, val }))).toBe(shown);
});

// `written` is how the device writes one and a half, which tells its decimal sign. With "1,5" the
// keys 25,50 mean 25.50; with "1.5" the comma stays in the value as typed.
it.each([
  { keys: "1,250.50", written: "1.5", amount: "1250.50" },
  { keys: "25,50", written: "1,5", amount: "25.50" },
  { keys: "25,50", written: "1.5", amount: "25,50" },
])("takes $keys for $amount where the device writes $written", ({ keys, written, amount }) => {
  vi.spyOn(Number.prototype, "toLocaleString").mockReturnValue(written);
  // Registered before the expectation, so the real `toLocaleString` comes back even when the test
  // fails.
  onTestFinished(() => void vi.restoreAllMocks());
  let field = input({ type: "amount" });
  // Keys go in one at a time, each added to the text as formatted so far. A separator must
  // therefore survive the steps in between, such as "25," before its decimals arrive, which a
  // single call with the whole text would not show.
  for (const key of keys) field = { ...field, val: valueOfTyped(field, getFormattedValue(field) + key) };
  expect(field.val).toBe(amount);
});
