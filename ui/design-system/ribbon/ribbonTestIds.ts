/*
 * Builds the test ids of a band's parts; TOP_CAP, for one, is found as TOP_CAP_RibbonContainer.
 */
import { createIdsMap } from "@quarvel/core/utils/pure";

export const ribbonContainerTestIds = createIdsMap(
  [
    "WRAPPER",
    "MASKED_VIEW",
    "TOP_CAP",
    "BOTTOM_CAP",
    "BACKGROUND_IMAGE",
    "VIDEO_BACKGROUND",
    "BACKGROUND_IMAGE_CONTENT",
    "NO_BACKGROUND_CONTENT",
    "GRADIENT_BACKGROUND_CONTENT",
    "VIDEO_BACKGROUND_CONTENT",
  ],
  "RibbonContainer",
);
