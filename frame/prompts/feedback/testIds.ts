/*
 * Builds the test ids for the parts of the feedback prompt.
 */
import { createIdsMap } from "@quarvel/core/utils/pure";

export const FeedbackModalTestIds = createIdsMap(
  ["title", "message", "thumbsUpIcon", "thumbsDownIcon", "giveFeedbackButton", "notNowButton"],
  "FeedbackModal",
);
