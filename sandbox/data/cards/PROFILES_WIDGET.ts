/*
 * Collects what a customer can pause at home: profiles first, then single network devices, then
 * phone lines. Three builders turn each kind into the same item shape, told apart by pauseType,
 * and the card filters, limits and joins them. Without a profile that can be paused the list stays
 * empty, and the invitation to create one is what remains.
 */
import { ConnectedDeviceStatus, PauseType } from "@quarvel/features/home-network/names";
import type { PauseItem, PauseWidgetData } from "@quarvel/features/home-network/pause-widget";
import { speaking } from "../../frame/language";
import type { Card } from "../../frame/pages";
import type { Call } from "../../frame/routes";
import { shownNumber } from "../device-hub/view";
import { homesOf, householdOf, isHome, profilesOf } from "../household/households";
import type { Household } from "../household/model";
import { pausedGroupOf, serviceStateOf, standingOfLine } from "../household/status";
import { networkDevices, profiles } from "../household/views";
import { linkClick } from "../services/reports";
import { devicePictureUrl } from "../shop/catalogue/devices";
import { allLinesOf, lineState } from "../wireless/lines";

const HOME = "/myquarvelapp/virtual/home";
const SUPPORT = "/myquarvelapp/virtual/support";
/**
 * Limits devices and lines separately, so up to six single items can follow the profiles. Profiles
 * themselves are not limited.
 */
const MOST_OF_A_KIND = 3;

/**
 * One report shared by the items of all three kinds.
 */
const analytics = { linkClick: linkClick("Pause", `${SUPPORT}/pausedurationprofile/modal`) };

/**
 * Items that are already paused pass, which keeps them in the widget to be resumed.
 */
const canPause = ({ status }: PauseItem) =>
  status !== ConnectedDeviceStatus.BLOCKED && status !== ConnectedDeviceStatus.SUSPENDED;

/**
 * The status and the end of a pause come ready from the profiles view; only the device count and
 * the initials are worked out here.
 */
function profileItems(call: Call, household: Household): PauseItem[] {
  const say = speaking(call);
  return profiles(call, household).map(
    ({ id, name, initial, status, pausedUntil, devices = [], mobilityDevices = [] }) => {
      // Network devices and phone lines count together: 2 and 1 read "3 devices". A missing list
      // counts as empty.
      const count = devices.length + mobilityDevices.length;
      const includedDevices =
        count === 1 ? say("1 device", "1 dispositivo") : say(`${count} devices`, `${count} dispositivos`);
      const initials = initial.toUpperCase();
      return {
        pauseType: PauseType.PROFILE,
        id,
        ban: household.ban,
        name,
        initials,
        status,
        pausedUntil,
        includedDevices,
        analytics,
      };
    },
  );
}

/** Those that no profile holds, the busiest first. Never the phone in hand. */
function deviceItems(call: Call, household: Household): PauseItem[] {
  // Only a home has network devices to list. A household without one still has its profiles and
  // lines.
  if (!isHome(household)) return [];
  // The weight is looked up in the household by macId, and a device not found there weighs 0 and
  // sorts last.
  const weightOf = (macId: string) =>
    household.devices.find((device) => device.macId === macId)?.usageWeight ?? 0;
  // filter returns a new array, so the sort leaves the list from networkDevices in its order.
  // Weights 2, 5 and 0 come out as 5, 2, 0.
  return networkDevices(call, household)
    .filter(({ profileId, online, canBeBlocked }) => !profileId && online && canBeBlocked)
    .sort((one, other) => weightOf(other.macId) - weightOf(one.macId))
    .map(({ macId, name, type, status, pausedUntil, connectionType }) => {
      // Anything that is not "wired" is shown as Wi-Fi.
      const includedDevices = connectionType === "wired" ? "Ethernet" : "Wi-Fi";
      return {
        pauseType: PauseType.DEVICE,
        macId,
        ban: household.ban,
        name,
        type,
        status,
        pausedUntil,
        includedDevices,
        analytics,
      };
    });
}

/** Never the phone in hand. */
const lineItems = (call: Call): PauseItem[] =>
  allLinesOf(call)
    .filter((line) => line.ctn !== call.customer.ctn && lineState(call, line) === "active")
    .filter(({ ctn }) => !profilesOf(call).some(({ mobilityDevices }) => mobilityDevices.includes(ctn)))
    .map((line) => ({
      ...standingOfLine(call, line.ctn),
      pauseType: PauseType.CELLULAR,
      ctn: line.ctn,
      ban: line.ban,
      name: line.name,
      imageUrl: devicePictureUrl(call, line.device),
      includedDevices: shownNumber(line),
      analytics,
    }));

/** Of the customer's first home. Whoever has no profile yet is invited to make one. */
const card: Card = (call) => {
  const say = speaking(call);
  const [home] = homesOf(call);
  // Without a home, the household of the current account stands in, so that profiles made of phone
  // lines alone still work.
  const household = home ?? householdOf(call, call.account);
  // A home must have service that is neither waiting for installation nor suspended. Without a
  // home, one line or one profile is enough.
  const isServed = home
    ? !["preInstall", "suspended"].includes(serviceStateOf(call, home))
    : lineItems(call).length > 0 || household.profiles.length > 0;
  if (!isServed) return undefined;

  // A device is known by its macId and a line by its ctn. Whatever belongs to a paused group is
  // not listed singly.
  const isFree = ({ macId, ctn }: PauseItem) => !pausedGroupOf(call, macId ?? ctn ?? "");
  // Both filters run before the cut, so items that drop out take no place: with the first of five
  // lines blocked, the second to fourth are shown.
  const some = (items: PauseItem[]) => items.filter(canPause).filter(isFree).slice(0, MOST_OF_A_KIND);
  // Profiles skip the group check and the limit.
  const ofProfiles = profileItems(call, household).filter(canPause);
  // The zeroState goes along in every case, also when there are items.
  const data: PauseWidgetData = {
    title: say("Pause the internet", "Pausa el internet"),
    items:
      ofProfiles.length > 0
        ? [...ofProfiles, ...some(deviceItems(call, household)), ...some(lineItems(call))]
        : [],
    manageDevices: {
      type: "manageDevices",
      label: say("Manage devices", "Administrar dispositivos"),
      linkClick: linkClick("Manage devices", "/myquarvelapp/virtual/devices/internet"),
    },
    zeroState: {
      title: say("Take a break, together", "Un descanso para todos"),
      description: say(
        "Put devices into a profile and pause them all with one tap.",
        "Reúne dispositivos en un perfil y páusalos todos con un toque.",
      ),
      action: {
        type: "addProfile",
        ban: household.ban,
        label: say("Create a profile", "Crear un perfil"),
        linkClick: linkClick("Create a profile", `${SUPPORT}/createprofile/modal`),
      },
    },
    analytics: {
      profilePause: linkClick("Pause", HOME),
      profileResume: linkClick("Resume", HOME),
      deviceResume: linkClick("Resume", HOME),
      wirelessDeviceResume: linkClick("Resume", HOME),
      profileDetailsClick: linkClick("Profile details", `${SUPPORT}/profilesummary`),
      deviceDetails: linkClick(
        "Device details",
        "/myquarvelapp/virtual/rnsupportinternet/connecteddevicedetails",
      ),
      wirelessDetails: linkClick("Device details", "/myquarvelapp/virtual/wireless/devicedetails"),
    },
  };
  return { data };
};

export default card;
