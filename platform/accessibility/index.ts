export {
  announce,
  announceShown,
  focusForAccessibility,
  isScreenReaderOn,
  onScreenReader,
  outOfReach,
  spokenWhenShown,
} from "./accessibility";
