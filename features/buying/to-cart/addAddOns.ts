import { appConfig, QUERY_API_ROUTES } from "@quarvel/core/config";
import { type ChosenExtras, extrasChosenFor, extrasOf, purchaseOf } from "@quarvel/features/buying/choice";
import { AddOnCardFlowTypes, type NextStep, NO_THANKS_OPTION } from "@quarvel/features/buying/names";
import { isProtected } from "@quarvel/features/buying/price";
import { addPPODeeplinkParamUrl } from "@quarvel/frame/navigation/deep-links";
import { NATIVE_SCHEME } from "@quarvel/frame/navigation/links";
import { type CartOutcome, sendToCart } from "./sendToCart";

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

/** Answers where the purchase goes on, if somebody has named that. Takes the place of earlier add-ons of the line: sent again it changes nothing. */
export const addAddOns = (line: AddOnsToAdd): Promise<CartOutcome<NextStep>> =>
  sendToCart({
    path: `${baseUrl}/${addToCart}`,
    body: addAddOnsRequestOf(line),
    read(answer: AddAddOnsAnswer | undefined): CartOutcome<NextStep> {
      const { url, ...step } = answer?.nextStep ?? { url: line.pdpHandoff, isWebLoader: true };
      return { kind: "added", added: { ...step, url: url && withEarlyOrder(url, line.deepLinkPpoParam) } };
    },
  });

/**
 * For a phone that has just gone into the cart, where the customer may order at any time. What was chosen for it comes
 * along, and protection and a case of a former one leave its line. Answers whether the cart has it so.
 */
export async function fitAddOns(phone: Omit<AddOnsToAdd, keyof ChosenExtras>): Promise<boolean> {
  const { selectedInsurance, selectedAccessory } = extrasChosenFor(purchaseOf(phone));
  if (!selectedInsurance && !selectedAccessory) return true;
  const outcome = await addAddOns({ ...phone, selectedInsurance, selectedAccessory });
  return outcome.kind === "added";
}

const withEarlyOrder = (url: string, ppo: string | undefined) =>
  url.startsWith(NATIVE_SCHEME) || /[?&]ppo=/.test(url)
    ? url
    : addPPODeeplinkParamUrl(url.startsWith("/") ? appConfig.brenlowBaseUrl + url : url, ppo);
