/*
 * Gathers the test ids of the usage views into maps, each made from a list of element names and a
 * second string for its group.
 */
import { createIdsMap } from "@quarvel/core/utils/pure";

export const NetworkUsageCardTestId = createIdsMap(["header", "graphHeader", "graph"], "NetworkUsage");
export const NetworkUsageGraphHeaderTestId = createIdsMap(
  ["totalUsage", "description", "usageLabel"],
  "NetworkUsageGraphHeader",
);
export const NetworkUsageErrorCardTestId = createIdsMap(
  ["header", "errorHeader", "errorMessage", "errorCta"],
  "NetworkUsageErrorCard",
);
export const NetworkUsageEmptyCardTestId = createIdsMap(
  ["header", "title", "message"],
  "NetworkUsageEmptyCard",
);
/**
 * The names equal the range types letter for letter, so a tag's id can be looked up by its type.
 */
export const NetworkUsageTagsTestId = createIdsMap(
  ["HOURLY", "DAILY", "WEEKLY", "BILLING_CYCLE"],
  "NetworkUsageTags",
);
export const BarGraphLabelTestId = createIdsMap(["container", "square", "legend"], "BarGraphLabel");
export const UsageMeterTestId = createIdsMap(["container"], "UsageMeter");
