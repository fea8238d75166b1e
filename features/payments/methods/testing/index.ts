export { pressInFrame } from "./pressInFrame";
export { type PickerSituation, renderPicker } from "./renderPicker";
