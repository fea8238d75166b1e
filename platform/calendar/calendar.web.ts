import { saveFile } from "@quarvel/platform/files";
import { uuid } from "@quarvel/platform/uuid";
import { icsText } from "./icsText";
import type { CalendarEvent, CalendarOutcome } from "./types";

/** A browser hands over a file, which the customer's calendar takes in. */
export async function presentEventDialog(event: CalendarEvent): Promise<CalendarOutcome> {
  const bytes = new TextEncoder().encode(icsText(event, uuid()));
  await saveFile({
    name: "event.ics",
    mimeType: "text/calendar",
    base64: btoa(String.fromCodePoint(...bytes)),
  });
  return "saved";
}
