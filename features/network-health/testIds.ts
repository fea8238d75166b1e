/*
 * Gives the feature's components their test ids: createIdsMap takes a list of names and a
 * component's name, and the components read the result by key, as in ids.container.
 */
import { createIdsMap } from "@quarvel/core/utils/pure";

export const NetworkHealthContentTestId = createIdsMap(["container", "location"], "NetworkHealthContent");

export const QuarvelGuaranteeCardTestId = createIdsMap(
  ["heading", "subHeading", "content", "superscript"],
  "QuarvelGuaranteeCard",
);

/**
 * Indicators are drawn once per status, so they append a hyphen and the status id to the ids they
 * take from here; tests have to look for the joined form.
 */
export const NetworkHealthIndicatorTestId = createIdsMap(
  [
    "container",
    "metricIcon",
    "metricLabel",
    "metricRatingLabel",
    "statusIcon",
    "rgLabel",
    "wifiLabel",
    "statusLabel",
  ],
  "NetworkHealthIndicator",
);

export const NetworkHealthIndicatorScaleTestId = createIdsMap(["container"], "NetworkHealthIndicatorScale");

export const QuickSpeedTestWidgetTestId = createIdsMap(
  [
    "container",
    "heading",
    "description",
    "poweredByLabel",
    "poweredByDetailsLabel",
    "speedsTodayLabel",
    "runSpeedTestLabel",
  ],
  "QuickSpeedTestWidget",
);

export const NetworkHealthRecommendationsCardTestId = createIdsMap(
  ["container", "heading", "title", "text", "legalText", "instructionsContainer", "instruction", "cta"],
  "NetworkHealthRecommendationsCard",
);
