export { announce, focusForAccessibility, isScreenReaderOn, onScreenReader } from "./accessibility";
