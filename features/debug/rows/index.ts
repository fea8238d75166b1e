export { ButtonRow } from "./ButtonRow";
export { useConfigScreenStylesWithColors } from "./configScreenStyles";
export { DropdownRow, type Option } from "./DropdownRow";
export { SwitchRow } from "./SwitchRow";
export { TextInputRow } from "./TextInputRow";
export { TextInputRowWithActions } from "./TextInputRowWithActions";
export { ToolInput } from "./ToolInput";
export { ToolPage } from "./ToolPage";
