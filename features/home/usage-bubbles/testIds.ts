/*
 * Builds two maps of test ids, one for the widget with its bubbles and one for the parts inside a
 * single bubble.
 */
import { createIdsMap } from "@quarvel/core/utils/pure";

export const WirelessDataUsageWidgetTestIds = createIdsMap(
  [
    "header",
    "subHeader",
    "bubbleCluster",
    "bottomNav",
    "mobileDataBubble",
    "textMessageBubble",
    "hotSpotDataBubble",
  ],
  "WirelessDataUsageWidget",
);

export const BubbleTestIds = createIdsMap(["bubbleIcon", "bubbleLabel", "bubbleValueWithUnits"], "Bubble");
