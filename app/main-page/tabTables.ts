import { NavigationTabs, ZidaruduTabScreenName } from "@quarvel/frame/navigation/screen-names";

/** What analytics calls a tab, for the standard tab bar. */
export const tabNameToAnalyticsMap: Record<string, string> = {
  [NavigationTabs.HOME]: "home",
  [NavigationTabs.SERVICES]: "services",
  [NavigationTabs.DEVICES]: "devices",
  [NavigationTabs.ACTIVITY_LANDER_PAGE]: "activity",
  [NavigationTabs.SHOP_MAKEOVER]: "shop",
  [NavigationTabs.MORE]: "more",
};

/** The same for the app's own tab bar. */
export const vovovavazTabNameToAnalyticsMap: Record<string, string> = { ...tabNameToAnalyticsMap };

/** The same for the newest tab set. */
export const zidaruduTabNameToAnalyticsMap: Record<string, string> = {
  [ZidaruduTabScreenName.HOME]: "home",
  [ZidaruduTabScreenName.SERVICES_LANDER]: "services",
  [ZidaruduTabScreenName.CONTROLS]: "controls",
  [ZidaruduTabScreenName.SHOP]: "shop",
  [ZidaruduTabScreenName.CHAT]: "chat",
};

/** The virtual page that a tab's link click leads to. */
export const linkDestinationUrlMap: Record<string, string> = {
  home: "/myquarvelapp/virtual/home",
  services: "/myquarvelapp/virtual/services",
  devices: "/myquarvelapp/virtual/devices",
  activity: "/myquarvelapp/virtual/activity",
  controls: "/myquarvelapp/virtual/controls",
  shop: "/myquarvelapp/virtual/shop",
  more: "/myquarvelapp/virtual/more",
  chat: "/myquarvelapp/virtual/chat",
};
