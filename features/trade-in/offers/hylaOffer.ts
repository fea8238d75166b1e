import { API_ROUTES } from "@quarvel/core/config";
import { ask, RequestMethod } from "@quarvel/core/network";
import { getErrorMessage, type ServiceResult } from "@quarvel/core/utils/pure";
import type { ConditionAnswer, HylaOffer } from "./types";

interface HylaOfferRequest {
  newProductId: string;
  newSkuId: string;
  modelCode: string;
  /** In dollars; for a whole phone, about which nothing was asked. */
  modelPrice?: number;
  questions?: ConditionAnswer[];
}

/** What the back end is sent. */
export interface HylaOfferBody {
  productId: string;
  skuId: string;
  tradeInValue?: number;
  modelCode: string;
  questions?: ConditionAnswer[];
}

export interface HylaOfferAnswer {
  wireless: { promotions: HylaOffer[] };
}

/** Asks the partner. Nothing comes back for a phone that it has to see first. */
export async function getHylaOffer(
  request: HylaOfferRequest,
  timeout: number,
): Promise<ServiceResult<HylaOffer | undefined>> {
  const {
    newProductId: productId,
    newSkuId: skuId,
    modelPrice: tradeInValue,
    modelCode,
    questions,
  } = request;
  const bodyParams: HylaOfferBody = { productId, skuId, tradeInValue, modelCode, questions };
  const [error, answer] = await ask<HylaOfferAnswer>(
    API_ROUTES.DEVICE_UPGRADE.hylaOffer,
    { requestMethod: RequestMethod.POST, bodyParams, timeout, retryCount: 1 },
    ({ wireless }) => Array.isArray(wireless?.promotions),
  );
  if (error) {
    const cause = getErrorMessage(error);
    return [new Error(`Error occured while getting hyla offer method data: ${cause}`), undefined];
  }
  return [undefined, answer.wireless.promotions[0]];
}

interface OfferOptions {
  /** Of the phone that is bought. */
  promotions?: HylaOffer[];
  /** The partner is asked; otherwise the first of the promotions holds. */
  relyOnHyla: boolean;
  timeOut: number;
}

/** The offer for a phone. A failure rejects. */
export async function getHylaOfferFromPromotions(
  request: Partial<HylaOfferRequest>,
  { promotions = [], relyOnHyla, timeOut }: OfferOptions,
): Promise<HylaOffer | undefined> {
  if (!relyOnHyla) return promotions[0];
  const whole = { newProductId: "", newSkuId: "", modelCode: "", ...request };
  const [error, offer] = await getHylaOffer(whole, timeOut);
  if (error) throw error;
  // The partner names its offer and the price; the promotion behind it may know the rest.
  return offer && { ...promotions.find((each) => each.hylaOfferCode === offer.hylaOfferCode), ...offer };
}
