import { formatCtn, sameWord } from "@quarvel/core/utils/pure";
import {
  ConnectedDeviceStatus,
  DEVICE_GROUP_TYPE,
  type Device,
  type HomeDevice,
  MobileDeviceConnectionType,
  type Told,
  type ToldHomeDevice,
} from "@quarvel/features/home-network/names";
import { text } from "./texts";

/** A device that never told its name goes by the end of its address, a line by its number. */
const nameByAddress = (macId: string) =>
  text("household.device", { address: macId.replace(/\W/g, "").slice(-4).toUpperCase() });

/** A device or line as the app knows it, whichever service has told of it. */
export function wholeDevice<Item extends Device>(told: Told<Item>): Item {
  const { macId, ctn, connectionType } = told;
  const id = macId ?? ctn ?? told.id ?? "";
  const isLine = !macId && (ctn || connectionType === MobileDeviceConnectionType.CELLULAR);
  const identity = isLine
    ? { id, ctn: id, name: told.name || formatCtn(id) }
    : { id, macId: id, name: told.name || nameByAddress(id) };
  const status = sameWord(ConnectedDeviceStatus, told.status) ?? told.status;
  return { ...told, ...identity, ...(status && { status }) } as unknown as Item;
}

const isDevice = (entry: ToldHomeDevice): entry is Told<Device> => entry.type !== DEVICE_GROUP_TYPE;

/** An entry of the home's list, which holds groups as well. */
export const wholeHomeDevice = (told: ToldHomeDevice): HomeDevice =>
  isDevice(told) ? wholeDevice(told) : told;
