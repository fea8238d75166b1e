/*
 * Gives the same words in Spanish; typed after the English object, it fails to compile when a key
 * is missing.
 */
import type { en } from "./texts.en";

export const es: typeof en = {
  callBlocking: {
    unknown: {
      title: "No sabemos si se guardó tu elección",
      text: "Revisa la opción de nuevo en un momento.",
    },
    saved: "Tu elección está guardada",
    notSaved: "No pudimos guardar tu elección",
    tryAgain: "Intentar de nuevo",
  },
};
