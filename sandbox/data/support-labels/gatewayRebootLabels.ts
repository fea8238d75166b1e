import type { LabelSet } from "../support/labelSet";

/** Read once at the sign-in: what they say of outages has to hold before, during and after one. */
export default {
  en: {
    landingPageHeader: "Restart your gateway",
    landingPageContent:
      "A restart solves most connection problems, but it can't end an outage. Your home will be offline for a few minutes.",
    landingPageButton: "Restart now",
    successToastTitle: "Your network is back online",
    networkOfflineToastTitle: "Your network is still offline",
    reconnectTipsToastDescription: "Check the power and the cables. In an outage, just wait until it's over.",
    reconnectActionCtaLabel: "Restart again",
    extenderOfflineToastTitle: "An extender is still offline",
    errorZidaruduMsg: "We couldn't restart your network",
    errorZidaRuduDescription: "Try again",
    finalErrorToastTitle: "The restart isn't working right now. Try again later.",
  },
  es: {
    landingPageHeader: "Reinicia tu puerta de enlace",
    landingPageContent:
      "Un reinicio resuelve la mayoría de los problemas de conexión, pero no una interrupción del servicio. Tu hogar estará sin conexión unos minutos.",
    landingPageButton: "Reiniciar ahora",
    successToastTitle: "Tu red vuelve a estar en línea",
    networkOfflineToastTitle: "Tu red sigue sin conexión",
    reconnectTipsToastDescription:
      "Revisa la corriente y los cables. Si hay una interrupción del servicio, solo espera a que termine.",
    reconnectActionCtaLabel: "Reiniciar de nuevo",
    extenderOfflineToastTitle: "Un extensor sigue sin conexión",
    errorZidaruduMsg: "No pudimos reiniciar tu red",
    errorZidaRuduDescription: "Intentar de nuevo",
    finalErrorToastTitle: "El reinicio no funciona ahora. Inténtalo más tarde.",
  },
} satisfies LabelSet<"gatewayRebootLabels">;
