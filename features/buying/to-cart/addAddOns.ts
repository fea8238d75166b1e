import { appConfig, QUERY_API_ROUTES } from "@quarvel/core/config";
import { type ChosenExtras, extrasChosenFor, extrasOf, purchaseOf } from "@quarvel/features/buying/choice";
import { AddOnCardFlowTypes, type NextStep, NO_THANKS_OPTION } from "@quarvel/features/buying/names";
import { isProtected } from "@quarvel/features/buying/price";
import { addPPODeeplinkParamUrl } from "@quarvel/frame/navigation/deep-links";
import { NATIVE_SCHEME } from "@quarvel/frame/navigation/links";
import { cartBefore } from "./lookInCart";
import { putOnLine, skusOnLine } from "./putOnLine";
import type { CartOutcome } from "./sendToCart";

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

/** The line of the cart with its phone, and what was chosen for that. */
interface AddOnsToAdd extends Omit<ChosenExtras, "selectedStrivo"> {
  losgId?: string;
  /** Of an upgrade. */
  subscriber?: string;
  productKey?: string;
  flowType?: string;
  isNonWirelessUser?: boolean;
  pdpHandoff?: string;
  deepLinkPpoParam?: string;
}

function addAddOnsRequestOf(line: AddOnsToAdd): AddAddOnsRequest {
  const { losgId, flowType, isNonWirelessUser } = line;
  const { selectedInsurance, selectedAccessory } = extrasOf(line);
  const insurance = isProtected(selectedInsurance)
    ? { skuId: selectedInsurance?.skuId, offerId: selectedInsurance?.offerId }
    : undefined;
  // What is ticked and still to be confirmed isn't ordered.
  const accessories = selectedAccessory?.isValid ? selectedAccessory.selectedAccessories : [];
  const isDeclined = selectedInsurance?.offerId === NO_THANKS_OPTION;
  return {
    losgId,
    flowType,
    isNonWirelessUser,
    insurance,
    accessories: accessories.map(({ skuId, productId }) => ({ skuId, offerId: productId })),
    ...((isDeclined || (!insurance && hasLeftOver(line))) && { insuranceIntentIndicator: false }),
  };
}

/**
 * Protection of a former phone, on a line that was changed. An upgrade gets a new line each time: to decline there would
 * end the protection that the customer has.
 */
const hasLeftOver = (line: AddOnsToAdd) =>
  line.flowType !== AddOnCardFlowTypes.NATIVE_UPGRADE &&
  isProtected(extrasChosenFor(purchaseOf(line)).selectedInsurance);

function nextStepAfter(line: AddOnsToAdd, answer?: AddAddOnsAnswer): NextStep {
  const { url, ...step } = answer?.nextStep ?? { url: line.pdpHandoff, isWebLoader: true };
  return { ...step, url: url && withEarlyOrder(url, line.deepLinkPpoParam) };
}

/** They take the place of the line's earlier ones. `isThere` tells from the line's products whether they have come. */
const sendAddOns = (
  line: AddOnsToAdd,
  isThere?: (skuIds: string[]) => boolean,
): Promise<CartOutcome<NextStep>> =>
  putOnLine({
    losgId: line.losgId,
    path: `${baseUrl}/${addToCart}`,
    body: addAddOnsRequestOf(line),
    read: (answer: AddAddOnsAnswer | undefined) => ({ kind: "added", added: nextStepAfter(line, answer) }),
    find: isThere && ((skuIds) => (isThere(skuIds) ? nextStepAfter(line) : undefined)),
  });

/**
 * For the add-ons' own page. Answers where the purchase goes on, if somebody has named that. After a lost answer only
 * something new on the line proves that the request has arrived: the rest may be there from an earlier one.
 */
export async function addAddOns(line: AddOnsToAdd): Promise<CartOutcome<NextStep>> {
  const { insurance, accessories } = addAddOnsRequestOf(line);
  const wanted = [insurance, ...accessories].flatMap((item) => item?.skuId ?? []);
  const before = skusOnLine(await cartBefore(), line.losgId);
  const isAnyNew = before && wanted.some((sku) => !before.includes(sku));
  return sendAddOns(line, isAnyNew ? (skuIds) => wanted.every((sku) => skuIds.includes(sku)) : undefined);
}

/**
 * For a phone that has just gone into the cart, where the customer may order at any time. What was chosen for it comes
 * along, and protection and a case of a former one leave its line. Answers whether the cart has it so.
 */
export async function fitAddOns(phone: Omit<AddOnsToAdd, keyof ChosenExtras>): Promise<boolean> {
  const { selectedInsurance, selectedAccessory } = extrasChosenFor(purchaseOf(phone));
  if (!selectedInsurance && !selectedAccessory) return true;
  const outcome = await sendAddOns({ ...phone, selectedInsurance, selectedAccessory });
  return outcome.kind === "added";
}

const withEarlyOrder = (url: string, ppo: string | undefined) =>
  url.startsWith(NATIVE_SCHEME) || /[?&]ppo=/.test(url)
    ? url
    : addPPODeeplinkParamUrl(url.startsWith("/") ? appConfig.brenlowBaseUrl + url : url, ppo);
