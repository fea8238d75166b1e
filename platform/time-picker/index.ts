export { TimePicker } from "./TimePicker";
export type { TimeOfDay, TimePickerProps } from "./types";
