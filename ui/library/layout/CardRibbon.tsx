/*
 * Lays a square box over the top right of the nearest positioned parent and turns a strip of text
 * by 45 degrees inside it. The box cuts off the strip's ends and lets touches through to the card.
 */
import { TovaneFonts, useDeprecatedColors } from "@quarvel/ui/theme";
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from "react-native";

type CardRibbonProps = {
  text?: string;
  ribbonStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** A band that runs across the top right corner of a card. */
export function CardRibbon({ text, ribbonStyle, textStyle }: CardRibbonProps) {
  const { DARK_GREEN, ALWAYS_WHITE } = useDeprecatedColors();
  return (
    <View accessible accessibilityLabel={text} testID="cardRibbon" pointerEvents="none" style={styles.corner}>
      <View testID="cardRibbonInside" style={[styles.band, { backgroundColor: DARK_GREEN }, ribbonStyle]}>
        <Text
          testID="cardRibbonTextInside"
          allowFontScaling={false}
          numberOfLines={1}
          style={[styles.text, { color: ALWAYS_WHITE }, textStyle]}
        >
          {text}
        </Text>
      </View>
    </View>
  );
}

/**
 * The strip is as long as the box is wide. Its middle line crosses the box over about 134 of these
 * 160 units, so both ends reach past the edges and are clipped.
 */
const SIDE = 160;

const styles = StyleSheet.create({
  corner: { position: "absolute", top: 0, right: 0, width: SIDE, height: SIDE, overflow: "hidden" },
  band: { width: SIDE, left: 33, top: 34, transform: [{ rotate: "45deg" }] },
  text: {
    paddingVertical: 6,
    paddingHorizontal: 20,
    fontFamily: TovaneFonts.SANS_MEDIUM,
    fontSize: 12,
    lineHeight: 15,
    letterSpacing: 0.4,
    textAlign: "center",
    textTransform: "uppercase",
  },
});
