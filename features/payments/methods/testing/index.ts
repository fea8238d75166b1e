export { type PickerSituation, renderPicker } from "./renderPicker";
