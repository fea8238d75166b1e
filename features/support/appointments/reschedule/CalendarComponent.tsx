import { Button } from "@quarvel/ui/design-system/button";
import { DatePickerArrow, DayButton, formatDate, MonthCalendar } from "@quarvel/ui/design-system/date-picker";
import { Space } from "@quarvel/ui/design-system/tokens";
import { Sheet } from "@quarvel/ui/page-pieces";
import { useState } from "react";
import { StyleSheet } from "react-native";
import type { ScheduleLabel } from "../texts";

interface CalendarComponentProps {
  label: ScheduleLabel;
  /**
   * The earliest first; without them any day from today on can be chosen. Days stay "YYYY-MM-DD" texts throughout, so
   * no time zone can move them.
   */
  availableDates?: string[];
  initialDay: string;
  onChoose: (day: string) => void;
  onClose: () => void;
}

const monthOf = (day: string) => day.slice(0, 7);

export function CalendarComponent({
  label,
  availableDates,
  initialDay,
  onChoose,
  onClose,
}: CalendarComponentProps) {
  const [first = formatDate(new Date()), last] = [availableDates?.[0], availableDates?.at(-1)];
  const current = initialDay || first;
  const [day, setDay] = useState(initialDay);
  const [month, setMonth] = useState(monthOf(current));
  const [left, right] = [month <= monthOf(first), !!last && month >= monthOf(last)];

  return (
    <Sheet isVisible headerText={label("chooseDateText")} onCloseModal={onClose}>
      <MonthCalendar
        hasDayLetters
        current={current}
        onMonthChange={({ dateString }) => setMonth(monthOf(dateString))}
        disabledArrows={{ left, right }}
        renderArrow={(direction) => (
          <DatePickerArrow direction={direction} arrowLeftDisabled={left} arrowRightDisabled={right} />
        )}
        renderDay={(shown) => {
          const isFree = availableDates?.includes(shown.dateString) ?? shown.dateString >= first;
          return (
            <DayButton
              day={shown}
              mark={shown.dateString === day ? { selected: true } : undefined}
              isToday={false}
              disabled={!isFree}
              isStruck={!isFree && !!last && shown.dateString > first && shown.dateString < last}
              onPress={({ dateString }) => setDay(dateString)}
            />
          );
        }}
      />
      <Button
        label={label("showTimesText")}
        disabled={!day}
        style={styles.button}
        onPress={() => onChoose(day)}
      />
    </Sheet>
  );
}

const styles = StyleSheet.create({ button: { marginVertical: Space.md } });
