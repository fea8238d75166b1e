/*
 * Renders the terms for a payment, by kind of event and by language, as short pieces of HTML.
 * termsOf looks up each kind it is asked for in TEXTS, parts the title from the paragraphs and
 * returns one entry for each, in the order of its arguments.
 */
import type { PaymentEventTypes, Terms } from "@quarvel/features/payments/model";

/**
 * The title is required and comes first; termsOf relies on that place, and any number of
 * paragraphs may follow.
 */
type Paragraphs = [title: string, ...paragraphs: string[]];

/**
 * The Record type demands both languages for each payment event, so a kind added to
 * PaymentEventTypes does not compile until its texts stand here.
 */
const TEXTS: Record<PaymentEventTypes, Record<"en" | "es", Paragraphs>> = {
  OF: {
    en: [
      "Payment authorization",
      "You allow Quarvel to charge the payment method you chose, once, for the amount and on the day shown.",
      "A scheduled payment can be cancelled until the day before it is made. If your bank returns a payment, you still owe the amount and a fee of up to $30 may apply.",
    ],
    es: [
      "Autorización de pago",
      "Autorizas a Quarvel a cobrar una sola vez, con la forma de pago que elegiste, el monto indicado en la fecha indicada.",
      "Un pago programado se puede cancelar hasta el día anterior. Si tu banco devuelve un pago, sigues debiendo el monto y puede aplicarse un cargo de hasta $30.",
    ],
  },
  PP: {
    en: [
      "Storing a payment method",
      "You allow Quarvel to keep this payment method with your account, so that you can choose it for later payments.",
      "Nothing is charged unless you make a payment, turn on AutoPay or allow it separately. You can delete the method at any time.",
    ],
    es: [
      "Guardar una forma de pago",
      "Autorizas a Quarvel a guardar esta forma de pago en tu cuenta para que puedas elegirla en pagos futuros.",
      "No se cobra nada a menos que hagas un pago, actives AutoPay o lo autorices por separado. Puedes eliminarla en cualquier momento.",
    ],
  },
  AP: {
    en: [
      "AutoPay authorization",
      "You allow Quarvel to keep this payment method and to charge it for the full amount of each bill on its due date.",
      "You get each bill at least ten days before it is charged. You can change the method or cancel AutoPay until the day before a payment.",
    ],
    es: [
      "Autorización de AutoPay",
      "Autorizas a Quarvel a guardar esta forma de pago y a cobrar el total de cada factura en su fecha de vencimiento.",
      "Recibes cada factura al menos diez días antes del cobro. Puedes cambiar la forma de pago o cancelar AutoPay hasta el día anterior a un pago.",
    ],
  },
  CF: {
    en: [
      "Card on file",
      "You allow Quarvel to keep this card on file and to charge it for what you still owe if your service is canceled, including equipment that is not returned.",
      "We tell you at least ten days before such a charge. The card is not used for your monthly bills unless you choose it.",
    ],
    es: [
      "Tarjeta registrada",
      "Autorizas a Quarvel a conservar esta tarjeta y a cobrar lo que aún debas si se cancela tu servicio, incluidos los equipos no devueltos.",
      "Te avisamos al menos diez días antes de ese cobro. La tarjeta no se usa para tus facturas mensuales a menos que la elijas.",
    ],
  },
};

/**
 * Without kinds the result is an empty array, and a kind given twice comes back twice.
 */
export function termsOf(language: "en" | "es", ...kinds: PaymentEventTypes[]): Terms[] {
  return kinds.map((paymentEventType) => {
    const [title, ...paragraphs] = TEXTS[paymentEventType][language];
    // "OF" in English gives three p elements: the bold title and two paragraphs. The texts go in
    // unescaped, so a bare "<" in them would be read as markup.
    const content = `<p><b>${title}</b></p>${paragraphs.map((paragraph) => `<p>${paragraph}</p>`).join("")}`;
    // The id depends on the kind alone: it is "OF-4" in English and in Spanish.
    return { paymentEventType, tncId: `${paymentEventType}-4`, customerAgreement: "Y", content };
  });
}
