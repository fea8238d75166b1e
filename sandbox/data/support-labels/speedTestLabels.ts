import type { LabelSet } from "../support/labelSet";

export default {
  en: {
    speedTestPageHeader: "Testing your speed",
    speedTestPageContent: "This takes about a minute. Keep the app open.",
    downloadSpeedLabel: "Download",
    uploadSpeedLabel: "Upload",
    exitAttemptPromptHeader: "Stop the test?",
    exitAttemptPromptContent: "If you leave now, there will be no result.",
    exitAttemptStayButton: "Keep testing",
    exitAttemptExitButton: "Stop",
  },
  es: {
    speedTestPageHeader: "Midiendo tu velocidad",
    speedTestPageContent: "Tarda cerca de un minuto. Mantén la app abierta.",
    downloadSpeedLabel: "Descarga",
    uploadSpeedLabel: "Subida",
    exitAttemptPromptHeader: "¿Detener la prueba?",
    exitAttemptPromptContent: "Si sales ahora, no habrá resultado.",
    exitAttemptStayButton: "Seguir midiendo",
    exitAttemptExitButton: "Detener",
  },
} satisfies LabelSet<"speedTestLabels">;
