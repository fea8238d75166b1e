/*
 * Builds the test ids of the usage cards, one map for each prefix. Components read them by name,
 * so an entry and the property that reads it must change together.
 */
import { createIdsMap } from "@quarvel/core/utils/pure";

export const DataUsageCardTestIds = createIdsMap(
  [
    "header",
    "subTitle",
    "dataTitle",
    "dataTimeRangeTitle",
    "bubble",
    "mobileDataBubble",
    "hotSpotDataBubble",
    "textMessageBubble",
    "selectedBubbleUsagePercentage",
    "talkUsageTitle",
    "moreInfoCTA",
    "bottomSection",
  ],
  "DataUsageCard",
);

export const UsageBarTestIds = createIdsMap(["usageBar"], "UsageBar");

/**
 * The parts in `figures.tsx` use these on both cards, so the device page carries ids from this map
 * too.
 */
export const usageTestIds = createIdsMap(
  [
    "titleDataUsageTestId",
    "individualUsageInfoTextWrapperViewTestId",
    "sharedUsageInfoIndividualTextWrapperViewTestId",
    "sharedUsageInfoIndividualTextTestId",
    "sharedUsageInfoTextWrapperViewTestId",
    "sharedUsageInfoTextLeftTextTestId",
    "sharedUsageInfoTextLeftInner1TextTestId",
    "sharedUsageInfoTextLeftInner2TextTestId",
    "sharedUsageInfoTextRightTextTestId",
  ],
  "DataUsage",
);
