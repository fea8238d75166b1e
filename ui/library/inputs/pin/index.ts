export { CodeField, Cursor } from "./CodeField";
export { DefaultCell, type DefaultCellProps } from "./DefaultCell";
export { PinCode, type PinCodeProps } from "./PinCode";
export { TextInputArea } from "./TextInputArea";
