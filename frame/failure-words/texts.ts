import { registerTexts } from "@quarvel/core/i18n";

export const text = registerTexts({
  en: {
    failureWords: {
      unsent: { title: "You're offline", text: "Nothing was sent. Connect to the internet and try again." },
      unknown: {
        title: "We don't know if that worked",
        text: "We got no answer. Take a look before you try again.",
      },
    },
  },
  es: {
    failureWords: {
      unsent: {
        title: "No tienes conexión",
        text: "No se envió nada. Conéctate a internet e inténtalo de nuevo.",
      },
      unknown: {
        title: "No sabemos si funcionó",
        text: "No recibimos respuesta. Compruébalo antes de intentarlo de nuevo.",
      },
    },
  },
});
