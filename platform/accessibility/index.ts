export {
  announce,
  announceShown,
  focusForAccessibility,
  isScreenReaderOn,
  onScreenReader,
  outOfReach,
  spokenWhenShown,
  wasReaderLed,
} from "./accessibility";
