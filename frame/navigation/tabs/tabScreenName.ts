/** The tabs of the navigation package, in their order. */
export const TabScreenName = {
  HOME: "Home",
  SERVICES: "Services",
  DEVICES: "Devices",
  PROFILES: "Profiles",
  ACCOUNT: "Account",
} as const;
export type TabScreenName = (typeof TabScreenName)[keyof typeof TabScreenName];
