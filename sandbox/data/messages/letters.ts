/*
 * Holds the wording of the carrier's letters in English and Spanish, together with the way in
 * which each is sent. It is pure data: a delivery in the inbox stores a letter's name, and the
 * words are looked up and filled in when the message is read. A changed text therefore shows in
 * letters that were delivered before as well. Links inside a text are written out per language,
 * with "/es-us" after {site} in the Spanish ones.
 */
import type { Language } from "../../frame/language";

/**
 * The words of one letter in one language. What is present follows the way of sending: the texts
 * here have a body alone, the push messages add a title and a summary, and the e-mails have a
 * title and an action but no summary.
 */
export interface Words {
  /**
   * Shown as written. wordsOf puts facts into the summary and the body but not into this field, so
   * a "{name}" placed here would reach the customer unfilled.
   */
  title?: string;
  /**
   * Filled in like the body, so a placeholder can be the whole of it, as "{product}" is in
   * orderArrived. messageOf doesn't pass it on for an e-mail, so it has an effect in push and text
   * messages.
   */
  summary?: string;
  /** "{site}" stands for the site's address, "{name}" for the customer's first name, the rest for what it is about. */
  body: string;
  /** The button of an e-mail. */
  action?: string;
}

/**
 * The languages sit beside the settings and not in an object of their own: letters.bill.type is
 * "email" and letters.bill.es holds the Spanish words. This is why letters[letter][language] is
 * enough to find a text. A language added to Language becomes a compulsory key of every letter.
 */
export interface Letter extends Record<Language, Words> {
  /**
   * Decides the form in which messageOf hands the letter out: "email" gives an address to open,
   * the other two give the words themselves. It is also the first entry in the message's channels.
   */
  type: "push" | "sms" | "email";
  /** Where that button leads. */
  path?: string;
  /** Sent as a text message too: the inbox shows both as one. */
  isAlsoText?: boolean;
}

/** What the carrier writes to its customers. */
export const letters = {
  maintenance: {
    type: "sms",
    en: {
      body: "Quarvel: We’re upgrading the network near you this week, between 1 and 4 AM. See what to expect at {site}/support/network. Questions? Call 800-555-0199 or write to care@quarvel.example.",
    },
    es: {
      body: "Quarvel: Esta semana mejoraremos la red en tu zona, entre la 1 y las 4 a. m. Más información en {site}/es-us/support/network. ¿Preguntas? Llama al 800-555-0199 o escribe a care@quarvel.example.",
    },
  },
  signIn: {
    type: "push",
    isAlsoText: true,
    en: {
      title: "New sign-in to your account",
      summary: "If this was you, there’s nothing to do.",
      body: "Your user ID was used to sign in on a new device. If this was you, there’s nothing to do.\n\nIf it wasn’t, change your password and call us at 800-555-0199.",
    },
    es: {
      title: "Nuevo inicio de sesión en tu cuenta",
      summary: "Si fuiste tú, no tienes que hacer nada.",
      body: "Se usó tu ID de usuario para iniciar sesión en un dispositivo nuevo. Si fuiste tú, no tienes que hacer nada.\n\nSi no, cambia tu contraseña y llámanos al 800-555-0199.",
    },
  },
  travel: {
    type: "email",
    path: "/plans/international",
    en: {
      title: "Going abroad? Take your plan along",
      body: "With Travel Pass you talk, text and use data in more than 200 places, just as you do at home. You pay only for the days on which you use your phone.",
      action: "See travel options",
    },
    es: {
      title: "¿Viajas al extranjero? Lleva tu plan contigo",
      body: "Con el Pase de Viaje hablas, envías textos y usas datos en más de 200 destinos, igual que en casa. Solo pagas los días en que uses tu teléfono.",
      action: "Ver opciones de viaje",
    },
  },
  scams: {
    type: "push",
    en: {
      title: "Don’t share your codes",
      summary: "We never call to ask for a passcode.",
      body: "We never call or text to ask for your password or a code. If somebody does, hang up and tell us at abuse@quarvel.example.",
    },
    es: {
      title: "No compartas tus códigos",
      summary: "Nunca te llamamos para pedirte un código.",
      body: "Nunca te llamamos ni te escribimos para pedirte tu contraseña o un código. Si alguien lo hace, cuelga y avísanos en abuse@quarvel.example.",
    },
  },
  welcome: {
    type: "email",
    path: "/support",
    en: {
      title: "Get the most out of myQuarvel",
      body: "Pay your bill, see your usage and get help at any hour, all in one place. We’re glad to have you with us.",
      action: "Visit support",
    },
    es: {
      title: "Aprovecha myQuarvel al máximo",
      body: "Paga tu factura, consulta tu uso y recibe ayuda a cualquier hora, todo en un solo lugar. Nos alegra tenerte con nosotros.",
      action: "Ir a soporte",
    },
  },
  bill: {
    type: "email",
    path: "/acctmgmt/billing",
    en: {
      title: "Your bill is ready",
      body: "Your new bill is ready. You’ll find every charge, and what has changed since last month, in your account.",
      action: "See your bill",
    },
    es: {
      title: "Tu factura está lista",
      body: "Tu nueva factura está lista. En tu cuenta verás cada cargo y lo que cambió desde el mes pasado.",
      action: "Ver tu factura",
    },
  },
  /** Its button is counted on the way: that address leads on to a link into the app. */
  billDue: {
    type: "email",
    path: "/mail/v1/links/pay",
    en: {
      title: "Your wireless bill is due soon",
      body: "Pay it in a few seconds, with the card or bank account that you choose.",
      action: "Pay now",
    },
    es: {
      title: "Tu factura móvil vence pronto",
      body: "Págala en segundos, con la tarjeta o cuenta bancaria que elijas.",
      action: "Pagar ahora",
    },
  },
  internetBill: {
    type: "sms",
    en: {
      body: "Quarvel: Your internet bill is ready. See it at {site}/acctmgmt/deeplink?action=BillDetails&ban={lastAccount}",
    },
    es: {
      body: "Quarvel: Tu factura de internet está lista. Consúltala en {site}/es-us/acctmgmt/deeplink?action=BillDetails&ban={lastAccount}",
    },
  },
  payment: {
    type: "sms",
    en: { body: "Quarvel: Thanks, {name}. We’ve received your payment." },
    es: { body: "Quarvel: Gracias, {name}. Recibimos tu pago." },
  },
  order: {
    type: "email",
    path: "/acctmgmt/orders",
    en: {
      title: "Thanks for your order",
      body: "We’re getting your {product} ready. Your order {order} arrives on {day}.",
      action: "Track your order",
    },
    es: {
      title: "Gracias por tu pedido",
      body: "Estamos preparando tu {product}. Tu pedido {order} llega el {day}.",
      action: "Seguir tu pedido",
    },
  },
  /** Of an order with nothing to send. */
  orderReady: {
    type: "email",
    path: "/acctmgmt/orders",
    en: {
      title: "Thanks for your order",
      body: "{product}: it’s ready for you now. Order {order}.",
      action: "See your order",
    },
    es: {
      title: "Gracias por tu pedido",
      body: "{product}: ya está listo para ti. Pedido {order}.",
      action: "Ver tu pedido",
    },
  },
  orderArrived: {
    type: "push",
    en: {
      title: "Your order has arrived",
      summary: "{product}",
      body: "Your {product} came on {day}. Order {order}.",
    },
    es: {
      title: "Tu pedido ya llegó",
      summary: "{product}",
      body: "Tu {product} llegó el {day}. Pedido {order}.",
    },
  },
} satisfies Record<string, Letter>;

/**
 * Works because letters is checked with "satisfies" and not declared as a Record: the keys stay
 * exact, so a misspelt name in a seed list doesn't compile. The price is that an entry's type
 * lacks the optional fields it doesn't set; code that reads isAlsoText from a letter picked by
 * name first widens it to Letter, as deliveryOf does.
 */
export type LetterName = keyof typeof letters;
