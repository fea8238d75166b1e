export { DatePicker } from "./DatePicker";
export { ArrowDirection, DatePickerArrow } from "./DatePickerArrow";
export { DayButton } from "./DayButton";
export { singleDateDatePickerTestIds } from "./datePickerTestIds";
export {
  type DateData,
  dateDataToDate,
  formatDate,
  isAfterMaxDate,
  isBeforeMinDate,
  isSameMonth,
  stringToDate,
} from "./dates";
export { MonthCalendar, writeDate } from "./MonthCalendar";
export { SingleDateDatePicker, type SingleDateDatePickerProps } from "./SingleDateDatePicker";
export {
  type DayMark,
  type SingleDateDatePickerOptions,
  useSingleDateDatePicker,
} from "./useSingleDateDatePicker";
