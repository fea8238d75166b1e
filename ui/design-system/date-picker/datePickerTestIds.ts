/*
 * Names the calendar's parts for tests, all under one picker name.
 */
import { getGeneratedTestID } from "@quarvel/core/utils/pure";

const id = (part: string) => getGeneratedTestID(part, "single_date_date_picker");

/**
 * All day buttons share the one "day" id, so a test needs the label to find a certain date.
 */
export const singleDateDatePickerTestIds = {
  container: id("container"),
  calendar: id("calendar"),
  weekHeader: id("week_header"),
  headerWrapper: id("header_wrapper"),
  rightArrowPlaceHolder: id("right_arrow_place_holder"),
  leftArrowPlaceHolder: id("left_arrow_place_holder"),
  rightArrow: id("right_arrow"),
  leftArrow: id("left_arrow"),
  footer: id("footer"),
  day: id("day"),
};
