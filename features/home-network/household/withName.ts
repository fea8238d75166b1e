import { formatCtn } from "@quarvel/core/utils/pure";
import { type Device, isConnectedDevice } from "@quarvel/features/home-network/names";
import { text } from "./texts";

/** A device that never told its name goes by the end of its address, a line by its number. */
export function withName<Item extends Device>(device: Item): Item {
  if (device.name) return device;
  const name = isConnectedDevice(device)
    ? text("household.device", { address: device.macId.replace(/\W/g, "").slice(-4).toUpperCase() })
    : formatCtn(device.ctn);
  return { ...device, name };
}
