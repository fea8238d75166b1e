import {
  NATIVE_FLOW_ID,
  type NativeFlowRequest,
  nativeFlowNavigationHandler,
} from "@quarvel/frame/navigation/native-flow";
import type { CalendarEvent } from "@quarvel/platform/calendar";
import { onPressAddToCalendar } from "./addToCalendar";

/** Lets web pages and server content put an event into the customer's calendar. */
export const AddToCalendarModule = {
  init(): void {
    nativeFlowNavigationHandler.registerNavigationConsumer(AddToCalendarModule, NATIVE_FLOW_ID.addToCalendar);
  },
  onNavigate({ addToCalendar }: NativeFlowRequest): void {
    if (addToCalendar) void onPressAddToCalendar({ eventProps: addToCalendar as CalendarEvent });
  },
};
