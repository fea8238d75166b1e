import { registerTexts, translate } from "@quarvel/core/i18n";
import type { LanderNotice } from "./records";
import { en } from "./texts.en";
import { es } from "./texts.es";

export const text = registerTexts({ en, es });

/** For one that was switched on, and of which the back end says nothing yet. */
export const switchedOn = () => translate<LanderNotice>("callAssistantLander.switchedOn");

/** For an assistant that is off, of which the back end says nothing. */
export const ownInvitation = () => translate<LanderNotice>("callAssistantLander.invitation");
