import { exclamationIconSvgTestID } from "@quarvel/ui/icons/frame";
import { outlines } from "@quarvel/ui/icons/outlines";
import { GlyphShapes, glyphDocument, Picture, placeOn, SvgText } from "@quarvel/ui/icons/picture";
import { useColors } from "@quarvel/ui/theme";
import type { ReactElement } from "react";
import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";

/** A ring with an exclamation mark. */
export const exclamationCircleClear = (color: string): string =>
  glyphDocument(outlines.warningCircle, color, { canvas: 24 });

export const exclamationClearIcon = (color: string, style?: StyleProp<ViewStyle>): ReactElement => (
  <SvgText xml={exclamationCircleClear(color)} style={style} />
);

/** A disc with the exclamation mark cut out; as large as the box it is drawn in. */
export const customColorExclamationFillCircle = (color: string): string =>
  glyphDocument(outlines.warningCircleFill, color, { canvas: [24, 23], size: false });

type ExclamationIconSvgProps = { customStyle?: StyleProp<ViewStyle>; testID?: string };

/** The red disc beside error texts; its style alone changes its size. */
export function ExclamationIconSvg({
  customStyle,
  testID = exclamationIconSvgTestID,
}: ExclamationIconSvgProps) {
  const { RED } = useColors();
  return (
    <Picture canvas={24} style={[styles.icon, customStyle]} testID={testID}>
      <GlyphShapes glyph={outlines.warningCircleFill} place={placeOn(24)} color={RED} />
    </Picture>
  );
}

const styles = StyleSheet.create({ icon: { width: 24, height: 24 } });
