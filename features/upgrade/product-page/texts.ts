import { registerTexts } from "@quarvel/core/i18n";

export const text = registerTexts({
  en: {
    upgradePage: {
      continue: "Continue",
      today: "today, plus tax",
      perMonth: "per month",
      priceNotThere: "We can’t tell the price yet",
      priceNotThereText: "Wait a moment or go back, then try again.",
      soldOut: "This one is sold out",
      soldOutText: "Choose another color or capacity.",
      openAccessories: "Confirm your accessories first",
      openAccessoriesText: "Or choose “No thanks” there.",
      notOnSale: "Coming soon",
      unknownOrder: "We couldn’t tell whether it’s in your cart",
      notOrdered: "Your upgrade isn’t in your cart",
      notOrderedText: "Please try again.",
    },
  },
  es: {
    upgradePage: {
      continue: "Continuar",
      today: "hoy, más impuestos",
      perMonth: "al mes",
      priceNotThere: "Aún no sabemos el precio",
      priceNotThereText: "Espera un momento o vuelve atrás e inténtalo de nuevo.",
      soldOut: "Este está agotado",
      soldOutText: "Elige otro color u otra capacidad.",
      openAccessories: "Confirma primero tus accesorios",
      openAccessoriesText: "O elige allí «No, gracias».",
      notOnSale: "Muy pronto",
      unknownOrder: "No sabemos si llegó a tu carrito",
      notOrdered: "Tu cambio de equipo no está en el carrito",
      notOrderedText: "Inténtalo de nuevo.",
    },
  },
});
