/*
 * Decides whether a payment would be refused, and what a payment remembers of the means it was
 * made with. For a stored profile, declineOf looks up the method and checks its expiry; any other
 * selection becomes an Instrument directly. Both ways meet in declineOfInstrument, which compares
 * the last four digits with the test cards. A result of undefined means that the payment goes
 * through.
 */
import type { PaymentSelection } from "@quarvel/features/payments/model";
import type { Localized } from "../../frame/language";
import type { Call } from "../../frame/routes";
import type { Account } from "../customers";
import { isExpired, ledgerOf, storedMethod } from "./ledger";
import { instrumentOf } from "./seed";
import type { CardNetwork, Instrument, StoredMethod } from "./types";

/** Cards that behave in a known way, typed or stored. Every other well-formed number pays. */
export const TEST_CARDS = {
  pays: "4242424242424242",
  /** Has reward points once it is stored. */
  withPoints: "4012888888881881",
  /** Is refused by the form already. */
  wrongSecurityCode: "4000000000000127",
  declined: "4000000000000002",
  insufficientFunds: "4000000000009995",
  expiresTooSoon: "4000000000000069",
  notAccepted: "4000000000000077",
  tooManyPayments: "4000000000006975",
  /** A refusal that is not the method's fault. */
  processingError: "4000000000000119",
} as const;

/** The cards in the two wallets. */
export const WALLET_LAST_FOUR = { applePay: "9012", clickToPay: "5454" } as const;

/**
 * The satisfies clause checks the shape but keeps the exact keys, so a misspelt reason does not
 * compile. The entry unusable has no test card: it answers for a stored method that is expired or
 * gone.
 */
const DECLINES = {
  wrongSecurityCode: {
    errorId: "MSPMT_E300104",
    title: { en: "We couldn’t verify this card", es: "No pudimos verificar esta tarjeta" },
    text: {
      en: "Check the security code and try again.",
      es: "Revisa el código de seguridad e inténtalo de nuevo.",
    },
  },
  declined: {
    errorId: "MSPMT_E300101",
    title: { en: "Your card was declined", es: "Tu tarjeta fue rechazada" },
    text: {
      en: "Choose another method or call your bank.",
      es: "Elige otra forma de pago o llama a tu banco.",
    },
  },
  insufficientFunds: {
    errorId: "MSPMT_E400101",
    title: { en: "Not enough funds", es: "Fondos insuficientes" },
    text: {
      en: "Pay a smaller amount or choose another method.",
      es: "Paga menos o elige otra forma de pago.",
    },
  },
  expiresTooSoon: {
    errorId: "MSPMT_E300105",
    title: { en: "This card expires too soon", es: "Esta tarjeta vence muy pronto" },
    text: { en: "Choose another method.", es: "Elige otra forma de pago." },
  },
  notAccepted: {
    errorId: "MSPMT_E300106",
    title: { en: "We don’t accept this card", es: "No aceptamos esta tarjeta" },
    text: { en: "Choose another method.", es: "Elige otra forma de pago." },
  },
  tooManyPayments: {
    errorId: "MSPMT_E400204",
    title: { en: "Too many payments", es: "Demasiados pagos" },
    text: { en: "Please try again later.", es: "Inténtalo más tarde." },
  },
  processingError: {
    errorId: "MSPMT_E500100",
    title: { en: "We couldn’t process this payment", es: "No pudimos procesar este pago" },
    text: { en: "Nothing was charged. Please try again.", es: "No se cobró nada. Inténtalo de nuevo." },
  },
  unusable: {
    errorId: "MSPMT_E300103",
    title: { en: "This method can’t be used", es: "No se puede usar esta forma de pago" },
    text: { en: "It has expired or was removed.", es: "Está vencida o fue eliminada." },
  },
} satisfies Record<string, { errorId: string; title: Localized; text: Localized }>;

/**
 * Each name has to be a key of both TEST_CARDS and DECLINES. The names pays and withPoints are
 * left out, so cards ending in 4242 or 1881 go through.
 */
const DECLINED_CARDS = [
  "wrongSecurityCode",
  "declined",
  "insufficientFunds",
  "expiresTooSoon",
  "notAccepted",
  "tooManyPayments",
  "processingError",
] as const;

/**
 * The first match wins, so 34 and 37 must stand before the bare 3: a number starting with 371 is
 * AMEX, one starting with 305 is DINERS.
 */
const NETWORKS: [RegExp, CardNetwork][] = [
  [/^3[47]/, "AMEX"],
  [/^3/, "DINERS"],
  [/^[25]/, "MASTERCARD"],
  [/^6/, "DISCOVER"],
];

/**
 * A number that matches no row, such as one starting with 4, counts as VISA.
 */
export const networkOf = (cardNumber: string): CardNetwork =>
  NETWORKS.find(([start]) => start.test(cardNumber))?.[1] ?? "VISA";

export function declineFor({ language }: Call, reason: keyof typeof DECLINES) {
  const { errorId, title, text } = DECLINES[reason];
  return { errorId, errorTitle: title[language], errorMessage: text[language] };
}

/** Why the bank would refuse to pay with it; nothing when it pays. */
export const declineOf = (call: Call, account: Account, selection: PaymentSelection) =>
  "profile" in selection
    ? declineOfMethod(call, storedMethod(ledgerOf(call, account), selection.profile.paymentMethodId))
    : declineOfInstrument(call, instrumentOfSelection(call, account, selection));

/**
 * Expiry is checked before the digits, so an expired card ending in 0002 is reported as unusable,
 * not as declined.
 */
export const declineOfMethod = (call: Call, method: StoredMethod | undefined) =>
  !method || isExpired(call, method)
    ? declineFor(call, "unusable")
    : declineOfInstrument(call, instrumentOf(method));

function declineOfInstrument(call: Call, instrument: Instrument) {
  // Only the ending can be compared, because an Instrument keeps no more of the number. A stored
  // card ending in 9995 is thus refused for insufficient funds just like the typed one. Bank
  // accounts and wallets match nothing here and go through.
  const reason = DECLINED_CARDS.find(
    (card) => instrument.kind === "card" && TEST_CARDS[card].endsWith(instrument.lastFour),
  );
  return reason && declineFor(call, reason);
}

/** What a payment remembers of whatever it was made with. */
export function instrumentOfSelection(call: Call, account: Account, selection: PaymentSelection): Instrument {
  // Each check narrows the union, so what remains after the last one is a stored profile.
  if ("applepay" in selection) return { kind: "applePay", lastFour: WALLET_LAST_FOUR.applePay };
  if ("clicktopay" in selection) {
    // Digits that come with the selection are used first; the fixed ones serve when the field is
    // absent.
    const { shortCardNumber = WALLET_LAST_FOUR.clickToPay }: { shortCardNumber?: string } =
      selection.clicktopay;
    return { kind: "clickToPay", lastFour: shortCardNumber };
  }
  if ("creditOrDebitCard" in selection) {
    const { cardNumber } = selection.creditOrDebitCard;
    return { kind: "card", network: networkOf(cardNumber), lastFour: cardNumber.slice(-4) };
  }
  if ("bankAccount" in selection) {
    const { accountType, bankAccountNumber } = selection.bankAccount;
    return { kind: "bank", accountType, lastFour: bankAccountNumber.slice(-4) };
  }
  const { paymentMethodId, shortCardNumber = "" } = selection.profile;
  const method = storedMethod(ledgerOf(call, account), paymentMethodId);
  // The stored method counts for more than what the selection says of it. If it is gone, the
  // payment is remembered as a VISA card with the digits from the selection, whereas declineOf
  // reports such a method as unusable.
  return instrumentOf(method ?? { kind: "card", network: "VISA", lastFour: shortCardNumber });
}
