export { BaseTextInput, type BaseTextInputProps } from "./BaseTextInput";
export {
  FloatingLabelInput,
  floatingInputValTestID,
  floatingLabelTestID,
} from "./FloatingLabelInput";
export { ValidationState } from "./validationState";
