/*
 * Builds the test IDs for the parts of the store details screen. Fixed parts get maps made once on
 * import, while the hours section gets functions, because its IDs depend on the store.
 */
import { createIdsMap, getGeneratedTestID } from "@quarvel/core/utils/pure";
import type { StoreRecord } from "@quarvel/features/store-finder/names";

export const storeDetailsMapIds = createIdsMap(["container", "map", "marker"], "StoreDetailsMap");
export const storeFrontImageIds = createIdsMap(["container", "image"], "StoreFrontImage");
export const storeFrontImageFullScreenModalTestIds = createIdsMap(
  ["container", "image", "closeButton"],
  "StoreFrontImageFullScreen",
);
export const myStoreTestIds = createIdsMap(["container", "button"], "MyStore");
export const findAStoreAddressAndPhoneTestIds = createIdsMap(
  ["container", "label", "button"],
  "FindAStoreAddressAndPhone",
);
export const servicesListItemTestId = createIdsMap(["icon", "title", "fallback"], "ServicesListItem");

/**
 * Takes its arguments in two steps: the suffix on import and the store's ID at render.
 * GetStoreHoursTestID("78704-1") thus calls getGeneratedTestID("78704-1", "StoreHours").
 */
const ofStore =
  (suffix: string) =>
  (storeId: StoreRecord["storeId"] = "") =>
    getGeneratedTestID(String(storeId), suffix);

export const GetStoreHoursTestID = ofStore("StoreHours");
export const GetStoreHoursListTestID = ofStore("HoursList");
export const GetStoreHoursHeaderTestID = ofStore("HoursLabel");
