export { type TextStyleKey, textStyles } from "@quarvel/ui/theme";
export { Drawable } from "./Drawable";
export { PlainText } from "./PlainText";
export { TextWithStyle, type TextWithStyleProps } from "./TextWithStyle";
