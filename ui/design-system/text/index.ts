export { FormattedText, type FormattedTextProps } from "./FormattedText";
export { getMaxFontSizeMultiplier, scaleTextStyle } from "./fontScaling";
export { FirstWords, StepGuide, useFirstText, useFirstWords } from "./StepGuide";
export { pageTitle, surfaceProps, useTextScale } from "./surface";
export { Text, type TextProps } from "./Text";
export { getTextStyle, type TextStyleName, textStyles } from "./textStyles";
