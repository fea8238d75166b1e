/*
 * Joins the month grid, the day buttons and the picker's state into a calendar for one date. The
 * dates given are first moved to noon and passed to the hook, which returns the marks, the limits
 * and the handlers. The grid calls back for each day and arrow, and a press on them goes straight
 * to the hook's handlers. Below the grid, the picked day is written out in full.
 */
import { Text } from "@quarvel/ui/design-system/text";
import { Space } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";
import { DatePickerArrow } from "./DatePickerArrow";
import { DayButton } from "./DayButton";
import { singleDateDatePickerTestIds as ids } from "./datePickerTestIds";
import { formatDate, isAfterMaxDate, isBeforeMinDate, noonOf, stringToDate } from "./dates";
import { MonthCalendar, writeDate } from "./MonthCalendar";
import { translate } from "./texts";
import { type SingleDateDatePickerOptions, useSingleDateDatePicker } from "./useSingleDateDatePicker";

export type SingleDateDatePickerProps = Partial<SingleDateDatePickerOptions>;

export function SingleDateDatePicker({
  isVisible = true,
  initiallyShownDate = new Date(),
  selectedDateToMark: selected,
  firstDateAllowedForSelection: first,
  lastDateAllowedForSelection: last,
  ...options
}: SingleDateDatePickerProps) {
  // Months are compared in London time, so a late hour could fall into the next month: 23:30 on
  // July 31 in Los Angeles is already August there, while noon is not. A date left out stays
  // undefined.
  const picker = useSingleDateDatePicker({
    ...options,
    isVisible,
    initiallyShownDate: noonOf(initiallyShownDate),
    selectedDateToMark: selected && noonOf(selected),
    firstDateAllowedForSelection: first && noonOf(first),
    lastDateAllowedForSelection: last && noonOf(last),
  });
  // Comes after the hook, because React needs the same hooks on each render, and so the hook also
  // learns that the picker was hidden.
  if (!isVisible) return null;

  const { markedDates, arrowLeftDisabled, arrowRightDisabled } = picker;
  // Written like the days' own date strings, so that comparing text is enough to find today.
  const today = formatDate(new Date());
  // The marks are keyed by date and may include days that just carry a dot, so the search asks for
  // the selected one.
  const pickedDay = Object.keys(markedDates).find((day) => day && markedDates[day]?.selected);

  // The arrow flags go to two places: the grid stops the press with them, and the arrow gives way
  // to its placeholder.
  return (
    <View testID={ids.container} style={{ backgroundColor: picker.customBackgroundColor }}>
      <MonthCalendar
        current={picker.current}
        onMonthChange={picker.handleMonthChange}
        disabledArrows={{ left: arrowLeftDisabled, right: arrowRightDisabled }}
        renderArrow={(direction) => (
          <DatePickerArrow {...{ direction, arrowLeftDisabled, arrowRightDisabled }} />
        )}
        renderDay={(day) => (
          <DayButton
            day={day}
            mark={markedDates[day.dateString]}
            isToday={day.dateString === today}
            disabled={isBeforeMinDate(day, picker.minDate) || isAfterMaxDate(day, picker.maxDate)}
            onPress={picker.handleDayPress}
          />
        )}
      />
      <View testID={ids.footer} aria-live="polite" style={styles.footer}>
        <Text
          styleName="bodySmMedium"
          text={pickedDay && writeDate(stringToDate(pickedDay), translate("datePicker.dayFormat"))}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // Its place is kept, so that nothing moves when a day is picked.
  footer: { minHeight: Space.lg, marginTop: Space.xs, alignItems: "center" },
});
