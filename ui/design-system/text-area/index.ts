export { TextArea, type TextAreaProps } from "./TextArea";
export { TextAreaState, useTextAreaLogic } from "./useTextAreaLogic";
