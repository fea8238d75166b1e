import { UNTIL_RESUMED } from "@quarvel/features/home-network/names";
import { HOUR_MS, MINUTE_MS, SECOND_MS } from "../../frame/clock";
import type { World } from "../../frame/world";
import type { Controls, Home, Outage, Pausable, Position, StoredSet, Unit } from "./model";

const REBOOT_MS = 20 * SECOND_MS;

/** Of a device, a line's controls, a profile or a group. */
export function pause(world: World, thing: Pausable, minutes: number) {
  thing.pausedUntil =
    minutes === UNTIL_RESUMED ? Number.POSITIVE_INFINITY : world.now() + minutes * MINUTE_MS;
}

export function resume(thing: Pausable) {
  thing.pausedUntil = undefined;
}

export function setBlocked(thing: Controls, blocked: boolean) {
  thing.blocked = blocked;
  if (blocked) resume(thing);
}

export function reboot(world: World, unit: Unit) {
  unit.rebootingUntil = world.now() + REBOOT_MS;
}

type Members = Pick<StoredSet, "devices" | "mobilityDevices">;

/** The members leave the others of its kind (`profilesOf` or `groupsOf`): each is in one of them at most. */
export function setMembers(set: StoredSet, { devices, mobilityDevices }: Members, ofItsKind: StoredSet[]) {
  for (const other of ofItsKind) {
    other.devices = other.devices.filter((macId) => !devices.includes(macId));
    other.mobilityDevices = other.mobilityDevices.filter((ctn) => !mobilityDevices.includes(ctn));
  }
  Object.assign(set, { devices, mobilityDevices });
}

/** Degrees north and east of the home. */
const OUTAGE_CORNERS = [
  [0.009, -0.007],
  [0.011, 0.006],
  [0.001, 0.013],
  [-0.008, 0.007],
  [-0.006, -0.01],
] as const;

/** An outage that began a while ago, around a home or at it alone. */
export function outageAt(world: World, home: Position, extent: "area" | "point"): Outage {
  const thisHour = Math.floor(world.now() / HOUR_MS) * HOUR_MS;
  const corners = OUTAGE_CORNERS.map(([north, east]) => ({
    latitude: home.latitude + north,
    longitude: home.longitude + east,
  }));
  return {
    startedAt: thisHour - 80 * MINUTE_MS,
    expectedEndAt: thisHour + 5 * HOUR_MS,
    area: extent === "area" ? corners : [home],
  };
}

/**
 * Phones show each network name an address that they have made up, and call themselves alike. After a new name they come
 * back as strangers, whom no group, profile, pause or block knows.
 */
export function comeBackAsStrangers(world: World, { devices }: Home, names: string[]) {
  for (const device of devices)
    if (names.includes(device.name))
      Object.assign(device, {
        macId: device.macId.replace(":20:", ":4f:"),
        name: "Phone",
        firstSeenAt: world.now(),
        pausedUntil: undefined,
        blocked: false,
      });
}
