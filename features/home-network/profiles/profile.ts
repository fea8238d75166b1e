/*
 * Works out who belongs to a profile, who may join it, and what a home looks like once a profile
 * is saved or deleted. Members are held as two lists of ids, macId for network devices and ctn for
 * lines, and memberIds joins them for counting and look-ups. A device's profileId mirrors those
 * lists, and withProfile keeps the two in step. The functions return new objects and leave those
 * they are given as they were.
 */
import {
  type ConnectedDevices,
  type Device,
  type Downtime,
  isConnectedDevice,
  MAX_DEVICE_NAME_LENGTH,
  MAX_DEVICES_PER_PROFILE_ALLOWED,
  type Profile,
  ConnectedDeviceStatus as Status,
} from "@quarvel/features/home-network/names";

export type Members = Required<Pick<Profile, "devices" | "mobilityDevices">>;

export const idOf = (device: Device) => (isConnectedDevice(device) ? device.macId : device.ctn);

/**
 * An absent list and one that came as null both become empty, so callers can count and search
 * without a check.
 */
export const membersOf = (profile?: Partial<Members>): Members => ({
  devices: profile?.devices ?? [],
  mobilityDevices: profile?.mobilityDevices ?? [],
});

/**
 * The result is a new array, so isUnchanged may sort it in place without reordering the stored
 * lists.
 */
export const memberIds = (profile?: Partial<Members>) => Object.values(membersOf(profile)).flat();

/** A home in which a profile is as it was saved: its members have left the others. */
export function withProfile(
  home: ConnectedDevices,
  saved: Partial<Profile> & Pick<Profile, "id">,
): ConnectedDevices {
  const { id } = saved;
  const listed = home.profiles ?? [];
  // A partial save such as an id with a name keeps the listed fields. Where the id is not listed
  // yet, the saved fields are all there is.
  const profile = { ...listed.find((one) => one.id === id), ...saved } as Profile;
  const members = memberIds(profile);
  const without = (ids?: string[]) => ids?.filter((member) => !members.includes(member));
  const profiles = listed.map((one) =>
    one.id === id
      ? profile
      : { ...one, devices: without(one.devices), mobilityDevices: without(one.mobilityDevices) },
  );
  function inProfile<Item extends { macId?: string; ctn?: string; profileId?: string }>(device: Item): Item {
    // The lists decide. A member gets this id, a device that still points here without being
    // listed is freed, and others keep what they had.
    if (members.includes(device.macId ?? device.ctn ?? "")) return { ...device, profileId: id };
    return device.profileId === id ? { ...device, profileId: undefined } : device;
  }
  return {
    ...home,
    devices: home.devices?.map(inProfile),
    mobilityDevices: home.mobilityDevices?.map(inProfile),
    profiles: profiles.includes(profile) ? profiles : [profile, ...profiles],
  };
}

export function withoutProfile(home: ConnectedDevices, id: string): ConnectedDevices {
  // Emptying the profile first is what frees its devices; filtering alone would leave their
  // profileId pointing at nothing.
  const left = withProfile(home, { id, devices: [], mobilityDevices: [] });
  return { ...left, profiles: left.profiles?.filter((profile) => profile.id !== id) };
}

export const isFull = (profile: Partial<Members>) =>
  memberIds(profile).length >= MAX_DEVICES_PER_PROFILE_ALLOWED;

export const getSelectedDevices = (devices: Device[], ids: string[]) =>
  devices.filter((device) => ids.includes(idOf(device)));

const listOf = (device: Device) => (isConnectedDevice(device) ? "devices" : "mobilityDevices");

export function withMember(members: Members, device: Device): Members {
  const list = listOf(device);
  // The Set keeps an id from being listed twice when the device is a member already.
  return { ...members, [list]: [...new Set([...members[list], idOf(device)])] };
}

/** The members with this device, or without it if it is among them. */
export function toggleMember(members: Members, device: Device): Members {
  const list = listOf(device);
  const id = idOf(device);
  if (!members[list].includes(id)) return withMember(members, device);
  return { ...members, [list]: members[list].filter((member) => member !== id) };
}

export const isPaused = ({ status }: Pick<Profile, "status">) =>
  status === Status.PAUSED || status === Status.SCHEDULED_PAUSE;

export type Refusal = "full" | "paused" | "blocked" | "suspended" | "unknown";

/** Why a device may not join the chosen ones. Leaving is always allowed. */
export function refusalToJoin(device: Device, chosen: Members, profile?: Profile): Refusal | undefined {
  // This has to come first: a member can then leave an overfull profile, or leave while it is
  // blocked, without meeting the checks below.
  if (memberIds(chosen).includes(idOf(device))) return undefined;
  if (isFull(chosen)) return "full";
  // What was taken out by mistake can be put back.
  if (device.status === Status.ACTIVE || memberIds(profile).includes(idOf(device))) return undefined;
  if (isPaused(device)) return "paused";
  if (device.status === Status.BLOCKED) return "blocked";
  return device.status === Status.SUSPENDED ? "suspended" : "unknown";
}

export type NameProblem = "missing" | "tooLong" | "taken";

export function nameProblem(typed: string, others: Profile[]): NameProblem | undefined {
  const name = typed.trim();
  if (!name) return "missing";
  // Spreading counts code points, so an emoji made of two UTF-16 units counts as one character.
  if ([...name].length > MAX_DEVICE_NAME_LENGTH) return "tooLong";
  const isSame = (other = "") => other.toLocaleLowerCase().localeCompare(name.toLocaleLowerCase()) === 0;
  return others.some((other) => isSame(other.name)) ? "taken" : undefined;
}

/** What a typed name changes in a profile; an empty one keeps the old. */
export function typedName(profile: Profile, typed: string): Pick<Profile, "name" | "initial"> {
  const name = typed.trim() || profile.name || "";
  // Destructuring takes the first code point. An empty name yields none, and the old initial
  // stays.
  const [initial = profile.initial] = name;
  return { name, initial };
}

/**
 * Sorting both sides makes the order of choosing irrelevant: b then a equals a then b.
 */
export const isUnchanged = (profile: Profile, typed: string, chosen: Members) =>
  typed.trim() === profile.name && memberIds(chosen).sort().join() === memberIds(profile).sort().join();

/** The schedule of the older editor is one more downtime. */
export const downtimesOf = ({ downtimes, schedule }: Profile): Downtime[] => [
  ...(downtimes ?? []),
  ...(schedule ? [{ ...schedule, name: "", enabled: true }] : []),
];
