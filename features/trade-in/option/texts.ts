/*
 * Registers the words of the trade-in choice in English and Spanish, and exports the function that
 * looks them up by a dotted key such as "tradeInOption.title".
 */
import { registerTexts } from "@quarvel/core/i18n";

/**
 * Both languages carry the same keys, so a new one belongs in each. openText quotes the noThanks
 * label word for word, and the two have to change together. perMonth stands beside an amount and
 * is no sentence of its own. Tests and scenes find rows by the English words, "Trade in a phone"
 * among them, and break when these change.
 */
export const text = registerTexts({
  en: {
    tradeInOption: {
      title: "Trade-in",
      anyPhone: "Trade in a phone",
      anotherPhone: "Another phone",
      noThanks: "No thanks",
      perMonth: "off per month",
      worthNothing: "Our partner pays nothing for it in this condition",
      pricedLater: "Our partner names its value once it has seen it",
      inCredits: "You get its value in credits on your bill.",
      onRewardCard: "You get its value on a reward card.",
      valuing: "Getting its value for this phone…",
      notValued: "We couldn’t get its value. Press to try again",
      open: "Do you have a phone to trade in?",
      openText: "Choose it, or “No thanks”, to go on.",
      awaited: "Your trade-in has no value yet",
      awaitedText: "Our partner hasn’t said what it brings for this phone.",
    },
  },
  es: {
    tradeInOption: {
      title: "Canje",
      anyPhone: "Canjear un teléfono",
      anotherPhone: "Otro teléfono",
      noThanks: "No, gracias",
      perMonth: "menos al mes",
      worthNothing: "Nuestro socio no paga nada por él en este estado",
      pricedLater: "Nuestro socio dirá su valor cuando lo haya visto",
      inCredits: "Recibes su valor en créditos en tu factura.",
      onRewardCard: "Recibes su valor en una tarjeta de regalo.",
      valuing: "Consultando su valor para este teléfono…",
      notValued: "No pudimos consultar su valor. Presiona para intentar de nuevo",
      open: "¿Tienes un teléfono para canjear?",
      openText: "Elígelo, o “No, gracias”, para continuar.",
      awaited: "Aún no sabemos cuánto vale tu canje",
      awaitedText: "Nuestro socio aún no dijo cuánto vale para este teléfono.",
    },
  },
});
