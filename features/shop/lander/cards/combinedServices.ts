/**
 * Gives the ids of the lander's services twice under one name: as values and as the union of those
 * strings.
 */
export const shopLanderV2CombinedServicesId = {
  BundleNSave: "BundleNSave",
  InternetPlans: "InternetPlans",
  WirelessPlans: "WirelessPlans",
  AddOns: "AddOns",
  BringYourDevice: "BringYourDevice",
  PhoneNDevices: "PhoneNDevices",
  Accessories: "Accessories",
} as const;
export type shopLanderV2CombinedServicesId =
  (typeof shopLanderV2CombinedServicesId)[keyof typeof shopLanderV2CombinedServicesId];
