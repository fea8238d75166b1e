/*
 * Keeps the header's test ids in one map, so that views look them up by key.
 */
import { createIdsMap } from "@quarvel/core/utils/pure";

export const ribbonAppHeaderTestIds = createIdsMap(
  [
    "barSafeAreaView",
    "headerLeft",
    "headerContentContainer",
    "headerRight",
    "headerRightContainer",
    "title",
    "titleContainer",
    "backButton",
  ],
  "RibbonAppHeader",
);
