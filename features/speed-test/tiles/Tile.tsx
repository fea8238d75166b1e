/*
 * Draws measured figures as rounded grey tiles and lays two of them out as a pair. Tile and
 * TilePair each ask whether the phone's text is large, so both switch together between a row of
 * equal halves and a column. The figures arrive as finished text; rounding and the choice of unit
 * happen before a tile is drawn.
 */
import { NO_FIGURE } from "@quarvel/features/speed-test/names";
import { text } from "@quarvel/features/speed-test/texts";
import { Text } from "@quarvel/ui/design-system/text";
import {
  BorderRadius,
  getStylesWithColorsHook,
  IconSize,
  Space,
  useIsTextLarge,
} from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIconByName } from "@quarvel/ui/icons/ds";
import { type StyleProp, View, type ViewProps, type ViewStyle } from "react-native";
import type { Figure } from "./figures";

/**
 * Extending Figure lets a caller spread the result of speedFigure, pingFigure or lossFigure
 * straight into a tile.
 */
interface TileProps extends Figure {
  label: string;
  icon?: string;
  isSmall?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** One measured figure under its name. */
export function Tile({ label, icon, value, unit, isSmall = false, style }: TileProps) {
  const styles = useStyles();
  const isStacked = useIsTextLarge();
  // A screen reader would stumble over the placeholder, so it is swapped for words. A measured
  // tile is read as its label, then for example "312 Mbps". The comparison is exact, so a figure
  // must use NO_FIGURE itself to count as unmeasured.
  const spoken = value === NO_FIGURE ? text("speedTest.notMeasured") : `${value} ${unit}`;
  return (
    <View
      accessible
      role="group"
      accessibilityLabel={`${label}, ${spoken}`}
      style={[styles.tile, !isStacked && styles.half, style]}
    >
      <View style={styles.label}>
        {icon && <MyQuarvelIconByName name={icon} size={IconSize._SM} colorKey="iconLink" />}
        <Text styleName="bodySmRegular" text={label} customStyle={styles.subtle} />
      </View>
      <View style={styles.figure}>
        <Text
          styleName={isSmall ? "headingMdMedium" : "heading2XlMedium"}
          text={value}
          customStyle={styles.value}
        />
        <Text styleName="bodySmRegular" text={unit} customStyle={styles.subtle} />
      </View>
    </View>
  );
}

/** Side by side, or one above the other with large text. */
export function TilePair({ style, ...view }: ViewProps) {
  const styles = useStyles();
  const isStacked = useIsTextLarge();
  // The caller's style comes last and wins over the pair's own, while its other props, such as a
  // testID, pass through to the View.
  return <View {...view} style={[styles.pair, !isStacked && styles.sideBySide, style]} />;
}

/**
 * The half style belongs to the row alone: in a column, flex would share out height instead of
 * width.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  pair: { alignSelf: "stretch", gap: Space.xs },
  sideBySide: { flexDirection: "row" },
  half: { flex: 1 },
  tile: {
    padding: Space.sm,
    gap: Space._2Xs,
    borderRadius: BorderRadius._12,
    backgroundColor: colors.uiContainersNestedGray,
  },
  label: { flexDirection: "row", alignItems: "center", gap: Space._2Xs },
  figure: { flexDirection: "row", alignItems: "baseline", flexWrap: "wrap", gap: Space._2Xs },
  value: { color: colors.textHeading },
  subtle: { flexShrink: 1, color: colors.textBodySubtle },
}));
