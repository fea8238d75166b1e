/** Tab routes of the older tab sets, and names by which every room switches tabs. */
export const NavigationTabs = {
  HOME: "Home",
  SHOP_MAKEOVER: "ShopMakeover",
  SUPPORT: "Support",
  SERVICES: "Services",
  SERVICES_LANDER: "ServicesLander",
  DEVICES: "Devices",
  MORE: "More",
  ACCOUNT: "Account",
  GUEST_OPTIONS: "GuestOptions",
  MYQUARVEL_EULA_RN_WEB_VIEW: "MyQuarvelRnEulaWebView",
  ACTIVITY_LANDER_PAGE: "ActivityLanderPage",
} as const;

/** Tab routes of the newest tab set. */
export const ZidaruduTabScreenName = {
  HOME: "Home",
  SERVICES_LANDER: "ServicesLander",
  CONTROLS: "Controls",
  SHOP: "Shop",
  CHAT: "Chat",
} as const;
