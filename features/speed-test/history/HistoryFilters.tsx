/*
 * Lets the user narrow the test history to a quick window of days, a range from the calendar, or
 * everything. The filter itself isn't kept here: a choice goes up through onChange and comes back
 * as filter, from which the chosen chip and the written dates are worked out. The tests must be
 * unfiltered and newest first, since the ends of the list set the calendar's limits.
 */
import { AnalyticsManager, type LinkClick } from "@quarvel/core/analytics";
import { useAppSelector } from "@quarvel/core/store";
import { Tempo } from "@quarvel/core/utils/pure";
import type { HistoryAnalytics } from "@quarvel/features/speed-test/names";
import { selectSpeedTestHistoryLabels } from "@quarvel/features/speed-test/state";
import { ChoiceChip } from "@quarvel/ui/design-system/chip";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { CalendarModal } from "@quarvel/ui/library/calendar";
import { showToast, ToastIconType } from "@quarvel/ui/library/toast";
import { useState } from "react";
import { Pressable, View } from "react-native";
import { filtered, type HistoryFilter, type PastTest, quickFilters, rangeText } from "./history";
import { text } from "./texts";

interface HistoryFiltersProps {
  /** All of the tab's tests. */
  tests: PastTest[];
  now: number;
  filter: HistoryFilter;
  onChange: (filter: HistoryFilter) => void;
  analytics?: HistoryAnalytics;
}

/**
 * Reduces both ends to local days, so the time of day the calendar gives them doesn't matter.
 */
const rangeOf = (first: Date, last: Date): HistoryFilter => ({
  kind: "range",
  first: Tempo.localDay(first),
  last: Tempo.localDay(last),
});

/** The quick filters, and the dates that open the calendar. */
export function HistoryFilters({ tests, now, filter, onChange, analytics }: HistoryFiltersProps) {
  const styles = useStyles();
  const labels = useAppSelector(selectSpeedTestHistoryLabels);
  const [isCalendarOpen, setIsCalendarOpen] = useState(false);
  // Newest first, so the last test is the oldest. An empty list gives now for both, which keeps
  // the calendar's limits valid dates.
  const [oldest, newest] = [tests.at(-1)?.at ?? now, tests[0]?.at ?? now];
  const shown = filtered(tests, filter, now);
  // A chosen range is written as it was chosen, even where its ends hold no test. Other filters
  // show the span from the oldest to the newest test they let through, or the whole span if they
  // let none through.
  const dates =
    filter.kind === "range"
      ? rangeText(filter.first, filter.last)
      : rangeText(shown.at(-1)?.at ?? oldest, shown[0]?.at ?? newest);

  // Serves both as the calendar's canSave and for the warning, so that the two judge a range by
  // the same rule.
  const hasTests = (first: Date, last: Date) => filtered(tests, rangeOf(first, last), now).length > 0;

  // While just one end has been picked there is nothing to judge yet.
  function warnOfEmptyRange([first, last]: readonly Date[]) {
    if (!first || !last || hasTests(first, last)) return;
    showToast({
      iconType: ToastIconType.WARNING,
      title: labels.noHistoryAvailableToastMsg,
      text: labels.tryOtherDatesToastMsg,
    });
  }

  // Both ways out of the calendar that change the filter end here, and they count as a new page
  // load as well. Cancelling only closes it.
  function closeCalendarWith(chosen: HistoryFilter, click: LinkClick | undefined) {
    if (click) AnalyticsManager.sendRNLinkClick(click);
    onChange(chosen);
    setIsCalendarOpen(false);
    if (analytics?.pageLoad?.data) AnalyticsManager.sendRNPageLoad(analytics.pageLoad.data);
  }

  return (
    <View>
      <View role="radiogroup" style={styles.chips}>
        {quickFilters(tests, now).map(({ days, hasTests }) => (
          <ChoiceChip
            key={days}
            label={text("speedHistory.days", { days })}
            isChosen={filter.kind === "quick" && filter.days === days}
            disabled={!hasTests}
            onPress={() => onChange({ kind: "quick", days })}
          />
        ))}
      </View>
      <Pressable
        role="button"
        accessibilityLabel={`${text("speedHistory.chooseDates")}: ${dates}`}
        onPress={() => setIsCalendarOpen(true)}
        style={styles.dates}
      >
        <MyQuarvelIcons.Calendar1 size={IconSize._MD} colorKey="iconLink" />
        <Text styleName="bodySmMedium" text={dates} customStyle={styles.link} />
      </Pressable>
      <CalendarModal
        isVisible={isCalendarOpen}
        title={text("speedHistory.chooseDates")}
        minDate={new Date(oldest)}
        maxDate={new Date(newest)}
        opensAt={new Date(newest)}
        canSave={hasTests}
        onRangeChange={({ dates }) => warnOfEmptyRange(dates)}
        onSave={(first, last) => closeCalendarWith(rangeOf(first, last), analytics?.calendarDoneClick)}
        onCancel={() => setIsCalendarOpen(false)}
        linkText={text("speedHistory.showAll")}
        onLinkPress={() => closeCalendarWith({ kind: "all" }, analytics?.calendarShowAllTimeClick)}
      />
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  chips: { flexDirection: "row", flexWrap: "wrap", gap: Space.xs },
  dates: { flexDirection: "row", alignItems: "center", gap: Space.xs, minHeight: Space._3Xl },
  link: { flexShrink: 1, color: colors.textLink },
}));
