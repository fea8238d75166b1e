export { CodeField, type CodeFieldProps, Cursor } from "./CodeField";
export { DefaultCell, type DefaultCellProps } from "./DefaultCell";
export { PinCode, type PinCodeProps } from "./PinCode";
export { TextInputArea, type TextInputAreaProps } from "./TextInputArea";
