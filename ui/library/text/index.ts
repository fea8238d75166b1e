export { type TextStyleKey, textStyles } from "@quarvel/ui/theme";
export { Drawable, type DrawableProps } from "./Drawable";
export { PlainText, type PlainTextProps } from "./PlainText";
export { TextWithStyle, type TextWithStyleProps, textStyleKeyFromServer } from "./TextWithStyle";
