/*
 * Keeps the store's reward points in step with the chosen method. A call empties them first, marks
 * the card it asks about, asks the service, and stores the answer only while that mark still
 * stands. An error that the service returns is logged and goes no further.
 */
import { featureFlagsManager } from "@quarvel/core/flags";
import { logger } from "@quarvel/core/logger";
import { getAppSelector } from "@quarvel/core/store";
import { toCents } from "@quarvel/core/utils/pure";
import { PaymentMethodType, type PaymentProfile } from "@quarvel/features/payments/model";
import { retrieveRewardsPointsData } from "@quarvel/features/payments/service";
import {
  clearRewardPointsData,
  billAndPaymentDispatch as dispatch,
  rewardCardDetailsSelector,
  setRewardCardDetails,
  setRewardOfferDetails,
} from "@quarvel/features/payments/state";

/** Forgets the points of the method before, and asks what this one's are worth. Paying goes on without them. */
export async function loadRewardOffer(
  method: PaymentProfile | undefined,
  totalAmount?: string,
): Promise<void> {
  dispatch(clearRewardPointsData());
  const { rewardsEligible, rewardsToken } = method?.rewardsInfo ?? {};
  // A missing amount, "0.00" and a text for which toCents gives null or undefined all count as
  // owing nothing.
  const owesNothing = !totalAmount || (toCents(totalAmount) ?? 0) <= 0;
  if (method?.methodType !== PaymentMethodType.CARD || !rewardsEligible || !rewardsToken || owesNothing)
    return;
  if (!featureFlagsManager.getFeatureFlag("SVC_ENABLE_REWARDS_POINTS")) return;

  // The store must hand back this very object after the wait: a later call for the same card has
  // equal contents but another identity, and makes this one stale.
  const card = { rewardsEligible, rewardsToken };
  dispatch(setRewardCardDetails(card));
  const [error, answer] = await retrieveRewardsPointsData({ totalAmount, rewardsToken });
  // Another method or amount has taken its place.
  if (getAppSelector(rewardCardDetailsSelector) !== card) return;

  if (error) logger.error("Error occured while fetching retrieve rewards points: ", error);
  else if (answer.content) dispatch(setRewardOfferDetails(answer.content));
  else logger.error("Error: empty retrieveRewardsPoints response");
}
