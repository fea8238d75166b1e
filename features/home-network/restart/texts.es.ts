import type { en } from "./texts.en";

export const es: typeof en = {
  networkRestart: {
    network: {
      title: "¿Reiniciar tu red?",
      text: "Se reiniciarán tu puerta de enlace y tus extensores. Tu hogar estará sin conexión unos minutos, y te avisaremos cuando vuelva.",
    },
    gateway: {
      title: "¿Reiniciar tu puerta de enlace?",
      text: "Tu hogar estará sin conexión unos minutos, y te avisaremos cuando vuelva.",
    },
    extender: {
      title: "¿Reiniciar este extensor?",
      text: "Los dispositivos cercanos pueden perder la conexión unos minutos. Te avisaremos cuando vuelva.",
    },
    restartNow: "Reiniciar ahora",
    notNow: "Ahora no",
    toasts: {
      successToastTitle: "Tu red vuelve a estar en línea",
      networkOfflineToastTitle: "Tu red sigue sin conexión",
      extenderOfflineToastTitle: "Un extensor sigue sin conexión",
      reconnectTipsToastDescription: "Revisa la corriente y los cables, y vuelve a intentarlo.",
      reconnectActionCtaLabel: "Reiniciar de nuevo",
      errorZidaruduMsg: "No pudimos reiniciar tu red",
      errorZidaRuduDescription: "Intentar de nuevo",
      finalErrorToastTitle: "El reinicio no funciona ahora. Inténtalo más tarde.",
    },
  },
};
