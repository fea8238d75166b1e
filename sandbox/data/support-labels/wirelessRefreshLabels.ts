/*
 * Supplies the wording for signing a wireless line in to the network again, in English and
 * Spanish: the opening page, the error and the prompt on leaving.
 */
import type { LabelSet } from "../support/labelSet";

/**
 * The prompt on leaving says that the refresh carries on without the customer, unlike a speed
 * test, which ends without a result. That text holds only as long as leaving the page doesn't stop
 * the refresh.
 */
export default {
  en: {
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
  },
  es: {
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
  },
} satisfies LabelSet<"wirelessRefreshLabels">;
