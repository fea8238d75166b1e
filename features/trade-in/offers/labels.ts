import type { HylaOffer, TradeInLabels } from "./types";

/** Without them a customer could not tell what is offered, or answer. */
const NEEDED = [
  "tradeInADevice",
  "estimatedTradeInValue",
  "currency",
  "deviceConditionYesBtnText",
  "deviceConditionNoBtnText",
  "checkDeviceQuestionsAndTips",
  "doneBtnText",
] as const satisfies (keyof TradeInLabels)[];

/** Throws for texts with which no trade-in can be offered. */
export function validateTradeInLabels(labels: TradeInLabels | undefined): void {
  const missing = NEEDED.filter((key) => !labels?.[key]);
  if (missing.length > 0) throw new Error(`The trade-in's texts lack ${missing.join(", ")}`);
}

/** Phones that are worth the same. */
interface TradeInTier extends HylaOffer {
  devices: string[];
}

export const getTradeInOffer = (
  tiers: TradeInTier[] | undefined,
  deviceDisplayName: string,
): TradeInTier | undefined => tiers?.find(({ devices }) => devices.includes(deviceDisplayName));
