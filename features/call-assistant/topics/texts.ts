import { registerTexts, translate } from "@quarvel/core/i18n";
import type { ConfirmationLabels } from "@quarvel/features/call-assistant/common";
import type { RejectedTopicsLabels } from "./records";
import { en } from "./texts.en";
import { es } from "./texts.es";

export const text = registerTexts({ en, es });

/** What sheet and question say where the back end says nothing. */
export const ownLabels = () => translate<RejectedTopicsLabels>("callAssistantTopics.labels");
export const ownQuestion = () => translate<ConfirmationLabels>("callAssistantTopics.question");
