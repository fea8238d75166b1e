/*
 * Holds the visits of a world, seeded by the customer's user ID and empty for other users.
 * `addVisit` appends to the very list that `visitsOf` gives, so the visit is found again later.
 * Days and hours are zero-padded, which lets them be compared and sorted as text.
 */
import { dayOf } from "../../frame/clock";
import { defineShare, type World } from "../../frame/world";

/** A technician's or a wire crew's visit. Day and hours are those of the home: "2027-03-10", "13:00". */
export interface Visit {
  workOrderId: string;
  ban: string;
  kind: "install" | "repair" | "buriedWire";
  day: string;
  from: string;
  to: string;
  isCancelled?: boolean;
}

export const visitsOf = defineShare((world): Visit[] => {
  const day = (daysAhead: number) => dayOf(world, daysAhead);
  const booked: Record<string, Visit[]> = {
    jane: [
      { workOrderId: "WO7310452", ban: "318820417", kind: "repair", day: day(1), from: "13:00", to: "15:00" },
    ],
    ravi: [
      {
        workOrderId: "WO7310618",
        ban: "318845902",
        kind: "buriedWire",
        day: day(0),
        from: "08:00",
        to: "18:00",
      },
    ],
    otto: [
      { workOrderId: "WO7310733", ban: "318872609", kind: "repair", day: day(2), from: "08:00", to: "10:00" },
    ],
  };
  return booked[world.customer.userId] ?? [];
});

export function addVisit(world: World, visit: Omit<Visit, "workOrderId">): Visit {
  const visits = visitsOf(world);
  // The number comes from the list's length: after one seeded visit the next is WO7311001. Taking
  // entries out of the list would let a number come up twice.
  const booked = { workOrderId: `WO${7311000 + visits.length}`, ...visit };
  visits.push(booked);
  return booked;
}

/** Today's and later ones, the next first. */
export const comingVisitsOf = (world: World): Visit[] =>
  visitsOf(world)
    .filter(({ day, isCancelled }) => !isCancelled && day >= dayOf(world))
    .sort((one, other) => (one.day + one.from).localeCompare(other.day + other.from));
