/*
 * Makes the finder's test IDs once, at load, all through `idOf` with the same "find_store".
 * Markers add the store's name to theirs, so that one can be told from another.
 */
import { getGeneratedTestID } from "@quarvel/core/utils/pure";

const idOf = (element: string) => getGeneratedTestID(element, "find_store");

export const findStoreTestIds = {
  thumbnailImageButtonTestId: idOf("thumbnail_store_image_button"),
  fullImageContainerTestId: idOf("full_image_container"),
  closeFullImageButtonTestId: idOf("close_full_image_button"),
  mapContainerTestId: idOf("map_container"),
  mapMarkerTestId: idOf("map_marker"),
  mapMarkerPointIconTestId: idOf("map_marker_point_icon"),
  mapMarkerHeartIconTestId: idOf("map_marker_heart_icon"),
  mapHeaderButtonTestId: idOf("map_header_button"),
  storeServiceItemTestId: idOf("store_service_item"),
};
