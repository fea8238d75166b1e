/*
 * Builds the test ids of the Trevant card, all under one prefix. The ids of the two choice
 * containers are functions because they change with the selection: "selected" is passed on while
 * that choice is active.
 */
import { createIdsMap, getGeneratedTestID } from "@quarvel/core/utils/pure";

const PREFIX = "trevantAnytime";

export const trevantAnytimeCardTestIds = createIdsMap(
  [
    "container",
    "confirmBtn",
    "noThanksBtn",
    "linkDescriptionModal",
    "whatsNewModalActionSheet",
    "whatsNewModalOpenCloseBtn",
    "whatsNewModalSectionTitle",
    "title",
    "bodyText",
    "subText",
  ],
  PREFIX,
);

export const getTrevantAnytimeConfirmContainerTestId = (isSelected: boolean) =>
  getGeneratedTestID("confirm", PREFIX, isSelected ? "selected" : "");
export const getTrevantAnytimeNoThanksContainerTestId = (isSelected: boolean) =>
  getGeneratedTestID("noThanks", PREFIX, isSelected ? "selected" : "");
