/*
 * Holds the header's Spanish texts; `typeof en` makes a missing key a type error.
 */
import type { en } from "./texts.en";

export const es: typeof en = {
  appHeader: {
    back: "Atrás",
  },
};
