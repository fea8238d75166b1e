import { logger } from "@quarvel/core/logger";
import { duringSession } from "@quarvel/core/session";
import { until } from "@quarvel/core/utils/pure";
import { useEffect, useState } from "react";
import { getHylaOfferFromPromotions } from "./hylaOffer";
import type { ConditionAnswer, HylaOffer, TradeInStepParams } from "./types";

/** "whole" is a phone about which nothing is asked. */
export type Condition = "whole" | ConditionAnswer[];

const PROMOTION_FAILED = "failed to fetch HYLA promotion: ";
const OFFER_FAILED = "failed to execute callGetHylaOfferFromPromotions with error: ";

interface Offered {
  /** What the offer is for: it says nothing about any other condition. */
  condition: Condition;
  offer?: HylaOffer;
  error?: Error;
}

interface OfferLookUp {
  condition: Condition;
  /** What is known already, for the condition that the screen begins with. */
  known?: HylaOffer;
  timeOut: number;
  /** Several answers in a row are asked about once. */
  delayMs?: number;
}

/** What the partner pays for a phone, which depends on the new one that it is handed in for. */
export const askForOffer = (
  { modelDetails, newSkuId, newProductId, promotions }: TradeInStepParams,
  condition: Condition,
  timeOut: number,
) =>
  duringSession(
    until<HylaOffer | undefined>(
      getHylaOfferFromPromotions(
        {
          modelCode: modelDetails?.modelCode,
          newSkuId,
          newProductId,
          ...(condition === "whole" ? { modelPrice: modelDetails?.modelPrice } : { questions: condition }),
        },
        { promotions, relyOnHyla: true, timeOut },
      ),
    ),
  );

/** What the partner pays for a phone in its present condition. Until that is known, there is no offer. */
export function useHylaOffer(params: TradeInStepParams, lookUp: OfferLookUp) {
  const { condition, known, timeOut, delayMs = 0 } = lookUp;
  const [offered, setOffered] = useState<Offered | undefined>(known && { condition, offer: known });
  const present = offered?.condition === condition ? offered : undefined;
  const isAsking = !present;

  // biome-ignore lint/correctness/useExhaustiveDependencies: a step's parameters stay
  useEffect(() => {
    if (!isAsking) return;
    let isLatest = true;
    const timer = setTimeout(async () => {
      const [error, offer] = await askForOffer(params, condition, timeOut);
      if (!isLatest) return;
      if (error) {
        logger.error(`${condition === "whole" ? PROMOTION_FAILED : OFFER_FAILED}${error.message}`);
        setOffered({ condition, error });
      } else setOffered({ condition, offer: withPrice(offer, params) });
    }, delayMs);
    return () => {
      isLatest = false;
      clearTimeout(timer);
    };
  }, [condition, isAsking]);

  return {
    offer: present?.offer,
    /** Of the condition before, until the partner has answered for this one. */
    lastOffer: offered?.offer,
    error: present?.error,
    isAsking,
    retry: () => setOffered(undefined),
  };
}

/** Without a price in its answer the partner pays nothing now, whatever it would pay for a better phone. */
const withPrice = (offer: HylaOffer | undefined, { promoType, offerCode }: TradeInStepParams): HylaOffer =>
  offer
    ? { promoType, hylaOfferCode: offerCode, ...offer, discount: offer.discount ?? 0 }
    : { promoType, discount: 0 };
