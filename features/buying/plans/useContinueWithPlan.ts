/*
 * Works out the price card's amounts and carries a press of Continue from the chosen plan to the
 * next page. Without a plan the press shows an obstacle; with one, `useAdd` runs `add`, then
 * `goOn` or `tell`. `add` takes one snapshot of the page's state and hands it on, so that the
 * request and the next page speak of the same line. Each outcome is reported to analytics before
 * the result is returned.
 */
import { AnalyticsManager, FlowCodeValues } from "@quarvel/core/analytics";
import { ExpAALAddOnUsersValues, featureFlagsManager } from "@quarvel/core/flags";
import { buyNewDevicePDPActions, buyNewdevicePDPDispatch } from "@quarvel/features/buying/choice";
import {
  AddOnCardFlowTypes,
  type AddOnPageStackScreenName,
  type AgnosticPdpScreenName,
  FlagCodes,
} from "@quarvel/features/buying/names";
import { useObstacle } from "@quarvel/features/buying/obstacles";
import {
  type CartOutcome,
  goToCart,
  leaveProductPage,
  tellMissedAdd,
  useAdd,
} from "@quarvel/features/buying/to-cart";
import { isScreenThere, rootNavigation } from "@quarvel/frame/navigation/root";
import { useSkeletonSelector, useSkeletonUtils } from "@quarvel/frame/pages/skeleton-page/context";
import { openOnSite } from "@quarvel/frame/web/browser";
import {
  addPlanItemToCart,
  addPlanRequestOf,
  calculateMonthlyPrice,
  createAnalyticItemsObject,
  handOffUrl,
} from "./addPlan";
import { type PlanPageState, type PlanPriceCardProps, selectPlan, selectStrivo } from "./plans";
import { text } from "./texts";

export interface ContinueOptions extends PlanPriceCardProps {
  /** The add-ons step of the page's generation. */
  addOnsScreen:
    | typeof AddOnPageStackScreenName.ADD_ON_PAGE
    | typeof AgnosticPdpScreenName.WIRELESS_ADD_ONS_FS_PAGE;
}

/** Whether the customer is one of those who are shown accessories and protection here. */
export const isAddOnsFromExperiment = (value: string | undefined): boolean =>
  value !== ExpAALAddOnUsersValues.CONTROL && value !== ExpAALAddOnUsersValues.NONE;

/** What the plan page's price card shows, and what its button does. */
export function useContinueWithPlan({ data, analytics, addOnsScreen }: ContinueOptions) {
  const { getSkeletonState } = useSkeletonUtils();
  const plan = useSkeletonSelector(selectPlan);
  const strivo = useSkeletonSelector(selectStrivo);
  const basePrice = useSkeletonSelector(({ monthlyPrice = 0 }: PlanPageState) => monthlyPrice);
  const todayPrice = useSkeletonSelector(({ todayPrice = 0 }: PlanPageState) => todayPrice);
  // It is paid with a plan: before one is chosen it costs nothing.
  const monthly = calculateMonthlyPrice(basePrice, plan?.price, plan && strivo?.monthlyPrice);

  // The state is read at the press and not at the render, so the request gets the line as it is
  // then. The SKU goes along even without a chosen Strivo.
  async function add(): Promise<CartOutcome<{ page: PlanPageState; url: string }>> {
    const page = getSkeletonState() as PlanPageState;
    const outcome = await addPlanItemToCart(addPlanRequestOf(page, strivo), page.strivoSku);
    // A failed add has no hand-off, yet `handOffUrl` is still called, because the report needs a
    // destination in either case.
    const handOff = outcome.kind === "added" ? outcome.added : "";
    const url = handOffUrl(handOff, page.deepLinkPpoParam);
    // This must come before the early return, or failures would not be reported.
    report(outcome, url);
    if (outcome.kind !== "added") return outcome;
    // The line is marked as having a plan after the cart has taken it; a failed add leaves the
    // mark alone.
    buyNewdevicePDPDispatch(buyNewDevicePDPActions.setHasPlan(page.losgID));
    // `handOff && url` empties the address when the back end gave no hand-off, and `goOn` takes an
    // empty address as the sign to open the cart.
    return { kind: "added", added: { page, url: handOff && url } };
  }

  // Form event and impression are independent: either is sent if the back end described it, and
  // the impression goes out on a failure too.
  function report(outcome: CartOutcome<string>, linkDestinationUrl: string) {
    const isAdded = outcome.kind === "added";
    const { addToCartFormEvent, pageGroupAnalytics } = analytics ?? {};
    if (addToCartFormEvent?.data)
      AnalyticsManager.sendRNFormResponse({
        ...addToCartFormEvent.data,
        successFlag: isAdded ? 1 : 0,
        statusCode: isAdded ? FlagCodes.STATUS_CODE : "500",
        linkDestinationUrl,
        optionalData: createAnalyticItemsObject(plan, strivo),
      });
    if (pageGroupAnalytics?.impressionClick)
      AnalyticsManager.sendRNImpression(pageGroupAnalytics.impressionClick);
  }

  function goOn({ page, url }: { page: PlanPageState; url: string }, pageKey: string) {
    // The experiment is asked after the line's eligibility, so it isn't read for a line that can't
    // have add-ons. A customer without any value counts as one who is shown them, since the check
    // rules out just two values.
    const isWanted =
      data?.isAddOnsElligible &&
      isAddOnsFromExperiment(featureFlagsManager.getExperiment("EXP_AAL_ADD_ON_USERS"));
    // The page's record is spread first, so the named fields win over it. The next page gets
    // `losgId` in its own spelling, and the monthly price is the total with plan and Strivo, not
    // the phone's alone.
    const context = {
      ...page,
      ban: page.ban ?? page.accountNumber,
      defaultSkuId: page.deviceDefaultSkuId,
      pdpHandoff: url,
      isUpSellEnabled: featureFlagsManager.getFeatureFlag("SVC_ENABLE_UPSELL"),
      losgId: page.losgID,
      flowType: AddOnCardFlowTypes.AAL,
      pdpOnetimePrice: page.todayPrice,
      pdpMonthlyPrice: monthly.calculatedMonthlyPrice,
      isAddOnsElligible: data?.isAddOnsElligible,
    };
    // The order decides: first the add-ons step, if it is wanted and the app has that screen, then
    // the cart when there is no address, and otherwise the site.
    return leaveProductPage(pageKey, () => {
      if (isWanted && isScreenThere(addOnsScreen)) return rootNavigation.navigate(addOnsScreen, { context });
      if (!url) return goToCart();
      return openOnSite(url, {
        isBehindLoader: true,
        pageLoad: { flowCode: page.isNonWirelessUser ? FlowCodeValues.DSNEW : FlowCodeValues.DSAAL },
      });
    });
  }

  const { send, isSending } = useAdd({
    add,
    goOn,
    tell: (missed) =>
      tellMissedAdd(missed, {
        text: text("buyingPlans.mayBeMissing"),
        actionButtonLabel: data?.labels?.goToCartLabel,
      }),
  });

  // An empty label must fall back as well, hence `||`. `onPress` takes an empty text as "nothing
  // is missing" and would send a request without a plan.
  const missing = plan ? undefined : data?.labels?.missingPlanTitle || text("buyingPlans.missingPlanTitle");
  const tellMissing = useObstacle(missing);
  const onPress = () => (missing ? tellMissing() : void send());

  // `isIncomplete` doesn't block the press: the button has to stay usable, because pressing it is
  // what tells the customer to choose a plan.
  return {
    onPress,
    isSending,
    isIncomplete: !plan,
    monthlyPrice: monthly.calculatedMonthlyPrice,
    todayPrice,
  };
}
