import { createIdsMap } from "@quarvel/core/utils/pure";

export { getCircleHtmlColorTestId } from "@quarvel/ui/design-system/button";

export const colorOptionIds = createIdsMap(
  ["wrapper", "touchableOpacity", "option", "internalCircle"],
  "ColorOption",
);
export const colorPickerIds = createIdsMap(["selectedColor", "container"], "ColorPicker");
// Tests in the field look for the word as it is spelled here.
export const capacityOptionIds = createIdsMap(
  ["wrapper", "cardContainer", "cardValue", "cardPrice"],
  "CapacityPotions",
);
