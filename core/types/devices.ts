/**
 * Names the strings for flows, device categories and brands; each type follows its constant, so a
 * new entry widens it.
 */
export const CategoriesFlow = { AAL: "AAL", AGNOSTIC: "AGNOSTIC" } as const;
export type CategoriesFlow = (typeof CategoriesFlow)[keyof typeof CategoriesFlow];

/**
 * Keys and values differ: `Hotspot` stands for "hotspotsAndMore", so compare data with the values.
 */
export const DeviceCategoryName = {
  Phone: "smartphone",
  Tablet: "tablet",
  Smartwatch: "smartwatch",
  Hotspot: "hotspotsAndMore",
} as const;
export type DeviceCategoryName = (typeof DeviceCategoryName)[keyof typeof DeviceCategoryName];

export const EDeviceBrands = { other: "Other" } as const;
export type EDeviceBrands = (typeof EDeviceBrands)[keyof typeof EDeviceBrands];
