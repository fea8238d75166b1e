import { useFontScale } from "@quarvel/platform/appearance";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { MAX_FONT_SIZE_MULTIPLIER, type TextStyleKey, textStyles } from "@quarvel/ui/theme";
import { type StyleProp, StyleSheet, type TextStyle } from "react-native";

type FixedNumTextLinesProps = {
  text?: string;
  /** How many lines the text takes up, even when it fills fewer. */
  numberOfLines: number;
  /** Null leaves the text without a named style. */
  styleName?: TextStyleKey | null;
  textStyle?: StyleProp<TextStyle>;
  accessibilityLabel?: string;
  testId?: string;
};

const PLATFORM_TEXT: TextStyle = { fontSize: 14, lineHeight: 18 };

/** A text whose block is always equally high, so that what stands below it lines up from card to card. */
export function FixedNumTextLines({
  numberOfLines,
  styleName = "bodyRegular",
  textStyle,
  testId,
  ...rest
}: FixedNumTextLinesProps) {
  const fontScale = Math.min(useFontScale(), MAX_FONT_SIZE_MULTIPLIER);
  const named = styleName ? textStyles[styleName] : PLATFORM_TEXT;
  const { lineHeight = 0 } = StyleSheet.flatten([named, textStyle]);
  return (
    <TextWithStyle
      {...rest}
      testID={testId}
      numberOfLines={numberOfLines}
      styleName={styleName}
      customStyle={[
        !styleName && PLATFORM_TEXT,
        textStyle,
        { minHeight: lineHeight * fontScale * numberOfLines },
      ]}
    />
  );
}
