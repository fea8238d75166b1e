/*
 * Lets the customer pick one of the given days in a bottom sheet, and hands it over only on
 * confirm. Days travel as `YYYY-MM-DD` texts, so their string order is also their date order; the
 * sorting and the month limits rest on that. The shown month and the chosen day are state of the
 * inner calendar, while the caller owns visibility: nothing here closes the sheet after
 * `onSelect`.
 */
import { type CalendarDay, Tempo } from "@quarvel/core/utils/pure";
import { Button } from "@quarvel/ui/design-system/button";
import { DatePickerArrow, DayButton, MonthCalendar } from "@quarvel/ui/design-system/date-picker";
import { Space } from "@quarvel/ui/design-system/tokens";
import { useState } from "react";
import { StyleSheet } from "react-native";
import { BaseModal, type DialogProps } from "./BaseModal";
import { text } from "./texts";

/** Nothing for a text that names no day. */
export function dateToCalendarString(date: string | undefined, format?: string): CalendarDay | undefined {
  // An empty text and undefined both go in as null, so they end the same way.
  const day = Tempo(date || null, format);
  return day.isValid() ? day.format("YYYY-MM-DD") : undefined;
}

/**
 * Year and month without the day: "2025-03-14" gives "2025-03".
 */
const monthOf = (day: CalendarDay) => day.slice(0, 7);

interface CalendarModalProps extends DialogProps {
  /** The days that can be chosen. */
  dates: CalendarDay[];
  onSelect: (day: CalendarDay) => void;
}

export function CalendarModal({ visible, onRequestClose, ...calendar }: CalendarModalProps) {
  return (
    <BaseModal visible={visible} modalHeader={text("chatDialogs.chooseDay")} onRequestClose={onRequestClose}>
      <Calendar {...calendar} />
    </BaseModal>
  );
}

function Calendar({ dates, onSelect }: Pick<CalendarModalProps, "dates" | "onSelect">) {
  const today = Tempo.localDay(new Date());
  // Sorts a copy, because `sort` works in place and `dates` is the caller's. With no dates,
  // `first` falls back to today and `later` is empty, so both arrows and all days are disabled.
  const [first = today, ...later] = [...dates].sort();
  const [month, setMonth] = useState(monthOf(first));
  const [chosen, setChosen] = useState<CalendarDay>();
  const arrowLeftDisabled = month <= monthOf(first);
  // With a single date `later` is empty and `first` is the last one too. For dates in 2025-03 and
  // 2025-05, March blocks the left arrow, April neither, May the right one.
  const arrowRightDisabled = month >= monthOf(later.at(-1) ?? first);
  return (
    <>
      <MonthCalendar
        hasDayLetters
        current={first}
        onMonthChange={({ dateString }) => setMonth(monthOf(dateString))}
        disabledArrows={{ left: arrowLeftDisabled, right: arrowRightDisabled }}
        renderArrow={(direction) => (
          <DatePickerArrow {...{ direction, arrowLeftDisabled, arrowRightDisabled }} />
        )}
        renderDay={(day) => (
          <DayButton
            day={day}
            mark={day.dateString === chosen ? { selected: true } : undefined}
            isToday={day.dateString === today}
            disabled={!dates.includes(day.dateString)}
            onPress={() => setChosen(day.dateString)}
          />
        )}
      />
      <Button
        label={text("chatDialogs.confirm")}
        disabled={!chosen}
        onPress={() => chosen && onSelect(chosen)}
        style={styles.confirm}
      />
    </>
  );
}

const styles = StyleSheet.create({ confirm: { marginTop: Space.md } });
