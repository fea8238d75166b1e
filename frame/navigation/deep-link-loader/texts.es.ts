/*
 * Spanish wording; typed by the English one, so a missing key fails to compile.
 */
import type { en } from "./texts.en";

export const es: typeof en = { deepLinkLoader: { text: "Te llevamos allí…" } };
