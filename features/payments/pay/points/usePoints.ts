import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { useAppDispatch, useAppSelector } from "@quarvel/core/store";
import { toCents } from "@quarvel/core/utils/pure";
import { loadRewardOffer, type MethodChoice } from "@quarvel/features/payments/methods";
import {
  rewardAmountAppliedSelector,
  rewardCardDetailsSelector,
  rewardOfferDetailsSelector,
  setRewardAmountApplied,
} from "@quarvel/features/payments/state";
import { useEffect, useEffectEvent, useRef } from "react";
import { getTrueMax } from "./pointsRules";

/** The points of the chosen card, in dollars, as far as they fit the amount. */
export function usePoints(amountDue: string, isBeingTyped: boolean) {
  const dispatch = useAppDispatch();
  // A card that was just added brings its offer whether points are on or not.
  const areOn = useFeatureFlagEnabled("SVC_ENABLE_REWARDS_POINTS");
  const brought = useAppSelector(rewardOfferDetailsSelector);
  const offer = areOn ? brought : undefined;
  const token = useAppSelector(rewardCardDetailsSelector)?.rewardsToken ?? "";
  const wanted = useAppSelector(rewardAmountAppliedSelector);
  const most = getTrueMax(amountDue, offer);
  const isTooMuch = wanted > 0 && wanted > most;

  // Every amount begins as a cent while it is typed: only the finished one takes the points away.
  useEffect(() => {
    if (isTooMuch && !isBeingTyped) dispatch(setRewardAmountApplied(0));
  }, [isTooMuch, isBeingTyped, dispatch]);
  useEffect(() => () => void dispatch(setRewardAmountApplied(0)), [dispatch]);

  return offer && { applied: isTooMuch ? 0 : wanted, most, token };
}

/**
 * A card's offer is made for the amount that it would pay today when it is chosen, and holds for no greater one.
 * `amountToday` is absent for a later day; `mayAsk` is false while a new offer would disturb.
 */
export function useFreshOffer(
  method: MethodChoice | undefined,
  amountToday: string | undefined,
  mayAsk: boolean,
) {
  const cents = toCents(amountToday) ?? 0;
  const offered = useRef({ method, cents });
  const ask = useEffectEvent(() => loadRewardOffer(method?.displayed, amountToday));

  useEffect(() => {
    if (offered.current.method !== method) offered.current = { method, cents };
    if (!mayAsk || !method?.displayed.rewardsInfo?.rewardsEligible || cents <= offered.current.cents) return;
    offered.current.cents = cents;
    void ask();
  }, [method, cents, mayAsk]);
}
