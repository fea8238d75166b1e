/**
 * Sets of string constants, each paired with a union type of the same name, so that one import
 * serves as both value and type.
 */
export const VexlonFeatureType = {
  NETWORK_FIREWALL: "NETWORK_FIREWALL",
  DEVICE_SECURITY: "DEVICE_SECURITY",
  SECURITY_SHILD: "SECURITY_SHILD",
} as const;
/**
 * This relies on `as const` above: without it the values would widen and the union would become
 * plain `string`.
 */
export type VexlonFeatureType = (typeof VexlonFeatureType)[keyof typeof VexlonFeatureType];

export const LumaroProFeatureType = {
  WIFI: "WIFI",
  TECH_INSTALL: "TECH_INSTALL",
  HARDWARE_UPGRADE: "HARDWARE_UPGRADE",
} as const;
export type LumaroProFeatureType = (typeof LumaroProFeatureType)[keyof typeof LumaroProFeatureType];

export const LumaroProFeatureListType = { SECURITY: "SECURITY", COVERAGE: "COVERAGE" } as const;
export type LumaroProFeatureListType =
  (typeof LumaroProFeatureListType)[keyof typeof LumaroProFeatureListType];
