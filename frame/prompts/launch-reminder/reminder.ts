import { storage, useStoredBoolean } from "@quarvel/core/storage";
import {
  isEventAddedKey,
  onPressAddToCalendar,
  setEventAsAddedToCalendar,
} from "@quarvel/frame/prompts/calendar";
import type { CalendarEvent } from "@quarvel/platform/calendar";

/** The day on which something announced can be had, as the back end sends it. */
export interface LaunchReminder extends CalendarEvent {
  id: string;
  /** "Remind me" */
  buttonText?: string;
}

/** Puts the day into the customer's calendar, and remembers it once that is done. */
export async function remindOfLaunch(reminder: LaunchReminder, deviceName?: string): Promise<void> {
  const { id, buttonText, ...eventProps } = reminder;
  await onPressAddToCalendar({
    eventProps,
    deviceName,
    onEventSave: () => void setEventAsAddedToCalendar(id),
  });
}

/** Whether the customer is reminded already, also after the app was started anew. */
export const isReminderSaved = ({ id }: LaunchReminder): Promise<boolean> =>
  storage.getBoolean(isEventAddedKey(id), false);

export const useIsReminderSaved = (reminder: LaunchReminder | undefined): boolean =>
  useStoredBoolean(isEventAddedKey(reminder?.id ?? ""))[0] === true;
