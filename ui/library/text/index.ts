export { type TextStyleKey, textStyles } from "@quarvel/ui/theme";
export { TextWithStyle, type TextWithStyleProps } from "./TextWithStyle";
