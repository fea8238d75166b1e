import type { TabName } from "@quarvel/features/home-network/names";

export const DevicesCards = {
  HARDWARE: "DEVICES_HARDWARE_CARD",
  CONNECTED: "DEVICES_CONNECTED_CARD",
  CELLULAR: "DEVICES_CELLULAR_CARD",
  PROFILES: "DEVICES_PROFILES_CARD",
} as const;

declare module "@quarvel/frame/navigation/screens" {
  interface Screens {
    /** `screen` names a tab; so does a `url` that holds the tab's page address. */
    DevicesLander: { screen?: TabName; url?: string } | undefined;
    ProfilesLander: undefined;
    supportInternetAccounts: undefined;
    internetMyDevices: { ban?: string } | undefined;
    PreviouslyConnectedScreen: { ban?: string } | undefined;
    ExtenderDetailsPage: { ban?: string; macId?: string } | undefined;
  }
}
