import type {
  ConnectedDeviceStatus,
  ConnectionTypes,
  DEVICE_GROUP_TYPE,
  MobileDeviceConnectionType,
} from "./devices";

/** A device on the home's Wi-Fi or wire. */
export interface NetworkDevice {
  macId: string;
  /** The same as `macId`: groups know their members by it. */
  id: string;
  name: string;
  /** "4F2A", where another device of the home has the same name. */
  addressEnd?: string;
  /** One of `DeviceGroups`, or a kind that the app does not know. */
  type?: string;
  status: ConnectedDeviceStatus;
  /** In milliseconds since the epoch; absent when a pause has no end. */
  pausedUntil?: number;
  online: boolean;
  /** One of `WifiStrength`; anything else means no signal. */
  strength?: string;
  connectionType: ConnectionTypes;
  ip?: string;
  connectedToSsid?: string;
  /** The name of the gateway or extender that it talks to. */
  connectionPoint?: string;
  channel?: number;
  /** Its band, in GHz: "2.4", "5" or "6". */
  frequency?: string;
  linkSpeed?: string;
  isPriority?: boolean;
  canBePrioritized?: boolean;
  canBeBlocked?: boolean;
  profileId?: string;
  /** The line of this phone or tablet. */
  associatedCtn?: string;
  dataUsage24h?: string;
  /** Its share of the home's usage, 0 to 100. */
  dataUsageRank?: number;
  /** In milliseconds since the epoch; -1 or absent when it was never reported. */
  lastConnectedTime?: number;
  lastTimeConnectedFormatted?: string;
  isNew?: boolean;
  vpnProfileId?: string;
  vpnLocation?: string;
  isRG?: boolean;
  isAirTiesExtender?: boolean;
  analytics?: Record<string, unknown>;
}

/** A wireless line, as far as the home's controls know it. */
export interface CellularDevice {
  ctn: string;
  /** The same as `ctn`. */
  id: string;
  name: string;
  /** Lines have numbers. */
  addressEnd?: undefined;
  type?: string;
  status: ConnectedDeviceStatus;
  pausedUntil?: number;
  connectionType: MobileDeviceConnectionType;
  profileId?: string;
}

export type Device = NetworkDevice | CellularDevice;

/** As the back end tells of it: by `macId` or `ctn`, and among a home's groups by `id` alone. */
export type Told<Item extends Device> = Item extends Device
  ? Omit<Item, "macId" | "ctn" | "id" | "name"> & {
      macId?: string;
      ctn?: string;
      id?: string;
      name?: string;
    }
  : never;

/** The gateway or an extender. */
export interface HardwareDevice {
  isRG: boolean;
  isAirTiesExtender: boolean;
  serialNo: string;
  macId: string;
  name: string;
  model: string;
  online?: boolean;
  imageUrl?: string;
}

export const WEEKDAYS = ["Sun", "Mon", "Tue", "Wed", "Thu", "Fri", "Sat"] as const;
export type Weekday = (typeof WEEKDAYS)[number];

/** Times are texts such as "9:30pm". A span that ends before it starts ends on the next day. */
export interface Schedule {
  days: Weekday[];
  startTime: string;
  endTime: string;
}

export interface Downtime extends Schedule {
  name: string;
  enabled: boolean;
}

export interface TimeZone {
  /** Such as "America/Chicago". */
  id: string;
  full: string;
  abbr: string;
}

/** What profiles and groups have in common: devices and lines that pause together. */
interface DeviceSet {
  id: string;
  name: string;
  status: ConnectedDeviceStatus;
  pausedUntil?: number;
  /** MAC addresses. */
  devices?: string[];
  /** Line numbers of ten digits. */
  mobilityDevices?: string[];
  downtimes?: Downtime[];
}

export interface Profile extends DeviceSet {
  initial: string;
  /** The one downtime of the older editor. */
  schedule?: Schedule;
  timezoneObject?: TimeZone;
  /** What adding a device to it reports. */
  analytics?: { linkClick?: { linkName?: string; linkPosition?: string; linkDestinationUrl?: string } };
}

export interface DeviceGroup extends DeviceSet {
  ban: string;
  imageName?: string;
}

type GroupEntry = DeviceGroup & { type: typeof DEVICE_GROUP_TYPE };
export type HomeDevice = Device | GroupEntry;
export type ToldHomeDevice = Told<Device> | GroupEntry;

export interface DeviceGroupLabels {
  /** Image name → address. */
  deviceGroupIcons?: Record<string, string>;
  [key: string]: unknown;
}

/** The answer of the wireless-only load. */
export interface MobilityDevices {
  mobilityDevices?: Told<CellularDevice>[];
  profiles?: Profile[];
}

/** The answer of the full load. */
export interface ConnectedDevices extends MobilityDevices {
  devices?: Told<NetworkDevice>[];
  hardwareDevices?: HardwareDevice[];
  totalDailyUsage?: string;
}

/** A home in the account switcher. */
export interface HomeAccount {
  ban: string;
  address: string;
}

export const isConnectedDevice = (device: object): device is NetworkDevice => "macId" in device;
