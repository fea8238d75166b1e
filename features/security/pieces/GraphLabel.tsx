/*
 * Draws a legend's entry, a dot beside its name; the dot can also be used alone.
 */
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";
import Svg, { Rect, type RectProps } from "react-native-svg";

interface GraphLabelProps {
  text?: string;
  dotStyle?: RectProps;
  /** For a legend on a coloured band. */
  color?: string;
}

/** A name of a graph's legend, with its colour. */
export function GraphLabel({ text, dotStyle, color }: GraphLabelProps) {
  // Gives way to the color prop when there is one.
  const usualColor = useColors("MEDIUM_EMPHASIS");
  return (
    <View style={styles.row}>
      <GraphDot customStyle={dotStyle} />
      <TextWithStyle text={text} styleName="bodySmRegular" customStyle={{ color: color ?? usualColor }} />
    </View>
  );
}

export function GraphDot({ customStyle }: { customStyle?: RectProps }) {
  const fill = useColors("ALWAYS_QUARVEL_BLUE");
  // An rx of 6, half the width of 12, makes the square a circle. customStyle is spread last, so it
  // can replace the fill, the size or the rounding.
  return (
    <Svg aria-hidden width={12} height={12} viewBox="0 0 12 12">
      <Rect width={12} height={12} rx={6} fill={fill} {...customStyle} />
    </Svg>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: "row", alignItems: "center", gap: Spacing.XS } });
