import { logger } from "@quarvel/core/logger";
import { duringSession } from "@quarvel/core/session";
import { TimeInMs, until } from "@quarvel/core/utils/pure";
import { getHylaOfferFromPromotions } from "./hylaOffer";
import { TradeInStack } from "./names";
import { setTradeInTarget } from "./state";
import type { GoToNextStep, TradeInDevice, TradeInStepParams } from "./types";

/** What a whole phone is worth is known at once. */
export const OFFER_TIMEOUT_MS = 5 * TimeInMs.SECOND;

interface Target extends TradeInStepParams {
  deviceDetails: TradeInDevice;
  goToNextStep?: GoToNextStep;
  /** Told nothing when a new try begins. */
  setIsErrorMessage: (error: Error | undefined) => void;
  /** The customer may have changed the phone, or left. */
  isStillWanted?: () => boolean;
}

/** Takes the phone that the customer has named, and goes on with what the partner offers for it. */
export async function setTargetAndGetOffer(target: Target): Promise<void> {
  const { deviceDetails, goToNextStep, setIsErrorMessage, isStillWanted = () => true, ...flow } = target;
  const { brandName, ...modelDetails } = deviceDetails;
  const { newProductId, newSkuId, promotions } = flow;
  const { modelCode, modelPrice } = modelDetails;
  setIsErrorMessage(undefined);
  const [error, offer] = await duringSession(
    until<Awaited<ReturnType<typeof getHylaOfferFromPromotions>>>(
      getHylaOfferFromPromotions(
        { modelCode, newSkuId, newProductId, modelPrice },
        { promotions, relyOnHyla: true, timeOut: OFFER_TIMEOUT_MS },
      ),
    ),
  );
  if (!isStillWanted()) return;
  if (error) {
    logger.error("setTargetAndGetOffer failed", error.message);
    return setIsErrorMessage(error);
  }
  setTradeInTarget(modelDetails);
  // A phone that the partner has to see first is asked about, and priced later.
  goToNextStep?.(offer ? TradeInStack.DEVICE_CONDITIONS_PAGE : TradeInStack.QUALIFYING_QUESTIONS_PAGE, {
    ...flow,
    brandName,
    modelName: modelDetails.name,
    modelDetails,
    capacityName: modelDetails.capacity,
    promoType: offer?.promoType,
    tradeInDiscount: offer?.discount,
    offerCode: offer?.hylaOfferCode,
    deviceConditionAnswers: undefined,
  });
}
