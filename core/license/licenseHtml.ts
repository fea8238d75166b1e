import { english } from "./license.en";
import { spanish } from "./license.es";

const SECTIONS = { en: english, es: spanish };

/** What customers agree to at the first start, and read again later. */
export const licenseHtml = (language: keyof typeof SECTIONS): string =>
  SECTIONS[language].map(({ title, text }) => `<h2>${title}</h2><p>${text}</p>`).join("");
