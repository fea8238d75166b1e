/*
 * Registers the English and Spanish words around typing or scanning a device's identifier: hints,
 * button labels and what is said when the camera does not start. Both languages hold the same
 * seven keys under buyingDeviceId, so a new key belongs in both.
 */
import { registerTexts } from "@quarvel/core/i18n";

export const text = registerTexts({
  en: {
    buyingDeviceId: {
      incomplete: "Some digits are missing.",
      checkAgain: "Check again",
      clear: "Clear",
      help: "Where to find it",
      enterManually: "Enter manually",
      cameraPicture: "Camera picture",
      cameraMissing: "The camera didn't start. Close other apps that use it, or type the number.",
    },
  },
  es: {
    buyingDeviceId: {
      incomplete: "Faltan dígitos.",
      checkAgain: "Comprobar de nuevo",
      clear: "Borrar",
      help: "Dónde encontrarlo",
      enterManually: "Escribir el número",
      cameraPicture: "Imagen de la cámara",
      cameraMissing: "La cámara no se inició. Cierra otras apps que la usen o escribe el número.",
    },
  },
});
