/*
 * Shows a small dot beside the text on enrolling, or nothing at all when it is told to stay
 * hidden. The dot is an SVG string with its colour written in, and is exported in three forms: the
 * markup, a component, and a function that returns the component as an element.
 */
import type { RingmoatSettingsContent } from "@quarvel/features/security/state";
import { SvgText } from "@quarvel/ui/icons/picture";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { type ImageStyle, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";

interface OptInProps {
  isVisible: boolean;
  settingsContent?: RingmoatSettingsContent;
}

/** Says what a line needs before its calls can be blocked. */
export function OptIn({ isVisible, settingsContent }: OptInProps) {
  const { HIGH_EMPHASIS } = useColors();
  // Stands after the colour hook, because React needs the same hooks in every render, hidden or
  // not.
  if (!isVisible) return null;
  return (
    <View style={styles.row}>
      <View style={styles.dot}>{optInDot()}</View>
      <View style={styles.words}>
        <TextWithStyle
          testID="optInText"
          text={settingsContent?.optInText}
          styleName="bodySmRegular"
          customStyle={{ color: HIGH_EMPHASIS }}
        />
      </View>
    </View>
  );
}

/**
 * Centre 2 and radius 2 make the circle touch all sides of the 4 by 4 box.
 */
export const optInDotPath = (color: string) =>
  `<?xml version="1.0" encoding="UTF-8"?><svg xmlns="http://www.w3.org/2000/svg" width="4" height="4" viewBox="0 0 4 4"><circle cx="2" cy="2" r="2" fill="${color}"/></svg>`;

/**
 * Returns an element instead of calling the hook itself, so it can be called where hooks are not
 * allowed.
 */
export const optInDot = (customStyle: StyleProp<ImageStyle> = {}) => <OptInDot customStyle={customStyle} />;

export function OptInDot({ customStyle }: { customStyle?: StyleProp<ImageStyle> }) {
  const usual = useColors("ALWAYS_DARK_RED");
  // A tintColor in the style becomes the fill and is kept out of the box style: { tintColor:
  // "blue", margin: 4 } gives a blue dot in a box with margin 4. Flattening an undefined style
  // gives undefined, hence the fallback object.
  const { tintColor = usual, ...box } = StyleSheet.flatten(customStyle) ?? {};
  return <SvgText xml={optInDotPath(String(tintColor))} style={box as ViewStyle} />;
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: Spacing.XS },
  dot: { paddingTop: Spacing.XS },
  words: { flex: 1 },
});
