/*
 * Builds the test identifiers for the cards, the price summary and the device carousel of the
 * product page. Fixed sets are maps made once; identifiers that depend on a position come from
 * functions.
 */
import { createIdsMap, getGeneratedTestID } from "@quarvel/core/utils/pure";

export const nativePdpCardTestId = createIdsMap(["color", "capacity"], "NativePdpCard");
export const colorCardId = createIdsMap(["title", "colorName"], "ColorCard");
export const capacityCardId = createIdsMap(["title"], "CapacityCard");
export const upgradeDetailsCardIds = createIdsMap(
  ["cardContainer", "deviceName", "manufacturer", "perMonth", "price", "retailPrice"],
  "UpgradeDetailsCard",
);
export const installmentsOptionIds = createIdsMap(
  ["wrapper", "title", "cardContainer", "cardValue", "cardPrice"],
  "InstallmentsOption",
);
/**
 * The page's tests find the monthly price by a pattern with this card's name and "price", so
 * renaming either breaks them.
 */
export const nativePdpPriceSummaryTestIds = createIdsMap(
  ["wrapper", "price", "label", "taxesLabel", "button"],
  "NativePdpPriceSummaryCard",
);

/**
 * Index 2 gives "selected_2" when selected and "_2" otherwise: the underscore stays in both cases.
 */
export const getNativePdpCardItemTestId = (index = 0, selected = false) =>
  getGeneratedTestID("item", "NativePdpCard", `${selected ? "selected" : ""}_${index}`);

const LIST = "NativePdpDevicesCarouselList";
const CARD = "NativePdpDeviceCard";

export const deviceCarouselContainerID = getGeneratedTestID("deviceCarouselContainerID", LIST);
export const deviceCarouselTitleID = getGeneratedTestID("title", LIST);
export const deviceCarouselCatalogID = getGeneratedTestID("deviceCarouselCatalogID", "NativePdpFullCatalog");
export const deviceImageTestId = getGeneratedTestID("deviceImageTestId", "NativePdpDeviceCardImage");

/**
 * The position is part of the first argument for the first three, as in "cardWrapper_3", but a
 * separate last argument for brand and name.
 */
export const deviceCardIds = (index = 0) => ({
  touchable: getGeneratedTestID(`touchableOpacity_${index}`, CARD),
  wrapper: getGeneratedTestID(`cardWrapper_${index}`, CARD),
  triangle: getGeneratedTestID(`triangleTestId_${index}`, CARD),
  brand: getGeneratedTestID("brandText", CARD, String(index)),
  name: getGeneratedTestID("text", CARD, String(index)),
});
