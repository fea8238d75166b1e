import type { Nested } from "@quarvel/frame/navigation/screens";

export const TESSALY_WIDGET = "TESSALY_WIDGET";

/** How cards and web pages lead to the smart home. */
export const SMART_HOME_URL = "native://smartHome";

/** The container around all the screens below. */
export const TESSALY_STACK = "TessalyStack";

export const TessalyStackScreenName = {
  /** Despite its name, the first screen inside the container. */
  TESSALY_INITIAL: "TessalySetupContainer",
  TESSALY_SETUP: "TessalySetup",
  TESSALY_PROGRESS: "TessalyProgress",
  SELECT_DEVICES: "TessalySelectDevices",
  SMART_DEVICES: "TessalySmartDevices",
  MOTION_DEVICES_OVERVIEW: "TessalyMotionDevicesOverview",
  TEST_MOTION_ZONE: "TessalyTestMotionZone",
  EDIT_MOTION_ZONE: "TessalyEditMotionZone",
  TESSALY_DASHBOARD: "TessalyDashboard",
  TESSALY_ACTIVITY: "TessalyActivity",
  SMART_RULES: "TessalySmartRules",
  SMART_DEVICES_TRAITS: "TessalySmartDevicesTraitsControl",
} as const;
export type TessalyStackScreenName = (typeof TessalyStackScreenName)[keyof typeof TessalyStackScreenName];

declare module "@quarvel/frame/navigation/screens" {
  interface Screens {
    TessalyStack: Nested<TessalyStackScreenName> | undefined;
    TessalySetupContainer: undefined;
    TessalySetup: undefined;
    TessalyProgress: undefined;
    TessalySelectDevices: undefined;
    TessalySmartDevices: undefined;
    TessalyMotionDevicesOverview: undefined;
    TessalyTestMotionZone: { macId?: string } | undefined;
    TessalyEditMotionZone: { macId?: string } | undefined;
    TessalyDashboard: undefined;
    TessalyActivity: undefined;
    TessalySmartRules: undefined;
    TessalySmartDevicesTraitsControl: { deviceId?: string } | undefined;
  }
}
