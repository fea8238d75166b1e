/*
 * Holds the English and Spanish text around past speed tests. An empty result has its own pair of
 * messages, which ask for other dates, so it doesn't read like the two failures: an unfinished
 * test and a gateway out of reach.
 */
import type { LabelSet } from "../support/labelSet";

export default {
  en: {
    speedTestTitle: "Speed test",
    checkPerformanceLabel: "Check performance",
    errorSomethingWrong: "The speed test didn’t finish",
    errorCantReachGatewayToastMsg: "We can't reach your gateway right now.",
    noHistoryAvailableToastMsg: "No tests on these days",
    tryOtherDatesToastMsg: "Try other dates.",
  },
  es: {
    speedTestTitle: "Prueba de velocidad",
    checkPerformanceLabel: "Comprobar rendimiento",
    errorSomethingWrong: "La prueba de velocidad no terminó",
    errorCantReachGatewayToastMsg: "No podemos comunicarnos con tu puerta de enlace.",
    noHistoryAvailableToastMsg: "No hay pruebas en estos días",
    tryOtherDatesToastMsg: "Prueba con otras fechas.",
  },
} satisfies LabelSet<"speedTestHistoryLabels">;
