import { translate, wordsOver } from "@quarvel/core/i18n";
import "./texts";
import type { HylaOffer, TradeInLabels } from "./types";

/** The carrier's words for a trade-in over our own. */
export const tradeInLabelsOver = (sent: TradeInLabels | undefined): TradeInLabels =>
  wordsOver(translate<TradeInLabels>("tradeInLabels"), sent);

/** A card without these offers none: the carrier has to say itself what it offers. */
const NEEDED = [
  "tradeInADevice",
  "estimatedTradeInValue",
  "currency",
  "deviceConditionYesBtnText",
  "deviceConditionNoBtnText",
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
