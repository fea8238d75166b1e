/*
 * Spanish words of the prompt. Typed after the English ones, so a missing key fails to compile.
 */
import type { en } from "./texts.en";

export const es: typeof en = {
  callCare: {
    title: "Terminemos esto por teléfono",
    subtitle: "Esto no se puede hacer en la app con tu cuenta. Nuestro equipo puede hacerlo por ti.",
    callButtonLabel: "Llamar a atención al cliente",
    cancelButtonLabel: "Ahora no",
  },
};
