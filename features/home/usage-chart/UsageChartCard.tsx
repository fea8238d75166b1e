/*
 * Cuts the last 31 days down to a week and shows it as a card with a heading, an insight and the
 * chart with its devices. Whether the week has any points for the whole decides between that and
 * an empty state. The selection lives further down in the container, so tapping around in the
 * chart does not run the code of this card again.
 */
import type { Last31Days } from "@quarvel/features/home-network/usage-data";
import { MyQuarvelIcons, MyQuarvelPictograms } from "@quarvel/ui/icons/ds";
import { RoundCard } from "@quarvel/ui/library/choice/cards";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { FontSize, getStylesWithColorsHook, LineHeight, Spacing, useColors } from "@quarvel/ui/theme";
import { useMemo } from "react";
import { View } from "react-native";
import { CurveDot } from "./CurveDot";
import { InternetDeviceUsageAndChartContainer } from "./InternetDeviceUsageAndChartContainer";
import { InternetDeviceUsageWidgetTestId as testIds } from "./testIds";
import { text } from "./texts";
import { lastWeekOf, type UsageChartData } from "./usage";

/**
 * The graph is left out because the card draws from days, which the caller has to prepare.
 */
interface UsageChartCardProps extends Omit<UsageChartData, "graph"> {
  days: Last31Days;
  /** Of the line that sums the others up. */
  totalName: string;
}

/**
 * The header is shown in both cases, while the summary beside BLUE, the colour of the total line,
 * needs usage. An empty usageUsed label falls back to totalName as a missing one does, since the
 * choice is made with ||. The chart itself is named by totalName in either case.
 */
export function UsageChartCard({ header, labels, days, totalName }: UsageChartCardProps) {
  const styles = useStyles();
  const { BLUE } = useColors();
  // Recomputed when days is another object, so a caller that builds a new one on each render loses
  // the benefit, and one that changes it in place keeps the old week on screen.
  const week = useMemo(() => lastWeekOf(days), [days]);
  // Looks at the number of points, not at their amounts: a week of zeros still shows the chart.
  const hasUsage = week.total.length > 0;

  return (
    <RoundCard
      testID={testIds.roundCardId}
      containerCustomStyle={styles.place}
      cardContentCustomStyle={styles.card}
    >
      <View style={styles.heading}>
        <TextWithStyle accessibilityRole="header" styleName="headingSmMedium" text={header} />
        {hasUsage && (
          <View style={styles.summary}>
            <TextWithStyle
              styleName="bodySmRegular"
              customStyle={styles.quiet}
              text={text("usageChart.lastWeek")}
            />
            <View style={styles.total}>
              <CurveDot color={BLUE} />
              <TextWithStyle
                styleName="bodySmRegular"
                customStyle={styles.quiet}
                text={labels?.usageUsed || totalName}
              />
            </View>
          </View>
        )}
      </View>
      {hasUsage ? (
        <>
          <InternetDeviceUsageVoiceMessage voiceOfApp={labels?.voiceOfApp} />
          <InternetDeviceUsageAndChartContainer totalName={totalName} {...week} />
        </>
      ) : (
        <InternetDataUsageEmptyState />
      )}
    </RoundCard>
  );
}

/**
 * The sentence is already large, so it may grow by at most 1.2 times with the reader's text size.
 */
function InternetDeviceUsageVoiceMessage({ voiceOfApp }: { voiceOfApp?: string }) {
  const styles = useStyles();
  const { ALWAYS_QUARVEL_BLUE } = useColors();
  // Without a sentence a spacer remains, which keeps the chart off the heading; with one, the
  // vertical margins of the insight do that.
  if (!voiceOfApp) return <View style={styles.noInsight} />;
  return (
    <View style={styles.insight}>
      <MyQuarvelIcons.Ai size={Spacing.XL} color={ALWAYS_QUARVEL_BLUE} />
      <TextWithStyle
        styleName="bodyLgMedium"
        maxFontSizeMultiplier={1.2}
        customStyle={styles.sentence}
        text={voiceOfApp}
      />
    </View>
  );
}

/**
 * Takes no data, as it stands in for both the chart and the device list.
 */
function InternetDataUsageEmptyState() {
  const styles = useStyles();
  return (
    <View testID={testIds.emptyStateContainer} style={styles.empty}>
      <MyQuarvelPictograms.Clock testID={testIds.waitClock} size={Spacing["5XL"]} />
      <TextWithStyle
        testID={testIds.emptyStateTitle}
        styleName="headingLgBold"
        customStyle={styles.centred}
        text={text("usageChart.gateway")}
      />
      <TextWithStyle
        testID={testIds.emptyStateDescription}
        styleName="bodyRegular"
        customStyle={[styles.centred, styles.quiet]}
        text={text("usageChart.noUsage")}
      />
    </View>
  );
}

/**
 * The card has no horizontal padding of its own, so each block inside brings its own margin. That
 * lets the device rows, with their selection border, reach closer to the edge than the heading and
 * the chart. A new block needs a margin too, or it touches the edge.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  place: { marginHorizontal: Spacing.L, marginVertical: Spacing.S / 2 },
  card: { paddingHorizontal: 0, paddingBottom: Spacing.XS },
  heading: { marginHorizontal: Spacing.M, gap: Spacing["3XS"] },
  summary: { flexDirection: "row", flexWrap: "wrap", columnGap: Spacing.S },
  total: { flexDirection: "row", alignItems: "center", gap: Spacing["2XS"] },
  quiet: { color: colors.MEDIUM_EMPHASIS },
  insight: { flexDirection: "row", gap: Spacing.S, marginHorizontal: Spacing.M, marginVertical: Spacing.XL },
  noInsight: { height: Spacing.XL },
  sentence: { flex: 1, fontSize: FontSize["3XL"], lineHeight: LineHeight.XL },
  empty: { alignItems: "center", gap: Spacing.XS, padding: Spacing.L },
  centred: { textAlign: "center" },
}));
