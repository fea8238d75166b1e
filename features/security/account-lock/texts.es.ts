/*
 * Holds the lock's Spanish words, typed by the English ones, so leaving out a key that English has
 * fails the type check. The type sees only strings: a placeholder such as {ban} must be kept by
 * hand. The import is of a type alone and loads no English text.
 */
import type { en } from "./texts.en";

export const es: typeof en = {
  safeguard: {
    saved: "Los bloqueos de tus cuentas están guardados",
    introTitle: "Bloquea tus cuentas",
    introDescription:
      "Mientras una cuenta está bloqueada, algunos cambios en sus números y equipos quedan bloqueados.",
    continue: "Continuar",
    listTitle: "Elige qué bloquear",
    listDescription: "Cada cuenta tiene su propio bloqueo.",
    save: "Guardar",
    accept: "Aceptar y guardar",
    moreInfo: "Más información",
    account: "Cuenta {ban}",
    locked: "Bloqueada",
    unlocked: "Sin bloqueo",
    unsaved: {
      locked: "Aún sin bloqueo. Guarda para bloquearla.",
      unlocked: "Aún bloqueada. Guarda para desbloquearla.",
    },
    discarded: "No se guardaron tus cambios",
    unavailable: "Bloqueo no disponible",
    needsProof: "Confirma que eres tú para guardar los cambios.",
    prove: "Ingresa tu contraseña",
    notLoaded: "No pudimos cargar tus cuentas",
    none: "Ninguna de tus cuentas se puede bloquear aquí.",
  },
};
