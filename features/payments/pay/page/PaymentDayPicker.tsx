/*
 * Wraps the design system's DatePicker so that its callers deal in calendar days, while the picker
 * itself gets and returns Date objects.
 */
import { type CalendarDay, Tempo } from "@quarvel/core/utils/pure";
import { DatePicker } from "@quarvel/ui/design-system/date-picker";

interface PaymentDayPickerProps {
  day: CalendarDay;
  firstDay: CalendarDay;
  lastDay: CalendarDay;
  dueDay?: CalendarDay;
  onPick: (day: CalendarDay) => void;
}

/**
 * This and Tempo.localDay below must agree on the time zone, or a picked day could shift to its
 * neighbour.
 */
const midnightOf = (day: CalendarDay) => Tempo(day).toDate();

/** The calendar, speaking in the customer's days. */
export const PaymentDayPicker = ({ day, firstDay, lastDay, dueDay, onPick }: PaymentDayPickerProps) => (
  <DatePicker
    selectedDateToMark={midnightOf(day)}
    firstDateAllowedForSelection={midnightOf(firstDay)}
    lastDateAllowedForSelection={midnightOf(lastDay)}
    markedDayDate={dueDay ? midnightOf(dueDay) : undefined}
    onDateSelected={(date) => onPick(Tempo.localDay(date))}
  />
);
