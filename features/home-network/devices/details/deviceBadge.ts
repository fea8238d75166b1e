/*
 * Chooses the text, colours and icon of the badge on a device's details. The first check that
 * matches wins, so an offline device says so whatever its status or wire.
 */
import { type DeviceLabels, formatPauseUntilLabel } from "@quarvel/features/home-network/cards";
import {
  ConnectedDeviceStatus,
  ConnectionTypes,
  type NetworkDevice,
} from "@quarvel/features/home-network/names";

/**
 * The exact literals let the header use iconColor as a key into the theme's colours.
 */
const NEUTRAL = { type: "badgeSecondaryNeutral", iconColor: "iconNeutral" } as const;
const FINE = { type: "badgeSecondarySuccess", iconColor: "iconSuccess" } as const;
const URGENT = { type: "badgeSecondaryUrgent", iconColor: "iconUrgent" } as const;

type Connection = Pick<NetworkDevice, "status" | "online" | "connectionType" | "pausedUntil">;

/** The connection comes before the status: a device on a wire shows that, even while it is paused. */
export function getDeviceBadgeOption(
  { status, online, connectionType, pausedUntil }: Connection,
  labels: DeviceLabels,
) {
  if (!online) return { ...NEUTRAL, text: labels.offlineLabel, icon: "Wifi" };
  if (connectionType === ConnectionTypes.WIRED)
    return { ...FINE, text: labels.wiredConnectionText, icon: "Ethernet" };
  if (status === ConnectedDeviceStatus.ACTIVE) return { ...FINE, text: labels.onlineLabel, icon: "Wifi" };
  if (status === ConnectedDeviceStatus.BLOCKED)
    return { ...URGENT, text: labels.blockedLabel, icon: "Restricted" };
  // A status that no branch handles gets an empty text, which makes the header leave the badge
  // out.
  if (status !== ConnectedDeviceStatus.PAUSED) return { ...NEUTRAL, text: "", icon: "" };
  // The label depends on when the pause ends, so pausedUntil goes in along with the words for
  // today and tomorrow.
  const text = formatPauseUntilLabel(
    pausedUntil,
    labels.pausedLabel,
    labels.pausedUntilToday,
    labels.pausedUntilTomorrow,
  );
  return { ...URGENT, text, icon: "Pause" };
}
