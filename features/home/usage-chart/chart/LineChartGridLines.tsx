/*
 * Lays a label and a horizontal rule across the chart for each value of the scale. These are plain
 * views beneath the SVG, so the text uses the same component as the rest of the card.
 */
import { TextWithStyle } from "@quarvel/ui/library/text";
import { getStylesWithColorsHook, LineHeight, Spacing } from "@quarvel/ui/theme";
import { View } from "react-native";

/** Room for "1000 MB". */
export const GRID_LABEL_WIDTH = Spacing["4XL"];

/**
 * Labels serve as keys and so must differ. Each row is moved up by half its height, which puts the
 * rule, centred in the row, at y.
 */
export function LineChartGridLines({ lines }: { lines: { label: string; y: number }[] }) {
  const styles = useStyles();
  return lines.map(({ label, y }) => (
    <View key={label} style={[styles.row, { top: y - LineHeight.XS / 2 }]}>
      <TextWithStyle
        styleName="bodyXsMedium"
        allowFontScaling={false}
        numberOfLines={1}
        customStyle={styles.label}
        text={label}
      />
      <View style={styles.line} />
    </View>
  ));
}

const useStyles = getStylesWithColorsHook((colors) => ({
  row: {
    position: "absolute",
    left: 0,
    right: 0,
    height: LineHeight.XS,
    flexDirection: "row",
    alignItems: "center",
  },
  label: { width: GRID_LABEL_WIDTH, color: colors.MEDIUM_EMPHASIS },
  line: { flex: 1, height: 1, backgroundColor: colors.GRAY_300 },
}));
