/*
 * Test ids of the usage header and card button, by part.
 */
import { createIdsMap } from "@quarvel/core/utils/pure";

export const DataUsageHeaderTestIds = createIdsMap(["container", "icon"], "dataUsageHeader");
export const CardButtonTestIds = createIdsMap(["container", "card", "footer"], "cardButton");
