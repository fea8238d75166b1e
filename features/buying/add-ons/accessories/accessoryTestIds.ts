/*
 * Builds the test IDs for the ribbon, the offer, the container and the single accessories.
 */
import { createIdsMap, getGeneratedTestID } from "@quarvel/core/utils/pure";

export const nativePdpAccessoriesGlobalRibbonTestID = getGeneratedTestID(
  "container",
  "global_offer_ribbon_id",
);
export const nativePdpAccessoryOfferIds = createIdsMap(
  ["container", "priceWithoutDiscount", "detailsText", "detailsLink", "totalPrice", "offerDetailsModal"],
  "AccessoryOffer",
);
export const nativePdpAccessoryContainerIds = createIdsMap(
  ["addMySelection", "accessoriesNoThanks", "description", "title"],
  "AccessoryContainer",
);
/**
 * The selection is part of the ID, so an accessory is found under another one once it is pressed:
 * "AccessoryContainer" becomes "AccessoryContainer_selected".
 */
export const getNativePdpAccessoryCardItemTestId = (name = "name", isSelected = false, index = 0) =>
  getGeneratedTestID(name, `AccessoryContainer${isSelected ? "_selected" : ""}`, String(index));
