/*
 * Turns the shared device-groups answer into a home card whose single list holds the groups first
 * and a few devices after them.
 */
import type { HomeDevicesCardData } from "@quarvel/features/device-groups/cards";
import { DEVICE_GROUP_TYPE } from "@quarvel/features/home-network/names";
import type { Call } from "../../frame/routes";
import { groupsAnswer } from "../device-groups/answer";

/**
 * An upper limit: with two devices, slice gives both. Nothing is sorted here, so the order of
 * groupsAnswer decides which ones appear.
 */
const BUSIEST_DEVICES = 3;

export default function card(call: Call): HomeDevicesCardData | undefined {
  const { ban, labels, cta, manageDeviceGroups, devices } = groupsAnswer(call);
  // Without devices there is no card, even if groups exist.
  if (devices.devices.length === 0) return undefined;
  // The tag tells a group from a device once both share homeDevices.
  const groups = manageDeviceGroups.deviceGroups.map(
    (group) => ({ ...group, type: DEVICE_GROUP_TYPE }) as const,
  );
  return {
    ban,
    labels,
    // The management screen is also where the first group is made.
    cta: { ...cta, isVisible: true },
    homeDevices: [...groups, ...devices.devices.slice(0, BUSIEST_DEVICES)],
  };
}
