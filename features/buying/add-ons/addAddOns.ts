import { appConfig, QUERY_API_ROUTES } from "@quarvel/core/config";
import type { NextStep } from "@quarvel/features/buying/names";
import { isProtected } from "@quarvel/features/buying/price";
import { type CartOutcome, sendToCart } from "@quarvel/features/buying/to-cart";
import { addPPODeeplinkParamUrl } from "@quarvel/frame/navigation/deep-links";
import { NATIVE_SCHEME } from "@quarvel/frame/navigation/links";
import type { AddOnsPageState } from "./addOnsPage";

const { baseUrl, addToCart } = QUERY_API_ROUTES.WIRELESS_ADD_ONS;

interface AddOnItem {
  skuId?: string;
  offerId?: string;
}

export interface AddAddOnsRequest {
  losgId?: string;
  /** One of `AddOnCardFlowTypes`. */
  flowType?: string;
  isNonWirelessUser?: boolean;
  /** Without it the line has no protection. */
  insurance?: AddOnItem;
  accessories: AddOnItem[];
}

export interface AddAddOnsAnswer {
  nextStep?: NextStep;
}

function addAddOnsRequestOf(page: AddOnsPageState): AddAddOnsRequest {
  const { losgId, flowType, isNonWirelessUser, selectedInsurance, selectedAccessory } = page;
  return {
    losgId,
    flowType,
    isNonWirelessUser,
    ...(isProtected(selectedInsurance) && {
      insurance: { skuId: selectedInsurance?.skuId, offerId: selectedInsurance?.offerId },
    }),
    accessories: (selectedAccessory?.selectedAccessories ?? []).map(({ skuId, productId }) => ({
      skuId,
      offerId: productId,
    })),
  };
}

/** Answers where the purchase goes on. Takes the place of earlier add-ons of the line: sent again it changes nothing. */
export const addAddOns = (page: AddOnsPageState): Promise<CartOutcome<NextStep>> =>
  sendToCart({
    path: `${baseUrl}/${addToCart}`,
    body: addAddOnsRequestOf(page),
    read(answer: AddAddOnsAnswer | undefined) {
      const { url, ...step } = answer?.nextStep ?? {};
      if (!url) return { kind: "unknown", reason: "no next step" };
      return { kind: "added", added: { ...step, url: withEarlyOrder(url, page.deepLinkPpoParam) } };
    },
  });

const withEarlyOrder = (url: string, ppo: string | undefined) =>
  url.startsWith(NATIVE_SCHEME)
    ? url
    : addPPODeeplinkParamUrl(url.startsWith("/") ? appConfig.brenlowBaseUrl + url : url, ppo);
