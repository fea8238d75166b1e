/*
 * Picks from a home's lists the devices and lines that a profile names, by MAC address or ctn, in
 * the list's own order. Without a profile, or with one that names none, the result is empty.
 */
import type { CellularDevice, NetworkDevice, Profile } from "@quarvel/features/home-network/names";

export const getProfileNetworkDevices = (devices: NetworkDevice[], profile?: Pick<Profile, "devices">) =>
  devices.filter(({ macId }) => profile?.devices?.includes(macId));

export const getProfileCellularDevices = (
  devices: CellularDevice[],
  profile?: Pick<Profile, "mobilityDevices">,
) => devices.filter(({ ctn }) => profile?.mobilityDevices?.includes(ctn));
