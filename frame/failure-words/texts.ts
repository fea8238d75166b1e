import { registerTexts } from "@quarvel/core/i18n";

export const text = registerTexts({
  en: {
    failureWords: {
      unsent: { title: "You're offline", text: "Nothing was sent. Connect to the internet and try again." },
      unknown: {
        title: "We don't know if that worked",
        text: "We got no answer. Take a look before you try again.",
      },
      notMade: "Nothing has changed. Please try again.",
      notAllowed: "This isn't possible with your user ID. If it should be, call us.",
      hasChanged: "This may have changed since you opened it. Take another look.",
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
      notMade: "Nada cambió. Inténtalo de nuevo.",
      notAllowed: "Esto no es posible con tu ID de usuario. Si debería serlo, llámanos.",
      hasChanged: "Es posible que esto haya cambiado desde que lo abriste. Échale otro vistazo.",
    },
  },
});
