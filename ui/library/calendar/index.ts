export {
  ArrowDirection,
  formatDate,
  isSameMonth,
  stringToDate,
} from "@quarvel/ui/design-system/date-picker";
export { CalendarArrow } from "./CalendarArrow";
export { CalendarBottom } from "./CalendarBottom";
export { CalendarComponent, type CalendarComponentProps } from "./CalendarComponent";
export { CalendarModal, type CalendarModalProps } from "./CalendarModal";
export { calendarTestIds } from "./calendarTestIds";
export { getDifferenceInDays, getDifferenceInMilliseconds } from "./dateDifferences";
export type { DateRange } from "./dateRange";
