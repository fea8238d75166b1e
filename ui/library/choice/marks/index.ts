export { Checkbox, type CheckboxProps, CheckboxSelectedIcon } from "./Checkbox";
export {
  boldCheckmark,
  CheckMark,
  type CheckMarkProps,
  CheckmarkIcon,
  checkmark,
  checkmarkIcon,
} from "./checkMarks";
export { RadioButton, RadioButtonCircle, type RadioButtonProps } from "./RadioButton";
export {
  checkboxIconFrameOnlyTestId,
  checkboxRootContainerTestId,
  checkboxTouchableTestId,
  radioButtonTestIds,
} from "./testIds";
