/*
 * Registers the English and Spanish wording for the add-ons pages and exports the function that
 * looks it up. Callers pass a dotted path such as "fiberAddOns.done", often behind `||`, so that a
 * label from the server comes first.
 */
import { registerTexts } from "@quarvel/core/i18n";

/**
 * A key has to be added to both languages under the same name. Renaming one means changing the
 * path strings where `text` is called.
 */
export const text = registerTexts({
  en: {
    fiberAddOns: {
      continue: "Continue",
      monthlyTotal: "Monthly total",
      included: "Included",
      details: "See details",
      questions: "Questions and answers",
      done: "Done",
      cartNotOpened: "We couldn't open your cart",
      tryAgain: "Your choices are still here. Please try again.",
      planGone: "This plan isn't sold here any more",
      planGoneText: "Choose another one to go on.",
      seePlans: "See plans",
      moved: "Your cart has the new address",
      movedText: "We took the other one out. To get internet at both, start again in the shop.",
    },
  },
  es: {
    fiberAddOns: {
      continue: "Continuar",
      monthlyTotal: "Total mensual",
      included: "Incluido",
      details: "Ver detalles",
      questions: "Preguntas y respuestas",
      done: "Listo",
      cartNotOpened: "No pudimos abrir tu carrito",
      tryAgain: "Lo que elegiste sigue aquí. Inténtalo de nuevo.",
      planGone: "Este plan ya no se vende aquí",
      planGoneText: "Elige otro para seguir.",
      seePlans: "Ver planes",
      moved: "Tu carrito tiene la nueva dirección",
      movedText: "Quitamos la otra. Para tener internet en las dos, empieza de nuevo en la tienda.",
    },
  },
});
