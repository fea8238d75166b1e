/*
 * Spanish names; `typeof en` demands the same keys as English.
 */
import type { en } from "./texts.en";

export const es: typeof en = { countdown: { days: "días", hours: "horas", minutes: "min", seconds: "s" } };
