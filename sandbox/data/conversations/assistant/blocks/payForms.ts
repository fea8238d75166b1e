/*
 * Puts together the form by which a customer pays in the assistant. Balance and amount are always
 * in it; a new card or bank account adds the account, the details to type and the choice of
 * receipt. Most inputs start from `needed`, which is spread first so that the properties after it
 * win. The `key` of an input is the name under which the pay script's `submit` step finds the
 * value, so `amount`, `cardNumber` and `bankAccountNumber` must match there.
 */
import type { FormInput, FormRecord } from "@quarvel/features/assistant/blocks";
import { dollars } from "../../../bills/words";
import type { Account } from "../../../customers";
import { ledgerOf } from "../../../ledger/ledger";
import { paymentLimitsOf } from "../../../ledger/paymentPage";
import type { StoredMethod } from "../../../ledger/types";
import { decimalOf } from "../../../ledger/wire";
import { nameOfAccount } from "../../effects";
import { choice, type Turn } from "../../script";

/**
 * Whatever is not a card is worded as a bank account, so a third kind of method would need its own
 * case here.
 */
export const nameOf = ({ say }: Turn, { kind, lastFour }: StoredMethod) =>
  kind === "card"
    ? say(`Card ending in ${lastFour}`, `Tarjeta terminada en ${lastFour}`)
    : say(`Bank account ending in ${lastFour}`, `Cuenta bancaria terminada en ${lastFour}`);

/**
 * A required input that starts empty. Callers that want a value filled in set `val` after
 * spreading this, or the null here would replace theirs.
 */
const needed = (type: FormInput["type"], key: string, errorMessage: string, label?: string): FormInput => ({
  type,
  key,
  case: "payments",
  label,
  errorMessage,
  required: true,
  val: null,
});

function amountInput({ call, say }: Turn, account: Account): FormInput {
  // The limits go out twice, as dollars in the error message and as decimals in the fields to
  // check against. When nothing is due, the amount starts empty instead of at zero.
  const { toPayCents, leastCents, mostCents } = paymentLimitsOf(call, account);
  const [least, most] = [dollars(leastCents), dollars(mostCents)];
  return {
    ...needed(
      "amount",
      "amount",
      say(`Enter an amount from ${least} to ${most}`, `Ingresa un monto de ${least} a ${most}`),
    ),
    val: toPayCents ? decimalOf(toPayCents) : null,
    minCheck: true,
    RequiredMinPaymentAmount: decimalOf(leastCents),
    MaxPaymentAmount: decimalOf(mostCents),
  };
}

/**
 * The past-due row appears only when there is such an amount, and it is part of the balance, not
 * added to it. The rows sit two levels deep because the list holds one card, which in turn holds
 * the rows.
 */
function balanceInput({ call, say }: Turn, account: Account): FormInput {
  const { balanceCents, pastDueCents } = ledgerOf(call, account);
  const rows = [
    { displayName: say("Account", "Cuenta"), displayText: nameOfAccount(call, account) },
    { displayName: say("Balance", "Saldo"), displayText: dollars(balanceCents), bold: true },
    ...(pastDueCents
      ? [{ displayName: say("Of that, past due", "De eso, vencido"), displayText: dollars(pastDueCents) }]
      : []),
  ];
  return { type: "cardList", key: "balance", list: { values: [{ values: rows }] } };
}

/**
 * Offers just the account that the form was opened for, by its last four digits: "123456789" shows
 * as "6789". The `submit` step takes the account from the text of its own step, not from this
 * input.
 */
const accountInput = ({ say }: Turn, { ban }: Account): FormInput => {
  const displayName = say(`Account ending in ${ban.slice(-4)}`, `Cuenta terminada en ${ban.slice(-4)}`);
  const description = say(
    "Your payment goes to what is past due first.",
    "Tu pago cubre primero lo vencido.",
  );
  return {
    ...needed(
      "optionList",
      "account",
      say("Choose an account", "Elige una cuenta"),
      say("Pay toward", "Pagar a"),
    ),
    list: { values: [{ displayName, description, submitValue: ban, expand: true }] },
  };
};

const nameInput = ({ say }: Turn, label: string) =>
  needed("textBox", "name", say("Enter the full name", "Ingresa el nombre completo"), label);

/**
 * The second parameter has a default taken from the first, so callers pass the turn alone. In the
 * patterns the backslash is doubled because they are strings: the app receives `^\d{3,4}$`.
 */
const cardInputs = (turn: Turn, { say } = turn): FormInput[] => [
  nameInput(turn, say("Name on card", "Nombre en la tarjeta")),
  needed(
    "creditCardNumber",
    "cardNumber",
    say("Enter a valid card number", "Ingresa un número de tarjeta válido"),
  ),
  needed("expirationDate", "expiry", say("Enter a date that has not passed", "Ingresa una fecha vigente")),
  {
    ...needed("securityCode", "cvv", say("Enter 3 or 4 digits", "Ingresa 3 o 4 dígitos")),
    regexp: "^\\d{3,4}$",
    maskEnable: true,
  },
  {
    ...needed("zipCode", "zipCode", say("Enter 5 digits", "Ingresa 5 dígitos")),
    regexp: "^\\d{5}$",
    length: 5,
  },
];

/**
 * The routing number has one fixed length and states it beside the pattern; the account number may
 * have 4 to 17 digits, so only its pattern limits it.
 */
const bankInputs = (turn: Turn, { say } = turn): FormInput[] => [
  nameInput(turn, say("Name on account", "Titular de la cuenta")),
  {
    ...needed("textBox", "routingNumber", say("Enter 9 digits", "Ingresa 9 dígitos")),
    regexp: "^\\d{9}$",
    length: 9,
  },
  {
    ...needed("textBox", "bankAccountNumber", say("Enter 4 to 17 digits", "Ingresa de 4 a 17 dígitos")),
    regexp: "^\\d{4,17}$",
  },
];

/**
 * The receipt goes by text message unless changed, and the phone number starts as the customer's
 * own. The reference is not built with `needed`, which is what leaves it optional.
 */
const receiptInputs = ({ call, say }: Turn): FormInput[] => [
  {
    ...needed(
      "radio",
      "receipt",
      say("Choose one", "Elige una opción"),
      say("Send my receipt by", "Enviar mi recibo por"),
    ),
    list: {
      values: [
        { value: "text", label: say("Text message", "Mensaje de texto"), checked: true },
        { value: "email", label: say("Email", "Correo electrónico") },
      ],
    },
  },
  {
    ...needed("phoneNumber", "phone", say("Enter 10 digits", "Ingresa 10 dígitos")),
    val: call.customer.ctn,
  },
  {
    type: "orderNumber",
    key: "reference",
    label: say("Reference", "Referencia"),
    hint: say("Optional", "Opcional"),
  },
];

/** `way` is "card", "bank" or the id of a stored method. */
export function payForm(turn: Turn, account: Account, way: string, title: string): FormRecord {
  const { say } = turn;
  // The id of a stored method matches neither key, so `typed` is undefined and the form asks only
  // for the amount.
  const typed = { card: cardInputs, bank: bankInputs }[way];
  const details = typed ? [accountInput(turn, account), ...typed(turn), ...receiptInputs(turn)] : [];
  // The account and the way travel in the step's text, as in "123456789/card", and `submit` splits
  // them at the slash. Neither part may contain a slash itself.
  return {
    step: choice("pay", "submit", `${account.ban}/${way}`),
    headerValues: { label: title },
    input: { values: [balanceInput(turn, account), amountInput(turn, account), ...details] },
    submitLabel: say("Pay now", "Pagar ahora"),
    cancelLabel: say("Cancel", "Cancelar"),
  };
}
