/*
 * Holds the Spanish words of the account lock, key for key like the English ones. Only the type of
 * the English texts is imported, so the import is gone at run time and brings no English strings
 * with it. The customer is addressed as "tú", and the statuses agree with "cuenta", hence
 * "Bloqueada".
 */
import type { en } from "./texts.en";

/**
 * The annotation turns a missing or an extra key into a type error. As the English object isn't
 * declared `as const`, its texts are plain strings to the compiler: it accepts a text left in
 * English or a misspelt `{ban}`. The `name`, `swipe` and `done` texts need that slot unchanged.
 */
export const es: typeof en = {
  wirelessAccountLock: {
    cancel: "Cancelar",
    back: "Atrás",
    continue: "Continuar",
    gotIt: "Entendido",
    tryAgain: "Intentar de nuevo",
    account: "Cuenta",
    status: "Estado",
    statuses: { Y: "Bloqueada", N: "Sin bloqueo", UNKNOWN: "Estado no disponible" },
    notLoaded: { title: "No pudimos cargar el bloqueo de cuenta", text: "Nada ha cambiado en tu cuenta." },
    notChanged: "No pudimos cambiar el bloqueo",
    unknown: {
      title: "No pudimos confirmar el cambio",
      text: "Revisa el bloqueo antes de intentarlo de nuevo.",
    },
    notLockable: {
      title: "Aquí no se puede bloquear ninguna línea",
      text: "El bloqueo es para cuentas móviles con factura mensual.",
    },
    refused: {
      title: "No pudimos confirmar que eres tú",
      ownLine: "Abre la app con datos móviles en un teléfono de tu cuenta móvil.",
      password: "Vuelve a ingresar tu contraseña para continuar.",
      verify: "Confirmar que eres tú",
      care: "Para cambiar el bloqueo, llama al 611 o visita una tienda con tu identificación.",
    },
    accounts: {
      title: "Elige una cuenta",
      subtitle: "Cada cuenta tiene su propio bloqueo, que cubre todas sus líneas.",
      name: "Cuenta {ban}",
      noneTitle: "No hay cuentas móviles",
      noneText:
        "El bloqueo es para cuentas móviles con factura mensual y este ID de usuario no tiene ninguna.",
    },
    lock: {
      title: "¿Bloquear esta cuenta?",
      subtitle: "Hasta que la desbloquees, algunos cambios en sus números y equipos quedan bloqueados.",
      button: "Bloquear cuenta",
      swipe: "Desliza para bloquear la cuenta {ban}",
      done: "La cuenta {ban} está bloqueada",
    },
    unlock: {
      title: "¿Desbloquear esta cuenta?",
      subtitle: "Lo que el bloqueo impedía volverá a funcionar. Bloquéala al terminar.",
      button: "Desbloquear cuenta",
      swipe: "Desliza para desbloquear la cuenta {ban}",
      done: "La cuenta {ban} está desbloqueada",
    },
    terms: {
      hint: "Las llamadas, los mensajes, los datos y los pagos funcionan como siempre.",
      link: "Qué cubre el bloqueo",
      agree: "Acepto los",
      agreeLink: "términos y condiciones",
    },
  },
};
