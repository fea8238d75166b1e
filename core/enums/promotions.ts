/** Numbered: it also tells the name of a number. */
export enum PromotionPriority {
  /**
   * Zero is falsy, so a check such as `if (priority)` takes HIGH for a missing priority; compare
   * with `undefined` instead. An ascending sort puts HIGH first.
   */
  HIGH = 0,
  MEDIUM = 1,
  LOW = 2,
}

export const ProgramOfferType = { BILL_CREDITS: "BILL_CREDITS", REWARD: "REWARD" } as const;
export type ProgramOfferType = (typeof ProgramOfferType)[keyof typeof ProgramOfferType];

export const CustomerFanType = {
  CONSUMER: "CONSUMER",
  KINDREL: "KINDREL",
  APPRECIATION: "APPRECIATION",
} as const;
export type CustomerFanType = (typeof CustomerFanType)[keyof typeof CustomerFanType];

/**
 * Here the keys and the values are spelled differently. The type is made of the values, so it
 * accepts "nonContractual" and rejects "NON_CONTRACTUAL".
 */
export const OfferCategory = { NON_CONTRACTUAL: "nonContractual", NATIONAL: "national" } as const;
export type OfferCategory = (typeof OfferCategory)[keyof typeof OfferCategory];

export const AssetType = { ICON: "icon", IMAGE: "image" } as const;
export type AssetType = (typeof AssetType)[keyof typeof AssetType];

export const OfferType = {
  CAROUSEL: "carousel",
  STANDALONE: "standalone",
  PORTIN: "portin",
  BOGO: "bogo",
  UPSELL: "upsell",
  TRADEIN: "tradein",
} as const;
export type OfferType = (typeof OfferType)[keyof typeof OfferType];
