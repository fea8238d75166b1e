/*
 * Names the parts of the calendar for tests, all through one helper with the same second argument.
 */
import { getGeneratedTestID } from "@quarvel/core/utils/pure";

const id = (part: string) => getGeneratedTestID(part, "Calendar");

/**
 * An arrow and the box that replaces it have different ids, so a test can tell which is drawn.
 */
export const calendarTestIds = {
  modal: id("modal"),
  header: id("header"),
  bottom: id("bottom"),
  calendarComponent: id("calendarComponent"),
  calendar: id("calendar"),
  headerCancel: id("header_cancel_button"),
  headerSave: id("header_save_button"),
  headerTitle: id("header_title"),
  leftArrow: id("left_arrow"),
  rightArrow: id("right_arrow"),
  leftArrowPlaceHolder: id("left_arrow_place_holder"),
  rightArrowPlaceHolder: id("right_arrow_place_holder"),
  bottomLink: id("bottom_link"),
};
