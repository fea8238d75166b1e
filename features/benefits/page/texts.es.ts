/*
 * Holds the Spanish labels, typed so that a missing key fails to compile.
 */
import type { en } from "./texts.en";

export const es: typeof en = {
  benefitsPage: { seeTerms: "Ver términos y condiciones", gotIt: "Entendido" },
};
