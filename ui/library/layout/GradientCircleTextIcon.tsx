/*
 * Centres one line of text on a gradient that runs from left to right. The font scale is capped by
 * one limit, which goes both to the scaling hook and to the text itself, so that the two agree.
 * Styles from the caller come last and can replace the circle's size, the font and the colour.
 */
import { Gradient } from "@quarvel/platform/gradient";
import { scaleTextStyle, useTextScale } from "@quarvel/ui/design-system/text";
import { FontSize, FontsFamily, useColors, useGradientColors } from "@quarvel/ui/theme";
import { type StyleProp, StyleSheet, Text, type TextStyle, type ViewStyle } from "react-native";

type GradientCircleTextIconProps = {
  text?: string;
  gradientColors?: readonly string[] | null;
  iconStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  /** How far the text follows the system's font scale. */
  fontMultiplier?: number;
  accessibilityLabel?: string;
  testId?: string;
};

/** A short text, such as a customer's initials, on a coloured circle. */
export function GradientCircleTextIcon({
  text,
  gradientColors,
  iconStyle,
  textStyle,
  fontMultiplier,
  accessibilityLabel,
  testId,
}: GradientCircleTextIconProps) {
  const ownColors = useGradientColors("ALWAYS_QUARVEL_BLUE_GRADIENT");
  const { ALWAYS_WHITE } = useColors();
  // Zero counts as not given, just like undefined, and leads to the standard limit.
  const maxFontSizeMultiplier = fontMultiplier || ROOM_TO_GROW;
  const scale = useTextScale({ maxFontSizeMultiplier });
  return (
    <Gradient
      testID={testId}
      colors={gradientColors ?? ownColors}
      start={{ x: 0, y: 0.5 }}
      end={{ x: 1, y: 0.5 }}
      style={[styles.circle, iconStyle]}
    >
      <Text
        testID={testId && `${testId}_text`}
        numberOfLines={1}
        accessibilityLabel={accessibilityLabel}
        maxFontSizeMultiplier={maxFontSizeMultiplier}
        style={scaleTextStyle([styles.text, { color: ALWAYS_WHITE }, textStyle], scale)}
      >
        {text}
      </Text>
    </Gradient>
  );
}

/**
 * The radius is half of this, 32. A caller who enlarges the circle through `iconStyle` has to
 * raise `borderRadius` as well: at 100 by 100, a radius of 32 gives a rounded square.
 */
const DIAMETER = 64;
/** Two wide letters larger than this no longer fit into the circle. */
const ROOM_TO_GROW = 1.3;

const styles = StyleSheet.create({
  circle: {
    width: DIAMETER,
    height: DIAMETER,
    borderRadius: DIAMETER / 2,
    alignItems: "center",
    justifyContent: "center",
  },
  text: { fontFamily: FontsFamily.SANS_REGULAR, fontSize: FontSize["2XL"], textAlign: "center" },
});
