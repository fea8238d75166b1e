import type { FormField } from "@quarvel/features/chat/cards";
import { ownAccount } from "../../../frame/guards";
import { dollars } from "../../bills/words";
import type { Account } from "../../customers";
import { ledgerOf } from "../../ledger/ledger";
import { paymentLimitsOf } from "../../ledger/paymentPage";
import type { ChatAnswer } from "../answers";
import { billedAccountOf, type Means, nameOfAccount, payFromDialog } from "../effects";
import { defineScript, type Reply, type Turn } from "../script";
import { cancelled, form } from "./cards/forms";
import { iconUrl } from "./cards/pictures";
import { card, withCards } from "./cards/write";

const decimal = (cents: number) => (cents / 100).toFixed(2);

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
  memory.ban = account.ban;
  const name = nameOfAccount(call, account);
  const { toPayCents, leastCents, mostCents } = paymentLimitsOf(call, account);
  const [least, most] = [dollars(leastCents), dollars(mostCents)];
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
  const tab = (tabLabel: string, spanish: string, fields: FormField[]) =>
    form(turn, [amount, ...fields], say("Pay now", "Pagar ahora"), {
      header: { values: [{ tabLabel, translatedLabel: say(tabLabel, spanish) }] },
      values: { header },
    });
  const tabs = [
    tab("Credit card", "Tarjeta", cardFields(turn)),
    tab("Bank account", "Cuenta bancaria", bankFields(turn)),
  ];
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
  const { payment, refusal } = payFromDialog(
    call,
    account,
    payload.amount ?? paymentLimitsOf(call, account).toPayCents / 100,
    means,
  );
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

export default defineScript<ChatAnswer>({
  start(turn) {
    const account = billedAccountOf(turn.call);
    const { toPayCents } = paymentLimitsOf(turn.call, account);
    const [toPay, name] = [dollars(toPayCents), nameOfAccount(turn.call, account)];
    return askForPayment(
      turn,
      account,
      toPayCents > 0
        ? turn.say(
            `You have <b>${toPay}</b> to pay for ${name}. How would you like to pay?`,
            `Tienes <b>${toPay}</b> por pagar de ${name}. ¿Cómo quieres pagar?`,
          )
        : turn.say(
            "Nothing is due, but you can pay ahead.",
            "No debes nada, pero puedes pagar por adelantado.",
          ),
    );
  },
  steps: { paid },
});
