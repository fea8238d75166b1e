export const SubSectionLayoutType = {
  DEFAULT: "DEFAULT",
  GRID: "GRID",
  HORIZONTAL: "HORIZONTAL",
  VERTICAL: "VERTICAL",
} as const;
export type SubSectionLayoutType = (typeof SubSectionLayoutType)[keyof typeof SubSectionLayoutType];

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

export const BillAndPaymentIconName = { INFORMATION_CIRCLE_FILLED: "InformationCircleFilled" } as const;
export type BillAndPaymentIconName = (typeof BillAndPaymentIconName)[keyof typeof BillAndPaymentIconName];
