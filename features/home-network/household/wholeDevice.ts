import { formatCtn, sameWord } from "@quarvel/core/utils/pure";
import {
  ConnectedDeviceStatus,
  ConnectionTypes,
  DEVICE_GROUP_TYPE,
  type Device,
  type HomeDevice,
  MobileDeviceConnectionType,
  type NetworkDevice,
  type Told,
  type ToldHomeDevice,
} from "@quarvel/features/home-network/names";
import { endOfAddress, tellApart } from "./namesakes";
import { text } from "./texts";

/** A device that never told its name goes by the end of its address, a line by its number. */
const nameByAddress = (macId: string) => text("household.device", { address: endOfAddress(macId) });

const CONNECTIONS = { ...ConnectionTypes, ...MobileDeviceConnectionType };

/** A device or line as the app knows it, whichever service has told of it. */
export function wholeDevice<Item extends Device>(told: Told<Item>): Item {
  const { macId, ctn } = told;
  const connectionType = sameWord(CONNECTIONS, told.connectionType) ?? told.connectionType;
  const id = macId ?? ctn ?? told.id ?? "";
  const isLine = !macId && (ctn || connectionType === MobileDeviceConnectionType.CELLULAR);
  const identity = isLine
    ? { id, ctn: id, name: told.name || formatCtn(id) }
    : { id, macId: id, name: told.name || nameByAddress(id) };
  const status = sameWord(ConnectedDeviceStatus, told.status) ?? told.status;
  return {
    ...told,
    ...identity,
    ...(status && { status }),
    ...(connectionType && { connectionType }),
  } as unknown as Item;
}

/** All devices of one home, and perhaps its lines. */
export function wholeDevices<Item extends Device>(told: Told<Item>[]): Item[] {
  const devices = told.map(wholeDevice<Item>);
  tellApart(devices);
  return devices;
}

/** Members of a group or profile that the home doesn't list, such as a phone that has taken another address since. */
export const unlistedAmong = (macIds: string[] = [], listed: { id: string }[]): NetworkDevice[] =>
  macIds
    .filter((macId) => !listed.some(({ id }) => id === macId))
    .map((macId) =>
      wholeDevice<NetworkDevice>({
        macId,
        status: ConnectedDeviceStatus.ACTIVE,
        connectionType: ConnectionTypes.WIRELESS,
        online: false,
      }),
    );

const isDevice = (entry: ToldHomeDevice): entry is Told<Device> => entry.type !== DEVICE_GROUP_TYPE;

/** An entry of the home's list, which holds groups as well. */
export const wholeHomeDevice = (told: ToldHomeDevice): HomeDevice =>
  isDevice(told) ? wholeDevice(told) : told;
