/*
 * Spanish texts; typed after the English ones, so a missing key fails to compile.
 */
import type { en } from "./texts.en";

export const es: typeof en = { swipe: { delete: "Eliminar" } };
