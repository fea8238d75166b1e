/*
 * Groups the test ids of the list finder by component, so that screens and tests can share one
 * spelling.
 */
import { createIdsMap } from "@quarvel/core/utils/pure";

export const newFindAStoreTestIds = createIdsMap(["targetButton", "image"], "NewFindAStore");
export const storesListTestIds = createIdsMap(["flatList", "sectionTitle", "storeItem"], "StoresList");
export const preferredStoreTestIds = createIdsMap(
  ["container", "sectionTitle", "storeItem"],
  "PreferredStore",
);
