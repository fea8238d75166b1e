import { registerTexts, translate } from "@quarvel/core/i18n";
import type { ScreeningLabels } from "./records";
import { en } from "./texts.en";
import { es } from "./texts.es";

export const text = registerTexts({ en, es });

/** What a call's page says where the back end says nothing. */
export const ownLabels = () => translate<ScreeningLabels>("callAssistantScreening.labels");
