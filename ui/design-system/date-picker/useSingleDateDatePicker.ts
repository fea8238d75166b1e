import { useState } from "react";
import { type DateData, formatDate, isSameMonth, stringToDate } from "./dates";

export type SingleDateDatePickerOptions = {
  isVisible: boolean;
  /** The day whose month shows first; by default today. */
  initiallyShownDate?: Date;
  /** Shown as selected each time the picker opens. */
  selectedDateToMark?: Date;
  /** A day that stands out for another reason, such as a due date. */
  markedDayDate?: Date;
  /** By default the initially shown date. */
  firstDateAllowedForSelection?: Date;
  /** Without it any later day can be selected. */
  lastDateAllowedForSelection?: Date;
  customBackgroundColor?: string;
  /** Told the local midnight of the picked day. */
  onDateSelected?: (date: Date) => void;
};

export type DayMark = { selected?: true; marked?: true };

export function useSingleDateDatePicker({
  isVisible,
  initiallyShownDate = new Date(),
  selectedDateToMark,
  markedDayDate,
  firstDateAllowedForSelection: minDate = initiallyShownDate,
  lastDateAllowedForSelection: maxDate,
  customBackgroundColor,
  onDateSelected,
}: SingleDateDatePickerOptions) {
  const focusDate = selectedDateToMark ?? initiallyShownDate;
  const current = formatDate(focusDate);
  const [pickedDate, setPickedDate] = useState<Date>();
  const [browsed, setBrowsed] = useState<{ month: Date; current: string }>();
  const [wasVisible, setWasVisible] = useState(false);

  if (isVisible !== wasVisible) {
    setWasVisible(isVisible);
    setBrowsed(undefined);
    if (isVisible && selectedDateToMark) setPickedDate(selectedDateToMark);
  }

  // A new focus day takes the calendar back to its month.
  const shownMonth = browsed?.current === current ? browsed.month : focusDate;

  return {
    current,
    markedDates: markDays(formatDate(pickedDate), formatDate(markedDayDate)),
    minDateStr: formatDate(minDate),
    minDate,
    maxDateStr: maxDate && formatDate(maxDate),
    maxDate,
    arrowLeftDisabled: isSameMonth(shownMonth, minDate),
    arrowRightDisabled: isSameMonth(shownMonth, maxDate),
    customBackgroundColor,
    handleMonthChange: ({ dateString }: DateData) => setBrowsed({ month: new Date(dateString), current }),
    handleDayPress({ dateString }: DateData) {
      const date = stringToDate(dateString);
      onDateSelected?.(date);
      setPickedDate(date);
    },
  };
}

function markDays(picked: string, marked: string): Record<string, DayMark> {
  if (picked === marked) return { [picked]: { selected: true, marked: true } };
  return { [picked]: { selected: true }, [marked]: { marked: true } };
}
