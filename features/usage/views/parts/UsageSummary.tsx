/*
 * Shows the total used in a time range, the dates it covers and how it compares with the time
 * before, next to a button for changing the range. It holds no state: range and figures come from
 * the caller, and the button only reports a press. The button is drawn in every state, while
 * total, dates and trend wait for isLoaded.
 */
import {
  buildFilterDateRangeString,
  DEFAULT_FILE_SIZE,
  getPercentageChange,
  TimeRangeSelection,
  type UsageFilterData,
} from "@quarvel/features/usage/calculations";
import { Button } from "@quarvel/ui/design-system/button";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { View } from "react-native";
import { text } from "../texts";

interface UsageSummaryProps {
  range: TimeRangeSelection;
  /**
   * May be absent even after loading, for instance when the account has no lines. The total then
   * falls back to a default size and no trend is drawn.
   */
  filter?: UsageFilterData;
  /** Until then no total is claimed. */
  isLoaded: boolean;
  onChangeRange(): void;
}

/** The total, its days and its trend, beside the button that chooses others. */
export function UsageSummary({ range, filter, isLoaded, onChangeRange }: UsageSummaryProps) {
  const styles = useStyles();
  const { size, unitType } = filter?.usageTotal ?? DEFAULT_FILE_SIZE;
  // Used twice: as the words on the button, and inside the longer sentence that a screen reader
  // speaks for it.
  const rangeLabel = text(`dataUsage.timeRangeToLabel.${range}`);
  // The unit is nested in the total's text, so the two flow as one line in different sizes. The
  // trend needs a filter as well as isLoaded, because it compares two totals from it.
  return (
    <View style={styles.row}>
      <View style={styles.figures}>
        {isLoaded && (
          <>
            <Text testID="dataUsageTotal" styleName="heading2XlMedium" customStyle={styles.total}>
              {size}
              <Text styleName="bodyBaseRegular" text={` ${unitType}`} />
            </Text>
            <Text
              styleName="bodySmRegular"
              text={buildFilterDateRangeString(range, filter?.startDate, filter?.endDate)}
              customStyle={styles.days}
            />
          </>
        )}
      </View>
      <Button
        variant="secondary"
        size="small"
        accessibilityLabel={text("dataUsage.changeTimeRange", { range: rangeLabel })}
        onPress={onChangeRange}
      >
        <View style={styles.choice}>
          <Text styleName="bodySmMedium" text={rangeLabel} customStyle={styles.range} />
          <MyQuarvelIcons.ChevronDown size={IconSize._SM} colorKey="uiButtonsPrimaryBg" />
        </View>
      </Button>
      <View style={styles.trend}>{isLoaded && filter && <Trend range={range} {...filter} />}</View>
    </View>
  );
}

/** Against as many days before. Nothing when there are none, or nothing has changed. */
function Trend({ range, usageTotal, prevUsageTotal }: UsageFilterData & { range: TimeRangeSelection }) {
  const styles = useStyles();
  // The earlier total goes first, and the sign of the result tells the direction. A change of 12
  // shows the rising arrow and "more" with 12; a change of -8 shows the falling arrow and "less"
  // with 8, as the words already carry the sign.
  const change = getPercentageChange(prevUsageTotal, usageTotal);
  // A billing cycle gets no trend. Returning here also means that no trend label is looked up for
  // that range.
  if (change === 0 || range === TimeRangeSelection.BILLING_CYCLE) return null;
  const Arrow = change > 0 ? MyQuarvelIcons.TrendingUp : MyQuarvelIcons.TrendingDown;
  const words = { percent: Math.abs(change), before: text(`dataUsage.trend.${range}`) };
  return (
    <>
      <Arrow size={IconSize._SM} colorKey="iconActive" />
      <Text
        styleName="bodySmRegular"
        text={text(change > 0 ? "dataUsage.trend.more" : "dataUsage.trend.less", words)}
        customStyle={styles.change}
      />
    </>
  );
}

/**
 * The row wraps, and the trend's full width puts it on a line of its own below the figures and the
 * button. The minimum height of the figures holds their place while nothing is loaded, so the
 * parts below move less when the total arrives.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  row: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    justifyContent: "space-between",
    columnGap: Space.sm,
    rowGap: Space._2Xs,
    paddingHorizontal: Space.lg,
  },
  figures: { minHeight: 60 },
  total: { color: colors.textHeading },
  days: { color: colors.textBodySubtle },
  // Its place is kept, so that the graph does not jump from one range to the next.
  trend: { width: "100%", minHeight: 20, flexDirection: "row", alignItems: "center", gap: Space._2Xs },
  change: { flex: 1, color: colors.textBodySubtle },
  choice: { flexDirection: "row", alignItems: "center", gap: Space.xs },
  range: { color: colors.uiButtonsPrimaryBg },
}));
