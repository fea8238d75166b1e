/*
 * Spanish counterpart, typed after the English texts so that a missing key fails to compile.
 */
import type { en } from "./texts.en";

export const es: typeof en = { buttonLinks: { button: "botón" } };
