/*
 * Shows one card of the home widget, from its account numbers to a graph, a notice or a shimmer.
 * The card's accounts are settled first, then both usage loads run and widgetFigures turns their
 * results into a summary, series and totals. Loading takes precedence over failure, and failure
 * over figures. A press on the header takes the same settled accounts along, so the screen that
 * opens is about the usage that the card showed.
 */
import { getAppDispatch, useAppSelector } from "@quarvel/core/store";
import { selectAccountInfo } from "@quarvel/features/home-network/household";
import { ACCOUNT_CTN_HOUSE, TimeRangeSelection } from "@quarvel/features/usage/calculations";
import { DataUsageType } from "@quarvel/features/usage/names";
import { setWirelessSelectedBan, useInternetUsage, useWirelessUsage } from "@quarvel/features/usage/state";
import { DataUsageHeader, openAccountUsage, openUsageLander } from "@quarvel/features/usage/views";
import { Block } from "@quarvel/frame/pages/card-factory/placeholders";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { Button } from "@quarvel/ui/design-system/button";
import { Text } from "@quarvel/ui/design-system/text";
import { BorderRadius, BoxShadow, getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { ShimmerEffect } from "@quarvel/ui/library/shimmer";
import { useMemo } from "react";
import { View } from "react-native";
import { text } from "./texts";
import { ConvergedDonutGraph, DualBarGraph, GraphLegend } from "./UsageWidgetGraph";
import { WIDGET_GRAPH_HEIGHT } from "./UsageWidgetPlaceholder";
import type { WidgetCard, WidgetLabels } from "./widgetData";
import { widgetFigures } from "./widgetFigures";

/** A card with the accounts that its graph is about: those that it names, else the chosen ones. */
function useAccountsOf(card: WidgetCard): WidgetCard {
  const { internetAccountBan, wirelessAccountBan } = useAppSelector(selectAccountInfo);
  // Internet needs the home alone, wireless and callText the lines alone, converged both. The
  // account that a kind doesn't need is left undefined even if the card names it.
  const hasHome = card.graphType === "internet" || card.graphType === "converged";
  return {
    ...card,
    internetBan: hasHome ? card.internetBan || internetAccountBan : undefined,
    wirelessBan: card.graphType === "internet" ? undefined : card.wirelessBan || wirelessAccountBan,
  };
}

function useUsageWidgetData(
  { graphType, internetBan = "", wirelessBan = "" }: WidgetCard,
  labels: WidgetLabels,
) {
  // Hooks can't be skipped, so both loads are called for each kind of card, with an empty string
  // for the account that it lacks.
  const internet = useInternetUsage(internetBan, TimeRangeSelection.WEEKLY);
  const wireless = useWirelessUsage(wirelessBan);
  const home = internet.filter;
  // The week's entry for the whole account rather than for one line; undefined until usage has
  // arrived.
  const lines = wireless.usage?.filters.WEEKLY[ACCOUNT_CTN_HOUSE];
  // Depends on home and lines, not on the load objects, so the figures are worked out anew only
  // when their input changes.
  const figures = useMemo(
    () => widgetFigures(graphType, { home, lines }, labels[graphType]),
    [graphType, home, lines, labels],
  );
  // One failed load is enough to fail the card: a converged graph with only one of its halves
  // would mislead.
  const failed = [internet, wireless].filter(({ state }) => state === "failed");
  const isLoading = [internet, wireless].some(({ state }) => state === "loading");
  // Repeats only what failed, so a half that has loaded isn't fetched again.
  function retry() {
    for (const load of failed) load.retry();
  }
  return { figures, isLoading, hasFailed: failed.length > 0, retry };
}

/**
 * Expects a card that has been through useAccountsOf: for an internet card wirelessBan is then
 * undefined, and the chosen wireless account stays as it is. The choice is stored before the
 * screen opens, so that its first render can already read it.
 */
function openUsage({ graphType, internetBan, wirelessBan, linkClick }: WidgetCard) {
  reportClick(linkClick);
  // The customer may have looked at another wireless account since.
  if (wirelessBan) getAppDispatch()(setWirelessSelectedBan(wirelessBan));
  // Converged spans both services and opens the account's screen; the other kinds open the lander
  // of their own service.
  if (graphType === "converged") openAccountUsage(internetBan);
  else
    openUsageLander(graphType === "internet" ? DataUsageType.INTERNET : DataUsageType.WIRELESS, internetBan);
}

export function UsageWidgetCard({ item: card, labels }: { item: WidgetCard; labels: WidgetLabels }) {
  const styles = useStyles();
  // From here on item is used in place of card, so that the loads and the press agree on the
  // accounts.
  const item = useAccountsOf(card);
  const { figures, isLoading, hasFailed, retry } = useUsageWidgetData(item, labels);
  if (isLoading)
    return (
      <View style={styles.place}>
        <ShimmerEffect>
          <Block height={WIDGET_GRAPH_HEIGHT} colorKey="GRAY_300" radius="L" />
        </ShimmerEffect>
      </View>
    );

  // Both graphs take the same figures, so only the component differs: converged gets the donut,
  // the other three kinds paired bars.
  const UsageWidgetGraph = item.graphType === "converged" ? ConvergedDonutGraph : DualBarGraph;
  return (
    <View style={styles.place}>
      <View style={styles.card}>
        <DataUsageHeader
          title={item.title || text(`usageWidget.titles.${item.graphType}`)}
          icon={item.icon}
          onCardPress={() => openUsage(item)}
        />
        {figures && !hasFailed ? (
          <View style={styles.figures}>
            <Text styleName="bodySmRegular" text={figures.summary} customStyle={styles.words} />
            <UsageWidgetGraph {...figures} />
            <GraphLegend
              labels={labels[item.graphType]}
              values={figures.series.map(({ totalText }) => totalText)}
            />
          </View>
        ) : (
          <View style={styles.notice}>
            <Text
              styleName="bodyBaseRegular"
              text={hasFailed ? labels.notLoaded : labels.noData}
              customStyle={[styles.words, styles.centred]}
            />
            {hasFailed && <Button variant="tertiary" size="small" label={labels.tryAgain} onPress={retry} />}
          </View>
        )}
      </View>
    </View>
  );
}

/**
 * The card's minHeight is the height of the shimmer block, so that the page doesn't shrink when
 * the figures replace it.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  place: { flexGrow: 1, paddingHorizontal: Space.lg, paddingBottom: Space._2Xs },
  card: {
    ...BoxShadow.shadowSm,
    flexGrow: 1,
    minHeight: WIDGET_GRAPH_HEIGHT,
    padding: Space.md,
    paddingTop: Space.xs,
    borderRadius: BorderRadius._16,
    backgroundColor: colors.fixedSurfaceInverseInfo,
  },
  figures: { flexGrow: 1, justifyContent: "space-between", gap: Space.xs },
  notice: { flexGrow: 1, alignItems: "center", justifyContent: "center", gap: Space.md },
  words: { color: colors.fixedTextInverseBody },
  centred: { textAlign: "center" },
}));
