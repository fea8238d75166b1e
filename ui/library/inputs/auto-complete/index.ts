export { AutoCompleteInput, type AutoCompleteInputProps } from "./AutoCompleteInput";
export { DropDown, type DropDownProps } from "./DropDown";
export { EditText, type EditTextProps } from "./EditText";
