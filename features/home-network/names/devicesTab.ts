/** Also the names of the tabs' routes. */
export const TabNames = {
  WIFIETHERNET: "Wi-Fi & Ethernet",
  CELLULAR: "Cellular",
  PROFILE: "Profiles",
} as const;
export type TabName = (typeof TabNames)[keyof typeof TabNames];

/** The tabs' pages, as analytics know them. */
export const DeviceTabUrlMap: Record<TabName, string> = {
  "Wi-Fi & Ethernet": "/myquarvelapp/virtual/devices/internet",
  Cellular: "/myquarvelapp/virtual/devices/wireless",
  Profiles: "/myquarvelapp/virtual/devices/profiles",
};

export const getDevicesTabNameFromUrl = (url: string): TabName | undefined =>
  Object.values(TabNames).find((tab) => url.includes(DeviceTabUrlMap[tab]));

/** Names of links for analytics. */
export const Links = { CLOSE_X: "Close_x", CLOSE_DRAWER: "Close_drawer" } as const;
