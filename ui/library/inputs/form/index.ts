export { BaseTextInput, type BaseTextInputProps } from "./BaseTextInput";
export {
  FloatingLabelInput,
  type FloatingLabelInputProps,
  floatingInputValTestID,
  floatingLabelTestID,
} from "./FloatingLabelInput";
export { ValidationState } from "./validationState";
