import { registerTexts, translate, wordsOver } from "@quarvel/core/i18n";
import type { GroupLabels } from "@quarvel/features/device-groups/names";
import { en } from "./texts.en";
import { es } from "./texts.es";

registerTexts({ en, es });

/** The words of the group screens: the carrier's, and ours for all that it leaves out. */
export const labelsOf = (sent: GroupLabels | undefined): GroupLabels =>
  wordsOver(translate<GroupLabels>("deviceGroupLabels"), sent);
