/*
 * Describes two forms for a credit check: the first takes dates as typed text, the second picks
 * them in parts and asks for licence details only if there is a licence. Each form joins its
 * words, empty values, fields and schema with a `record` that turns the values into what is sent.
 * `FormSheet` draws the fields from the current values and calls `record` only after the schema
 * has found no problem, so `record` checks nothing itself.
 */
import { birthYears, days, licenceExpiryYears, months, states, worded } from "./choices";
import { isFilled, matches, type Rule, schemaOf } from "./schema";
import { emptyValues, type FieldSpec, type SheetForm } from "./sheetForm";
import { text } from "./texts";

const CANCELLED = { cancelled: "Customer Canceled the form" };

/**
 * The names given here also make up `TypedDates`, by which the compiler checks schema and record.
 */
const TYPED_DATES = emptyValues("socialSecurity", "dateofBirth", "state", "licenceNumber", "expDate");

/** `dateofBirth` and `expDate` hold only the day here; `select` is the wireless sale and `select1` the licence. */
const PICKED_DATES = {
  ...TYPED_DATES,
  ...emptyValues("month", "year", "select", "select1", "expMonth", "expYear"),
};

type TypedDates = typeof TYPED_DATES;
type PickedDates = typeof PICKED_DATES;

/**
 * The dashes are required, and no group may be all zeros: "219-09-9999" passes, "219-00-9999"
 * doesn't.
 */
const SOCIAL_SECURITY: Rule<unknown>[] = [
  [isFilled, "required"],
  [matches(/^(?!000)\d{3}-(?!00)\d{2}-(?!0000)\d{4}$/), "socialSecurity"],
];
const isLicenceNumber = matches(/^[a-zA-Z0-9]+$/);
/**
 * Month and day need two digits, and the year begins with 19 or 20: "02/03/1990" passes,
 * "2/3/1990" does not.
 */
const isDate = matches(/^(0[1-9]|1[012])[-/.](0[1-9]|[12][0-9]|3[01])[-/.](19|20)\d\d$/);

const hasLicence = ({ select1 }: PickedDates) => select1 === "Yes";
/**
 * Lets a rule count only while there is a licence. Without one the licence fields aren't drawn,
 * and a rule failing on them would block the submit with nothing to mend.
 */
const ofLicence = (passes: (value: string) => boolean) => (value: string, values: PickedDates) =>
  !hasLicence(values) || passes(value);

export const CreditCheckForm1Schema = schemaOf<TypedDates>({
  socialSecurity: SOCIAL_SECURITY,
  dateofBirth: [
    [isFilled, "enterDate"],
    [isDate, "dateFormat"],
  ],
  state: [[isFilled, "selectState"]],
  licenceNumber: [
    [isFilled, "enterLicence"],
    [isLicenceNumber, "licenceNumber"],
  ],
  expDate: [
    [isFilled, "enterExpiry"],
    [isDate, "expiryFormat"],
  ],
});

export const CreditCheckForm2Schema = schemaOf<PickedDates>({
  socialSecurity: SOCIAL_SECURITY,
  dateofBirth: [[isFilled, "selectDay"]],
  month: [[isFilled, "selectMonth"]],
  year: [[isFilled, "selectYear"]],
  select: [[isFilled, "selectWirelessSale"]],
  select1: [[isFilled, "selectHasLicence"]],
  state: [[ofLicence(isFilled), "selectLicenceState"]],
  expDate: [[ofLicence(isFilled), "selectLicenceDay"]],
  expMonth: [[ofLicence(isFilled), "selectLicenceMonth"]],
  expYear: [[ofLicence(isFilled), "selectLicenceYear"]],
  licenceNumber: [
    [ofLicence(isFilled), "pleaseEnterLicence"],
    [ofLicence(isLicenceNumber), "licenceNumber"],
  ],
});

/** Puts in the dashes, which a number pad lacks. */
const withDashes = (typed: string) => {
  // Rebuilds the number from its digits alone: "2190" becomes "219-0", and digits after the ninth
  // are dropped. Empty groups are left out, so "219" gets no dash that could not be deleted.
  const digits = typed.replace(/\D/g, "");
  return [digits.slice(0, 3), digits.slice(3, 5), digits.slice(5, 9)].filter(Boolean).join("-");
};

const socialSecurityField = (): FieldSpec<"socialSecurity"> => ({
  name: "socialSecurity",
  kind: "secure",
  title: text("agentForms.credit.socialSecurity"),
  input: { keyboardType: "number-pad", placeholder: "xxx-xx-xxxx" },
  format: withDashes,
});

const licenceFields = (): FieldSpec<"state" | "licenceNumber">[] => [
  { name: "state", kind: "picker", title: text("agentForms.credit.licenceState"), options: states() },
  {
    name: "licenceNumber",
    title: text("agentForms.credit.licenceNumber"),
    input: { autoCapitalize: "characters" },
    // Printed in groups: "S123-456-78-901-0".
    format: (typed) => typed.replace(/[^a-z\d]/gi, ""),
  },
];

/**
 * Ten characters hold a date such as "02/03/1990".
 */
const dateField = <Name>(name: Name, title: string): FieldSpec<Name> => ({
  name,
  title,
  input: {
    keyboardType: "numbers-and-punctuation",
    placeholder: text("agentForms.credit.dateHint"),
    maxLength: 10,
  },
  format: (typed) => typed.trim(),
});

/**
 * Picked days have no leading zero, months do: "02", "3" and "1990" give "02/3/1990".
 */
const dateOf = (...parts: string[]) => parts.map((part) => part.trim()).join("/");

export const CreditCheckForm1: SheetForm<TypedDates> = {
  words: () => ({ title: text("agentForms.credit.title"), header: text("agentForms.credit.header") }),
  empty: TYPED_DATES,
  fields: () => [
    socialSecurityField(),
    dateField("dateofBirth", text("agentForms.credit.dateOfBirth")),
    ...licenceFields(),
    dateField("expDate", text("agentForms.credit.licenceExpiry")),
  ],
  schema: CreditCheckForm1Schema,
  record: (values) => ({
    social_security: values.socialSecurity,
    date_birth: values.dateofBirth,
    driver_license_state: values.state,
    driver_license_number: values.licenceNumber,
    driver_license_exp_date: values.expDate,
  }),
  cancelRecord: CANCELLED,
};

/**
 * Month and day in an inner array share a row; the year gets its own.
 */
const licenceExpiryFields = (): ReturnType<SheetForm<PickedDates>["fields"]> => [
  [
    { name: "expMonth", kind: "picker", title: text("agentForms.expiryMonth"), options: months() },
    { name: "expDate", kind: "picker", title: text("agentForms.expiryDay"), options: days() },
  ],
  { name: "expYear", kind: "picker", title: text("agentForms.expiryYear"), options: licenceExpiryYears() },
];

export const CreditCheckForm2: SheetForm<PickedDates> = {
  words: () => ({ title: text("agentForms.credit.title"), header: text("agentForms.credit.header") }),
  empty: PICKED_DATES,
  // Runs again with the current values, so "Yes" in `select1` brings the licence fields in at once
  // and "No" takes them out.
  fields: (values) => [
    socialSecurityField(),
    [
      { name: "month", kind: "picker", title: text("agentForms.credit.birthMonth"), options: months() },
      { name: "dateofBirth", kind: "picker", title: text("agentForms.credit.birthDay"), options: days() },
    ],
    { name: "year", kind: "picker", title: text("agentForms.credit.birthYear"), options: birthYears() },
    {
      name: "select",
      kind: "picker",
      title: text("agentForms.credit.isWireless"),
      options: worded("Yes", "No"),
    },
    {
      name: "select1",
      kind: "picker",
      title: text("agentForms.credit.hasLicence"),
      options: worded("Yes", "No"),
    },
    ...(hasLicence(values) ? [...licenceFields(), ...licenceExpiryFields()] : []),
  ],
  schema: CreditCheckForm2Schema,
  // Licence values can remain after a change to "No". The condition then spreads `false`, which
  // adds no keys, so they aren't sent.
  record: (values) => ({
    social_security: values.socialSecurity,
    date_birth: dateOf(values.month, values.dateofBirth, values.year),
    is_wireless: values.select,
    ...(hasLicence(values) && {
      driver_license_state: values.state,
      driver_license_number: values.licenceNumber,
      driver_license_exp_date: dateOf(values.expMonth, values.expDate, values.expYear),
    }),
  }),
  cancelRecord: CANCELLED,
};
