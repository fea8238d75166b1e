/*
 * Derives what is never stored: the state of a home's service, whether units and devices answer,
 * and whether a device, line, profile or group is active, paused, blocked or suspended. Everything
 * is worked out from stored moments and the world's clock, so a pause or reboot ends by itself
 * without a write. Devices, lines and sets take different ways to gather their controls and
 * memberships, then meet in `standingOf`, which fixes the order of precedence. Being online and
 * being paused are separate questions here.
 */
import { parseMinuteOfDay } from "@quarvel/core/utils/pure";
import {
  type Schedule,
  ConnectedDeviceStatus as Status,
  type TimeZone,
  WEEKDAYS,
} from "@quarvel/features/home-network/names";
import { flagChoiceOf } from "../../frame/flagChoice";
import { accountOfLine, ownAccount } from "../../frame/guards";
import type { World } from "../../frame/world";
import type { Account } from "../customers";
import { lineOf } from "../wireless/lines";
import { controlsOfLine, groupsOf, householdsOf, isHome, profilesOf } from "./households";
import type {
  Controls,
  Home,
  Household,
  ServiceState,
  StoredDevice,
  StoredGroup,
  StoredProfile,
  Unit,
} from "./model";
import { wallClock } from "./timeZones";

/** A status and, of a pause that ends by itself, when. */
export interface Standing {
  status: Status;
  /**
   * Missing for a pause without an end and for a scheduled pause.
   */
  pausedUntil?: number;
}

/**
 * A cancelled account is treated the same as a suspended one.
 */
const isSuspended = ({ status }: Account) => status === "suspended" || status === "cancelled";

/**
 * The first match wins: a home awaiting installation or suspended does not report an outage. A
 * backup counts once its `readyAt` is reached and no trouble is noted; a line that is ready in 30
 * seconds leaves the state at "outage" until then.
 */
export function serviceStateOf(world: World, { ban, site, backup }: Home): ServiceState {
  const account = ownAccount(world.customer, ban);
  if (account.status === "awaitsInstallation") return "preInstall";
  if (isSuspended(account)) return "suspended";
  if (!site.outage) return "active";
  const isServing = backup.serving && backup.serving.readyAt <= world.now() && !backup.trouble;
  return isServing ? "onBackup" : "outage";
}

/** A fiber gateway has come, and its home can be set up. Fixed wireless works by itself. */
export const canBeSetUp = (
  { now }: World,
  { status, internet, startsAt = 0, awaitsTechnician }: Account,
): boolean =>
  status === "awaitsInstallation" && internet?.kind === "fiber" && !awaitsTechnician && now() >= startsAt;

/**
 * A missing moment counts as 0 and so as past. At the exact moment of `rebootingUntil` the reboot
 * is over.
 */
export const isRebooting = (world: World, unit: Unit) => (unit.rebootingUntil ?? 0) > world.now();

/** An extender answers only through its gateway. */
export function isUnitOnline(world: World, home: Home, unit: Unit): boolean {
  // A home on backup counts as connected; before installation, during a suspension or in an
  // uncovered outage no unit answers, whatever its own `online` says.
  if (!["active", "onBackup"].includes(serviceStateOf(world, home))) return false;
  return [home.gateway, unit].every((link) => link.online && !isRebooting(world, link));
}

/** The devices of an extender that was returned talk to the gateway. */
export const accessPointOf = ({ gateway, extenders }: Home, device: StoredDevice): Unit =>
  extenders.find(({ macId }) => macId === device.accessPoint) ?? gateway;

/**
 * A block or pause plays no part here: a paused device can still be online.
 */
export const isDeviceOnline = (world: World, home: Home, device: StoredDevice) =>
  device.leftAt === undefined && isUnitOnline(world, home, accessPointOf(home, device));

export function smartHomeStateOf(world: World, { smartHome }: Home): "notSetUp" | "settingUp" | "ready" {
  if (smartHome.readyAt === undefined) return "notSetUp";
  return smartHome.readyAt > world.now() ? "settingUp" : "ready";
}

/** A span that ends before it starts runs across midnight, and belongs to the day on which it starts. */
export function covers({ days, startTime, endTime }: Schedule, moment: number, zone: TimeZone): boolean {
  // Times that cannot be parsed cover nothing. The start minute is included and the end minute is
  // not. "9:30pm" to "6:30am" is 1290 to 390: on Tuesday at 1:00, minute 60 is before 390, so the
  // span counts if Monday is among the days. Equal times cover 24 hours from the start.
  const [start, end] = [parseMinuteOfDay(startTime), parseMinuteOfDay(endTime)];
  if (start === undefined || end === undefined) return false;
  const { weekday, minute } = wallClock(moment, zone);
  const today = WEEKDAYS.indexOf(weekday);
  // On the first weekday of the list, yesterday is index -1, which `at` reads as the last one, so
  // the week wraps round.
  const startedOn = (daysAgo: number) => days.some((day) => day === WEEKDAYS.at(today - daysAgo));
  if (start < end) return startedOn(0) && minute >= start && minute < end;
  return (startedOn(0) && minute >= start) || (startedOn(1) && minute < end);
}

type ProfileOrGroup = StoredProfile | StoredGroup;
type Membership = { set: ProfileOrGroup; household: Household };

/** A profile's downtimes hold only where its customer sees them: nobody could end the others. */
function schedulesOf({ browser }: World, { set, household }: Membership): Schedule[] {
  const downtimes = set.downtimes.filter(({ enabled }) => enabled);
  // Profiles are recognised by identity, so `set` must be the stored object and not a copy. Groups
  // are not found here and use their enabled downtimes whatever the flag.
  const profile = household.profiles.find((one) => one === set);
  if (!profile) return downtimes;
  // In a home the legacy choice uses the profile's single `schedule`, or an empty list if there is
  // none; in a wireless household it uses the downtimes.
  const legacy = isHome(household) ? [profile.schedule ?? []].flat() : downtimes;
  return { newest: [], new: downtimes, legacy }[flagChoiceOf(browser).set];
}

function isInDowntime(world: World, membership: Membership): boolean {
  const { set, household } = membership;
  // Groups have no `timezoneObject`, so the household's zone takes its place.
  const { timezoneObject = household.timeZone }: Partial<StoredProfile> = set;
  return schedulesOf(world, membership).some((one) => covers(one, world.now(), timezoneObject));
}

/**
 * Suspension outranks a block, a block outranks a pause, and a pause outranks a downtime.
 */
function standingOf(world: World, account: Account, own: Controls, memberships: Membership[]): Standing {
  if (isSuspended(account)) return { status: Status.SUSPENDED };
  if (own.blocked) return { status: Status.BLOCKED };
  // A member brought back alone ignores the pause of that one profile. Its other sets still count,
  // and so do the downtimes of the same profile.
  const pauses = memberships.map(({ set }) => (set.id === own.resumedFrom ? 0 : (set.pausedUntil ?? 0)));
  // The latest end wins: with an own pause until 3 pm and a group's until 4 pm, the answer is 4
  // pm. Missing pauses count as 0, which is always past.
  const pausedUntil = Math.max(own.pausedUntil ?? 0, ...pauses);
  if (pausedUntil === Number.POSITIVE_INFINITY) return { status: Status.PAUSED };
  if (pausedUntil > world.now()) return { status: Status.PAUSED, pausedUntil };
  const isDown = memberships.some((membership) => isInDowntime(world, membership));
  return { status: isDown ? Status.SCHEDULED_PAUSE : Status.ACTIVE };
}

/**
 * Each set stays paired with its household, which supplies the time zone and tells `schedulesOf`
 * whether it is a home.
 */
const membershipsIn = (household: Household, holds: (set: ProfileOrGroup) => boolean): Membership[] =>
  [...household.profiles, ...household.groups].filter(holds).map((set) => ({ set, household }));

/**
 * The device is passed as its own controls, since `StoredDevice` extends `Controls`.
 */
export function standingOfDevice(world: World, home: Home, device: StoredDevice): Standing {
  const memberships = membershipsIn(home, ({ devices }) => devices.includes(device.macId));
  return standingOf(world, ownAccount(world.customer, home.ban), device, memberships);
}

export function standingOfLine(world: World, ctn: string): Standing {
  if (lineOf(world, ctn).isSuspendedByChoice) return { status: Status.SUSPENDED };
  // A line may belong to sets of several households, so all are searched, whereas a device is
  // looked up in its own home.
  const memberships = householdsOf(world).flatMap((household) =>
    membershipsIn(household, ({ mobilityDevices }) => mobilityDevices.includes(ctn)),
  );
  return standingOf(world, accountOfLine(world.customer, ctn), controlsOfLine(world, ctn), memberships);
}

/**
 * `id` may be a MAC address or a line's number, as both lists are searched. An endless pause
 * passes the comparison too, since `Infinity` exceeds any moment.
 */
const pausedAmong = (world: World, sets: ProfileOrGroup[], id: string) =>
  sets.find(
    ({ devices, mobilityDevices, pausedUntil = 0 }) =>
      pausedUntil > world.now() && [...devices, ...mobilityDevices].includes(id),
  );

/** The paused group of a device or a line: while it lasts, no resume of the member has an effect. */
export const pausedGroupOf = (world: World, id: string) => pausedAmong(world, groupsOf(world), id);

/** From a paused profile a member can be brought back alone. */
export const pausedProfileOf = (world: World, id: string) => pausedAmong(world, profilesOf(world), id);

/**
 * With empty controls, just the set's own pause and downtimes and the account's suspension count,
 * so a set is never reported as blocked.
 */
export const standingOfSet = (world: World, household: Household, set: ProfileOrGroup): Standing =>
  standingOf(world, ownAccount(world.customer, household.ban), {}, [{ set, household }]);
