/*
 * Holds the values that the segmented control's parts share: its sizes, the slider's movement, its
 * place in the stack and the test ids.
 */
import { getGeneratedTestID } from "@quarvel/core/utils/pure";

export const SegmentSize = { LG: "lg", SM: "sm" } as const;

/**
 * Damping 9.5 against 2 * sqrt(121 * 0.27), about 11.4, gives a ratio near 0.83: the slider runs
 * slightly past its goal and settles back.
 */
export const TAB_SPRING_PARAMS = {
  damping: 9.5,
  mass: 0.27,
  stiffness: 121,
  overshootClamping: false,
  restDisplacementThreshold: 0.001,
  restSpeedThreshold: 0.001,
  velocity: 0,
};

/** How much of the segments before the chosen one stays in view when they scroll. */
export const PILL_SCROLL_LEFT_PADDING = 24;
export const SLIDER_Z_INDEX = 0;
export const SCROLL_EVENT_THROTTLE_MS = 16;

const CONTROL = "segmentedControlId";
const PART = getGeneratedTestID(CONTROL, "segmentedControl");

export const segmentedControlTestId = getGeneratedTestID(CONTROL);
/**
 * Button and label ids end in the same PART, so buttonTestId("Day") is "Day_button_" followed by
 * it.
 */
export const buttonTestId = (name = "buttonName") => `${name}_button_${PART}`;
export const labelTestId = (name = "labelName") => `${name}_label_${PART}`;
