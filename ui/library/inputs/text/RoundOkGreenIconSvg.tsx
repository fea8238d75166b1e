/*
 * Draws the check glyph in the theme's green on a canvas of 24 by 24. The caller's style comes
 * after the default one, so a width or height given there wins over the default 24.
 */
import { outlines } from "@quarvel/ui/icons/outlines";
import { GlyphShapes, Picture, placeOn } from "@quarvel/ui/icons/picture";
import { useColors } from "@quarvel/ui/theme";
import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";

type RoundOkGreenIconSvgProps = { customStyle?: StyleProp<ViewStyle> };

/** What was typed is right: a check mark cut out of a green disc. */
export function RoundOkGreenIconSvg({ customStyle }: RoundOkGreenIconSvgProps) {
  const { GREEN } = useColors();
  return (
    <Picture canvas={24} style={[styles.icon, customStyle]} testID="roundOkGreenIconSvgTestID">
      <GlyphShapes glyph={outlines.checkCircleFill} place={placeOn(24)} color={GREEN} />
    </Picture>
  );
}

const styles = StyleSheet.create({ icon: { width: 24, height: 24 } });
