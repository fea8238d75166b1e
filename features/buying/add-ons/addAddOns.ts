import { appConfig, QUERY_API_ROUTES } from "@quarvel/core/config";
import { AddOnCardFlowTypes, type NextStep } from "@quarvel/features/buying/names";
import { type CartOutcome, sendToCart } from "@quarvel/features/buying/to-cart";
import { addPPODeeplinkParamUrl } from "@quarvel/frame/navigation/deep-links";
import { NATIVE_SCHEME } from "@quarvel/frame/navigation/links";
import { type AddOnsPageState, isProtected } from "./addOnsPage";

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

/** Puts what was chosen on a page into the cart, and answers where the purchase goes on. */
export type AddOnsOrder = (page: AddOnsPageState) => Promise<CartOutcome<NextStep>>;

let upgradeOrder: AddOnsOrder | undefined;

/** An upgrade may order the phone together with its add-ons: it hands its order in before it opens the page. */
export function registerUpgradeOrder(order: AddOnsOrder | undefined): void {
  upgradeOrder = order;
}

export const orderAddOns: AddOnsOrder = (page) =>
  page.flowType === AddOnCardFlowTypes.NATIVE_UPGRADE && upgradeOrder ? upgradeOrder(page) : addToLine(page);

export function addAddOnsRequestOf(page: AddOnsPageState): AddAddOnsRequest {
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

/** Takes the place of earlier add-ons of the line: sent again it changes nothing. */
const addToLine: AddOnsOrder = (page) =>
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
