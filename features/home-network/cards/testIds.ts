import { createIdsMap } from "@quarvel/core/utils/pure";

export const CommonCardContainerTestIds = createIdsMap(["container"], "commonCardContainer");
export const CommonCardCtaTestIds = createIdsMap(
  ["container", "divider", "icon", "chevron"],
  "commonCardCta",
);
