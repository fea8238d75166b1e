/** The values are the names that the accessories' data carries. */
export const AccessoryCategory = {
  CASES: "Cases",
  SCREEN_PROTECTORS: "Screen-Protectors",
  CHARGERS: "Chargers",
  /** Not what an accessory is, but why it is offered: it fills up a short selection. */
  NEXT_BESTSELLING_SKU: "Next-bestselling-SKU",
} as const;
export type AccessoryCategory = (typeof AccessoryCategory)[keyof typeof AccessoryCategory];
