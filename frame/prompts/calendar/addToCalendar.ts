import { logger } from "@quarvel/core/logger";
import { getErrorMessage, IS_ANDROID, until } from "@quarvel/core/utils/pure";
import { openPermissionsNeededAlert } from "@quarvel/frame/prompts/permissions";
import { type CalendarEvent, presentEventDialog } from "@quarvel/platform/calendar";
import { translate } from "./texts";

/** Opens the phone's dialog for a new event, filled in. A refusal can only mean that the calendar is closed to us. */
export async function addAppointmentToCalendar(event: CalendarEvent): Promise<void> {
  const [error] = await until(presentEventDialog(event));
  if (!error) return;
  logger.warn("addAppointmentToCalendar failed", getErrorMessage(error));
  openPermissionsNeededAlert(
    translate("addToCalendarPermissions.description", {
      device: translate("addToCalendarPermissions.thisDevice"),
    }),
  );
}

/** Android's calendar has no field for a link, so it goes to the end of the notes. */
function withLinkInNotes(event: CalendarEvent): CalendarEvent {
  return { ...event, notes: [event.notes, event.url].filter(Boolean).join(" ") };
}

export async function onPressAddToCalendar({
  eventProps,
  onAddToCalendarCloseModal,
}: {
  eventProps: CalendarEvent;
  onAddToCalendarCloseModal?: (event: CalendarEvent) => void;
}): Promise<void> {
  const event = IS_ANDROID && eventProps.url ? withLinkInNotes(eventProps) : eventProps;
  onAddToCalendarCloseModal?.(event);
  await addAppointmentToCalendar(event);
}
