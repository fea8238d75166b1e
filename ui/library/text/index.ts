export { type TextStyleKey, textStyles } from "@quarvel/ui/theme";
export { PlainText, type PlainTextProps } from "./PlainText";
export { TextWithStyle, type TextWithStyleProps } from "./TextWithStyle";
