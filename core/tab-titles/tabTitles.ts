import { createTranslator } from "@quarvel/core/i18n";
import { en } from "./texts.en";
import { es } from "./texts.es";

/** Names of tabs and titles of shared screens: a lookup of its own, complete from the first moment. */
export const i18n = createTranslator({ en, es });

export const translate = i18n.translate;
