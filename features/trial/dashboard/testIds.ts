/*
 * Builds the test ids of the dashboard's cards, each map from a list of parts and a prefix.
 */
import { createIdsMap } from "@quarvel/core/utils/pure";

export const faqCardTestIds = createIdsMap(["container"], "TryQuarvelFaqCard");
export const tryQuarvelTipsCardTestIds = createIdsMap(["title", "container"], "TryQuarvelTipsCard");
export const tryQuarvelSeePlanCardTestIds = createIdsMap(["container", "title"], "TryQuarvelSeePlanCard");
