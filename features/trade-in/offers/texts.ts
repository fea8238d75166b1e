import { registerTexts } from "@quarvel/core/i18n";

export const text = registerTexts({
  en: {
    tradeInSteps: {
      title: "Trade in",
      back: "Back",
      next: "Next",
      cancel: "Cancel",
      goOnWithout: "Go on without a trade-in",
      worthNothing: "Our partner pays nothing for it in this condition",
      worthNothingHint: "You can still hand it in to be recycled.",
      pricedLater: "Our partner names the price later",
      pricedLaterHint: "It has to see this phone first. You'll be asked before anything is settled.",
      answerQuestions: "Please answer the following questions about your device to continue.",
      deactivatedHint: "This might include Find My on iOS or Find Hub on Android.",
      noPhones: "The list isn't available now",
      noPhonesHint: "Go back and enter your phone's IMEI.",
      imeiNotLoaded: "We couldn't open the trade-in",
      chooseFromList: "Choose from a list",
    },
  },
  es: {
    tradeInSteps: {
      title: "Canjea tu equipo",
      back: "Atrás",
      next: "Siguiente",
      cancel: "Cancelar",
      goOnWithout: "Seguir sin canjear un equipo",
      worthNothing: "Nuestro socio no paga nada por él en este estado",
      worthNothingHint: "Aun así puedes entregarlo para reciclarlo.",
      pricedLater: "Nuestro socio dirá el precio más tarde",
      pricedLaterHint: "Primero tiene que ver este teléfono. Te preguntaremos antes de cerrar nada.",
      answerQuestions: "Responde estas preguntas sobre tu equipo para continuar.",
      deactivatedHint: "Por ejemplo, Buscar en iOS o Localizador en Android.",
      noPhones: "La lista no está disponible ahora",
      noPhonesHint: "Vuelve atrás y escribe el IMEI de tu teléfono.",
      imeiNotLoaded: "No pudimos abrir el canje",
      chooseFromList: "Elegir de una lista",
    },
  },
});
