import { dayOf, HOUR_MS } from "../../frame/clock";
import { defineShare, type World } from "../../frame/world";
import { moveInstallation } from "../shop/installation";
import { addVisit, comingVisitsOf, type Visit } from "./visits";

export interface Slot extends Pick<Visit, "day" | "from" | "to"> {
  id: string;
}

const HOME_TIME_ZONE = "America/Chicago";
const DAYS_AHEAD = 21;
/** Days from today. */
const FULLY_BOOKED_DAY = 4;
const WINDOWS = [
  ["08:00", "10:00"],
  ["10:00", "12:00"],
  ["13:00", "15:00"],
  ["15:00", "17:00"],
] as const;

/** The ids of the slots that somebody else was quicker to book. */
const takenOf = defineShare((): string[] => []);

/** The moment at which a home's clock shows that day and time. */
export function instantOf(day: string, time: string): Date {
  const inUtc = Date.parse(`${day}T${time}Z`);
  const hourAtHome = new Date(`${day}T12:00Z`).toLocaleString("en-GB", {
    timeZone: HOME_TIME_ZONE,
    hour: "numeric",
  });
  return new Date(inUtc + (12 - Number(hourAtHome)) * HOUR_MS);
}

/** What can be booked from tomorrow on, the earliest first. */
export function freeSlotsOf(world: World): Slot[] {
  const days = Array.from({ length: DAYS_AHEAD }, (_, index) => index + 1)
    .filter((ahead) => ahead !== FULLY_BOOKED_DAY)
    .map((ahead) => dayOf(world, ahead));
  const booked = [...takenOf(world), ...comingVisitsOf(world).map(({ day, from }) => `${day}T${from}`)];
  return days
    .flatMap((day) => WINDOWS.map(([from, to]) => ({ id: `${day}T${from}`, day, from, to })))
    .filter(({ id }) => !booked.includes(id));
}

/** The slot, if it is still free. Tomorrow's last one always goes to somebody else at this very moment. */
export function claimSlot(world: World, id: string): Slot | undefined {
  if (id === `${dayOf(world, 1)}T15:00`) takenOf(world).push(id);
  return freeSlotsOf(world).find((slot) => slot.id === id);
}

/** A home has one technician's visit at a time: its pending one is moved, else a repair is ordered. */
export function bookVisit(world: World, ban: string, { day, from, to }: Slot): Visit {
  const pending = appointmentOf(world, ban);
  if (!pending) return addVisit(world, { ban, kind: "repair", day, from, to });
  if (pending.kind === "install") moveInstallation(world, ban, instantOf(day, to).getTime());
  return Object.assign(pending, { day, from, to });
}

export const appointmentOf = (world: World, ban: string): Visit | undefined =>
  comingVisitsOf(world).find((visit) => visit.ban === ban && visit.kind !== "buriedWire");
