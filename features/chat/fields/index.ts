export { isBankAccountKey, isValidCardNumber, isValidExpiryDate, isValidNumber } from "./fieldChecks";
export { MultiLineTextInput } from "./MultiLineTextInput";
export { PickerField, type PickerOption } from "./PickerField";
export { SecureTextInput, SingleLineTextInput, type SingleLineTextInputProps } from "./SingleLineTextInput";
