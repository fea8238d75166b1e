/*
 * Builds the answer behind the device group screens: the groups, the devices that can go into
 * them, the labels and whether the gateway is online. groupsAnswer settles on one household first
 * and derives the rest from it, so a household that is not a home brings no network devices and no
 * offline state. Network devices come first in the list, and the cellular lines of the call follow
 * them.
 */
import {
  ActionLabels,
  type DeviceGroupsAnswer,
  type GroupDevice,
} from "@quarvel/features/device-groups/names";
import { RouterStatus, type Told } from "@quarvel/features/home-network/names";
import { speaking } from "../../frame/language";
import type { Call } from "../../frame/routes";
import { homesOf, householdOf, isHome } from "../household/households";
import type { Home, Household } from "../household/model";
import { last24Hours } from "../household/periods";
import { isUnitOnline } from "../household/status";
import { TIME_ZONES } from "../household/timeZones";
import { bytesOf, trafficIn } from "../household/usage";
import { cellularDevices, deviceGroups, networkDevices } from "../household/views";
import { devicePictureUrl } from "../shop/catalogue/devices";
import { lineOf } from "../wireless/lines";
import { groupLabels } from "./labels";

/** The groups of a wireless account are those of the customer's first home, if there is one. */
export function askedHousehold(call: Call): Household {
  // A home passes through as it is. For another household the first of homesOf is taken, and with
  // an empty list the household itself comes back, so the result is never undefined but may still
  // not be a home.
  const household = householdOf(call, call.account);
  return isHome(household) ? household : (homesOf(call)[0] ?? household);
}

/** What the three cards show, and what every change answers. */
export function groupsAnswer(call: Call, household = askedHousehold(call)) {
  const home = isHome(household) ? household : undefined;
  const groups = deviceGroups(call, household);
  // Looked up by id to get the zone as told in the call's language. An id missing from that list
  // falls back to the household's own timeZone.
  const zone = TIME_ZONES[call.language].find(({ id }) => id === household.timeZone.id);
  // Without a home this is undefined, which counts as online below.
  const isOffline = home && !isUnitOnline(call, home, home.gateway);
  return {
    ban: household.ban,
    manageDeviceGroups: {
      deviceGroups: groups.map((group) => ({ ...group, timezoneObject: zone ?? household.timeZone })),
    },
    devices: { devices: [...(home ? devicesOf(call, home) : []), ...linesOf(call)] },
    labels: groupLabels(call, home),
    rgStatus: isOffline ? RouterStatus.OFFLINE : RouterStatus.ONLINE,
    cta: {
      isVisible: groups.length > 0,
      label: speaking(call)("Manage device groups", "Administrar grupos"),
      action: ActionLabels.MANAGE_DEVICE_GROUP_ACTION,
    },
  } satisfies DeviceGroupsAnswer;
}

/** The busiest first. */
function devicesOf(call: Call, home: Home): Told<GroupDevice>[] {
  const day = last24Hours(call);
  // One count per device, in the order of home.devices. The map below reads them by index, so
  // networkDevices has to keep that order, and the sort has to come after the map.
  const bytes = home.devices.map((device) => bytesOf(trafficIn([device], day)));
  const totalUsage24hRaw = bytes.reduce((sum, one) => sum + one, 0);
  return networkDevices(call, home)
    .map(({ macId, ...device }, index) => ({
      ...device,
      id: macId,
      deviceDetails: {
        dataUsage24h: device.dataUsage24h,
        dataUsage24hRaw: bytes[index] ?? 0,
        totalUsage24hRaw,
      },
    }))
    .sort((one, other) => other.deviceDetails.dataUsage24hRaw - one.deviceDetails.dataUsage24hRaw);
}

/**
 * The ctn is taken out and comes back as id, as macId does above, so both kinds of device are
 * identified by the same field.
 */
const linesOf = (call: Call): Told<GroupDevice>[] =>
  cellularDevices(call).map(({ ctn, ...line }) => ({
    ...line,
    id: ctn,
    imageUrl: devicePictureUrl(call, lineOf(call, ctn).device),
  }));
