/*
 * Pins a square to the top right corner of its parent and lays a turned ribbon with a text across
 * it. The square clips the ribbon, whose ends reach past its edges. Both custom styles come last
 * in their lists and so win over the colours set here.
 */
import { TextWithStyle } from "@quarvel/ui/library/text";
import { FontSize, FontsFamily, FontWeight, Spacing, useDeprecatedColors } from "@quarvel/ui/theme";
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from "react-native";

type TopRightCornerBannerProps = {
  text?: string;
  customBannerStyle?: StyleProp<ViewStyle>;
  customTextStyle?: StyleProp<TextStyle>;
};

/** A ribbon across the top right corner of a box. */
export function TopRightCornerBanner({
  text,
  customBannerStyle,
  customTextStyle,
}: TopRightCornerBannerProps) {
  const { ALWAYS_WHITE, DARK_GREEN } = useDeprecatedColors();
  return (
    <View accessibilityLabel="topRightCornerBanner" style={styles.corner}>
      <View style={[styles.ribbon, { backgroundColor: DARK_GREEN }, customBannerStyle]}>
        <TextWithStyle
          text={text}
          allowFontScaling={false}
          testID="topRightCornerBanner"
          customStyle={[styles.text, { color: ALWAYS_WHITE }, customTextStyle]}
        />
      </View>
    </View>
  );
}

/**
 * The middle of the ribbon lands at 0.75 * 195 = 146.25 from the left and 48.75 from the top, so
 * left is 6.25 and top is 33.75.
 */
const SIDE = 195;
const RIBBON = { width: 280, height: 30 };

/**
 * Mirroring the ribbon in x and its text in y adds up to half a turn: 230 + 180 = 410 degrees, so
 * the text reads downwards to the right at 50.
 */
const styles = StyleSheet.create({
  corner: {
    position: "absolute",
    top: 0,
    right: 0,
    width: SIDE,
    height: SIDE,
    overflow: "hidden",
    pointerEvents: "none",
  },
  ribbon: {
    ...RIBBON,
    // Its middle lies a quarter of the way in from the corner.
    left: SIDE * 0.75 - RIBBON.width / 2,
    top: SIDE * 0.25 - RIBBON.height / 2,
    justifyContent: "center",
    overflow: "hidden",
    transform: [{ rotate: "230deg" }, { scaleX: -1 }],
  },
  text: {
    marginLeft: Spacing.L,
    fontFamily: FontsFamily.SANS_MEDIUM,
    fontSize: FontSize.S,
    fontWeight: FontWeight.MEDIUM,
    textAlign: "center",
    // The turned ribbon stands on its head.
    transform: [{ scaleY: -1 }],
  },
});
