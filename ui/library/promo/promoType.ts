/*
 * Names the promo kinds once, as values and as a union type derived from them, beside the flag's
 * test ids.
 */
import { getGeneratedTestID } from "@quarvel/core/utils/pure";

export const PromoType = {
  KINDREL: "KINDREL",
  BILL_CREDITS: "BILL_CREDITS",
  REWARD: "REWARD",
  APPRECIATION: "APPRECIATION",
} as const;
export type PromoType = (typeof PromoType)[keyof typeof PromoType];

export const promoFlagTestIds = {
  bannerTestId: getGeneratedTestID("banner", "PromoFlag"),
  textTestId: getGeneratedTestID("text", "PromoFlag"),
};
