import { appConfig, QUERY_API_ROUTES } from "@quarvel/core/config";
import { sessionValue } from "@quarvel/core/session";
import { isEqual } from "@quarvel/core/utils/pure";
import { extrasOf, type SelectedAccessories, type SelectedInsurance } from "@quarvel/features/buying/choice";
import { type NextStep, NO_THANKS_OPTION } from "@quarvel/features/buying/names";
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

interface ChosenAddOns {
  selectedInsurance?: SelectedInsurance;
  selectedAccessory?: SelectedAccessories;
}

/** What was chosen, for which phone and on which line of the cart. */
interface AddOnsToAdd extends ChosenAddOns {
  losgId?: string;
  productKey?: string;
  flowType?: string;
  isNonWirelessUser?: boolean;
  pdpHandoff?: string;
  deepLinkPpoParam?: string;
}

interface KnownLine {
  /** As it was sent last, also with what was chosen for a former phone: it counts again with that one. */
  asSent: AddOnsToAdd;
  /** Nothing after a lost answer. */
  inCart?: Pick<AddAddOnsRequest, "insurance" | "accessories">;
}

const knownLines = sessionValue(() => new Map<string | undefined, KnownLine>());

/** What the customer has chosen for a line: the add-ons page begins with it, or going on would take it out. */
export function addOnsChosenFor(losgId: string | undefined): ChosenAddOns | undefined {
  const known = knownLines.value.get(losgId)?.asSent;
  return known && { selectedInsurance: known.selectedInsurance, selectedAccessory: known.selectedAccessory };
}

const itemsOf = ({ selectedInsurance, selectedAccessory }: ChosenAddOns) => ({
  insurance: isProtected(selectedInsurance)
    ? { skuId: selectedInsurance?.skuId, offerId: selectedInsurance?.offerId }
    : undefined,
  accessories: (selectedAccessory?.selectedAccessories ?? []).map(({ skuId, productId }) => ({
    skuId,
    offerId: productId,
  })),
});

function addAddOnsRequestOf(line: AddOnsToAdd): AddAddOnsRequest {
  const { losgId, flowType, isNonWirelessUser } = line;
  const chosen = extrasOf(line);
  const items = itemsOf(chosen);
  const known = knownLines.value.get(losgId);
  const inCart = known && (known.inCart ?? itemsOf(known.asSent));
  const isDeclined = chosen.selectedInsurance?.offerId === NO_THANKS_OPTION;
  // Of a former phone that this purchase was for.
  const isLeftOver = !items.insurance && !!inCart?.insurance;
  return {
    losgId,
    flowType,
    isNonWirelessUser,
    ...items,
    ...((isDeclined || isLeftOver) && { insuranceIntentIndicator: false }),
  };
}

/** Answers where the purchase goes on, if somebody has named that. Takes the place of earlier add-ons of the line: sent again it changes nothing. */
export async function addAddOns(line: AddOnsToAdd): Promise<CartOutcome<NextStep>> {
  const outcome = await sendToCart({
    path: `${baseUrl}/${addToCart}`,
    body: addAddOnsRequestOf(line),
    read(answer: AddAddOnsAnswer | undefined): CartOutcome<NextStep> {
      const { url, ...step } = answer?.nextStep ?? { url: line.pdpHandoff, isWebLoader: true };
      return { kind: "added", added: { ...step, url: url && withEarlyOrder(url, line.deepLinkPpoParam) } };
    },
  });
  if (line.losgId && outcome.kind !== "refused")
    knownLines.value.set(line.losgId, {
      asSent: line,
      inCart: outcome.kind === "added" ? itemsOf(extrasOf(line)) : undefined,
    });
  return outcome;
}

/**
 * For a line that holds another phone now: the customer may order from the cart at any time. Protection and a case of the
 * former one leave it, and what was chosen for this one is there again. If that fails, the cart shows it.
 */
export async function fitAddOns(losgId: string, productKey: string | undefined): Promise<void> {
  const known = knownLines.value.get(losgId);
  if (!known || !productKey) return;
  const line = { ...known.asSent, productKey };
  if (!isEqual(itemsOf(extrasOf(line)), known.inCart)) await addAddOns(line);
}

const withEarlyOrder = (url: string, ppo: string | undefined) =>
  url.startsWith(NATIVE_SCHEME) || /[?&]ppo=/.test(url)
    ? url
    : addPPODeeplinkParamUrl(url.startsWith("/") ? appConfig.brenlowBaseUrl + url : url, ppo);
