/*
 * The Spanish texts; a key missing here fails to compile.
 */
import type { en } from "./texts.en";

export const es: typeof en = {
  firstRun: { skip: "Omitir" },
};
