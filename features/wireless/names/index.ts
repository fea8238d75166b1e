/*
 * Holds the strings under which the wireless screens, skeletons and cards are known, and adds the
 * parameters of the screens to the frame's `Screens` map. The constants exist at run time, while
 * the `declare module` block works for the type checker alone. Apart from `DeviceDetailsInfoPage`,
 * the keys of that block repeat string values of the constants by hand, so a screen renamed in one
 * place has to be renamed in the other.
 */
import type { Nested } from "@quarvel/frame/navigation/screens";

export const WirelessDashboardScreens = { MAIN_PAGE: "WirelessDashboardMainPage" } as const;

export const WIRELESS_DASHBOARD_SKELETON = "wireless-dashboard-skeleton";
export const WIRELESS_DASHBOARD_DEVICE_DETAILS_CARD = "WIRELESS_DASHBOARD_DEVICE_DETAILS_CARD";
/**
 * Here and in the next constant the name is not the same as the value, so a search for the string
 * has to use the value.
 */
export const PLAN_CARD = "WIRELESS_DASHBOARD_PLAN_DETAILS_CARD";
export const WIRELESS_INSTALLMENTS_CARD = "WIRELESS_DASHBOARD_INSTALLMENTS_CARD";
export const WIRELESS_DASHBOARD_ADDONS_CARD = "WIRELESS_DASHBOARD_ADDONS_CARD";
export const WIRELESS_DASHBOARD_DEVICE_PROTECTION_CARD = "WIRELESS_DASHBOARD_DEVICE_PROTECTION_CARD";
export const WIRELESS_DASHBOARD_WARRANTY_CARD = "WIRELESS_DASHBOARD_WARRANTY_CARD";
export const WIRELESS_DASHBOARD_REFRESH_CARD = "WIRELESS_DASHBOARD_REFRESH_CARD";
export const WIRELESS_DASHBOARD_DEVICE_INFO_CARD = "WIRELESS_DASHBOARD_DEVICE_INFO_CARD";

export const DevicePlanOverviewScreens = {
  DEVICE_PLAN_OVERVIEW_STACK: "devicePlanOverviewStack",
  DEVICE_PLAN_OVERVIEW_MAIN_SCREEN: "devicePlanOverviewMainScreen",
  DEVICE_PLAN_DETAILS_SCREEN: "devicePlanDetailsScreen",
} as const;

export const DEVICE_PLAN_OVERVIEW_PAGE = "Device Plan Overview Page";
export const DEVICE_PLAN_OVERVIEW_SKELETON = "device-plan-overview-skeleton";
export const DEVICE_PLAN_DETAILS_SKELETON = "device-plan-details-skeleton";
export const DEVICE_PLAN_OVERVIEW_CARD = "DEVICE_PLAN_OVERVIEW_CARD";
export const WIRELESS_PLAN_COST_DETAILS_CARD = "WIRELESS_PLAN_COST_DETAILS_CARD";
export const DEVICE_PLAN_DETAILS_CARD = "DEVICE_PLAN_DETAILS_CARD";

export const DeviceDetailsInfoStackScreenName = {
  DEVICE_DETAILS_INFO: "Details",
  DEVICE_DETAILS_INFO_SPECS: "Specifications",
} as const;

/** How openers name a line: by either field, written in any way, and links under `pageParams`. */
export interface LineParams {
  accountNumber?: string;
  phoneNumber?: string;
  lineNumber?: string;
  /**
   * `Omit` stops the nesting after one level: the three fields may stand under `pageParams`, but
   * no second `pageParams` within it.
   */
  pageParams?: Omit<LineParams, "pageParams">;
}

export interface WirelessDashboardParams extends LineParams {
  deviceName?: string;
  manufacturer?: string;
  firstName?: string;
  lastName?: string;
  nickName?: string;
}

/**
 * Interface merging adds these keys to those the frame already has. `undefined` in a type allows
 * the screen to be opened without parameters.
 */
declare module "@quarvel/frame/navigation/screens" {
  interface Screens {
    WirelessDashboardMainPage: WirelessDashboardParams | undefined;
    /**
     * The line's fields stand beside `screen`, so the stack itself is given the line.
     */
    devicePlanOverviewStack:
      | (LineParams & { screen?: "devicePlanOverviewMainScreen" | "devicePlanDetailsScreen" })
      | undefined;
    devicePlanOverviewMainScreen: undefined;
    devicePlanDetailsScreen: LineParams | undefined;
    DeviceDetailsInfoPage: Nested<"Details" | "Specifications"> | undefined;
    Details: undefined;
    Specifications: undefined;
  }
}
