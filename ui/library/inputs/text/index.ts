export { BottomLabel } from "./BottomLabel";
export { InputToolTip, type InputToolTipProps } from "./InputToolTip";
export type { InputRefs } from "./inputChain";
export { KeyboardType, NUMBER_KEYBOARD_TYPE } from "./keyboardType";
export { RoundOkGreenIconSvg } from "./RoundOkGreenIconSvg";
export { TextInputView, type TextInputViewProps } from "./TextInputView";
export { TextTestId, TouchableTestId } from "./testIds";
