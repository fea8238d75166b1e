/*
 * Builds the data from which the app draws its screens for adding a payment method: the choices,
 * the form fields with their length limits, the button labels and the terms. The language of the
 * call picks one of two word tables, and the titles and labels come from it. Which bank choices
 * appear depends on the call's flagSet and on whether the caller reports a bank link.
 */
import type { AddOption, AddPaymentData } from "@quarvel/features/payments/model";
import type { Call } from "../../frame/routes";
import { termsOf } from "./terms";

const en = {
  card: "Credit or debit card",
  bank: "Checking or savings account",
  manual: "Enter bank account by hand",
  signIn: "Sign in to your bank",
  enter: "Enter bank info",
  cardNumber: "Card number",
  expires: "Expiry (MM/YY)",
  securityCode: "Security code",
  zipCode: "Billing ZIP code",
  routingNumber: "Routing number",
  bankAccountNumber: "Account number",
  save: "Save",
  cancel: "Cancel",
};

/**
 * Typed after the English table, so a key added there without its Spanish text fails to compile.
 */
const es: typeof en = {
  card: "Tarjeta de crédito o débito",
  bank: "Cuenta de cheques o de ahorros",
  manual: "Ingresar la cuenta a mano",
  signIn: "Iniciar sesión en tu banco",
  enter: "Ingresar datos bancarios",
  cardNumber: "Número de tarjeta",
  expires: "Vence (MM/AA)",
  securityCode: "Código",
  zipCode: "Código postal de facturación",
  routingNumber: "Número de ruta",
  bankAccountNumber: "Número de cuenta",
  save: "Guardar",
  cancel: "Cancelar",
};

/** The ways to add a method, their forms and their terms. */
export function addPaymentDataOf(call: Call, hasBankLink: boolean): Required<AddPaymentData> {
  const words = { en, es }[call.language];
  // Gives an object with a single key, so that the form pages below can spread several into one
  // record. For "expires" the limit of 5 is MM/YY with its slash.
  const field = (name: keyof typeof en, maxLength: number) => ({
    [name]: { fieldTitle: words[name], maxLength },
  });
  return {
    labels: { addPaymentButtonTitle: words.save, addPaymentFailedButtonCancelTitle: words.cancel },
    termsAndConditions: termsOf(call.language, "PP", "AP", "CF"),
    addCardFormPage: {
      ...field("cardNumber", 19),
      ...field("expires", 5),
      ...field("securityCode", 4),
      ...field("zipCode", 5),
    },
    addBankAccountFormPage: { ...field("routingNumber", 9), ...field("bankAccountNumber", 17) },
    paymentMethodPageList: [
      { methodId: "creditOrDebitCard", methodName: words.card },
      ...bankOptions(call, words, hasBankLink),
    ],
  };
}

/** Each generation has its own way to the bank link; the oldest leaves the choice to the app. */
function bankOptions({ flagSet }: Call, words: typeof en, hasBankLink: boolean): AddOption[] {
  const bank: AddOption = { methodId: "checkingSavingsAccount", methodName: words.bank };
  // Without a bank link the flagSet makes no difference: the plain bank entry stands alone.
  if (!hasBankLink || flagSet === "legacy") return [bank];
  if (flagSet === "new")
    return [bank, { methodId: "checkingSavingsAccountManual", methodName: words.manual }];
  // Any other flagSet nests the two ways under the bank entry, so the page lists two methods with
  // the card, where "new" lists three side by side.
  const paymentMethodSubList: AddOption[] = [
    { methodId: "signIntoBank", methodName: words.signIn },
    { methodId: "enterBankInfo", methodName: words.enter },
  ];
  return [{ ...bank, paymentMethodSubList }];
}
