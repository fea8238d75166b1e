/*
 * Supplies the text of the speed test in English and Spanish, from the running test through the
 * prompt on leaving to the advice that goes with a result. Besides plain text it holds two lists:
 * what a given speed is good for, and what to do when it is slow.
 */
import type { LabelSet } from "../support/labelSet";

/**
 * Thresholds run from high to low and end at 0, so read from the top, 50000 misses 102400 and
 * meets 10240. They are strings and need converting before a comparison: as text, "9000" ranks
 * above "102400". Thresholds, action types and the url are the same in both languages; only the
 * words differ.
 */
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
    speedUseCasesHeader: "At this speed you can",
    speedUseCases: [
      {
        threshold: "102400",
        messages: ["Stream in 4K on several screens", "Play online games", "Download large files in minutes"],
      },
      { threshold: "10240", messages: ["Stream in HD", "Make video calls"] },
      { threshold: "0", messages: ["Browse the web and read email"] },
    ],
    actionStepsHeader: "Slower than you expected?",
    actionSteps: [
      { label: "Test again", actionType: "SPEED_TEST" },
      { label: "Restart your gateway", actionType: "GATEWAY_REBOOT" },
      { label: "Get more help", url: "/support" },
    ],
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
    speedUseCasesHeader: "Con esta velocidad puedes",
    speedUseCases: [
      {
        threshold: "102400",
        messages: [
          "Ver video 4K en varias pantallas",
          "Jugar en línea",
          "Descargar archivos grandes en minutos",
        ],
      },
      { threshold: "10240", messages: ["Ver video HD", "Hacer videollamadas"] },
      { threshold: "0", messages: ["Navegar y leer el correo"] },
    ],
    actionStepsHeader: "¿Más lento de lo esperado?",
    actionSteps: [
      { label: "Medir de nuevo", actionType: "SPEED_TEST" },
      { label: "Reiniciar tu puerta de enlace", actionType: "GATEWAY_REBOOT" },
      { label: "Obtener más ayuda", url: "/support" },
    ],
  },
} satisfies LabelSet<"speedTestLabels">;
