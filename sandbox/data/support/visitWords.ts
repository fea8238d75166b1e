/*
 * Turns a visit's day, hours and address into the words, calendar entry and link that pages show.
 * Days and hours stay plain strings of the home's clock, and only the calendar entry converts them
 * to instants, through `instantOf`.
 */
import { capitalize } from "@quarvel/core/utils/pure";
import { dayOf } from "../../frame/clock";
import { ownAccount } from "../../frame/guards";
import type { Call } from "../../frame/routes";
import { instantOf } from "./slots";
import type { Visit } from "./visits";

type When = Pick<Visit, "day" | "from" | "to">;

export const CARE_NUMBER = "800-555-0142";

/** "Wednesday, March 10" */
export function dayText({ language }: Pick<Call, "language">, day: string): string {
  // A date without a time is parsed as midnight UTC, so it must be formatted in UTC too: in
  // Chicago, "2027-03-10" would read March 9.
  const words = new Date(day).toLocaleDateString(`${language}-US`, {
    weekday: "long",
    month: "long",
    day: "numeric",
    timeZone: "UTC",
  });
  return capitalize(words);
}

const clock = (time: string) => {
  // "13:00" gives 13, then "1 PM"; "00:00" gives "12 AM". Minutes are dropped.
  const hour = Number.parseInt(time, 10);
  return `${hour % 12 || 12} ${hour < 12 ? "AM" : "PM"}`;
};

/** "1 PM – 3 PM" */
export const windowText = ({ from, to }: Pick<Visit, "from" | "to">) => `${clock(from)} – ${clock(to)}`;

export function addressText(call: Call, ban: string): string {
  // An account without internet has no address here and yields an empty text.
  const address = ownAccount(call.customer, ban).internet?.address;
  return address ? `${address.street}, ${address.city}, ${address.state} ${address.zip}` : "";
}

export const isToday = (call: Call, { day }: When) => day === dayOf(call);

export const calendarEventOf = (call: Call, visit: Visit, title: string, notes: string) => ({
  title,
  notes,
  startDate: instantOf(visit.day, visit.from).toISOString(),
  endDate: instantOf(visit.day, visit.to).toISOString(),
  location: addressText(call, visit.ban),
});

/** The link that opens a visit in the app. */
export const linkToVisit = ({ kind, ban }: Visit) => ({
  url: kind === "buriedWire" ? "native://buriedWireVisit" : "native://technicianAppointment",
  pageParams: { ban },
});
