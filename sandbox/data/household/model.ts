import type {
  ConnectionTypes,
  DeviceGroups,
  Downtime,
  NetworkType,
  Schedule,
  TimeZone,
  WifiNetworks,
  WifiStrength,
} from "@quarvel/features/home-network/names";

// What is stored of a household. Moments are milliseconds on the browser's clock. Statuses, counts, ranks and
// usage follow from it and are never stored.

export interface Pausable {
  /** `Infinity` while a pause has no end. */
  pausedUntil?: number;
}

/** What a customer can do to a device or a line. */
export interface Controls extends Pausable {
  blocked?: boolean;
  /** The profile whose pause it was brought back from. */
  resumedFrom?: string;
}

export interface StoredSet extends Pausable {
  id: string;
  name: string;
  devices: string[];
  mobilityDevices: string[];
  downtimes: Downtime[];
}

export interface StoredProfile extends StoredSet {
  initial: string;
  timezoneObject: TimeZone;
  schedule?: Schedule;
}

export interface StoredGroup extends StoredSet {
  imageName: string;
}

/** All that a wireless account has. */
export interface Household {
  ban: string;
  /** Groups keep their downtimes by it; profiles have their own. */
  timeZone: TimeZone;
  profiles: StoredProfile[];
  groups: StoredGroup[];
}

/** The household of an internet account. Its address and kind are the account's. */
export interface Home extends Household {
  site: Site;
  gateway: Unit;
  extenders: Unit[];
  networks: WifiNetworks;
  devices: StoredDevice[];
  /** Newest first. */
  speedTests: SpeedTest[];
  backup: Backup;
  securityExceptions: SecurityException[];
  smartHome: SmartHome;
}

export interface Position {
  latitude: number;
  longitude: number;
}

export interface Site {
  packageName: string;
  downloadMbps: number;
  uploadMbps: number;
  position: Position;
  outage?: Outage;
}

export interface Outage {
  startedAt: number;
  expectedEndAt: number;
  /** The corners of the area, or the one point. */
  area: Position[];
}

export type ServiceState = "active" | "preInstall" | "suspended" | "outage" | "onBackup";

/** The gateway or an extender. */
export interface Unit {
  macId: string;
  serialNo: string;
  name: string;
  model: string;
  /** Plugged in and working. Whether it answers is told by `isUnitOnline`. */
  online: boolean;
  rebootingUntil?: number;
}

export interface StoredDevice extends Controls {
  macId: string;
  name: string;
  type?: DeviceGroups;
  ip: string;
  connectionType: ConnectionTypes;
  /** The MAC address of its gateway or extender. */
  accessPoint: string;
  /** Nothing on a wire. */
  wifi?: { network: NetworkType; channel: number; strength: WifiStrength };
  linkMbps: number;
  /** About the megabytes of a busy hour. */
  usageWeight: number;
  firstSeenAt: number;
  /** When it left the network; nothing while it is there. */
  leftAt?: number;
  isPriority?: boolean;
  associatedCtn?: string;
  vpn?: { profileId: string; location: string };
}

export interface SpeedTest {
  id: string;
  at: number;
  /** The device that measured; nothing when the gateway did. */
  macId?: string;
  /** What that device calls itself, for one that the gateway does not know. */
  deviceName?: string;
  /** The carrier had the gateway measure, not the customer. */
  isNetworkRun?: boolean;
  downloadMbps: number;
  uploadMbps: number;
  latencyMs: number;
}

/** A phone's hotspot that carries the home through an outage. */
export interface Backup {
  hasAcceptedTerms: boolean;
  /** The lines that may serve. */
  allowedCtns: string[];
  /** The line that was switched on, and from when it serves. */
  serving?: { ctn: string; readyAt: number };
  /** Why a line that was switched on does not serve. */
  trouble?: "noGateway" | "noCellular" | "noWifi" | "silence";
}

/** A risky address that the customer has allowed for a device. */
interface SecurityException {
  id: string;
  url: string;
  macId: string;
  allowedAt: number;
}

export interface SmartHome {
  /** When the set-up ends; nothing before it was started. */
  readyAt?: number;
  /** The last step of the set-up; it stays done when every zone is removed. */
  hasChosenDevices?: boolean;
  zones: MotionZone[];
  /** Newest first. */
  motionEvents: { macId: string; at: number; seconds: number }[];
  devices: SmartDevice[];
  automations: Automation[];
}

export interface MotionZone {
  macId: string;
  zoneName: string;
  locationId: string;
  sensitivityLevel: "low" | "medium" | "high";
}

export interface SmartDevice {
  deviceId: string;
  name: string;
  /** Such as `{ onOffTrait: "on" }`. */
  traits: Record<string, string>;
  /** A door takes its time: until it has arrived, it reports where it was. */
  moving?: { from: string; until: number };
}

export interface Automation {
  id: string;
  name: string;
  starter: DeviceState;
  actions: DeviceState[];
}

interface DeviceState {
  deviceId: string;
  state: string;
}
