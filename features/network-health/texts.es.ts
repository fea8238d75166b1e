/*
 * Holds the Spanish wording of the feature, in the same shape as the English texts.
 */
import type { en } from "./texts.en";

/**
 * The type makes a key that is missing here, or that the English texts lack, fail the type check.
 * Placeholders in double braces are not checked by it: their names, such as score and label in
 * networkHealth.score, have to match what the callers pass.
 */
export const es: typeof en = {
  networkHealth: {
    tabs: { cellular: "Red móvil", internet: "Internet" },
    checking: "Revisando tu conexión",
    score: "Puntuación: {{score}} de 100, {{label}}",
    noScore: "Sin puntuación",
    notConnected: "Sin conexión",
    failed: "No pudimos evaluar tu conexión.",
    unavailable: "Tu puntuación no está disponible. Vuelve más tarde.",
    tryAgain: "Intentar de nuevo",
    greeting: "¡Hola!",
    gotIt: "Entendido",
    details: "Ver detalles",
    restarting: "Reiniciando",
    useLocation: "Mostrar mi ubicación",
    feedback: {
      question: "¿Tu puntuación coincide con lo que esperabas?",
      yes: "Sí",
      no: "No",
    },
    quickTest: {
      heading: "Tu velocidad",
      description: "Un vistazo a la conexión de este dispositivo",
      running: "Midiendo tu velocidad",
      usesData: "La prueba rápida usa parte de tus datos.",
      runQuick: "Hacer una prueba rápida",
      failed: "La prueba rápida no terminó.",
      offline: "No tienes conexión.",
      provider: "Medido con {{provider}}",
      providerDetails: "La prueba rápida es breve; la completa, más exacta.",
      speedsToday: "Tu velocidad a {{time}}",
      history: "Historial",
      run: "Hacer una prueba completa",
    },
  },
};
