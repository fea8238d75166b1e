export { AutoCompleteInput } from "./AutoCompleteInput";
export { DropDown } from "./DropDown";
export { EditText, type EditTextProps } from "./EditText";
