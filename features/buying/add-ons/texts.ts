/*
 * Registers the words of the add-ons pages in English and Spanish, under one `buyingAddOns` key
 * that callers read by path, such as `text("buyingAddOns.close")`.
 */
import { registerTexts } from "@quarvel/core/i18n";

/**
 * Both languages have the same keys, so a new one belongs in each. Some sentences quote buttons:
 * `mayDiffer` names the words of `continue`, and `openChoice` those of `noThanksBtnText`. Change
 * them together, or the customer is told to press a button that isn't there.
 */
export const text = registerTexts({
  en: {
    buyingAddOns: {
      continue: "Continue",
      perMonth: "per month",
      close: "Close",
      openChoice: "Add your accessories first, or choose No thanks",
      // Also for whoever has declined them.
      mayDiffer:
        "Protection and accessories may not be in your cart as you chose them. Press Continue to try again.",
      whatIsCovered: "See what’s covered",
      prices: { free: "Free", monthly: "Monthly", onetime: "Due today", plusTaxes: "plus tax" },
      accessories: { updateItemBtnText: "Add my selection", noThanksBtnText: "No thanks" },
    },
  },
  es: {
    buyingAddOns: {
      continue: "Continuar",
      perMonth: "al mes",
      close: "Cerrar",
      openChoice: "Agrega primero tus accesorios o elige No, gracias",
      mayDiffer:
        "Es posible que la protección y los accesorios no estén en tu carrito como los elegiste. Toca Continuar para intentarlo de nuevo.",
      whatIsCovered: "Ver qué cubre",
      prices: { free: "Gratis", monthly: "Al mes", onetime: "Hoy", plusTaxes: "más impuestos" },
      accessories: { updateItemBtnText: "Agregar mi selección", noThanksBtnText: "No, gracias" },
    },
  },
});
