import { scaleTextStyle, surfaceProps, useFirstWords, useTextScale } from "@quarvel/ui/design-system/text";
import { MAX_FONT_SIZE_MULTIPLIER } from "@quarvel/ui/theme";
import type { Ref } from "react";
import { Text, type TextProps } from "react-native";

type PlainTextProps = TextProps & { ref?: Ref<Text> };

/** The platform's text with no look of its own; it follows the customer's text size as far as every text. */
export function PlainText({ style, ...rest }: PlainTextProps) {
  const props = { maxFontSizeMultiplier: MAX_FONT_SIZE_MULTIPLIER, ...rest };
  const scale = useTextScale(props);
  return (
    <Text ref={useFirstWords()} {...surfaceProps(props)} {...props} style={scaleTextStyle(style, scale)} />
  );
}
