type ValueOf<Table> = Table[keyof Table];

/** Of devices, lines, profiles and groups alike. */
export const ConnectedDeviceStatus = {
  ACTIVE: "Active",
  PAUSED: "Paused",
  BLOCKED: "Blocked",
  SCHEDULED_PAUSE: "ScheduledPause",
  SUSPENDED: "Suspended",
} as const;
export type ConnectedDeviceStatus = ValueOf<typeof ConnectedDeviceStatus>;

/** The kinds of devices. The groups that a customer makes are `DeviceGroup` records. */
export const DeviceGroups = {
  MOBILE: "mobile",
  TV: "tv",
  TABLET: "tablet",
  ENTERTAINMENT: "entertainment",
  SMART: "smart",
  SMARTDEVICE: "smartDevice",
  COMPUTER: "computer",
  GAME: "game",
  WIFI_EXTENDER: "wifiExtender",
  CAMERA: "camera",
  WEARABLE: "wearable",
  PRINTER: "printer",
  OTHER: "other",
  ROUTER: "router",
  HUB: "hub",
} as const;
export type DeviceGroups = ValueOf<typeof DeviceGroups>;

/** The back end spells a kind in many ways, and has two words for a smart device. */
export function normalizeDeviceType(type: string): string {
  const plain = type.toLowerCase().replace(/[\s_-]/g, "");
  return plain === DeviceGroups.SMART ? DeviceGroups.SMARTDEVICE.toLowerCase() : plain;
}

/** The filters of the device list. */
export const DeviceGroupTypes = { ALL: "all", ...DeviceGroups } as const;
export type DeviceGroupTypes = ValueOf<typeof DeviceGroupTypes>;

export const WifiStrength = { WEAK: "weak", FAIR: "fair", STRONG: "strong" } as const;
export type WifiStrength = ValueOf<typeof WifiStrength>;

export const ConnectionTypes = { WIRED: "wired", WIRELESS: "wireless" } as const;
export type ConnectionTypes = ValueOf<typeof ConnectionTypes>;

export const MobileDeviceConnectionType = { CELLULAR: "cellular" } as const;
export type MobileDeviceConnectionType = ValueOf<typeof MobileDeviceConnectionType>;

export const ExtenderModel = {
  EXTENDER_4920: "4920",
  EXTENDER_4921: "4921",
  EXTENDER_4971: "4971",
  EXTENDER_4981: "4981",
  EXTENDER_4991: "4991",
} as const;
export type ExtenderModel = ValueOf<typeof ExtenderModel>;

export const DeviceActionTypes = {
  PAUSE_DEVICE: "pauseDevice",
  PAUSE_WIRELESS_DEVICE: "pauseWirelessDevice",
  PAUSE_PROFILE: "pauseProfile",
  BLOCK_DEVICE: "blockDevice",
  DOWNTIME: "downtime",
} as const;
export type DeviceActionTypes = ValueOf<typeof DeviceActionTypes>;

export const PauseType = { PROFILE: "profile", DEVICE: "device", CELLULAR: "cellular" } as const;
export type PauseType = ValueOf<typeof PauseType>;

/** In minutes, and in the order of the server's labels for them. */
export const PauseTimes = { HALF_HOUR: 30, ONE_HOUR: 60, TWO_HOURS: 120, FOUR_HOURS: 240 } as const;
export type PauseTimes = ValueOf<typeof PauseTimes>;
/** The duration of a pause that lasts until the customer resumes. */
export const UNTIL_RESUMED = -1;

/** Marks a group among the home's devices. */
export const DEVICE_GROUP_TYPE = "deviceGroup";

export const MAX_PAUSED_DEVICES_LIMIT = 30;
export const MAX_BLOCK_DEVICES_LIMIT = 20;
export const MAX_PRIORITY_LIMIT = 5;
export const MAX_PROFILES_ALLOWED = 6;
export const MAX_DEVICES_PER_PROFILE_ALLOWED = 20;

/** Counted on the trimmed name. */
export const MIN_DEVICE_NAME_LENGTH = 1;
export const MAX_DEVICE_NAME_LENGTH = 32;
export const DEFAULT_NAME_REQUIREMENTS_MESSAGE = `Enter a name of ${MIN_DEVICE_NAME_LENGTH} to ${MAX_DEVICE_NAME_LENGTH} characters.`;

export const ConnectedDevicesScreens = {
  DEVICE_DETAILS_PAGE: "DeviceDetailsPage",
  EDIT_DEVICE_DETAILS_PAGE: "EditDeviceDetailsPage",
  /** The editor of the device page. */
  DEVICE_NAME_AND_TYPE: "DeviceNameAndTypeDetails",
} as const;

export const ProfilesNavigationRoutes = { DEVICE_DETAILS_PAGE: ConnectedDevicesScreens.DEVICE_DETAILS_PAGE };

/** What happens to a device when it is moved between people's profiles. */
export const DeviceAssociationAction = {
  GROUP: "group",
  UNGROUP: "ungroup",
} as const;
export type DeviceAssociationAction = ValueOf<typeof DeviceAssociationAction>;
