import { appConfig, QUERY_API_ROUTES } from "@quarvel/core/config";
import { sessionValue } from "@quarvel/core/session";
import { isEqual } from "@quarvel/core/utils/pure";
import { extrasOf } from "@quarvel/features/buying/choice";
import { type NextStep, NO_THANKS_OPTION } from "@quarvel/features/buying/names";
import { isProtected } from "@quarvel/features/buying/price";
import { type CartOutcome, sendToCart } from "@quarvel/features/buying/to-cart";
import { addPPODeeplinkParamUrl } from "@quarvel/frame/navigation/deep-links";
import { NATIVE_SCHEME } from "@quarvel/frame/navigation/links";
import type { AddOnsPageState } from "./addOns";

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
  insurance?: AddOnItem;
  /** Protection was declined. Without this and a choice, as when its card did not load, the line keeps what it has. */
  insuranceIntentIndicator?: false;
  accessories: AddOnItem[];
}

export interface AddAddOnsAnswer {
  /** Without it the purchase goes on where the step before was told. */
  nextStep?: NextStep;
}

function addAddOnsRequestOf(page: AddOnsPageState): AddAddOnsRequest {
  const { losgId, flowType, isNonWirelessUser } = page;
  const { selectedInsurance, selectedAccessory } = extrasOf(page);
  // Of a former phone that this purchase was for.
  const isLeftOver = !selectedInsurance && isProtected(addOnsInCart(page)?.selectedInsurance);
  return {
    losgId,
    flowType,
    isNonWirelessUser,
    ...(isProtected(selectedInsurance) && {
      insurance: { skuId: selectedInsurance?.skuId, offerId: selectedInsurance?.offerId },
    }),
    ...((selectedInsurance?.offerId === NO_THANKS_OPTION || isLeftOver) && {
      insuranceIntentIndicator: false,
    }),
    accessories: (selectedAccessory?.selectedAccessories ?? []).map(({ skuId, productId }) => ({
      skuId,
      offerId: productId,
    })),
  };
}

type ChosenAddOns = Pick<AddOnsPageState, "selectedInsurance" | "selectedAccessory">;

const addedToLines = sessionValue(() => new Map<string, ChosenAddOns>());

/** The line's add-ons in the cart: the page begins with them when it opens again, or going on would take them out. */
export const addOnsInCart = ({ losgId = "" }: AddOnsPageState): ChosenAddOns | undefined =>
  addedToLines.value.get(losgId);

/** Answers where the purchase goes on. Takes the place of earlier add-ons of the line: sent again it changes nothing. */
export async function addAddOns(page: AddOnsPageState): Promise<CartOutcome<NextStep>> {
  const { losgId } = page;
  const outcome = await sendToCart({
    path: `${baseUrl}/${addToCart}`,
    body: addAddOnsRequestOf(page),
    read(answer: AddAddOnsAnswer | undefined): CartOutcome<NextStep> {
      const { url, ...step } = answer?.nextStep ?? { url: page.pdpHandoff, isWebLoader: true };
      if (!url) return { kind: "unknown", reason: "no next step" };
      return { kind: "added", added: { ...step, url: withEarlyOrder(url, page.deepLinkPpoParam) } };
    },
  });
  if (losgId && outcome.kind !== "refused") addedToLines.value.set(losgId, extrasOf(page));
  return outcome;
}

/**
 * For a line that has got another phone. Protection and a case of the former one leave the cart with it, as the customer
 * may order from there at any time. If that fails, the cart shows them. The add-ons page still begins with them: some fit
 * the new phone, too.
 */
export async function takeOutFormerAddOns(line: AddOnsPageState & { losgId: string }): Promise<void> {
  const known = addOnsInCart(line);
  const page = { ...line, ...known };
  if (!known || isEqual(extrasOf(page), known)) return;
  await addAddOns(page);
  addedToLines.value.set(line.losgId, known);
}

const withEarlyOrder = (url: string, ppo: string | undefined) =>
  url.startsWith(NATIVE_SCHEME) || /[?&]ppo=/.test(url)
    ? url
    : addPPODeeplinkParamUrl(url.startsWith("/") ? appConfig.brenlowBaseUrl + url : url, ppo);
