/*
 * Keeps the value of the phone in trade in step with the new phone on the page. The value lives
 * with the caller: where `valuedFor` differs from the current product id an offer is asked for,
 * and `keep` has to store the result so that the phone comes back in as valued. Only a failure is
 * held here, under its product id, which stops further requests for that id until a retry.
 */
import { logger } from "@quarvel/core/logger";
import { useAfterReturn } from "@quarvel/core/store";
import { useNewest } from "@quarvel/core/utils/hooks";
import { TimeInMs } from "@quarvel/core/utils/pure";
import {
  askForOffer,
  type HylaOffer,
  TradeInDeviceCondition,
  type TradeInStepParams,
} from "@quarvel/features/trade-in/offers";
import { useEffect, useState } from "react";
import type { PhoneInTrade } from "./tradeInOption";

const TIMEOUT_MS = 10 * TimeInMs.SECOND;

/** The partner's offer holds for one new phone: for another one it is asked for again. */
export function useValuation(
  phone: PhoneInTrade | undefined,
  { newProductId, newSkuId, promotions }: TradeInStepParams,
  keep: (phone: PhoneInTrade) => void,
) {
  const [failedFor, setFailedFor] = useState<string>();
  // No phone counts as valued, so nothing is asked. Valued for "A" while the page shows "B" gives
  // false, until `keep` stores "B".
  const isValued = !phone || phone.valuedFor === newProductId;
  const hasFailed = !isValued && failedFor === newProductId;
  const isAsking = !isValued && !hasFailed && !!newProductId;

  const ask = ({ info: { modelDetails, questions, tradeInDeviceCondition } }: PhoneInTrade) => {
    const isWhole = tradeInDeviceCondition === TradeInDeviceCondition.GOOD_CONDITION;
    const step = { modelDetails, newProductId, newSkuId, promotions };
    return askForOffer(step, isWhole ? "whole" : questions, TIMEOUT_MS);
  };

  // Offers change while a page stays open. Without a new one the last stays.
  const newest = useNewest({ phone, newProductId });
  useAfterReturn(() => {
    if (!phone || !isValued) return;
    void ask(phone).then(([error, offer]) => {
      // The answer may come after another phone was picked or handed in; it must not overwrite
      // that newer state.
      const isSame = newest.current.phone === phone && newest.current.newProductId === newProductId;
      if (!error && isSame) keep(valuedAt(phone, offer, newProductId));
    });
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each new phone
  useEffect(() => {
    if (!isAsking) return;
    let isWanted = true;
    void ask(phone).then(([error, offer]) => {
      if (!isWanted) return;
      if (!error) return keep(valuedAt(phone, offer, newProductId));
      logger.error("The phone in trade was not valued for another new one", error.message);
      setFailedFor(newProductId);
    });
    return () => {
      // Runs on each change of the dependencies and on unmount, so a late answer is neither kept
      // nor counted as a failure.
      isWanted = false;
    };
  }, [isAsking, newProductId, phone]);

  // Forgetting the failure turns `isAsking` true again, which reruns the effect.
  return { isValued, hasFailed, retry: () => setFailedFor(undefined) };
}

/** Without an offer the partner has to see the phone first. */
const valuedAt = (
  phone: PhoneInTrade,
  { promoType, discount = 0, hylaOfferCode = "" }: HylaOffer = {},
  valuedFor: string | undefined,
): PhoneInTrade => ({
  ...phone,
  valuedFor,
  promoType: promoType ?? phone.promoType,
  info: { ...phone.info, finalDiscount: discount, hylaOfferCode },
});
