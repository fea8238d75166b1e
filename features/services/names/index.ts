export const ServicesLanderScreenName = { SERVICES_LANDER_MAIN_PAGE: "ServiceLanderMainPage" } as const;

export const ServicesTabRoute = {
  MAIN_PAGE: "MAIN_PAGE",
  INTERNET_HUB: "internetHubPage",
  SHOP_MAKEOVER_INTERNET: "ShopMakeoverInternet",
} as const;

export const WIRELESS_DEVICES_CARD = "WIRELESS_DEVICES_CARD";
export const WIRELESS_ADD_A_LINE_CARD = "WIRELESS_ADD_A_LINE_CARD";
export const BUILD_A_PLAN_CARD = "WIRELESS_BUILD_A_PLAN_CARD";
export const INTERNET_SERVICE_CARD = "INTERNET_SERVICE_CARD";
export const MORE_SERVICES_CARD = "SERVICES_SUPPORT_FOOTER_CARD";
export const SUPPORT_UPSELL_CARD = "SUPPORT_UPSELL_CARD";
export const SMB_ZIDARUDU_CARD = "SMB_ZIDARUDU_CARD";
export const PREPAID_ZIDARUDU_CARD = "PREPAID_ZIDARUDU_CARD";
export const TESSALY_CARD_ZIDARUDU = "TESSALY_ZIDARUDU_CARD";
export const WIRELESS_EXPLORE_MORE_CARD = "WIRELESS_EXPLORE_MORE_CARD";
export const INTERNET_EXPLORE_MORE_CARD = "INTERNET_EXPLORE_MORE_CARD";
export const SUPPORT_EXPLORE_MORE_CARD = "SUPPORT_EXPLORE_MORE_CARD";

/** Of the classic page. */
export const REACTIVATE_CARD = "REACTIVATE_CARD";
export const WIRELESS_LINE_CARD = "WIRELESS_LINE_CARD";

declare module "@quarvel/frame/navigation/screens" {
  interface Screens {
    ServiceLanderMainPage: undefined;
    MAIN_PAGE: undefined;
  }
}
