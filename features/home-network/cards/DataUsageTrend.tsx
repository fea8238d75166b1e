/*
 * Shows a usage figure with its unit and, unless switched off, a trend made of an arrow, a
 * percentage and a period. The change is used twice: its sign picks the arrow and the spoken
 * label, and its rounded size becomes the number. When that number is 0, arrow and percentage drop
 * out but the period stays.
 */
import { Text } from "@quarvel/ui/design-system/text";
import { IconSize, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from "react-native";
import { text } from "./texts";

interface DataUsageTrendProps {
  usage: string;
  unit?: string;
  /** In percent, against the period before. */
  change?: number;
  /** The period. */
  label?: string;
  /** Whether the trend stands under the total or beside it. */
  layout?: "vertical" | "horizontal";
  /** "Last 7 days, 6%", where the label does not go on from the percentage as in "6% vs. last week". */
  isLabelFirst?: boolean;
  showTrendLabel?: boolean;
  iconColor?: string;
  /**
   * Wins over a colour in customTextStyle, because it comes last in the total's style list.
   */
  customUsageColor?: string;
  customStyle?: StyleProp<ViewStyle>;
  customTextStyle?: StyleProp<TextStyle>;
  maxFontSizeMultiplier?: number;
}

/** A total, and how it has changed. */
export function DataUsageTrend({
  usage,
  unit,
  change = 0,
  label,
  layout = "vertical",
  isLabelFirst = false,
  showTrendLabel = true,
  iconColor,
  customUsageColor,
  customStyle,
  customTextStyle,
  maxFontSizeMultiplier,
}: DataUsageTrendProps) {
  const colors = useColors();
  // After a period without usage there is no percentage to tell.
  const percent = Number.isFinite(change) ? Math.abs(Math.round(change)) : 0;
  // Reads the sign before rounding: -6.4 gives the falling arrow with "6%". A change of 0 also
  // lands on the falling arrow, but percent is 0 then, so the arrow is not drawn.
  const Trend = change > 0 ? MyQuarvelIcons.TrendingUp : MyQuarvelIcons.TrendingDown;
  const words = { customStyle: customTextStyle, maxFontSizeMultiplier };
  // Built once and placed before or after the percentage by isLabelFirst. Without a label it is
  // falsy and React draws nothing.
  const labelText = !!label && <Text {...words} styleName="bodySmRegular" text={label} />;

  // "vertical" needs no style of its own, since a View stacks its children in a column by default.
  return (
    <View style={[layout === "horizontal" && styles.beside, customStyle]}>
      <View style={styles.total}>
        <Text
          {...words}
          styleName="heading2XlMedium"
          text={usage}
          customStyle={[
            { color: colors.textHeading },
            customTextStyle,
            !!customUsageColor && { color: customUsageColor },
          ]}
        />
        {!!unit && <Text {...words} styleName="bodyBaseMedium" text={unit} />}
      </View>
      {showTrendLabel && (
        <View style={styles.trend}>
          {isLabelFirst && labelText}
          {percent > 0 && (
            <View
              accessible
              role="img"
              aria-label={text(change > 0 ? "homeNetworkCards.trendUp" : "homeNetworkCards.trendDown", {
                percent,
              })}
              style={styles.trend}
            >
              <Trend size={IconSize._SM} color={iconColor ?? colors.iconActive} />
              <Text {...words} styleName="bodySmMedium" text={`${percent}%`} />
            </View>
          )}
          {!isLabelFirst && labelText}
        </View>
      )}
    </View>
  );
}

/**
 * The trend style serves both the whole line and the arrow with its percentage inside it, so a
 * change here moves both.
 */
const styles = StyleSheet.create({
  beside: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    justifyContent: "space-between",
    columnGap: Space.sm,
  },
  total: { flexDirection: "row", alignItems: "baseline", gap: Space._2Xs },
  trend: { flexDirection: "row", flexWrap: "wrap", flexShrink: 1, alignItems: "center", gap: Space._2Xs },
});
