/*
 * Sends pauses and resumes of devices, lines and profiles, and keeps what was confirmed consistent
 * between a profile and its members. Each sender settles on a home, then hands `isAccepted` the
 * request together with a proof: where to find the thing, and how it looks once changed. A yes
 * resolves to true, a refusal to false, and a failure rejects. A profile needs more work after a
 * yes, because its pause also overrides what was confirmed earlier for single members.
 */
import { API_ROUTES } from "@quarvel/core/config";
import { dropConfirmed, keepConfirmed } from "@quarvel/core/sending";
import { getAppSelector } from "@quarvel/core/store";
import { TimeInMs } from "@quarvel/core/utils/pure";
import {
  getAccountInfo,
  pdProfilesSelector,
  readingOfHome,
  selectSelectedBan,
} from "@quarvel/features/home-network/household";
import {
  ConnectedDeviceStatus,
  type ConnectedDevices,
  type Profile,
  UNTIL_RESUMED,
} from "@quarvel/features/home-network/names";
import {
  deviceIn,
  isAccepted,
  isPauseMade,
  lineIn,
  profileIn,
  type Switch,
  thingInHome,
} from "./changeInHome";

/** Minutes, `UNTIL_RESUMED`, or nothing for a resume. */
export type PauseDuration = number | "";

/**
 * What a pause or a resume leaves behind, in a shape that can be spread over a device, a line or a
 * profile.
 */
export interface Standing {
  status: ConnectedDeviceStatus;
  pausedUntil?: number;
}

/**
 * A duration of 30 gives PAUSED with an end 30 minutes from now; `UNTIL_RESUMED` gives PAUSED
 * without an end; "" gives ACTIVE. `pausedUntil` is set even when undefined, so that spreading the
 * result wipes out the end of an earlier pause.
 */
export function standingAfter(duration: PauseDuration): Standing {
  if (duration === "") return { status: ConnectedDeviceStatus.ACTIVE, pausedUntil: undefined };
  const pausedUntil = duration === UNTIL_RESUMED ? undefined : Date.now() + duration * TimeInMs.MINUTE;
  return { status: ConnectedDeviceStatus.PAUSED, pausedUntil };
}

/**
 * Names the confirmed change. Sending and forgetting must build the same name, or `forgetPausesOf`
 * would drop nothing.
 */
const pauseOfDevice = (macId: string) => `pause of device ${macId}`;
const pauseOfLine = (ctn: string) => `pause of line ${ctn}`;
/**
 * Lines can belong to another account than the devices, so their changes are filed under this
 * home, also when they are forgotten.
 */
const homeOfLines = () => getAppSelector(selectSelectedBan) || getAccountInfo().wirelessAccountBan;

/** Once all members of a profile or a group are paused or resumed, what was confirmed of one of them is out of date. */
export function forgetPausesOf(ban: string, { devices = [], mobilityDevices = [] }: Partial<Profile> = {}) {
  for (const macId of devices) dropConfirmed(thingInHome(ban, pauseOfDevice(macId)));
  for (const ctn of mobilityDevices) dropConfirmed(thingInHome(homeOfLines(), pauseOfLine(ctn)));
}

/**
 * Members in any other state, such as blocked ones, keep it when their profile is paused.
 */
const ONLINE_OR_IN_DOWNTIME: string[] = [ConnectedDeviceStatus.ACTIVE, ConnectedDeviceStatus.SCHEDULED_PAUSE];

/** A home that still answers as before its profile's pause. */
function withPausedMembers(home: ConnectedDevices, id: string, standing: Standing): ConnectedDevices {
  // A home that does not list the profile yields no members, so its devices and lines stay as they
  // are.
  const { devices = [], mobilityDevices = [] } = profileIn(id)(home) ?? {};
  const members = [...devices, ...mobilityDevices];
  const latest = <Member extends { macId?: string; ctn?: string; status: string }>(member: Member): Member =>
    members.includes(member.macId ?? member.ctn ?? "") && ONLINE_OR_IN_DOWNTIME.includes(member.status)
      ? { ...member, ...standing }
      : member;
  return {
    ...home,
    devices: home.devices?.map(latest),
    mobilityDevices: home.mobilityDevices?.map(latest),
  };
}

/** A profile's pause is its members', too. What they do after its end only the back end knows. */
function keepPauseOfMembers(ban: string, id: string, duration: PauseDuration) {
  // What an earlier pause laid over the members goes first, also on a resume; otherwise they would
  // go on showing as paused.
  const thing = thingInHome(ban, `members of profile ${id}`);
  dropConfirmed(thing);
  if (duration === "") return;
  // Worked out once, so the end does not move each time it is laid over a home.
  const standing = standingAfter(duration);
  const isMade = isPauseMade(true, duration);
  void keepConfirmed<ConnectedDevices>({
    thing,
    reading: readingOfHome(ban),
    // Judged by the profile rather than by its members. Without the profile the result is
    // undefined, which says neither yes nor no.
    isMade(home) {
      const profile = profileIn(id)(home);
      return profile && isMade(profile);
    },
    lay: (home) => withPausedMembers(home, id, standing),
  });
}

/** Without the device's home, the one that is chosen. */
export function pauseDevice(
  data: Switch,
  macId: string,
  duration: PauseDuration = "",
  home = "",
): Promise<boolean> {
  // `||` and not `??`, because `home` defaults to an empty string, which has to fall through to
  // the chosen home.
  const ban = home || getAppSelector(selectSelectedBan) || getAccountInfo().internetAccountBan;
  return isAccepted(
    API_ROUTES.DOMIVO.pauseDevice,
    { data, id: macId, duration, ban, reset: false },
    {
      ban,
      thing: pauseOfDevice(macId),
      find: deviceIn(macId),
      isMade: isPauseMade(data === "true", duration),
      changed: { macId, ...standingAfter(duration) },
    },
  );
}

/**
 * Takes a real boolean where the other two senders take a `Switch`, and no home, since
 * `homeOfLines` decides that.
 */
export function pauseCellularDevice(
  pause: boolean,
  ctn: string,
  duration: PauseDuration = "",
): Promise<boolean> {
  const ban = homeOfLines();
  return isAccepted(
    API_ROUTES.DOMIVO.pauseCellularDevice,
    { data: pause, ctn, ban, duration, reset: false },
    {
      ban,
      thing: pauseOfLine(ctn),
      find: lineIn(ctn),
      isMade: isPauseMade(pause, duration),
      changed: { ctn, ...standingAfter(duration) },
    },
  );
}

/**
 * Wireless-only accounts have their own route. The home falls back to the account's, not to the
 * one chosen in the switcher as for a device.
 */
export async function advancedPauseProfile(
  data: Switch,
  id: string,
  duration: PauseDuration = "",
  home = "",
): Promise<boolean> {
  const { accountBan, isWirelessOnlyAccount } = getAccountInfo();
  const routes = isWirelessOnlyAccount ? API_ROUTES.WIRELESS_ONLY_PROFILE : API_ROUTES.ADVANCED_PROFILE;
  const ban = home || accountBan;
  const isDone = await isAccepted(
    routes.pauseProfile,
    { data, id, duration, ban },
    {
      ban,
      thing: `pause of profile ${id}`,
      find: profileIn(id),
      isMade: isPauseMade(data === "true", duration),
      changed: { id, ...standingAfter(duration) },
    },
  );
  // Reached only with an answer, since a failure rejects above. Single members' confirmed pauses
  // are forgotten before the profile's is laid over them, so that an older resume of one device
  // cannot contradict it. A profile missing from the store has no members to forget.
  if (isDone) {
    const profile = getAppSelector(pdProfilesSelector).find((one) => one.id === id);
    forgetPausesOf(ban, profile);
    keepPauseOfMembers(ban, id, duration);
  }
  return isDone;
}
