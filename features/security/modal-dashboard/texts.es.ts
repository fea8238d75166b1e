/*
 * Holds the dashboard's Spanish words under the same keys as the English ones, whose type is all
 * that is imported.
 */
import type { en } from "./texts.en";

/**
 * The type makes a missing or additional key a compile error. SafeguardButton builds the keys
 * locked and unlocked from its state, so a search for their full names misses that use.
 */
export const es: typeof en = {
  msdbModal: {
    notLoaded: "No pudimos cargar tus teléfonos",
    learnMore: "Más información",
    openApp: "Abrir la app",
    activate: "Activar",
    sendMessage: "Enviar un mensaje",
    allFeatures: "Todas las funciones",
    legal: "Detalles legales",
    lockAccounts: "Bloqueo de cuenta",
    locked: "Hay cuentas bloqueadas",
    unlocked: "Ninguna cuenta está bloqueada",
    back: "Atrás",
  },
  callSettings: {
    Allow: "Permitir",
    Block: "Bloquear",
    Voicemail: "Buzón de voz",
    spam: "Llamadas de spam",
    fraud: "Llamadas de fraude",
    save: "Guardar",
    cancel: "Cancelar",
    start: "Activar el bloqueo",
    notLoaded: "No pudimos cargar la configuración",
    notSaved: "No pudimos guardar tu elección",
    unknown: "Aún no sabemos si se guardó tu elección. Inténtalo de nuevo en un momento.",
    tryAgain: "Intentar de nuevo",
  },
};
