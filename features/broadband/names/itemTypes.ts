/** What a picture stands for that the server left out: each kind has one of its own. */
export const BroadbandAddonsInternetItemType = { ROUTER: "ROUTER" } as const;
export type BroadbandAddonsInternetItemType =
  (typeof BroadbandAddonsInternetItemType)[keyof typeof BroadbandAddonsInternetItemType];

export const BroadbandCartInternetItemType = { ROUTER: "ROUTER", EXTENDER: "EXTENDER" } as const;
export type BroadbandCartInternetItemType =
  (typeof BroadbandCartInternetItemType)[keyof typeof BroadbandCartInternetItemType];

export const BroadbandCartAddonItemType = {
  VEXLON_INTERNET_SECURITY: "VEXLON_INTERNET_SECURITY",
  HOMETECH_PROTECTION: "HOMETECH_PROTECTION",
} as const;
export type BroadbandCartAddonItemType =
  (typeof BroadbandCartAddonItemType)[keyof typeof BroadbandCartAddonItemType];

export const ExtenderCoverageFeatureType = {
  SEAMLESS_CONNECTION: "SEAMLESS_CONNECTION",
  NO_DEAD_ZONES: "NO_DEAD_ZONES",
  QUICK_SETUP: "QUICK_SETUP",
} as const;
export type ExtenderCoverageFeatureType =
  (typeof ExtenderCoverageFeatureType)[keyof typeof ExtenderCoverageFeatureType];

/** Who sets the service up. */
export enum InstallationMode {
  SELF = 0,
  TECH = 1,
}
