/*
 * Shows a day under the chart as a short stack of words, in a circle that is filled when the day
 * is selected. The radius is exported because the chart reserves that much room for the last day.
 */
import { TextWithStyle } from "@quarvel/ui/library/text";
import { LineHeight, useColors } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";

export const CIRCLE_RADIUS = 21;

interface LineChartTickLabelProps {
  x: number;
  y: number;
  /** "Mon 8" stands on two lines. */
  text: string;
  isSelected: boolean;
}

/**
 * x is the middle of the circle and y its top. The text is split at spaces, the first word in the
 * lighter style; the words are also the keys, so they must differ.
 */
export function LineChartTickLabel({ x, y, text, isSelected }: LineChartTickLabelProps) {
  const colors = useColors();
  const color = isSelected ? colors.ALWAYS_WHITE : colors.HIGH_EMPHASIS;
  const backgroundColor = isSelected ? colors.ALWAYS_QUARVEL_BLUE : undefined;
  return (
    <View style={[styles.circle, { left: x - CIRCLE_RADIUS, top: y, backgroundColor }]}>
      {text.split(" ").map((word, row) => (
        <TextWithStyle
          key={word}
          styleName={row === 0 ? "bodyXsRegular" : "bodyXsMedium"}
          allowFontScaling={false}
          customStyle={{ color, lineHeight: LineHeight.XXS }}
          text={word}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  circle: {
    position: "absolute",
    width: 2 * CIRCLE_RADIUS,
    height: 2 * CIRCLE_RADIUS,
    borderRadius: CIRCLE_RADIUS,
    alignItems: "center",
    justifyContent: "center",
  },
});
