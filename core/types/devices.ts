export const CategoriesFlow = { AAL: "AAL", AGNOSTIC: "AGNOSTIC" } as const;
export type CategoriesFlow = (typeof CategoriesFlow)[keyof typeof CategoriesFlow];

export const DeviceCategoryName = {
  Phone: "smartphone",
  Tablet: "tablet",
  Smartwatch: "smartwatch",
  Hotspot: "hotspotsAndMore",
} as const;
export type DeviceCategoryName = (typeof DeviceCategoryName)[keyof typeof DeviceCategoryName];

export const AgnosticIntent = { UPGRADE: "UPGRADE", AAL: "AAL" } as const;
export type AgnosticIntent = (typeof AgnosticIntent)[keyof typeof AgnosticIntent];

export const DeviceSaleStatus = {
  AVAILABLE: "AVAILABLE",
  PRE_ORDER_AVAILABLE: "PRE_ORDER_AVAILABLE",
  DEEP_LINK_PRE_ORDER_AVAILABLE: "DEEP_LINK_PRE_ORDER_AVAILABLE",
  COMING_SOON: "COMING_SOON",
} as const;
export type DeviceSaleStatus = (typeof DeviceSaleStatus)[keyof typeof DeviceSaleStatus];

export const EDeviceBrands = { other: "Other" } as const;
export type EDeviceBrands = (typeof EDeviceBrands)[keyof typeof EDeviceBrands];
