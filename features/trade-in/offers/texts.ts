/*
 * Registers the English and Spanish texts once, on first import.
 */
import { registerTexts } from "@quarvel/core/i18n";
import { en } from "./texts.en";
import { es } from "./texts.es";

export const text = registerTexts({ en, es });
