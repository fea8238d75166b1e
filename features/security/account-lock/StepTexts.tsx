/*
 * Gives the steps' words three fixed looks, for titles, running text and small print, all drawn by
 * one shared component.
 */
import { TextWithStyle, type TextWithStyleProps } from "@quarvel/ui/library/text";
import { type ThemeColorKey, useColors } from "@quarvel/ui/theme";

type WordsProps = Pick<TextWithStyleProps, "text" | "testID">;

export const StepTitle = (words: WordsProps) => (
  <Words {...words} styleName="headingLgBold" color="HIGH_EMPHASIS" accessibilityRole="header" />
);
export const StepText = (words: WordsProps) => (
  <Words {...words} styleName="bodyRegular" color="MEDIUM_EMPHASIS" />
);
export const SmallPrint = (words: WordsProps) => (
  <Words {...words} styleName="bodyXsRegular" color="MEDIUM_EMPHASIS" />
);

/**
 * The colour is taken out before the rest is spread, so TextWithStyle receives the theme's actual
 * colour in customStyle and not the key.
 */
function Words({ color, ...text }: TextWithStyleProps & { color: ThemeColorKey }) {
  return <TextWithStyle {...text} customStyle={{ color: useColors(color) }} />;
}
