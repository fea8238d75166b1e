export { applyMask, type MaskKind, type MaskOptions, maskValue } from "./applyMask";
export { MaskedInput, type MaskedInputHandle, type MaskedInputProps } from "./MaskedInput";
