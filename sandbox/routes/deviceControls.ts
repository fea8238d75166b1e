/*
 * Switches single devices, phone lines and whole profiles of a household: pause, block, priority,
 * VPN, name and line. Most are GET requests that change state, with the wish in the query. Each
 * handler first finds a device, line or profile of the customer, then changes that stored object
 * in place. The three ways to pause all end in switchPause, but prepare resumedFrom differently
 * before it.
 */
import { API_EXPERIENCE, API_ROUTES } from "@quarvel/core/config/routes";
import type { DeviceVpn, PriorityAnswer } from "@quarvel/features/home-network/controls";
import { DeviceGroups, MAX_PRIORITY_LIMIT } from "@quarvel/features/home-network/names";
import { pause, resume, setBlocked } from "../data/household/changes";
import { controlsOfLine, homesOf, ownDevice, ownProfile } from "../data/household/households";
import type { Controls, Pausable } from "../data/household/model";
import { pausedGroupOf, pausedProfileOf } from "../data/household/status";
import { askedLine, own } from "../frame/guards";
import { type Call, defineRoutes, text } from "../frame/routes";

const { DOMIVO, ADVANCED_PROFILE, WIRELESS_ONLY_PROFILE } = API_ROUTES;
const get = (route: string) => `GET ${API_EXPERIENCE}${route}`;
const post = (route: string) => `POST ${API_EXPERIENCE}${route}`;

const ACCEPTED = text("OK");
const REFUSED = text("");

/**
 * Only the text "true" means on; a missing value counts as off.
 */
const isOn = (call: Call) => call.query.data === "true";
const deviceOf = (call: Call, field = "id") => ownDevice(call, call.query[field] ?? "");
const lineOf = (call: Call) => controlsOfLine(call, askedLine(call).ctn);

/**
 * Resuming needs no duration and works on a blocked thing too. Pausing is refused if the thing is
 * blocked or the minutes are missing, 0 or not a number.
 */
function switchPause(call: Call, thing: Pausable & { blocked?: boolean }) {
  const minutes = Number(call.query.duration);
  if (!isOn(call)) resume(thing);
  else if (thing.blocked || !minutes) return REFUSED;
  else pause(call, thing, minutes);
  return ACCEPTED;
}

/**
 * A member of a paused group cannot be switched back on alone. In a paused profile it can:
 * resumedFrom then notes that profile's id as the pause it is exempt from, and pausing the member
 * again clears the note.
 */
function switchMember(call: Call, member: Controls, id: string) {
  if (!isOn(call) && pausedGroupOf(call, id)) return REFUSED;
  member.resumedFrom = isOn(call) ? undefined : pausedProfileOf(call, id)?.id;
  return switchPause(call, member);
}

function switchBlock(call: Call, thing: Controls) {
  setBlocked(thing, isOn(call));
  return ACCEPTED;
}

/**
 * Clears the exemptions of all members before the profile itself is switched, so that none from an
 * earlier pause carries over into a new one.
 */
function pauseProfile(call: Call) {
  const profile = ownProfile(call, call.query.id ?? "");
  // Devices are matched by macId across all homes, phone lines by their number. An address that no
  // home lists is passed over.
  const members = [
    ...homesOf(call)
      .flatMap(({ devices }) => devices)
      .filter(({ macId }) => profile.devices.includes(macId)),
    ...profile.mobilityDevices.map((ctn) => controlsOfLine(call, ctn)),
  ];
  for (const member of members) member.resumedFrom = undefined;
  return switchPause(call, profile);
}

export default defineRoutes({
  [get(DOMIVO.pauseDevice)]: (call) => {
    const device = deviceOf(call);
    return switchMember(call, device, device.macId);
  },
  [get(DOMIVO.pauseCellularDevice)]: (call) => switchMember(call, lineOf(call), askedLine(call).ctn),
  [get(ADVANCED_PROFILE.pauseProfile)]: pauseProfile,
  [get(WIRELESS_ONLY_PROFILE.pauseProfile)]: pauseProfile,

  [get(DOMIVO.blockDevice)]: (call) => switchBlock(call, deviceOf(call)),
  [get(DOMIVO.blockMobilityDevice)]: (call) => switchBlock(call, lineOf(call)),

  [get(DOMIVO.prioritizeDevice)]: (call): PriorityAnswer => {
    const device = deviceOf(call);
    // Priority is limited per home, so the home that holds this very device object is needed.
    const { devices } = own(homesOf(call).find((home) => home.devices.includes(device)));
    // A function, because the list is counted before the change and read again after it.
    const prioritized = () => devices.filter(({ isPriority }) => isPriority).map(({ macId }) => macId);
    // At the limit nothing changes and no error is given; the client sees it from the device's
    // absence in the list.
    if (!isOn(call)) device.isPriority = false;
    else if (prioritized().length < MAX_PRIORITY_LIMIT) device.isPriority = true;
    return { prioritizedDevices: prioritized() };
  },

  [post(DOMIVO.enableVpn)]: (call): DeviceVpn => {
    const device = deviceOf(call, "macId");
    // Any action other than "enable" removes the VPN, and both fields of the answer are then
    // undefined.
    device.vpn =
      call.query.action === "enable" ? { profileId: "vpn-dallas", location: "Dallas, TX" } : undefined;
    return { vpnProfileId: device.vpn?.profileId, vpnLocation: device.vpn?.location };
  },

  [get(DOMIVO.updateDeviceNameAndType)]: (call) => {
    const device = deviceOf(call, "macAddress");
    device.name = call.query.name || device.name;
    // An unknown type keeps the present one, just as an empty name does above.
    device.type = Object.values(DeviceGroups).find((type) => type === call.query.deviceType) ?? device.type;
    return { name: device.name, deviceType: device.type };
  },

  /** A line belongs to one device at most. */
  [post(DOMIVO.associateMobilityDevice)]: (call) => {
    const device = deviceOf(call, "macId");
    const { ctn } = askedLine(call);
    // The line is first taken from whichever device has it, in every home. Only "group" then gives
    // it to this one; any other action leaves it unlinked.
    for (const other of homesOf(call).flatMap(({ devices }) => devices)) {
      if (other.associatedCtn === ctn) other.associatedCtn = undefined;
    }
    if (call.query.action === "group") device.associatedCtn = ctn;
    return { macId: device.macId, associatedCtn: device.associatedCtn };
  },
});
