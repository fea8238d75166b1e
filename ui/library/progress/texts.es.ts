/*
 * Spanish default name of a progress bar, keyed like the English.
 */
import type { en } from "./texts.en";

export const es: typeof en = { progressBar: { progress: "Progreso" } };
