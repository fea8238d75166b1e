/*
 * Holds the test ids that card elements such as CSIImage carry.
 */
import { createIdsMap } from "@quarvel/core/utils/pure";

export const csiCardIds = createIdsMap(
  ["error", "video", "mediaPlaceholder", "speedTest", "textBlock", "image", "statusImage"],
  "CSICard",
);
