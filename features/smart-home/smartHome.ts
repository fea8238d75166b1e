export const SmartDeviceState = {
  ON: "on",
  OFF: "off",
  OPEN: "open",
  CLOSED: "close",
  LOCKED: "locked",
  UNLOCKED: "unlocked",
  /** Of a rule's line: not chosen yet. */
  NONE: "None",
} as const;
export type SmartDeviceState = (typeof SmartDeviceState)[keyof typeof SmartDeviceState];

export const SmartDeviceTraits = {
  ON_OFF: "onOffTrait",
  OPEN_CLOSED: "openCloseTrait",
  LOCK_UNLOCK: "lockStateTrait",
  OPEN_PERCENT: "openPercentTrait",
  FAN_CONTROL: "fanControlTrait",
  COLOR_CONTROL: "colorControlTrait",
} as const;

export const SENSITIVITIES = ["low", "medium", "high"] as const;
export type Sensitivity = (typeof SENSITIVITIES)[number];
export const DEFAULT_SENSITIVITY_LEVEL: Sensitivity = "medium";

/** A device on the home's Wi-Fi, which may sense motion. */
export interface TessalyDevice {
  macId: string;
  name?: string;
  type?: string;
  /** In words; missing while it is online. */
  status?: string;
  isMotionDevice?: boolean;
  sensitivityLevel?: string;
  locationId?: string;
  locationName?: string;
  zoneName?: string;
  /** In dBm. */
  rssi?: number;
  strength?: string;
}

/** A device that can be switched. */
export interface SmartDevice {
  deviceId: string;
  name: string;
  /** Such as `{ onOffTrait: "on" }`; values come in any case. */
  traits?: Partial<Record<string, string>>;
}

export interface SmartHome {
  /** "choosing": the gateway is prepared, and the customer has yet to choose the motion devices. */
  state: "notSetUp" | "settingUp" | "choosing" | "ready";
  ready?: TessalyDevice[];
  /** Compatible, but too far from the Wi-Fi. */
  notready?: TessalyDevice[];
  donotuse?: TessalyDevice[];
  locations?: { id: string; name: string }[];
  smartDevices?: SmartDevice[];
}

export interface MotionEvent {
  macId: string;
  at: number;
  seconds: number;
}

export interface LiveMotion {
  /** One for each of the last seconds, oldest first, from 0 to 100. */
  levels: number[];
  /** From this level on it counts as motion. */
  threshold: number;
}

export interface Automation {
  id: string;
  name: string;
  description: string;
}

/** With "" and the location "0" the service chooses for itself. */
export interface MotionDeviceChange {
  macId: string;
  sensitivityLevel: string;
  locationId: string;
  zoneName: string;
}

interface DeviceInState {
  deviceId: string;
  state: string;
}

/** The body of each change, by its route. It may be answered with the home as it then is. */
export interface SmartHomeChanges {
  setUp: object;
  motionDevices: {
    addWifiMotionDevices: MotionDeviceChange[];
    removeWifiMotionDevices: MotionDeviceChange[];
  };
  zone: MotionDeviceChange;
  /** Names the wanted state, so that a second press never undoes the first. */
  setTrait: { deviceId: string; trait: string; state: string };
  createAutomation: { name: string; starter: DeviceInState; actions: DeviceInState[] };
}

/** A motion device keeps its zone while it is out of range. */
export const zonesOf = ({ ready = [], notready = [] }: SmartHome) =>
  [...ready, ...notready].filter(({ isMotionDevice }) => isMotionDevice);

export const zoneNameOf = ({ zoneName, name = "" }: TessalyDevice) => zoneName || name;

export const sensitivityOf = ({ sensitivityLevel }: TessalyDevice): Sensitivity =>
  SENSITIVITIES.find((level) => level === sensitivityLevel?.toLowerCase()) ?? DEFAULT_SENSITIVITY_LEVEL;

export const changeRecordOf = ({
  macId,
  sensitivityLevel = "",
  locationId = "0",
  zoneName = "",
}: TessalyDevice): MotionDeviceChange => ({ macId, sensitivityLevel, locationId, zoneName });

/** What the ticks change. Only ready devices can be ticked, so the others stay as they are. */
export const selectionChanges = (
  ready: TessalyDevice[],
  ticked: string[],
): SmartHomeChanges["motionDevices"] => ({
  addWifiMotionDevices: ready
    .filter((device) => !device.isMotionDevice && ticked.includes(device.macId))
    .map(changeRecordOf),
  removeWifiMotionDevices: ready
    .filter((device) => device.isMotionDevice && !ticked.includes(device.macId))
    .map(changeRecordOf),
});
