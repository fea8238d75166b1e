import type { LabelSet } from "../support/labelSet";

export default {
  en: {
    processHeader: "Refreshing your connection",
    processContent: "This takes a few seconds.",
    successHeader: "Your connection is refreshed",
    successContent: "If it still feels slow, turn your device off and on again.",
    failureHeader: "The refresh didn't work",
    failureContent:
      "Our network couldn't refresh this line. Turn the device off and on again, then try once more.",
    doneButton: "Done",
    landingPageHeader: "Refresh your connection",
    landingPageContent: "We'll sign your line in to our network again. Calls and data stop for a moment.",
    landingPageButton: "Refresh now",
    errorHeader: "We couldn't refresh your line",
    errorContent: "Give it a moment, then try again.",
    retryButtonLabel: "Try again",
    exitAttemptPromptHeader: "Leave now?",
    exitAttemptPromptContent: "The refresh goes on, but you won't see its result.",
    exitAttemptStayButton: "Stay",
    exitAttemptExitButton: "Leave",
    actionStepsHeader: "Still having trouble?",
    actionSteps: [
      { label: "Test your speed", actionType: "SPEED_TEST" },
      { label: "Get more help", url: "/support" },
    ],
  },
  es: {
    processHeader: "Actualizando tu conexión",
    processContent: "Tarda unos segundos.",
    successHeader: "Tu conexión se actualizó",
    successContent: "Si sigue lenta, apaga el dispositivo y vuelve a encenderlo.",
    failureHeader: "La actualización no funcionó",
    failureContent:
      "Nuestra red no pudo actualizar esta línea. Apaga y enciende el dispositivo y vuelve a intentarlo.",
    doneButton: "Listo",
    landingPageHeader: "Actualiza tu conexión",
    landingPageContent:
      "Volveremos a registrar tu línea en nuestra red. Las llamadas y los datos se detienen un momento.",
    landingPageButton: "Actualizar ahora",
    errorHeader: "No pudimos actualizar tu línea",
    errorContent: "Espera un momento y vuelve a intentarlo.",
    retryButtonLabel: "Intentar de nuevo",
    exitAttemptPromptHeader: "¿Salir ahora?",
    exitAttemptPromptContent: "La actualización continúa, pero no verás el resultado.",
    exitAttemptStayButton: "Quedarme",
    exitAttemptExitButton: "Salir",
    actionStepsHeader: "¿Sigues con problemas?",
    actionSteps: [
      { label: "Medir tu velocidad", actionType: "SPEED_TEST" },
      { label: "Obtener más ayuda", url: "/support" },
    ],
  },
} satisfies LabelSet<"wirelessRefreshLabels">;
