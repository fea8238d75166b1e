export { CheckBox, type CheckBoxProps } from "./CheckBox";
export { CHECKBOX_DEFAULT_SIZE, type CheckBoxStatus, getCheckBoxVisuals } from "./checkBoxVisuals";
