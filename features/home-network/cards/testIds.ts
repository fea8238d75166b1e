/*
 * Builds the maps of test ids for the cards and the device details, each from a list of element
 * names and the name of its component. The folder's index passes on some of these maps, and the
 * others have to be imported from this module.
 */
import { createIdsMap } from "@quarvel/core/utils/pure";

export const CommonCardContainerTestIds = createIdsMap(["container"], "commonCardContainer");
export const CommonCardCtaTestIds = createIdsMap(
  ["container", "divider", "icon", "chevron"],
  "commonCardCta",
);
export const DataUsageProgressBarTestIds = createIdsMap(["container"], "dataUsageProgressBar");
export const GraphicTestIds = createIdsMap(["fullContainer", "container", "image", "icon"], "graphic");
export const PromoTestIds = createIdsMap(["icon"], "promo");
/**
 * Lists the graphic and promo parts under its own component name, apart from the ids of `Graphic`
 * and `Promo`.
 */
export const HorizontalCardTestIds = createIdsMap(
  ["container", "graphicContainer", "graphicImage", "graphicIcon", "promoContainer", "promoIcon", "chevron"],
  "horizontalCard",
);
/**
 * These names begin with a capital, and a lookup has to match that.
 */
export const PauseModalTestIds = createIdsMap(
  ["Description", "DurationSelectionBtn", "PauseConnectionSaveBtn", "Title"],
  "PauseModal",
);
export const profileDetailsHeaderTestIds = createIdsMap(
  ["profileDetailsHeaderContainer", "profileDetailsHeaderBackButton", "profileDetailsHeaderEditButton"],
  "ProfileDetailsHeader",
);
export const DeviceDetailsInfoTestIds = createIdsMap(["container"], "deviceDetailsInfo");
export const DeviceDetailsInfoRowTestIds = createIdsMap(
  ["container", "connectionPointRow", "channelRow", "linkRateRow"],
  "deviceDetailsInfoRow",
);
export const DeviceDetailsInfoMetaTestIds = createIdsMap(
  ["container", "label", "value"],
  "deviceDetailsInfoMeta",
);
