import { registerTexts, translate } from "@quarvel/core/i18n";
import type { NotificationPage, OnBoardingData } from "./records";
import { en } from "./texts.en";
import { es } from "./texts.es";

export const text = registerTexts({ en, es });

/** What the pages say where the back end says nothing. */
export const ownPages = () => translate<OnBoardingData>("callAssistantOnboarding.pages");
export const ownNotificationPage = () => translate<NotificationPage>("callAssistantOnboarding.notifications");
