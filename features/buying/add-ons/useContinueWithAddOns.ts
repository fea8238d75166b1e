/*
 * Gathers the prices for an add-ons page's price card and runs its button. Prices are read through
 * selectors, while the add reads the page's state afresh when it runs. A press either tells what
 * is missing or sends the add, which keeps the extras, adds them, reports the outcome and hands it
 * to `useAdd`. From there the customer goes on to the next step or the cart, or is told that the
 * add was missed.
 */
import { AnalyticsManager, FlowCodeValues } from "@quarvel/core/analytics";
import { extrasOf, keepExtras, purchaseOf } from "@quarvel/features/buying/choice";
import { AddOnCardFlowTypes, AddOnCardNames, FlagCodes, type NextStep } from "@quarvel/features/buying/names";
import { useNothingMissing, useObstacle } from "@quarvel/features/buying/obstacles";
import { getAccessoriesPrice, isProtected } from "@quarvel/features/buying/price";
import {
  addAddOns,
  goToCart,
  leaveProductPage,
  navigateToNextStep,
  tellMissedAdd,
  useAdd,
} from "@quarvel/features/buying/to-cart";
import { useSkeletonSelector, useSkeletonUtils } from "@quarvel/frame/pages/skeleton-page/context";
import type { AddOnsPageState, AddOnsPriceCardAnalytics, AddOnsPriceCardData } from "./addOns";
import { WirelessAddOnsFSCards } from "./names";
import { text } from "./texts";

const ADD_TO_CART_EVENT = {
  eventCode: "myQuarvel_Add_To_Cart_Submit",
  linkName: "Continue",
  linkDestinationUrl: "/myquarvelapp/virtual/buy/wireless/deviceconfig",
};

/** The cards of both generations that offer some. */
const EXTRAS = [
  AddOnCardNames.ADD_ONS_INSURANCE_CARD,
  AddOnCardNames.ADD_ONS_ACCESSORIES_CARD,
  WirelessAddOnsFSCards.WIRELESS_ADD_ONS_INSURANCE_CARD,
  WirelessAddOnsFSCards.WIRELESS_ADD_ONS_ACCESSORIES_CARD,
];

/**
 * `isNonWirelessUser` is asked first, so it decides even in an upgrade. A flow type that is
 * missing or unknown counts as `DSAAL`.
 */
export function flowCodeOf({ isNonWirelessUser, flowType }: AddOnsPageState): FlowCodeValues {
  if (isNonWirelessUser) return FlowCodeValues.DSNEW;
  return flowType === AddOnCardFlowTypes.NATIVE_UPGRADE ? FlowCodeValues.DSUP : FlowCodeValues.DSAAL;
}

/** A screen of the app knows the cart's line by either spelling. */
const paramsOf = ({ params }: NextStep) => params && { ...params, losgID: params.losgId };

/** What an add-ons page's price card shows, and what its button does. */
export function useContinueWithAddOns(
  data: AddOnsPriceCardData | undefined,
  analytics: AddOnsPriceCardAnalytics | undefined,
) {
  const { getSkeletonState } = useSkeletonUtils();
  const accessories = useSkeletonSelector((page: AddOnsPageState) => extrasOf(page).selectedAccessory);
  const protection = useSkeletonSelector((page: AddOnsPageState) => extrasOf(page).selectedInsurance);
  const deviceMonthly = useSkeletonSelector(({ pdpMonthlyPrice = 0 }: AddOnsPageState) => pdpMonthlyPrice);
  const deviceToday = useSkeletonSelector(({ pdpOnetimePrice = 0 }: AddOnsPageState) => pdpOnetimePrice);
  // Strictly false: a page without any accessories chosen has nothing to confirm and may go on.
  const isIncomplete = accessories?.isValid === false;

  async function add() {
    const page = getSkeletonState() as AddOnsPageState;
    // As the cards offer them now: taken over from a former phone, or without what has sold out.
    const { selectedInsurance, selectedAccessory } = page;
    // Kept before the add is awaited, so a failed add doesn't lose them. An undefined accessory
    // overwrites the one kept earlier, but undefined protection is left out of the object and
    // leaves the kept one as it was.
    keepExtras(purchaseOf(page), { selectedAccessory, ...(selectedInsurance && { selectedInsurance }) });
    const outcome = await addAddOns(page);
    report(page, outcome.kind === "added");
    return outcome;
  }

  // The order of the spreads counts. The card's own event data may replace the defaults, including
  // the whole of `optionalData`, but the two result fields come last and tell what really
  // happened.
  const report = (page: AddOnsPageState, isAdded: boolean) =>
    AnalyticsManager.sendRNFormResponse({
      ...ADD_TO_CART_EVENT,
      optionalData: { flowCode: flowCodeOf(page) },
      ...analytics?.addToCartFormEvent?.data,
      successFlag: isAdded ? FlagCodes.SUCCESS_FLAG : "0",
      statusCode: isAdded ? FlagCodes.STATUS_CODE : "500",
    });

  // A step without a `url` leads to the cart. The flow code is read again when going on, not taken
  // from the time of the press.
  const { send, isSending } = useAdd({
    add,
    goOn: (step, pageKey) =>
      leaveProductPage(pageKey, () =>
        step.url
          ? navigateToNextStep(step, paramsOf(step), { flowCode: flowCodeOf(getSkeletonState()) })
          : goToCart(),
      ),
    tell: (missed) =>
      tellMissedAdd(missed, {
        text: text("buyingAddOns.mayDiffer"),
        actionButtonLabel: data?.labels?.goToCartLabel,
      }),
  });

  const openChoice = data?.labels?.openChoiceTitle || text("buyingAddOns.openChoice");
  const tellMissing = useObstacle(isIncomplete ? openChoice : undefined);
  const onPress = () => (isIncomplete ? tellMissing() : void send());

  // Declined protection comes out as undefined and accessories without a price as 0, so the card
  // needn't know of either case.
  return {
    ...useNothingMissing({ onPress, isIncomplete }, EXTRAS),
    isSending,
    deviceMonthly,
    deviceToday,
    protection: isProtected(protection) ? protection : undefined,
    accessoriesPrice: getAccessoriesPrice(accessories?.selectedAccessories) ?? 0,
  };
}
