/*
 * Registers the windows' texts in both languages when it is loaded.
 */
import { registerTexts } from "@quarvel/core/i18n";
import { en } from "./texts.en";
import { es } from "./texts.es";

registerTexts({ en, es });
