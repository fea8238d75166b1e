/*
 * Spanish chip text; the type checks the keys, but not the `{label}` slot.
 */
import type { en } from "./texts.en";

export const es: typeof en = { chip: { remove: "Quitar {label}" } };
