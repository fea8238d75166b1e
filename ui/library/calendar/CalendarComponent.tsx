import {
  type DateData,
  formatDate,
  isAfterMaxDate,
  isBeforeMinDate,
  isSameMonth,
  MonthCalendar,
  stringToDate,
} from "@quarvel/ui/design-system/date-picker";
import { Spacing } from "@quarvel/ui/theme";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { CalendarArrow } from "./CalendarArrow";
import { CalendarBottom } from "./CalendarBottom";
import { CalendarDay } from "./CalendarDay";
import { calendarTestIds } from "./calendarTestIds";
import { type DateRange, getListOfMarkedDates, NO_RANGE, updateDateList } from "./dateRange";
import { useDayStyles } from "./useDayStyles";

export interface CalendarComponentProps {
  /** Days before the first or after the last one cannot be picked. */
  minDate?: Date;
  maxDate?: Date;
  /** The month shown first; by default that of the first day that can be picked. */
  opensAt?: Date;
  /** Told after each press. */
  onRangeChange?: (range: DateRange) => void;
  linkText?: string;
  onLinkPress?: () => void;
}

/** A month calendar on which one day or a band of days is picked. */
export function CalendarComponent({
  minDate,
  maxDate,
  opensAt = minDate,
  onRangeChange,
  linkText,
  onLinkPress,
}: CalendarComponentProps) {
  const { calendarWrapper } = useDayStyles();
  const [range, setRange] = useState(NO_RANGE);
  const [current] = useState(() => formatDate(opensAt ?? new Date()));
  const [month, setMonth] = useState(() => new Date(current));

  const places = getListOfMarkedDates(range.days);
  const disabledArrows = {
    left: isSameMonth(month, utcDay(minDate)),
    right: isSameMonth(month, utcDay(maxDate)),
  };

  function press({ dateString }: DateData) {
    const next = updateDateList(range, stringToDate(dateString));
    setRange(next);
    onRangeChange?.(next);
  }

  return (
    <View testID={calendarTestIds.calendarComponent} style={[styles.calendar, calendarWrapper]}>
      <View testID={calendarTestIds.calendar}>
        <MonthCalendar
          current={current}
          onMonthChange={({ dateString }) => setMonth(new Date(dateString))}
          disabledArrows={disabledArrows}
          renderArrow={(direction) => (
            <CalendarArrow
              direction={direction}
              arrowLeftDisabled={disabledArrows.left}
              arrowRightDisabled={disabledArrows.right}
            />
          )}
          renderDay={(day) => (
            <CalendarDay
              day={day}
              place={places[day.dateString]}
              isJoined={range.days.length > 1}
              disabled={isBeforeMinDate(day, minDate) || isAfterMaxDate(day, maxDate)}
              onPress={press}
            />
          )}
        />
      </View>
      <CalendarBottom linkText={linkText} onPress={onLinkPress} />
    </View>
  );
}

/** The calendar reports months as London has them; a limit late on a month's last evening is compared alike. */
const utcDay = (date?: Date) => date && new Date(formatDate(date));

const styles = StyleSheet.create({ calendar: { paddingHorizontal: Spacing.M } });
