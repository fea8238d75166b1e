/*
 * Shows the speed test history of one account, for either its internet or its wireless service.
 * SpeedTestHistoryScreen picks the query, turns the answer into tabs, and shows a skeleton or a
 * notice as long as there are none. History then holds the tab, the chosen filter and the selected
 * test. The tab's entries become tests, the filter leaves some of them, and this one list feeds
 * both chart and rows, so that selecting in one marks the other.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { useAppSelector } from "@quarvel/core/store";
import { createIdsMap } from "@quarvel/core/utils/pure";
import { RowsSkeleton } from "@quarvel/features/home-network/sections";
import type { Histories, HistoryAnalytics, HistoryTab } from "@quarvel/features/speed-test/names";
import {
  selectSpeedTestHistoryLabels,
  useInternetSpeedTestCardAndHistoryQuery,
  useTestedBan,
  useWlsSpeedTestCardAndHistoryQuery,
} from "@quarvel/features/speed-test/state";
import { text as speedText } from "@quarvel/features/speed-test/texts";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { Button } from "@quarvel/ui/design-system/button";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { ScrollModeOptions, Tabs } from "@quarvel/ui/library/tabs";
import { Notice } from "@quarvel/ui/page-pieces";
import { useCallback, useEffect, useLayoutEffect, useMemo, useState } from "react";
import { FlatList, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { HistoryChart } from "./HistoryChart";
import { HistoryFilters } from "./HistoryFilters";
import { HistoryRow } from "./HistoryRow";
import {
  filtered,
  type HistoryEntry,
  type HistoryFilter,
  initQuickFilter,
  toPastTests,
  yearAbove,
} from "./history";
import { SpeedTestNetworkRunModal } from "./SpeedTestNetworkRunModal";
import { text } from "./texts";

const SpeedTestHistoryTestIds = createIdsMap(["tabs"], "SpeedTestHistory");

type Tab = HistoryTab<HistoryEntry> & { label: string };

export function SpeedTestHistoryScreen({ route, navigation }: ScreenProps<"speedTestHistory">) {
  const styles = useStyles();
  const isWireless = route.params?.isWireless ?? false;
  const ban = useTestedBan(route.params);
  // Hooks have to run on every render, so both queries are called and skip holds back the one that
  // doesn't apply. Without a ban neither runs.
  const internet = useInternetSpeedTestCardAndHistoryQuery(ban, { skip: !ban || isWireless });
  const wireless = useWlsSpeedTestCardAndHistoryQuery(ban, { skip: !ban || !isWireless });
  const { currentData, isFetching, isError, refetch } = isWireless ? wireless : internet;
  const histories: Histories<HistoryEntry> = currentData?.history ?? {};
  const sides = isWireless ? (["device"] as const) : (["internet", "device"] as const);
  // A side without a history gets no tab, and a tab whose label is missing or empty gets one from
  // the texts.
  const tabs = sides.flatMap((side) => {
    const tab = histories[side];
    return tab ? { ...tab, label: tab.label || text(`speedHistory.${side}`) } : [];
  });

  // The screen's own ground shows beside the ribbon's curve.
  useLayoutEffect(() => navigation.setOptions({ cardStyle: styles.page }), [navigation, styles.page]);
  const pageLoad = currentData?.analytics?.pageLoad?.data;
  // Sent when the page load data arrives, and again if it is replaced by another object, but not
  // on other renders.
  useEffect(() => {
    if (pageLoad) AnalyticsManager.sendRNPageLoad(pageLoad);
  }, [pageLoad]);

  // Comes before the look at isFetching, so tabs that are there stay on screen while the query
  // runs again.
  if (tabs.length > 0)
    return <History tabs={tabs} isWireless={isWireless} analytics={currentData?.analytics} />;
  return (
    <View style={[styles.page, styles.top]}>
      {isFetching && <RowsSkeleton count={6} />}
      {!isFetching && <NoHistory onRetry={isError ? refetch : undefined} />}
    </View>
  );
}

function History({
  tabs,
  isWireless,
  analytics,
}: {
  tabs: Tab[];
  isWireless: boolean;
  analytics?: HistoryAnalytics;
}) {
  const styles = useStyles();
  const { bottom } = useSafeAreaInsets();
  const { networkRunLabel } = useAppSelector(selectSpeedTestHistoryLabels);
  const [tabIndex, setTabIndex] = useState(0);
  // Undefined until the user chooses; the default filter below applies then, and is worked out
  // anew for each tab's tests.
  const [choice, setChoice] = useState<HistoryFilter>();
  // Shared by chart and rows. A change of filter leaves it alone, so a test that drops out is
  // still selected when it comes back.
  const [selectedId, setSelectedId] = useState<string>();
  const [isTrayOpen, setIsTrayOpen] = useState(false);
  // Has to stay the same function between renders, or every memoized HistoryRow would render again
  // with each selection.
  const openTray = useCallback(() => setIsTrayOpen(true), []);

  const entries = tabs[tabIndex]?.data;
  const tests = useMemo(() => toPastTests(entries), [entries]);
  // The back end's clock may be ahead of the phone's, and the test just run must not lie in the future.
  const now = Math.max(Date.now(), tests[0]?.at ?? 0);
  // Wireless starts with the window that initQuickFilter finds for the tests, the other service
  // with the latest ones.
  const filter = choice ?? (isWireless ? initQuickFilter(tests, now) : { kind: "latest" });
  const shown = filtered(tests, filter, now);

  function handleTabPress({ index }: { index: number }) {
    const click = tabs[index]?.analytics?.linkClick;
    if (click) AnalyticsManager.sendRNLinkClick(click);
    setTabIndex(index);
    setSelectedId(undefined);
    // Dates that were chosen for one list may hold nothing of the other.
    if (choice?.kind !== "all") setChoice(undefined);
  }

  // Being the list's header, it scrolls away with the rows. The chart's key is the tab, so a
  // switch mounts a fresh chart that doesn't keep the old scroll position.
  const header = (
    <View style={[styles.top, styles.header]}>
      <Text
        styleName="headingLgBold"
        role="heading"
        text={text("speedHistory.title")}
        customStyle={styles.title}
      />
      {tabs.length > 1 && (
        <Tabs
          scrollMode={ScrollModeOptions.FIXED}
          items={tabs.map(({ label }, index) => ({ itemLabel: label, itemName: label, index }))}
          activeIndex={tabIndex}
          onTabPressCallback={handleTabPress}
          testID={SpeedTestHistoryTestIds.tabs}
        />
      )}
      {tests.length > 0 && (
        <View>
          <HistoryFilters {...{ tests, now, filter, analytics }} onChange={setChoice} />
          <HistoryChart key={tabIndex} tests={shown} selectedId={selectedId} onSelect={setSelectedId} />
        </View>
      )}
    </View>
  );

  // The button below the rows appears only when the filter leaves tests out: with 12 of 40 shown
  // it is there, with all 40 it isn't.
  return (
    <>
      <FlatList
        style={styles.page}
        contentContainerStyle={{ flexGrow: 1, paddingBottom: bottom + Space.lg }}
        data={shown}
        keyExtractor={({ id }) => id}
        windowSize={7}
        ListHeaderComponent={header}
        ListEmptyComponent={<NoHistory />}
        ListFooterComponent={
          shown.length < tests.length ? (
            <Button
              variant="frameless"
              label={text("speedHistory.showAll")}
              onPress={() => setChoice({ kind: "all" })}
            />
          ) : null
        }
        renderItem={({ item, index }) => {
          // Taken from shown and not from tests, as the row above is what counts: of 2024, 2024,
          // 2023 the third row gets 2023, which then replaces its border.
          const year = yearAbove(shown, index);
          return (
            <HistoryRow
              test={item}
              year={year}
              hideBorder={index === 0 || year !== undefined}
              isSelected={item.id === selectedId}
              networkRunLabel={networkRunLabel}
              onSelect={setSelectedId}
              onNetworkRunPress={openTray}
            />
          );
        }}
      />
      <SpeedTestNetworkRunModal isModalVisible={isTrayOpen} handleModalClose={() => setIsTrayOpen(false)} />
    </>
  );
}

/**
 * onRetry also chooses the words: with it the notice speaks of a failure, without it of an empty
 * history. The press handler wraps it so that the press event isn't handed on as an argument.
 */
function NoHistory({ onRetry }: { onRetry?: () => void }) {
  const why = onRetry ? "failed" : "empty";
  return (
    <Notice
      isCentred
      pictogram="HighMeter"
      title={text(`speedHistory.${why}.title`)}
      description={text(`speedHistory.${why}.text`)}
    >
      {onRetry && <Button label={speedText("speedTest.tryAgain")} onPress={() => onRetry()} />}
    </Notice>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  page: { flex: 1, backgroundColor: colors.surfaceNeutral },
  top: { paddingTop: Space.lg },
  header: { paddingHorizontal: Space.lg, paddingBottom: Space.xs, gap: Space.md },
  title: { color: colors.textHeading },
}));
