export { type Navigation, useReadAtFocus } from "./useReadAtFocus";
