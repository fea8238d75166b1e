/*
 * Spanish button labels, typed so that a missing key fails to compile.
 */
import type { en } from "./texts.en";

export const es: typeof en = { expandableText: { showMore: "Mostrar más", showLess: "Mostrar menos" } };
