export { BottomLabel, type BottomLabelProps } from "./BottomLabel";
export { InputToolTip, type InputToolTipProps } from "./InputToolTip";
export type { InputRefs } from "./inputChain";
export { KeyboardType, NUMBER_KEYBOARD_TYPE } from "./keyboardType";
export { RoundOkGreenIconSvg, type RoundOkGreenIconSvgProps } from "./RoundOkGreenIconSvg";
export { TextInputView, type TextInputViewProps } from "./TextInputView";
export { TextTestId, TouchableTestId } from "./testIds";
