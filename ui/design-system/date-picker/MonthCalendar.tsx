/*
 * Lays out one month as a grid with a title and two arrows, and leaves the look of days and arrows
 * to its caller. The month shown comes from the current day until an arrow is pressed, then from
 * its own state, and goes back to the current day when that prop changes. Each arrow press is
 * reported, so that the caller can work out which arrows to disable for the new month. Limits are
 * not checked here.
 */
import { getCurrentLanguage } from "@quarvel/core/i18n";
import { Tempo } from "@quarvel/core/utils/pure";
import { Text } from "@quarvel/ui/design-system/text";
import { Space } from "@quarvel/ui/design-system/tokens";
import { type ReactNode, useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { ArrowDirection } from "./DatePickerArrow";
import { singleDateDatePickerTestIds as ids } from "./datePickerTestIds";
import { type DateData, stringToDate, toDateData } from "./dates";
import { translate } from "./texts";

type MonthCalendarProps = {
  /** The day whose month shows, written "YYYY-MM-DD"; another one takes the calendar there. */
  current: string;
  /** Told the first day of the month that shows now. */
  onMonthChange: (month: DateData) => void;
  renderArrow: (direction: ArrowDirection) => ReactNode;
  /**
   * Blocks the press; the caller's drawing has to show it by itself.
   */
  disabledArrows: Record<ArrowDirection, boolean>;
  renderDay: (day: DateData) => ReactNode;
  /** "S" stands over the Sundays, not "Su". */
  hasDayLetters?: boolean;
};

const MONTH_STEP = { left: -1, right: 1 } as const;
const WEEK = 7;

/**
 * Some languages write months and weekdays small, so the first letter is raised: "julio" becomes
 * "Julio".
 */
export const writeDate = (date: Date, format: string) => {
  const written = Tempo(date).locale(getCurrentLanguage()).format(format);
  return written.charAt(0).toUpperCase() + written.slice(1);
};

/** One month in weeks that begin on Sunday. */
export function MonthCalendar({
  current,
  onMonthChange,
  renderArrow,
  disabledArrows,
  renderDay,
  hasDayLetters,
}: MonthCalendarProps) {
  // The browsed month is stored with the current day it was reached from, which tells later
  // whether it still counts.
  const [browsed, setBrowsed] = useState({ current, firstDay: firstOfMonth(stringToDate(current)) });
  // Worked out while rendering, so no frame shows the old month. After browsing from "2026-07-16"
  // to August, a new current day of "2026-09-01" no longer matches the stored one, and September
  // shows.
  const firstDay = browsed.current === current ? browsed.firstDay : firstOfMonth(stringToDate(current));
  const [year, month] = [firstDay.getFullYear(), firstDay.getMonth()];

  const arrow = (direction: ArrowDirection, label: string) => (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      disabled={disabledArrows[direction]}
      onPress={() => {
        // Date carries over the year: December plus one is month 12, which becomes January of the
        // next year. Starting from day 1 avoids skipping a short month.
        const shown = new Date(year, month + MONTH_STEP[direction], 1);
        setBrowsed({ current, firstDay: shown });
        // Year and month are read back from the new date, as the year may have changed. DateData
        // counts months from 1, Date from 0.
        onMonthChange(toDateData(shown.getFullYear(), shown.getMonth() + 1, 1));
      }}
      style={styles.arrow}
    >
      {renderArrow(direction)}
    </Pressable>
  );

  // A week is keyed by its first real day, since its first cells may be gaps.
  return (
    <View testID={ids.calendar}>
      <View testID={ids.headerWrapper} style={styles.header}>
        {arrow(ArrowDirection.Left, translate("datePicker.previousMonth"))}
        <View aria-live="polite" style={styles.title}>
          <Text
            accessibilityRole="header"
            styleName="headingXsMedium"
            customStyle={styles.centred}
            text={writeDate(firstDay, translate("datePicker.monthFormat"))}
          />
        </View>
        {arrow(ArrowDirection.Right, translate("datePicker.nextMonth"))}
      </View>
      {/* Each day's button tells its weekday. */}
      <View testID={ids.weekHeader} aria-hidden style={styles.week}>
        {Array.from({ length: WEEK }, (_, weekday) => (
          <Text
            key={weekday}
            styleName="bodyXsMedium"
            customStyle={styles.cell}
            numberOfLines={1}
            maxFontSizeMultiplier={1.3}
            // The year 2023 began on a Sunday.
            text={writeDate(new Date(2023, 0, 1 + weekday), "dd").slice(0, hasDayLetters ? 1 : undefined)}
          />
        ))}
      </View>
      {weeksOf(year, month).map((week) => (
        <View key={week.find(Boolean)?.dateString} style={styles.week}>
          {week.map((day, weekday) => (
            <View key={weekday} style={styles.cell}>
              {day && renderDay(day)}
            </View>
          ))}
        </View>
      ))}
    </View>
  );
}

const firstOfMonth = (date: Date) => new Date(date.getFullYear(), date.getMonth(), 1);

/** The month's days under their weekdays, with gaps before the first and after the last. */
function weeksOf(year: number, month: number): (DateData | undefined)[][] {
  // Sunday is 0, so the weekday of the first is also the number of gaps before it.
  const daysBefore = new Date(year, month, 1).getDay();
  // Day 0 of the next month is the last day of this one, leap years included.
  const length = new Date(year, month + 1, 0).getDate();
  // July 2026 begins on a Wednesday: 3 gaps and 31 days make 34 cells, so 5 rows.
  return Array.from({ length: Math.ceil((daysBefore + length) / WEEK) }, (_, week) =>
    Array.from({ length: WEEK }, (_, weekday) => {
      // For that July, the first row's Wednesday gives 0 + 3 - 3 + 1 = 1. The Sunday before gives
      // -2 and the last row's Saturday 32, and both stay empty.
      const day = week * WEEK + weekday - daysBefore + 1;
      return day >= 1 && day <= length ? toDateData(year, month + 1, day) : undefined;
    }),
  );
}

/**
 * Weekday names and days share the cell style, so each takes a seventh of the row and the columns
 * line up.
 */
const styles = StyleSheet.create({
  header: { flexDirection: "row", alignItems: "center", marginBottom: Space.xs },
  arrow: { padding: 10 },
  title: { flex: 1 },
  centred: { textAlign: "center" },
  week: { flexDirection: "row" },
  cell: { flex: 1, alignItems: "center", textAlign: "center" },
});
