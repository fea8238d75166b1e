/*
 * Checks the agent's sheets as plain data, without drawing them, and the choice of the form that
 * is due. Each sheet is paired with a set of good values, and a table row changes a few of them
 * and states the problems or the record that should follow. Problems come from the sheet's schema
 * and records from its record function, each called directly. The last group builds short
 * transcripts and looks at which entry is picked.
 */
import type { TranscriptEntry } from "@quarvel/features/chat/conversation";
import { describe, expect, it } from "vitest";
import { paddedCardExpiryYears } from "./choices";
import { CreditCheckForm1, CreditCheckForm2 } from "./creditCheckForms";
import { DispatchForm1 } from "./dispatchForms";
import { dueFormOf } from "./formNames";
import { PaymentInfoForm1, PaymentInfoForm2, PaymentInfoForm3 } from "./paymentForms";
import type { SheetForm } from "./sheetForm";

/**
 * Binds a form to its good values. Later spreads win, so a row's change overrides the good values,
 * which in turn override the form's blanks; a field named in neither stays empty.
 */
function filled<Values extends Record<string, string>>(form: SheetForm<Values>, values: Partial<Values>) {
  const all = (change?: object) => ({ ...form.empty, ...values, ...change });
  return {
    problems: (change?: object) => form.schema(all(change)),
    /** As text, for the order of its members counts. */
    record: (change?: object) =>
      new URLSearchParams(form.record(all(change))).toString().replaceAll("%2F", "/"),
  };
}

/**
 * The year lies far ahead so that the expiry check does not start to fail as time passes. The
 * dollar sign is there to show that records drop it.
 */
const card = {
  debit_type: "Debit",
  name: "Dana",
  card_number: "4242424242424242",
  expMonth: "03",
  expYear: "2099",
  cvv: "123",
  zip_code: "74105",
  payment_amount: "$25.50",
};
const bank = {
  checkingAccountName: "Dana",
  routingNumber: "021000021",
  checkingAccountNumber: "77001234",
  checkingPaymentAmount: "$40",
};
const licence = { socialSecurity: "123-45-6789", state: "OK", licenceNumber: "K447" };

/**
 * The first form gets card and bank values together, so a row can switch payment_type alone and
 * show that the other half is neither checked nor sent. The third form's year has trailing blanks,
 * as its padded picker delivers it.
 */
const FORMS = {
  payment1: filled(PaymentInfoForm1, { payment_type: "Debit_Credit_Card", ...card, ...bank }),
  payment2: filled(PaymentInfoForm2, { accountType: "Savings", ...bank }),
  payment3: filled(PaymentInfoForm3, { ...card, expYear: "2099       " }),
  credit1: filled(CreditCheckForm1, { ...licence, dateofBirth: "07/04/1988", expDate: "01/31/2031" }),
  credit2: filled(CreditCheckForm2, {
    ...licence,
    month: "07",
    dateofBirth: "4",
    year: "1988",
    select: "No",
    select1: "Yes",
    expMonth: "01",
    expDate: "9",
    expYear: "2031",
  }),
  dispatch: filled(DispatchForm1, {
    first_name: "Mary Ann",
    last_name: "Lee",
    cell_number: "5550100142",
    issue: "No signal",
  }),
};

// An empty object as the last member means that the form may be sent. The first row leaves the
// routing number empty yet expects no problem, because the card is chosen. The row with a 15-digit
// card number keeps the three-digit cvv and so fails on "securityCode", and the year 2021 is
// reported at expMonth, not at expYear.
it.each<[keyof typeof FORMS, object, object]>([
  ["payment1", { routingNumber: "" }, {}],
  [
    "payment1",
    { payment_type: "Checking", card_number: "", routingNumber: "02100002" },
    { routingNumber: "routingNumber" },
  ],
  ["payment1", { payment_type: "" }, { payment_type: "required" }],
  ["payment2", { checkingAccountNumber: "abcdefgh" }, { checkingAccountNumber: "accountNumber" }],
  ["payment2", { checkingPaymentAmount: "0.00" }, { checkingPaymentAmount: "amount" }],
  ["payment3", {}, {}],
  ["payment3", { payment_amount: "-5" }, { payment_amount: "amount" }],
  ["payment3", { zip_code: "abcde" }, { zip_code: "zipCode" }],
  ["payment3", { card_number: "378282246310005" }, { cvv: "securityCode" }],
  ["payment3", { expYear: "2021       " }, { expMonth: "cardExpiry" }],
  ["credit1", { dateofBirth: "02-31.1988" }, {}],
  ["credit1", { dateofBirth: "7/4/1988" }, { dateofBirth: "dateFormat" }],
  ["credit1", { socialSecurity: "" }, { socialSecurity: "required" }],
  ["credit1", { socialSecurity: "000-45-6789" }, { socialSecurity: "socialSecurity" }],
  ["credit1", { socialSecurity: "123-00-6789" }, { socialSecurity: "socialSecurity" }],
  ["credit1", { socialSecurity: "123-45-0000" }, { socialSecurity: "socialSecurity" }],
  [
    "credit2",
    { state: "", licenceNumber: "K-447" },
    { state: "selectLicenceState", licenceNumber: "licenceNumber" },
  ],
  ["credit2", { select1: "No", state: "", licenceNumber: "K-447", expYear: "" }, {}],
  ["dispatch", { first_name: "a".repeat(140) }, {}],
  [
    "dispatch",
    { first_name: "a".repeat(141), last_name: "Lee_" },
    { first_name: "nameLength", last_name: "lettersOnly" },
  ],
  ["dispatch", { cell_number: "-123456789" }, { cell_number: "phoneNumber" }],
  ["dispatch", { cell_number: "12345.6789" }, { cell_number: "phoneNumber" }],
  ["dispatch", { cell_number: "0550100142" }, { cell_number: "phoneLength" }],
])("%s with %j has the problems %j", (form, change, problems) => {
  expect(FORMS[form].problems(change)).toEqual(problems);
});

/**
 * The dates in the next two texts break off after the month, because the sheets differ from there
 * on: "07" goes on as "/04/1988" from a typed date and as "/4/1988" from three separate fields.
 */
const BANK = "payment_amount=40&routing=021000021&checking_number=77001234&checking_name=Dana";
const PERSON = "social_security=123-45-6789&date_birth=07";
const LICENCE = "driver_license_state=OK&driver_license_number=K447&driver_license_exp_date=01";

// The text form also pins the order of the members. Blanks are written as plus signs, so the seven
// after 2099 show that the padding of the year reaches the record.
it.each<[keyof typeof FORMS, object, string]>([
  [
    "payment1",
    {},
    "payment_type=Debit_Credit_Card&payment_amount=25.50&card_expiration=03/2099&name=Dana&cvv=123&card_number=4242424242424242&debit_type=Debit&zip_code=74105",
  ],
  ["payment1", { payment_type: "Checking" }, `payment_type=Checking&${BANK}`],
  ["payment2", {}, `payment_type=Savings&${BANK}`],
  [
    "payment3",
    {},
    "payment_amount=25.50&card_expiration=03/2099+++++++&name=Dana&cvv=123&card_number=4242424242424242&card_type=Debit&zip_code=74105",
  ],
  ["credit1", {}, `${PERSON}/04/1988&${LICENCE}/31/2031`],
  ["credit2", {}, `${PERSON}/4/1988&is_wireless=No&${LICENCE}/9/2031`],
  ["credit2", { select1: "No" }, `${PERSON}/4/1988&is_wireless=No`],
])("%s with %j sends its record", (form, change, record) => {
  expect(FORMS[form].record(change)).toBe(record);
});

// Both ends are counted: from 2030 the list would run to 2049, which is twenty years. The seven
// blanks are part of each value compared.
it("offers twenty expiry years from this one on, with the blanks that the agent's desk expects", () => {
  const year = new Date().getFullYear();
  const values = paddedCardExpiryYears().map(({ value }) => value);
  expect([values[0], values.at(-1)]).toEqual([`${year}       `, `${year + 19}       `]);
});

describe("the form that is due", () => {
  const agentResponse = { components: [{ componentType: "Form", form: "DispatchForm2" }] };
  // The malformed entry has an object where the others have a list of components. It must be
  // passed over without stopping the search.
  const ENTRIES = {
    open: { agentResponse },
    answered: { agentResponse, formDisplayed: true },
    exit: { responseType: "agentExited" },
    malformed: { agentResponse: { components: {} } },
  };

  it.each([
    { transcript: ["answered", "open", "open"], due: "1" },
    { transcript: ["open", "exit"], due: undefined },
    { transcript: ["open", "exit", "open"], due: "2" },
    { transcript: ["malformed", "open"], due: "1" },
  ] as const)("in $transcript is $due", ({ transcript, due }) => {
    // The place in the transcript becomes the responseId, so a due of "1" means the second entry.
    // For open, exit, open the search starts after the exit and finds "2".
    const entries = transcript.map((kind, index) => ({ responseId: String(index), ...ENTRIES[kind] }));
    expect(dueFormOf(entries as object[] as TranscriptEntry[])?.responseId).toBe(due);
  });
});
