import { withConfirmed } from "@quarvel/core/sending";
import type { ConnectedDevices } from "@quarvel/features/home-network/names";

/** The answers that list a home's devices, lines, profiles and groups. Each hears of a change in its own time. */
export const THING_LISTS = ["home", "groups", "cards"] as const;
export type ThingList = (typeof THING_LISTS)[number];

export interface HomeThing {
  macId?: string;
  ctn?: string;
  /** Of a profile or a group. */
  id?: string;
}

/** Another home may know the same device, and keeps its own settings for it. A line is the same everywhere. */
export const readingOfThing = (list: ThingList, ban: string, { macId, ctn, id }: HomeThing) =>
  ctn && !macId ? `${list}, line ${ctn}` : `${list} ${ban}, ${macId ?? id}`;

/** What came in a list, with all that was confirmed of it since. */
export const withConfirmedThings = <Thing extends HomeThing>(list: ThingList, ban: string, things: Thing[]) =>
  things.map((thing) => withConfirmed(readingOfThing(list, ban, thing), thing));

export const readingOfHome = (ban: string) => `home ${ban}`;

export function withConfirmedHome(ban: string, answer: ConnectedDevices): ConnectedDevices {
  const home = withConfirmed(readingOfHome(ban), answer);
  const latest = <Thing extends HomeThing>(things?: Thing[]) =>
    things && withConfirmedThings("home", ban, things);
  return {
    ...home,
    devices: latest(home.devices),
    mobilityDevices: latest(home.mobilityDevices),
    profiles: latest(home.profiles),
  };
}
