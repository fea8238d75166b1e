import { MAX_FONT_SIZE_MULTIPLIER, MAX_SCALED_FONT_SIZE } from "@quarvel/ui/design-system/tokens";
import { type StyleProp, StyleSheet, type TextStyle } from "react-native";
import { getTextStyle } from "./textStyles";

const BIG_STYLE = /^(?:heading[3-6]Xl(?:Medium|Bold)|numbers[3-6]Xl(?:Medium))$/;

/** How far a style may follow the system's font scale: the biggest headings and numbers stop at 64 points. */
export function getMaxFontSizeMultiplier(styleName?: string): number {
  if (!styleName || !BIG_STYLE.test(styleName)) return MAX_FONT_SIZE_MULTIPLIER;
  return MAX_SCALED_FONT_SIZE / getTextStyle(styleName).fontSize;
}

const LENGTHS = ["fontSize", "lineHeight", "letterSpacing"] as const;

/** The style with its letters enlarged; for surfaces that do not do so themselves. */
export function scaleTextStyle(style: StyleProp<TextStyle>, scale: number): StyleProp<TextStyle> {
  if (scale === 1 || !style) return style;
  const flat = StyleSheet.flatten(style);
  const scaled = LENGTHS.filter((name) => flat[name] !== undefined).map((name) => [
    name,
    flat[name]! * scale,
  ]);
  return scaled.length ? [style, Object.fromEntries(scaled)] : style;
}
