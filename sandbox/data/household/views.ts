/*
 * Turns homes, households and wireless lines into the records for devices, hardware, lines,
 * profiles and groups. Standing and online state come from the status functions, usage from
 * trafficIn over the last 24 hours, and the rest straight from the model. No result is kept here,
 * so a change in the model shows in the next answer.
 */
import { fileSizeText } from "@quarvel/core/utils/pure";
import {
  type CellularDevice,
  type DeviceGroup,
  DeviceGroups,
  type HardwareDevice,
  MobileDeviceConnectionType,
  type NetworkDevice,
  type Profile,
  type Told,
} from "@quarvel/features/home-network/names";
import { DAY_MS, dayOfMoment } from "../../frame/clock";
import type { Call } from "../../frame/routes";
import type { World } from "../../frame/world";
import { allLinesOf } from "../wireless/lines";
import { profilesOf } from "./households";
import type { Home, Household, StoredDevice } from "./model";
import { last24Hours } from "./periods";
import { PHONE_IP } from "./seeds/emptyHome";
import {
  accessPointOf,
  isDeviceOnline,
  isUnitOnline,
  standingOfDevice,
  standingOfLine,
  standingOfSet,
} from "./status";
import { bytesOf, trafficIn } from "./usage";

// The records that the app gets, worked out from the model at each request.

type Reader = World & Pick<Call, "language" | "headers">;

/** The back end knows a device by its address, and a line by its number. */
type DeviceRecord = Told<NetworkDevice> & Pick<NetworkDevice, "macId" | "name">;
type LineRecord = Told<CellularDevice> & Pick<CellularDevice, "ctn" | "name">;

/**
 * The comparison is strict: a device first seen exactly three days ago is no longer new.
 */
const NEW_FOR_MS = 3 * DAY_MS;
/**
 * Looked up by a line's device category, so a further category needs an entry here to get a type.
 */
const KINDS_OF_LINES = {
  phone: DeviceGroups.MOBILE,
  tablet: DeviceGroups.TABLET,
  watch: DeviceGroups.WEARABLE,
};

/**
 * Adds up bytes first and formats once, so the rounding of single texts can't build up in the
 * total.
 */
export const totalDailyUsage = (world: World, { devices }: Home) =>
  fileSizeText(bytesOf(trafficIn(devices, last24Hours(world))));

/**
 * The total and each device's share use the same period. Traffic is a sum of whole bytes per
 * device and hour, so the shares of a home with any traffic add up to 100, apart from
 * floating-point error. A device with 300 of 1200 bytes ranks 25.
 */
export function networkDevices(call: Reader, home: Home): DeviceRecord[] {
  const day = last24Hours(call);
  const total = bytesOf(trafficIn(home.devices, day));
  return home.devices.map((device) => {
    const bytes = bytesOf(trafficIn([device], day));
    return {
      ...standingOfDevice(call, home, device),
      ...connectionOf(call, home, device),
      macId: device.macId,
      name: device.name,
      type: device.type,
      isNew: call.now() - device.firstSeenAt < NEW_FOR_MS,
      isPriority: device.isPriority ?? false,
      canBePrioritized: !device.blocked,
      // Nobody is to lock themselves out.
      canBeBlocked: device.ip !== PHONE_IP,
      profileId: home.profiles.find(({ devices }) => devices.includes(device.macId))?.id,
      associatedCtn: device.associatedCtn,
      vpnProfileId: device.vpn?.profileId,
      vpnLocation: device.vpn?.location,
      dataUsage24h: fileSizeText(bytes),
      // Not rounded: the lists are sorted by it, and in a large home nearly every share is below one percent.
      dataUsageRank: total ? (bytes / total) * 100 : 0,
    };
  });
}

/**
 * A device without wifi data gets no SSID, channel or frequency. Signal strength is also held back
 * while the device is offline, although the model may still have it. A device that never left
 * counts as last connected now, with no formatted day. A frequency of "5GHz" goes out as "5".
 */
function connectionOf(call: Reader, home: Home, device: StoredDevice) {
  const { connectionType, ip, wifi, linkMbps, leftAt } = device;
  const online = isDeviceOnline(call, home, device);
  return {
    online,
    connectionType,
    ip,
    strength: online ? wifi?.strength : undefined,
    connectedToSsid: wifi && home.networks[wifi.network]?.ssid,
    connectionPoint: accessPointOf(home, device).name,
    channel: wifi?.channel,
    frequency: wifi && home.networks[wifi.network]?.frequency.replace("GHz", ""),
    linkSpeed: `${linkMbps} Mbps`,
    lastConnectedTime: leftAt ?? call.now(),
    lastTimeConnectedFormatted: leftAt === undefined ? undefined : dayText(call, leftAt),
  };
}

/**
 * Formatting in UTC keeps the day that dayOfMoment worked out: midnight UTC on the 3rd would print
 * as the 2nd in a zone west of Greenwich.
 */
const dayText = ({ headers, language }: Reader, moment: number) =>
  new Date(dayOfMoment({ headers }, moment)).toLocaleDateString(`${language}-US`, {
    dateStyle: "medium",
    timeZone: "UTC",
  });

/**
 * The gateway comes first. Units are told apart by object identity, so each one is either the
 * gateway or an extender.
 */
export const hardwareDevices = (world: World, home: Home): HardwareDevice[] =>
  [home.gateway, ...home.extenders].map((unit) => ({
    isRG: unit === home.gateway,
    isAirTiesExtender: unit !== home.gateway,
    serialNo: unit.serialNo,
    macId: unit.macId,
    name: unit.name,
    model: unit.model,
    online: isUnitOnline(world, home, unit),
  }));

/** The lines of all the customer's accounts. */
export const cellularDevices = (world: World): LineRecord[] =>
  allLinesOf(world).map(({ ctn, name, device }) => ({
    ...standingOfLine(world, ctn),
    ctn,
    name,
    type: KINDS_OF_LINES[device.category],
    connectionType: MobileDeviceConnectionType.CELLULAR,
    profileId: profilesOf(world).find(({ mobilityDevices }) => mobilityDevices.includes(ctn))?.id,
  }));

/**
 * The stored pausedUntil is cleared before the standing is spread, so only a value from
 * standingOfSet can reach the app.
 */
export const profiles = (world: World, household: Household): Profile[] =>
  household.profiles.map((profile) => ({
    ...profile,
    pausedUntil: undefined,
    ...standingOfSet(world, household, profile),
  }));

/**
 * Clears pausedUntil as profiles does, and adds the household's account number to each group.
 */
export const deviceGroups = (world: World, household: Household): DeviceGroup[] =>
  household.groups.map((group) => ({
    ...group,
    ban: household.ban,
    pausedUntil: undefined,
    ...standingOfSet(world, household, group),
  }));
