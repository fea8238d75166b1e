/*
 * Builds the test ids for the welcome page and its newer greeting.
 */
import { createIdsMap } from "@quarvel/core/utils/pure";

export const newWelcomeTestIds = createIdsMap(
  [
    "searchButton",
    "wrapper",
    "signInBtn",
    "debugWrapper",
    "closeDebugMenuButton",
    "quarvelLogoAnimation",
    "welcomeTitleText",
    "welcomeSubTitleText",
  ],
  "NewWelcomePage",
);

/**
 * signInBtn is in both maps; the second argument differs between them.
 */
export const newWelcomeZidaruduTestIds = createIdsMap(["signInBtn"], "NewWelcomePageZidarudu");
