import { registerTexts, translate } from "@quarvel/core/i18n";
import type { PreferencesData } from "./records";
import { en } from "./texts.en";
import { es } from "./texts.es";

export const text = registerTexts({ en, es });

/** What the wizard's steps say where the back end says nothing. */
export const ownSteps = () => translate<PreferencesData>("callAssistantPreferences.steps");
