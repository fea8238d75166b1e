import { createIdsMap, getGeneratedTestID } from "@quarvel/core/utils/pure";

export const wirelessDevicesCardTestIds = createIdsMap(
  ["topText", "middleText", "bottomText", "container", "promo", "image", "icon", "multiSelectItem"],
  "WirelessDevicesCard",
);

export const wirelessAddALineCardTestIds = createIdsMap(
  ["button", "label", "modalContainer"],
  "WirelessAddALineCard",
);
export const wirelessLineOptionItemTestIds = createIdsMap(["container", "label"], "WirelessLineOptionItem");
export const getLineOptionItemTestId = (name: string) => getGeneratedTestID(name, "line_option_item");
