/**
 * Holds the route names, card names and analytics sources of the device group screens, and types
 * the parameters of each route. The values of the first object must match the keys merged into
 * Screens below, since those keys are what ScreenProps is given.
 */
export const DeviceGroupsStackScreenName = {
  MANAGE_DEVICE_GROUPS: "ManageDeviceGroups",
  EDIT_DEVICE_GROUP: "EditDeviceGroups",
  NEW_DEVICE_GROUP: "NewDeviceGroup",
  DEVICE_DETAILS_PAGE_DG: "DeviceGroupDeviceDetails",
} as const;

/** Where a new group was started. */
export const SourceScreenForAnalytics = {
  ACTIVITY_LANDER: "activityLander",
  INTERNET_DASHBOARD: "internetDashboard",
  HOME: "home",
  MANAGE_DEVICE_GROUPS_DETAILS: "manageDeviceGroupsDetails",
} as const;
/**
 * Shares its name with the object above and is the union of its values, such as "home".
 */
export type SourceScreenForAnalytics =
  (typeof SourceScreenForAnalytics)[keyof typeof SourceScreenForAnalytics];

export const HOME_DEVICE_GROUPS_CARD = "HOME_DEVICE_GROUPS_CARD";

export const DeviceGroupCards = {
  ACTIVITY_DEVICE_GROUPS_CARD: "ACTIVITY_DEVICE_GROUPS_CARD",
  INTERNET_DASHBOARD_DEVICE_GROUPS_CARD: "INTERNET_DASHBOARD_DEVICE_GROUPS_CARD",
  HOME_DEVICE_GROUPS_CARD,
} as const;

/** Without an account the screens work on the home that is chosen in the switcher. */
interface OfHome {
  ban?: string;
}

/**
 * Merges these routes into the app's own list. Each may be opened without parameters, so screens
 * have to read route.params with care for undefined.
 */
declare module "@quarvel/frame/navigation/screens" {
  interface Screens {
    ManageDeviceGroups: (OfHome & { hideBanSwitcher?: boolean }) | undefined;
    EditDeviceGroups: (OfHome & { groupId?: string }) | undefined;
    NewDeviceGroup: (OfHome & { sourceScreen?: SourceScreenForAnalytics }) | undefined;
    DeviceGroupDeviceDetails: (OfHome & { macId: string }) | undefined;
  }
}
