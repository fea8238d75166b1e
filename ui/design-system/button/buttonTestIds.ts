/*
 * Keeps the test ids of the swipe control, the color options and the capacity options in one
 * place, so that components and tests can share them instead of repeating strings.
 */
import { createIdsMap, getGeneratedTestID } from "@quarvel/core/utils/pure";

export const swipeToTestIds = {
  container: getGeneratedTestID("container", "swipe_to_button"),
  text: getGeneratedTestID("text", "swipe_to_button"),
  knob: getGeneratedTestID("knob", "swipe_to_button"),
  knobIcon: getGeneratedTestID("knob_icon", "swipe_to_button"),
  knobIconLoading: getGeneratedTestID("knob_icon_loading", "swipe_to_button"),
  backplate: getGeneratedTestID("back_plate", "swipe_to_button"),
};

export const colorOptionIds = createIdsMap(
  ["wrapper", "pressable", "option", "internalCircle"],
  "ColorOption",
);
export const colorPickerIds = createIdsMap(["selectedColor", "container"], "ColorPicker");
export const capacityOptionIds = createIdsMap(
  ["wrapper", "cardContainer", "cardValue", "cardPrice"],
  "CapacityOptions",
);

/**
 * The color goes into the id so that one circle can be found among several.
 */
export const getCircleHtmlColorTestId = (color: string) =>
  getGeneratedTestID("circle_html_color", "color_option_id", color);
