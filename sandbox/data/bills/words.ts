/*
 * Holds the wording of the bill cards in English and Spanish, and formats the amounts and days
 * that go into it. Fixed texts are strings, while sentences with a value in them are functions
 * that expect it already formatted. Several results are HTML with bold and span elements, and
 * arguments are inserted as they are, so they must be fit for HTML when they arrive.
 */
import type { Language } from "../../frame/language";

const en = {
  account: "Account",
  wireless: "Wireless",
  tv: "TV",
  pay: "Make a payment",
  details: "See bill details",
  billHistory: "Bill history",
  manageAutopay: "Manage AutoPay",
  setUpAutopay: "Set up AutoPay",
  methods: "Manage payment methods",
  paymentHistory: "Payment history",
  support: "Billing support",
  viewBills: "View bills",
  managePayment: "Manage payment",
  allBills: "Go to bills and payments",
  kindrel: "Kindrel benefits",
  appreciation: "Appreciation benefits",
  cardTitle: "Bills and payments",
  tooltip: "Switch between your accounts with the arrow. Switch back at any time.",
  onThisBill: "On this bill",
  balance: "Balance",
  credit: "Credit",
  pastDue: "Past due",
  unlinked: "This bill is combined with an account that isn't linked to your user ID.",
  // Has no markup, unlike the sentence for a bill of the account's own, because it is joined to
  // the notice about an unlinked account as one message.
  autopayPaysIt: (day: string) => `AutoPay pays it on ${day}.`,
  firstBill: "Your first bill isn't ready yet. There's nothing to pay.",
  paid: "You're all paid up.",
  hasCredit: "Your credit goes toward your next bill.",
  autopayPays: (day: string) => `AutoPay pays this bill on <b>${day}</b>.`,
  autopayPaid: (day: string) => `AutoPay paid this bill on <b>${day}</b>.`,
  due: (day: string) => `Your payment is due on <b>${day}</b>.`,
  // This and the next sentence state the same debt and differ in what paying does: it keeps the
  // service, or brings it back after a suspension.
  late: (amount: string, day: string) =>
    `<b>${amount}</b> was due on <b>${day}</b>. Pay now to keep your service.`,
  suspended: (amount: string, day: string) =>
    `<b>${amount}</b> was due on <b>${day}</b>. Pay now to get your service back.`,
  scheduled: (amount: string, day: string) => `A payment of <b>${amount}</b> is scheduled for <b>${day}</b>.`,
  // This and the next three tell what becomes of the rest when a payment doesn't cover the bill.
  // If $100.00 of $184.37 is scheduled, the amount to pass is the remaining $84.37, not the total.
  autopayLeaves: (amount: string, day: string) =>
    `AutoPay won’t pay the remaining <b>${amount}</b>. It’s due on <b>${day}</b>.`,
  autopayPaysRest: (amount: string, day: string) =>
    `AutoPay pays the remaining <b>${amount}</b> on <b>${day}</b>.`,
  restIsDue: (amount: string, day: string) => `The remaining <b>${amount}</b> is due on <b>${day}</b>.`,
  // Takes no day, since it says "past due" instead. The span covers the whole sentence, so a style
  // can mark it as late.
  restIsLate: (amount: string) => `<span>The remaining <b>${amount}</b> is past due.</span>`,
  autopayPaused: (day: string) => `AutoPay is paused for this bill. Your payment is due on <b>${day}</b>.`,
  // From here on, four one-line texts are about another account than the card's own, each led by
  // that account. The first argument can be a link as well as a name, so it must not be escaped
  // here.
  otherBill: (account: string, amount: string, day: string) =>
    `${account}: <b>${amount}</b>, due on <b>${day}</b>`,
  otherBillByAutopay: (account: string, amount: string, day: string) =>
    `${account}: <b>${amount}</b>, paid by AutoPay on <b>${day}</b>`,
  otherScheduled: (account: string, amount: string, day: string) =>
    `${account}: <b>${amount}</b>, scheduled for <b>${day}</b>`,
  // The span starts after the account, so that a style for late bills leaves the name or link
  // alone.
  otherLateBill: (account: string, amount: string) => `${account}: <span><b>${amount}</b>, past due</span>`,
  on: "On",
  off: "Off",
  paused: "Paused",
  // Joins a payment method and a day, both as finished texts.
  onDay: (method: string, day: string) => `${method} on ${day}`,
  autopayOffer: "Set it up and never miss a due date",
  autopayResumes: "It starts again with your next bill",
  cardExpired: "Your AutoPay card has expired",
  cardExpires: "Your AutoPay card expires soon",
  updateCard: "Update it so that your next bill is paid on time.",
};

/**
 * Takes its shape from the English object, so a missing key fails to compile and the parameters
 * below need no types of their own. The compiler doesn't notice a function that ignores an
 * argument, so check that each amount and day is used.
 */
const es: typeof en = {
  account: "Cuenta",
  wireless: "Móvil",
  tv: "TV",
  pay: "Hacer un pago",
  details: "Ver detalles de la factura",
  billHistory: "Historial de facturas",
  manageAutopay: "Administrar AutoPay",
  setUpAutopay: "Activar AutoPay",
  methods: "Administrar formas de pago",
  paymentHistory: "Historial de pagos",
  support: "Ayuda con la facturación",
  viewBills: "Ver facturas",
  managePayment: "Administrar pago",
  allBills: "Ir a facturas y pagos",
  kindrel: "Beneficios Kindrel",
  appreciation: "Beneficios Appreciation",
  cardTitle: "Facturas y pagos",
  tooltip: "Cambia de cuenta con la flecha. Cambia de nuevo cuando quieras.",
  onThisBill: "En esta factura",
  balance: "Saldo",
  credit: "Saldo a favor",
  pastDue: "Vencido",
  unlinked: "Esta factura está combinada con una cuenta que no está vinculada a tu ID de usuario.",
  // The pronoun "la" stands for "factura", which the notice before it names, so the two sentences
  // must stay together.
  autopayPaysIt: (day) => `AutoPay la paga el ${day}.`,
  firstBill: "Tu primera factura aún no está lista. No hay nada que pagar.",
  paid: "Estás al día.",
  hasCredit: "Tu saldo a favor se aplica a tu próxima factura.",
  autopayPays: (day) => `AutoPay paga esta factura el <b>${day}</b>.`,
  autopayPaid: (day) => `AutoPay pagó esta factura el <b>${day}</b>.`,
  due: (day) => `Tu pago vence el <b>${day}</b>.`,
  // The verb is plural because the amount is its subject, as in the sentences about a remaining
  // sum.
  late: (amount, day) =>
    `<b>${amount}</b> vencieron el <b>${day}</b>. Paga ahora para conservar tu servicio.`,
  suspended: (amount, day) =>
    `<b>${amount}</b> vencieron el <b>${day}</b>. Paga ahora para recuperar tu servicio.`,
  scheduled: (amount, day) => `Hay un pago de <b>${amount}</b> programado para el <b>${day}</b>.`,
  autopayLeaves: (amount, day) =>
    `AutoPay no pagará los <b>${amount}</b> restantes. Vencen el <b>${day}</b>.`,
  autopayPaysRest: (amount, day) => `AutoPay paga los <b>${amount}</b> restantes el <b>${day}</b>.`,
  restIsDue: (amount, day) => `Los <b>${amount}</b> restantes vencen el <b>${day}</b>.`,
  restIsLate: (amount) => `<span>Los <b>${amount}</b> restantes están vencidos.</span>`,
  autopayPaused: (day) => `AutoPay está en pausa para esta factura. Tu pago vence el <b>${day}</b>.`,
  // Singular here, as the bill falls due and not the amount.
  otherBill: (account, amount, day) => `${account}: <b>${amount}</b>, vence el <b>${day}</b>`,
  otherBillByAutopay: (account, amount, day) =>
    `${account}: <b>${amount}</b>, la paga AutoPay el <b>${day}</b>`,
  otherScheduled: (account, amount, day) =>
    `${account}: <b>${amount}</b>, pago programado para el <b>${day}</b>`,
  otherLateBill: (account, amount) => `${account}: <span><b>${amount}</b>, vencida</span>`,
  on: "Activado",
  off: "Desactivado",
  paused: "En pausa",
  onDay: (method, day) => `${method} el ${day}`,
  autopayOffer: "Actívalo y nunca pagues tarde",
  autopayResumes: "Se reanuda con tu próxima factura",
  cardExpired: "Tu tarjeta de AutoPay venció",
  cardExpires: "Tu tarjeta de AutoPay vence pronto",
  updateCard: "Actualízala para que tu próxima factura se pague a tiempo.",
};

/**
 * Keyed by language code, so that callers index it with the language of the call.
 */
export const words = { en, es };

/**
 * Takes cents, not dollars, and writes them the US way in both languages: 18437 gives $184.37. A
 * caller with a decimal string has to multiply by 100 first.
 */
export const dollars = (cents: number): string =>
  (cents / 100).toLocaleString("en-US", { style: "currency", currency: "USD" });

/** "Jul 16", unless other parts of the day are asked for. No line ends between the month and the day. */
export const dayText = (
  day: string,
  language: Language,
  parts: Intl.DateTimeFormatOptions = { month: "short", day: "numeric" },
): string =>
  new Date(day).toLocaleDateString(`${language}-US`, { ...parts, timeZone: "UTC" }).replace(" ", "\u00a0");
