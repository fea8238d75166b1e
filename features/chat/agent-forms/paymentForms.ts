/*
 * Describes three payment sheets: one for a card or a bank account, one for a bank account and one
 * for a card. They are put together from shared card and bank parts: blank values, rules, fields
 * and record builders. In the combined sheet, payment_type decides which part is shown, checked
 * and sent, and all three decisions compare it with the same constant. Typed text passes through a
 * field's format where it has one, then the schema, and the record function gives it the names
 * that are sent.
 */
import { asZipCode, isAmexCard, isSecurityCode, securityCodeLength } from "@quarvel/core/utils/pure";
import { isValidCardNumber, isValidExpiryDate, type PickerOption } from "@quarvel/features/chat/fields";
import { withDecimalPoint } from "@quarvel/features/dialog";
import { cardExpiryYears, months, paddedCardExpiryYears, worded } from "./choices";
import { isFilled, matches, type Rule, type Schema, schemaOf } from "./schema";
import { emptyValues, type FieldSpec, type SheetForm, USER_CANCELLED } from "./sheetForm";
import { text } from "./texts";

/**
 * This is both the picker's option and the payment_type that is sent, so changing it changes the
 * record as well as the branches.
 */
const CARD = "Debit_Credit_Card";

const NO_CARD = emptyValues(
  "debit_type",
  "expMonth",
  "expYear",
  "name",
  "card_number",
  "cvv",
  "zip_code",
  "payment_amount",
);
const NO_BANK = emptyValues(
  "checkingAccountName",
  "checkingAccountNumber",
  "routingNumber",
  "checkingPaymentAmount",
);

type Card = typeof NO_CARD;
type Bank = typeof NO_BANK;
type CardOrBank = Card & Bank & { payment_type: string };
type TypedBank = Bank & { accountType: string };

const digitsOf = (typed: string) => typed.replace(/\D/g, "");
/**
 * Takes away the first dollar sign only, which is enough because the amount rule allows just one,
 * at the front.
 */
const withoutDollar = (amount: string) => amount.replace("$", "");

const REQUIRED: Rule<unknown> = [isFilled, "required"];
/**
 * The pattern settles the shape and the number test refuses zero: "$25.50" becomes 25.5 and
 * passes, "0.00" has the right shape but is not above zero, and "-5" already fails the pattern.
 */
const AMOUNT: Rule<unknown>[] = [
  REQUIRED,
  [(amount) => /^\$?\d+(\.\d{1,2})?$/.test(amount) && Number(withoutDollar(amount)) > 0, "amount"],
];

/**
 * Two rules look at a second field. An expiry that has passed is reported at the month, and only
 * once a year is chosen, so a missing year shows just its own "required". The year is trimmed
 * before its last two digits are taken, since one sheet pads it: "03" with "2099" and trailing
 * blanks is tested as "03/99". The cvv is judged against the card number, so changing the card can
 * make a good code fail.
 */
export const PaymentForm3Schema = schemaOf<Card>({
  debit_type: [REQUIRED],
  name: [REQUIRED],
  card_number: [REQUIRED, [isValidCardNumber, "cardNumber"]],
  expMonth: [
    REQUIRED,
    [
      (month, { expYear }) => !expYear || isValidExpiryDate(`${month}/${expYear.trim().slice(-2)}`),
      "cardExpiry",
    ],
  ],
  expYear: [REQUIRED],
  cvv: [REQUIRED, [(cvv, card) => isSecurityCode(cvv, card.card_number), "securityCode"]],
  zip_code: [REQUIRED, [matches(/^\d{5}$/), "zipCode"]],
  payment_amount: AMOUNT,
});

/**
 * Shared by both sheets that take a bank account. The satisfies clause makes the compiler ask for
 * a rule list for each bank field, so a field added to the blanks can't go unchecked here.
 */
const BANK_RULES = {
  checkingAccountName: [REQUIRED],
  routingNumber: [REQUIRED, [matches(/^\d{9}$/), "routingNumber"]],
  checkingAccountNumber: [REQUIRED, [matches(/^\d{4,17}$/), "accountNumber"]],
  checkingPaymentAmount: AMOUNT,
} satisfies Record<keyof Bank, Rule<unknown>[]>;

export const PaymentForm2Schema = schemaOf<TypedBank>({ accountType: [REQUIRED], ...BANK_RULES });

/**
 * Until a type is chosen, that is the only problem reported. Afterwards only the chosen half is
 * checked, so values left over from the other half can't block sending. Anything but the card
 * constant counts as a bank account.
 */
const PaymentForm1Schema: Schema<CardOrBank> = (values) => {
  if (!values.payment_type) return { payment_type: "required" };
  return values.payment_type === CARD ? PaymentForm3Schema(values) : schemaOf<Bank>(BANK_RULES)(values);
};

/**
 * The name is a type parameter because the card and bank halves call their amount differently, and
 * each must stay a key of its own form.
 */
const amountField = <Name>(name: Name): FieldSpec<Name> => ({
  name,
  title: text("agentForms.payment.amount"),
  input: { type: "amount", keyboardType: "decimal-pad", placeholder: "0.00", maxLength: 9 },
  // Dollar signs and blanks go before the decimal point is dealt with, so a pasted "$ 25.50" is
  // handed on as "25.50".
  format: (typed) => withDecimalPoint(typed.replace(/[$\s]/g, "")),
});

/**
 * Needs the current values, not just the names: the length allowed for the cvv follows the card
 * number typed so far. The years are passed in because one sheet wants them padded and the other
 * does not.
 */
const cardFields = (card: Card, years: PickerOption[]): ReturnType<SheetForm<Card>["fields"]> => [
  {
    name: "debit_type",
    kind: "picker",
    title: text("agentForms.payment.cardKind"),
    options: worded("Debit", "Credit"),
  },
  {
    name: "name",
    title: text("agentForms.payment.nameOnCard"),
    input: { autoCapitalize: "words", autoComplete: "cc-name" },
  },
  {
    name: "card_number",
    title: text("agentForms.payment.cardNumber"),
    input: { type: "creditCardNumber", keyboardType: "number-pad" },
  },
  [
    { name: "expMonth", kind: "picker", title: text("agentForms.expiryMonth"), options: months() },
    { name: "expYear", kind: "picker", title: text("agentForms.expiryYear"), options: years },
  ],
  {
    name: "cvv",
    kind: "secure",
    title: text("agentForms.payment.securityCode"),
    input: {
      type: "securityCode",
      keyboardType: "number-pad",
      maxLength: securityCodeLength(card.card_number),
      isAmex: isAmexCard(card.card_number),
    },
    format: digitsOf,
  },
  {
    name: "zip_code",
    title: text("agentForms.payment.zipCode"),
    input: { type: "zipCode", keyboardType: "number-pad" },
    format: asZipCode,
  },
  amountField("payment_amount"),
];

/**
 * The routing number is stripped to digits and held to nine, as its rule demands. The account
 * number has no format, so letters typed there stay and are refused by the schema.
 */
const bankFields = (): FieldSpec<keyof Bank>[] => [
  {
    name: "checkingAccountName",
    title: text("agentForms.payment.nameOnAccount"),
    input: { autoCapitalize: "words" },
  },
  {
    name: "routingNumber",
    title: text("agentForms.payment.routingNumber"),
    input: { type: "textBox", fieldKey: "routingNumber", keyboardType: "number-pad", maxLength: 9 },
    format: digitsOf,
  },
  {
    name: "checkingAccountNumber",
    title: text("agentForms.payment.accountNumber"),
    input: { type: "textBox", fieldKey: "bankAccountNumber", keyboardType: "number-pad" },
  },
  amountField("checkingPaymentAmount"),
];

/**
 * The year is sent as the picker gave it, trailing blanks included. The kind of card is left to
 * the callers, which send it under different names: debit_type in one sheet and card_type in the
 * other.
 */
const cardRecord = ({ payment_amount, expMonth, expYear, name, cvv, card_number }: Card) => ({
  payment_amount: withoutDollar(payment_amount),
  card_expiration: `${expMonth}/${expYear}`,
  name,
  cvv,
  card_number,
});

/**
 * The type is a parameter because one sheet keeps it in payment_type and the other in accountType;
 * both send it as payment_type.
 */
const bankRecord = (payment_type: string, bank: Bank) => ({
  payment_type,
  payment_amount: withoutDollar(bank.checkingPaymentAmount),
  routing: bank.routingNumber,
  checking_number: bank.checkingAccountNumber,
  checking_name: bank.checkingAccountName,
});

/** A card or a bank account. */
export const PaymentInfoForm1: SheetForm<CardOrBank> = {
  words: () => ({ title: text("agentForms.payment.title") }),
  empty: { payment_type: "", ...NO_CARD, ...NO_BANK },
  // With nothing chosen only the picker shows, since neither spread adds a field. Both halves stay
  // in the values, so switching the type back and forth need not lose what was typed.
  fields: (values) => [
    {
      name: "payment_type",
      kind: "picker",
      title: text("agentForms.payment.type"),
      options: worded(CARD, "Checking", "Savings"),
    },
    ...(values.payment_type === CARD ? cardFields(values, cardExpiryYears()) : []),
    ...(values.payment_type && values.payment_type !== CARD ? bankFields() : []),
  ],
  schema: PaymentForm1Schema,
  // An empty type would fall into the bank branch, so this relies on the schema having refused it
  // before.
  record: (values) => {
    const { payment_type, debit_type, zip_code } = values;
    return payment_type === CARD
      ? { payment_type, ...cardRecord(values), debit_type, zip_code }
      : bankRecord(payment_type, values);
  },
  cancelRecord: USER_CANCELLED,
  isPayment: true,
};

export const PaymentInfoForm2: SheetForm<TypedBank> = {
  words: () => ({ title: text("agentForms.payment.bankTitle") }),
  empty: { accountType: "", ...NO_BANK },
  fields: () => [
    {
      name: "accountType",
      kind: "picker",
      title: text("agentForms.payment.accountType"),
      options: worded("Checking", "Savings"),
    },
    ...bankFields(),
  ],
  schema: PaymentForm2Schema,
  record: (values) => bankRecord(values.accountType, values),
  cancelRecord: USER_CANCELLED,
  isPayment: true,
};

export const PaymentInfoForm3: SheetForm<Card> = {
  words: () => ({ title: text("agentForms.payment.cardTitle") }),
  empty: NO_CARD,
  fields: (values) => cardFields(values, paddedCardExpiryYears()),
  schema: PaymentForm3Schema,
  record: (values) => ({ ...cardRecord(values), card_type: values.debit_type, zip_code: values.zip_code }),
  cancelRecord: USER_CANCELLED,
  isPayment: true,
  testID: "formsubmit",
};
