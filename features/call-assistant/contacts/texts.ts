import { registerTexts, translate } from "@quarvel/core/i18n";
import type { ContactsLabels } from "./records";
import { en } from "./texts.en";
import { es } from "./texts.es";

export const text = registerTexts({ en, es });

/** What the step says where the back end says nothing. */
export const ownLabels = () => translate<ContactsLabels>("callAssistantContacts.labels");
