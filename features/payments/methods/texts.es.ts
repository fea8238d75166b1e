/*
 * Holds the Spanish texts, typed by the English object: a key that is absent or misspelt fails to
 * compile, while the values may be any string. The import is of a type alone, so it loads no
 * English text.
 */
import type { en } from "./texts.en";

export const es: typeof en = {
  methodChoice: {
    payWith: "Pagar con",
    select: "Elige una forma",
    title: "Elige una forma de pago",
    add: "Agregar una forma de pago",
    expired: "Esta tarjeta está vencida",
    withPoints: "Puede pagar con puntos",
    pointsApplied: "Con puntos de recompensa",
    Checking: "Cheques",
    Savings: "Ahorros",
    notAccepted: {
      title: "No se puede usar esta forma de pago",
      text: "No se acepta para este pago. Elige otra.",
    },
    notOnThatDay: {
      title: "Esta forma de pago no sirve para ese día",
      text: "Elige otra o cambia la fecha de pago.",
    },
    clickToPay: "Click to Pay",
    clickToPayFailed: {
      title: "Click to Pay no funcionó",
      text: "Inténtalo de nuevo o elige otra forma de pago.",
    },
  },
};
