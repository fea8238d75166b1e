export { BaseModal } from "./BaseModal";
export { CalendarModal, dateToCalendarString } from "./CalendarModal";
export { type CardAction, useAdaptiveCardActions } from "./useAdaptiveCardActions";
