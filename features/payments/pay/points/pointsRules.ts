import { toCents } from "@quarvel/core/utils/pure";
import type { RewardOffer } from "@quarvel/features/payments/model";

/** The most dollars that points may pay of an amount; below zero when the card alone has to pay more than that. */
export function getTrueMax(amountDue: string, offer: RewardOffer | undefined): number {
  const [total, mandatory, cap] = [amountDue, offer?.mandatoryCardAmount, offer?.maxRedemptionMonetary].map(
    toCents,
  );
  if (total === undefined || mandatory === undefined || cap === undefined) return 0;
  return Math.min(total - mandatory, cap) / 100;
}
