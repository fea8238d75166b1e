export { SegmentedControl } from "./SegmentedControl";
export {
  buttonTestId,
  labelTestId,
  PILL_SCROLL_LEFT_PADDING,
  SCROLL_EVENT_THROTTLE_MS,
  SegmentSize,
  SLIDER_Z_INDEX,
  segmentedControlTestId,
  TAB_SPRING_PARAMS,
} from "./segmentedConstants";
export { type Segment, useSegmentChoice } from "./useSegmentChoice";
