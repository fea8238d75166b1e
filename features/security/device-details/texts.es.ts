/*
 * Holds the Spanish texts under the English keys.
 */
import type { en } from "./texts.en";

/**
 * The type makes a missing key a compile error, but placeholders such as {score} have to be kept
 * by hand.
 */
export const es: typeof en = {
  phoneProtection: {
    noNickname: "Apodo del equipo",
    noNumber: "Número de la línea",
    notLoaded: "No pudimos cargar cómo está protegido este teléfono",
    score: "Puntaje: {score} de 100",
    scorePage: "Cómo se suma el puntaje",
    done: "Listo",
    open: "Pendiente",
    noneBlocked: "No hizo falta bloquear ninguna llamada.",
    openAction: "Abrir",
    footer: "La protección reduce el riesgo, pero no puede eliminarlo.",
  },
};
