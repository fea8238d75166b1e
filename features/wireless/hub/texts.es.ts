/*
 * Holds the hub's Spanish words under the same dotted keys as the English ones. The import is for
 * the type alone and brings no English text along.
 */
import type { en } from "./texts.en";

/**
 * The annotation makes a missing key a compile error. The English strings are typed as plain
 * `string`, so the wording is free to differ.
 */
export const es: typeof en = {
  deviceHub: {
    seePlanDetails: "Ver detalles del plan",
    seeInstallmentDetails: "Ver detalles de los pagos mensuales",
    seeCostDetails: "Ver detalles del costo",
    changePlan: "Cambiar de plan",
    cancelService: "Cancelar el servicio",
    callService: "Llamar a servicio al cliente",
    paidOff: "¡Bien! Terminaste de pagar tu equipo.",
    previousLine: "Línea anterior",
    nextLine: "Línea siguiente",
    perMonth: "/mes",
    close: "Cerrar",
    feature: "Característica",
    bulletPoint: "viñeta",
    costsNotLoaded: { title: "No podemos mostrar tus costos ahora", message: "Inténtalo más tarde." },
    checkPassed: "Bien",
    checkFailed: "Requiere atención",
    walToast: {
      title: "El bloqueo de cuenta está activado",
      text: "Desactívalo para cambiar de equipo y luego vuelve a activarlo.",
      cta: "Desbloquear",
    },
  },
};
