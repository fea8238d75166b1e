import { logger } from "@quarvel/core/logger";
import { getErrorMessage, IS_ANDROID, Tempo, until } from "@quarvel/core/utils/pure";
import { openPermissionsNeededAlert } from "@quarvel/frame/prompts/permissions";
import { showAlert } from "@quarvel/platform/alert";
import {
  type CalendarEvent,
  type CalendarOutcome,
  CalendarRefused,
  presentEventDialog,
} from "@quarvel/platform/calendar";
import { translate } from "./texts";

/** Pages and layouts write dates in many forms, of which phones read few. What is no date is left to the phone's refusal. */
function readableMoment(text: string): string {
  const moment = Tempo(text);
  return moment.isValid() ? moment.toISOString() : text;
}

/**
 * Opens the phone's dialog for a new event, filled in, and answers what became of it: nothing where it doesn't open.
 * Some phones never tell that an event was saved.
 */
export async function addAppointmentToCalendar(
  event: CalendarEvent,
  /** What is awaited, such as a phone that is announced: the event's title begins with it. */
  device = "",
  onSaved?: () => void,
): Promise<CalendarOutcome | undefined> {
  const title = device ? `${device} ${event.title}` : event.title;
  const startDate = readableMoment(event.startDate);
  const endDate = event.endDate && readableMoment(event.endDate);
  const [error, outcome] = await until(presentEventDialog({ ...event, title, startDate, endDate }));
  if (!error) {
    if (outcome === "saved") onSaved?.();
    return outcome;
  }
  logger.warn("addAppointmentToCalendar failed", getErrorMessage(error));
  if (error instanceof CalendarRefused) {
    openPermissionsNeededAlert(
      translate("addToCalendarPermissions.description", {
        device: translate("addToCalendarPermissions.thisDevice"),
      }),
    );
  } else {
    void showAlert({
      title: translate("addToCalendar.notOpened"),
      message: translate("addToCalendar.noApp"),
      dismiss: translate("addToCalendar.close"),
    });
  }
  return undefined;
}

/** Android's calendar has no field for a link, so it goes to the end of the notes. */
function withLinkInNotes(event: CalendarEvent): CalendarEvent {
  return { ...event, notes: [event.notes, event.url].filter(Boolean).join(" ") };
}

interface AddToCalendar {
  eventProps: CalendarEvent;
  /** Told before the dialog opens, so that a sheet can make room for it. */
  onAddToCalendarCloseModal?: (event: CalendarEvent) => void;
  onEventSave?: () => void;
  deviceName?: string;
}

export async function onPressAddToCalendar({
  eventProps,
  onAddToCalendarCloseModal,
  onEventSave,
  deviceName,
}: AddToCalendar): Promise<CalendarOutcome | undefined> {
  const event = IS_ANDROID && eventProps.url ? withLinkInNotes(eventProps) : eventProps;
  onAddToCalendarCloseModal?.(event);
  return addAppointmentToCalendar(event, deviceName, onEventSave);
}
