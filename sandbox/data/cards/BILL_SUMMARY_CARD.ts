/*
 * Sums up the customer's current bill with its amount, a message about the due day and buttons to
 * pay it or to see its details. One state, worked out from the account and AutoPay, picks the
 * message and sets the late flag, so the two can't disagree. Without a current bill there is no
 * card.
 */
import type { Card } from "../../frame/pages";
import { type Bill, currentBill } from "../home/bills";
import { shortDay } from "../home/days";

/**
 * `autopay`, `due` and `late` are the states that `stateOf` returns, and the keys under `services`
 * are account types. A new state or type needs its text in both languages.
 */
const texts = {
  en: {
    account: "Account",
    autopay: "AutoPay pays this bill on **{day}**.",
    due: "Your payment is due on **{day}**.",
    late: "This bill was due on **{day}**. Pay now to keep your service.",
    pay: "Make a payment",
    details: "See bill details",
    services: {
      wireless: "Wireless",
      bapwireless: "Wireless",
      broadband: "Internet",
      business: "Business wireless",
      prepaid: "Prepaid",
    },
    and: "and",
  },
  es: {
    account: "Cuenta",
    autopay: "AutoPay paga esta factura el **{day}**.",
    due: "Tu pago vence el **{day}**.",
    late: "Esta factura venció el **{day}**. Paga ahora para conservar tu servicio.",
    pay: "Hacer un pago",
    details: "Ver detalles de la factura",
    services: {
      wireless: "Móvil",
      bapwireless: "Móvil",
      broadband: "Internet",
      business: "Móvil para negocios",
      prepaid: "Prepago",
    },
    and: "e",
  },
};

/**
 * The account's status goes before AutoPay: an account that isn't active counts as late even when
 * AutoPay is on.
 */
const stateOf = ({ account, hasAutopay }: Bill) => {
  if (account.status !== "active") return "late";
  return hasAutopay ? "autopay" : "due";
};

/**
 * The label and address are used twice, for the button and for its click report, so a report names
 * what the customer saw in their own language.
 */
const press = (label: string, address: string) => ({
  label,
  destLink: address,
  analytics: {
    linkClick: {
      linkName: label,
      linkPosition: "Body",
      linkDestinationUrl: address,
      slotOrder: 1,
      contentSystem: "Tamrel",
      contentFriendlyName: "Bill summary",
      componentName: "BILL_SUMMARY_CARD",
    },
  },
});

const card: Card = ({ customer, language }) => {
  const bill = currentBill(customer);
  if (!bill) return undefined;
  const text = texts[language];
  const state = stateOf(bill);
  // The set drops repeated names, not repeated types: wireless, bapwireless and broadband accounts
  // give "Wireless" and "Internet", joined as "Wireless and Internet".
  const services = [...new Set(customer.accounts.map(({ type }) => text.services[type]))];
  return {
    title: services.join(` ${text.and} `),
    subtitle: `${text.account} ${bill.account.ban}`,
    data: {
      amount: bill.amount,
      isLate: state === "late",
      message: text[state].replace("{day}", shortDay(bill.dueDate, language)),
      buttons: [
        press(text.pay, "/acctmgmt/passthrough/billandpay"),
        press(text.details, "/acctmgmt/billandpay/bill"),
      ],
    },
    analytics: {
      impressionView: {
        contentSystem: "Tamrel",
        contentFriendlyName: "Bill summary",
        componentName: "BILL_SUMMARY_CARD",
      },
    },
  };
};

export default card;
