/*
 * Takes a payment in the chat. The opening step says what is owed and shows a form with a card tab
 * and a bank tab; the `paid` step reads what was submitted, makes the payment and answers with a
 * receipt. The account number is kept in the conversation's memory between the two, because the
 * form doesn't send it back. A refused payment shows the form again with the reason as its
 * response, so the customer can go round until it succeeds or is cancelled.
 */
import type { FormField } from "@quarvel/features/chat/cards";
import { ownAccount } from "../../../frame/guards";
import { dollars } from "../../bills/words";
import type { Account } from "../../customers";
import { ledgerOf } from "../../ledger/ledger";
import { paymentLimitsOf } from "../../ledger/paymentPage";
import type { ChatAnswer } from "../answers";
import { billedAccountOf, type Means, nameOfAccount, payFromDialog } from "../effects";
import { wayToPay, whatIsOwed } from "../owed";
import { defineScript, type Reply, type Turn } from "../script";
import { cancelled, form } from "./cards/forms";
import { iconUrl } from "./cards/pictures";
import { card, withCards } from "./cards/write";

/**
 * Plain digits without a currency sign, as the amount field needs them: 1250 cents become "12.50".
 */
const decimal = (cents: number) => (cents / 100).toFixed(2);

/**
 * `meansOf` recognizes a card payment by the key `cardNumber`; under another name the submitted
 * form would count as cancelled.
 */
const cardFields = ({ say }: Turn): FormField[] => [
  {
    type: "creditCardNumber",
    key: "cardNumber",
    errorMessage: say("Enter a valid card number.", "Escribe un número de tarjeta válido."),
  },
  {
    type: "expirationDate",
    key: "expires",
    errorMessage: say("Enter a future month as MM/YY.", "Escribe un mes futuro como MM/AA."),
  },
  {
    type: "securityCode",
    key: "securityCode",
    errorMessage: say("Enter the code from your card.", "Escribe el código de tu tarjeta."),
  },
  {
    type: "zipCode",
    key: "zipCode",
    errorMessage: say("Enter 5 digits.", "Escribe 5 dígitos."),
  },
];

/**
 * Here `bankAccountNumber` is the key that `meansOf` looks for.
 */
const bankFields = ({ say }: Turn): FormField[] => [
  {
    type: "textBox",
    key: "routingNumber",
    errorMessage: say("Enter 9 digits.", "Escribe 9 dígitos."),
  },
  {
    type: "textBox",
    key: "bankAccountNumber",
    regexp: "^\\d{4,17}$",
    errorMessage: say("Enter 4 to 17 digits.", "Escribe de 4 a 17 dígitos."),
  },
];

function askForPayment(turn: Turn, account: Account, response: string): Reply<ChatAnswer> {
  const { call, say, memory } = turn;
  // Has to be set before the form goes out, since `paid` finds its account by it.
  memory.ban = account.ban;
  const name = nameOfAccount(call, account);
  const { toPayCents, leastCents, mostCents } = paymentLimitsOf(call, account);
  const [least, most] = [dollars(leastCents), dollars(mostCents)];
  // Filled in with what is due, or left blank when that is zero. The pattern takes 12, 12.5 and
  // 12.50 but not "12." or a dollar sign. The limits are given to the field as decimals and to the
  // customer in dollars.
  const amount: FormField = {
    type: "amount",
    key: "amount",
    val: toPayCents ? decimal(toPayCents) : "",
    regexp: "^\\d+(\\.\\d\\d?)?$",
    maxLength: 8,
    minCheck: true,
    RequiredMinPaymentAmount: decimal(leastCents),
    MaxPaymentAmount: decimal(mostCents),
    tooltip: say(
      "What you pay beyond your balance becomes a credit.",
      "Lo que pagues de más queda como crédito.",
    ),
    errorMessage: say(`Enter between ${least} and ${most}.`, `Escribe entre ${least} y ${most}.`),
  };
  const header = {
    text: say("Make a payment", "Hacer un pago"),
    description: say(`${name}, account ${account.ban}`, `${name}, cuenta ${account.ban}`),
    imageUrl: iconUrl(call, "chat/lock.svg"),
  };
  // Both tabs start with the same amount field. `tabLabel` stays English in either language, and
  // the customer's wording goes into `translatedLabel`.
  const tab = (tabLabel: string, spanish: string, fields: FormField[]) =>
    form(turn, [amount, ...fields], say("Pay now", "Pagar ahora"), {
      header: { values: [{ tabLabel, translatedLabel: say(tabLabel, spanish) }] },
      values: { header },
    });
  const tabs = [
    tab("Credit card", "Tarjeta", cardFields(turn)),
    tab("Bank account", "Cuenta bancaria", bankFields(turn)),
  ];
  // The fields with the merchant and amount are added only when something is due, so a zero
  // balance sends none of them.
  return {
    response,
    ...withCards(turn, card("MultiForm", { values: tabs })),
    ...(toPayCents > 0 && {
      merchantId: "merchant.quarvel.sandbox",
      Amount: decimal(toPayCents),
      BanDetermined: account.ban,
    }),
    next: "paid",
  };
}

/**
 * The first means that is filled in wins, in the order Apple Pay, card, bank account. Empty
 * strings count as missing, and so does a turn without a payload.
 */
function meansOf({
  cardNumber,
  bankAccountNumber,
  applepay,
}: Record<string, string> = {}): Means | undefined {
  if (applepay) return { applePay: true };
  if (cardNumber) return { cardNumber };
  return bankAccountNumber ? { bankAccountNumber } : undefined;
}

function paid(turn: Turn): Reply<ChatAnswer> | undefined {
  const { call, say, payload, memory } = turn;
  const means = meansOf(payload);
  if (!means) return cancelled(turn);
  const account = ownAccount(call.customer, memory.ban ?? "");
  const ledger = ledgerOf(call, account);
  // A payload without an amount pays what is due. That fallback is in dollars, like the typed
  // amount, so 4250 cents are passed as 42.5.
  const { payment, refusal } = payFromDialog(
    call,
    account,
    payload.amount ?? paymentLimitsOf(call, account).toPayCents / 100,
    means,
  );
  // Nothing was paid, so the receipt and the refresh below must not be reached.
  if (!payment) return askForPayment(turn, account, refusal);

  const values = [
    { displayName: say("Account", "Cuenta"), displayText: nameOfAccount(call, account) },
    { displayName: say("Amount", "Monto"), displayText: dollars(payment.cents), bold: true },
    { displayName: say("Confirmation", "Confirmación"), displayText: payment.confirmationNumber },
    { displayName: say("Balance", "Saldo"), displayText: dollars(ledger.balanceCents) },
  ];
  return {
    response: say("Thank you, your payment went through.", "Gracias, recibimos tu pago."),
    refresh: "BILL_PAY_STATUS_CHANGED",
    ...withCards(turn, card("ListCard", { cardHeader: { text: say("Your receipt", "Tu recibo") }, values })),
  };
}

/**
 * Runs for an opening message and for the `account` choice alike. The text is then either the
 * customer's words or an account number, and `billedAccountOf` gets it in both cases.
 */
function start(turn: Turn): Reply<ChatAnswer> {
  const { call, text } = turn;
  const account = billedAccountOf(call, text);
  const owed = whatIsOwed(turn, account, (amount) => `<b>${amount}</b>`);
  return askForPayment(turn, account, `${owed} ${wayToPay(turn, account)}`);
}

export default defineScript<ChatAnswer>({ start, steps: { account: start, paid } });
