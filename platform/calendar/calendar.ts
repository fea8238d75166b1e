import { windowsAtRest } from "@quarvel/platform/modal";
import { permission } from "@quarvel/platform/permissions";
import { createEventInCalendarAsync } from "expo-calendar/legacy";
import { Platform } from "react-native";
import { type CalendarEvent, type CalendarOutcome, CalendarRefused } from "./types";

const OUTCOMES: Record<string, CalendarOutcome> = { saved: "saved", canceled: "cancelled" };

/** Any app may open the dialog on Android, and on iPhones since iOS 17. */
const needsPermission = Platform.OS === "ios" && Number.parseInt(Platform.Version, 10) < 17;

/** Opens the system's dialog for a new event, filled in. Rejects with `CalendarRefused` where only the settings help. */
export async function presentEventDialog(event: CalendarEvent): Promise<CalendarOutcome> {
  if (needsPermission && (await permission.request("calendar")) !== "granted")
    throw new CalendarRefused("The calendar may not be changed");
  // One that can't appear would keep every later one away.
  await windowsAtRest();
  const { action } = await createEventInCalendarAsync({
    ...event,
    startDate: new Date(event.startDate),
    endDate: new Date(event.endDate ?? event.startDate),
  });
  // Android does not tell what became of the event.
  return OUTCOMES[action] ?? "unknown";
}
