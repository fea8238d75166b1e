export const WirelessDashboardScreens = { MAIN_PAGE: "WirelessDashboardMainPage" } as const;

export interface WirelessDashboardParams {
  accountNumber?: string;
  phoneNumber?: string;
  deviceName?: string;
  manufacturer?: string;
  firstName?: string;
  lastName?: string;
}

declare module "@quarvel/frame/navigation/screens" {
  interface Screens {
    WirelessDashboardMainPage: WirelessDashboardParams;
  }
}
