import { storage } from "@quarvel/core/storage";

export const EVENT_ADDED_TO_CALENDAR = "EVENT_ADDED_TO_CALENDAR";

/** Where the device remembers that the customer has put an event into the calendar. */
export const isEventAddedKey = (eventId: string): string => `${EVENT_ADDED_TO_CALENDAR}_${eventId}`;

export const setEventAsAddedToCalendar = (eventId: string): Promise<void> =>
  storage.set(isEventAddedKey(eventId), true);
