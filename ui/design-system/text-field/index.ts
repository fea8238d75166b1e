export { FieldFrame, fieldStyles } from "./FieldFrame";
export { FieldInput, type FieldInputProps } from "./FieldInput";
export { FloatingLabel } from "./FloatingLabel";
export {
  COLOR_TRANSITION_PARAMS,
  ERROR_PARAMS,
  LABEL_TRANSITION_PARAMS,
  SUPPLEMENTAL_PARAMS,
  updateLabelAnimations,
  updateLabelErrorProgress,
  updateSupplementalOpacity,
} from "./fieldMotion";
export {
  getPlaceholderLabel,
  mapAutoComplete,
  mapTextContentType,
  suggestedAutoCapitalize,
  suggestedAutoCorrect,
  suggestedInputMode,
  suggestedMaxLength,
  type TextFieldType,
  TextFieldTypeValues,
} from "./fieldTypes";
export { TextField, type TextFieldProps } from "./TextField";
export { TEXT_FIELD_TEST_IDS } from "./textFieldTestIds";
export { useFieldMotion } from "./useFieldMotion";
export { useSpokenError } from "./useSpokenError";
export { REQUIRED_FIELD_MESSAGE, type ValidationResult, validateValue } from "./validateValue";
