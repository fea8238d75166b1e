/*
 * Fills an empty home with three extenders and 250 devices, then hands out priority, profiles,
 * groups, pauses, blocks and departures up to the imported limits. One running index cycles
 * through kinds, links and access points, so the mix is the same on each run. The roles are dealt
 * from one shrinking list, so their order matters.
 */
import {
  ExtenderModel,
  DeviceGroups as Kind,
  MAX_BLOCK_DEVICES_LIMIT,
  MAX_DEVICES_PER_PROFILE_ALLOWED,
  MAX_PAUSED_DEVICES_LIMIT,
  MAX_PRIORITY_LIMIT,
} from "@quarvel/features/home-network/names";
import { DAY_MS } from "../../../frame/clock";
import type { World } from "../../../frame/world";
import type { Home } from "../model";
import {
  addDevice,
  addExtender,
  addGroup,
  addProfile,
  FAIR_SIGNAL,
  ON_WIRE,
  PHONE_IP,
  pastSpeedTests,
  WEAK_SIGNAL,
} from "./emptyHome";

const DEVICE_COUNT = 250;
const KINDS = [
  ["Laptop", Kind.COMPUTER, 160],
  ["Phone", Kind.MOBILE, 90],
  ["TV", Kind.TV, 260],
  ["Light", Kind.SMARTDEVICE, 0.3],
  ["Speaker", Kind.ENTERTAINMENT, 20],
  ["Camera", Kind.CAMERA, 70],
  ["Tablet", Kind.TABLET, 60],
  ["Sensor", Kind.SMART, 0.2],
  ["Console", Kind.GAME, 190],
] as const;
const KINDS_WITH_A_SOCKET = new Set<string>([Kind.COMPUTER, Kind.TV, Kind.GAME]);
const LINKS = [{}, FAIR_SIGNAL, {}, ON_WIRE, WEAK_SIGNAL];

/** Ines's guest house, where every limit is reached. */
export function furnishCrowdedHome(world: World, home: Home) {
  for (const place of ["First floor", "Second floor", "Garden"]) {
    addExtender(home, `${place} extender`, ExtenderModel.EXTENDER_4981);
  }
  const units = [home.gateway, ...home.extenders];
  const phone = addDevice(home, `${world.customer.firstName}'s phone`, Kind.MOBILE, 260, { ip: PHONE_IP });
  for (let index = 0; home.devices.length < DEVICE_COUNT; index++) {
    const [name, type, weight] = KINDS[index % KINDS.length] ?? KINDS[0];
    const link = LINKS[index % LINKS.length];
    // Index 8 is a console with the wired link and keeps it; index 3 is a light with the same link
    // and falls back to the strong wireless default of `addDevice`. The comparison is by identity,
    // so `LINKS` must hold `ON_WIRE` itself.
    addDevice(home, `${name} ${Math.floor(index / KINDS.length) + 1}`, type, weight, {
      ...(link !== ON_WIRE || KINDS_WITH_A_SOCKET.has(type) ? link : {}),
      accessPoint: (units[index % units.length] ?? home.gateway).macId,
    });
  }

  const left = home.devices.slice(1);
  // `splice` removes what it returns, so no device is dealt two roles. The phone at index 0 is
  // left out and stays unrestricted. A list that runs short gives fewer devices without an error.
  const take = (count: number) => left.splice(0, count);
  for (const device of take(MAX_PRIORITY_LIMIT)) device.isPriority = true;
  addProfile(home, "Guests", take(MAX_DEVICES_PER_PROFILE_ALLOWED));
  for (const name of ["Family", "Office", "Staff", "Studio", "Workshop"]) addProfile(home, name, take(4));
  for (const name of ["Lobby", "Kitchen", "Garden", "Attic", "Cellar", "Terrace"])
    addGroup(home, name, take(6));
  for (const device of take(MAX_PAUSED_DEVICES_LIMIT)) device.pausedUntil = Number.POSITIVE_INFINITY;
  for (const device of take(MAX_BLOCK_DEVICES_LIMIT)) device.blocked = true;
  for (const [index, device] of take(24).entries()) device.leftAt = world.now() - (index + 1) * DAY_MS;
  home.speedTests = pastSpeedTests(world, home, phone);
}
