export {
  announce,
  focusForAccessibility,
  isScreenReaderOn,
  onScreenReader,
  outOfReach,
} from "./accessibility";
