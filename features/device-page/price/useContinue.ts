/*
 * Joins the shared page state, the card's data and the purchase in the store into the props of the
 * price bar. A press either tells the obstacle that obstacleOf found or calls send, for which
 * useAdd is given add, goOn, tell and lineOf. What add resolves to pairs the order's result with
 * the page state it was made from, and goOn takes the report and the next page's parameters from
 * that pair. Intent, look and the order's answer then decide between a plan page, an add-on page
 * and the site.
 */
import { AnalyticsManager, LinkPosition } from "@quarvel/core/analytics";
import { featureFlagsManager } from "@quarvel/core/flags";
import { useAppSelector } from "@quarvel/core/store";
import { selectNewDevicePurchase, selectPortInDiscount } from "@quarvel/features/buying/choice";
import {
  AgnosticIntent,
  AgnosticPdpScreenName,
  FlagCodes,
  FlowType,
  NumberPortInSelectionEnum,
  type PlanStepParams,
} from "@quarvel/features/buying/names";
import {
  tellComingSoon,
  tellObstacle,
  tellPhoneObstacle,
  useNothingMissing,
} from "@quarvel/features/buying/obstacles";
import {
  getPhonePrices,
  getVariantPriceDetails,
  type PhonePrices,
  usePaymentAsOffered,
  useSharePrices,
} from "@quarvel/features/buying/price";
import {
  type CartOutcome,
  goOnWithPhone,
  leaveProductPage,
  planPageAfter,
  showQuarvelToastGeneralErrorAndGoToCart,
  tellMissedLine,
  useAdd,
} from "@quarvel/features/buying/to-cart";
import { tellTradeInOpen } from "@quarvel/features/trade-in/option";
import { tellNotOrdered } from "@quarvel/features/upgrade/order/hand-off";
import { addPPODeeplinkParamUrl } from "@quarvel/frame/navigation/deep-links";
import { isScreenThere, rootNavigation } from "@quarvel/frame/navigation/root";
import {
  useSkeletonSelector,
  useSkeletonUtils,
  useUpdateSkeletonState,
} from "@quarvel/frame/pages/skeleton-page/context";
import { openOnSite } from "@quarvel/frame/web/browser";
import { useLayoutEffect } from "react";
import type { DevicePageState, PriceSummaryCardData } from "../devicePage";
import { AgnosticCardNames as Cards } from "../names";
import { getFlowCodeByIntent } from "../page/reports";
import { text } from "../texts";
import { type Obstacle, obstacleOf } from "./continueRules";
import { agnosticSubmitOrder, constructAalHandoffUrl, type SubmitResult } from "./submitOrder";

const LINK_NAME = "Continue";
const EVENT_CODE = "myQuarvel_Add_To_Cart_Submit";

/**
 * Keeps the state that was ordered next to its answer, so a choice made while the order was under
 * way doesn't get into the report or the next page's parameters.
 */
interface Submitted {
  configured: DevicePageState;
  result: SubmitResult;
}

/** What the summary of the product page shows, and what its button does. */
export function useContinue(data: PriceSummaryCardData, isFullScreen: boolean) {
  const { getSkeletonState } = useSkeletonUtils();
  // Selects the whole state, since obstacleOf takes the page as one object.
  const page = useSkeletonSelector((state: DevicePageState) => state);
  const { numberPortInSelection } = useAppSelector(selectNewDevicePurchase);
  const portInDiscount = useAppSelector(selectPortInDiscount(page.productKey));
  const share = useUpdateSkeletonState();
  // The page's own intent goes before the card's. It has to be shared below, because obstacleOf
  // and add read it from the page state: otherwise an intent that only the card's data names would
  // still count as noIntent.
  const intent = page.agnosticIntent ?? data.agnosticIntent;
  // A link may leave open what the phone is for.
  useLayoutEffect(() => share({ agnosticIntent: intent }), [intent, share]);
  useSharePrices(data.variants);
  usePaymentAsOffered(data.variants);
  // Before a color is chosen the default SKU gives the prices. The obstacle looks at selectedSku
  // alone, so a price can be on show while Continue is still held back as notLoaded.
  const prices = getPhonePrices(data.variants, {
    skuId: page.selectedSku ?? page.defaultSkuId,
    installment: page.selectedInstallment,
    trevant: page.selectedTrevant,
    tradeIn: page.selectedTradeIn,
    // An upgraded line has its number: what is chosen there is for another one.
    portInOffer: page.agnosticIntent === AgnosticIntent.AAL ? portInDiscount : undefined,
  });
  // Undefined means that nothing stands in the way. The button's look and its press both go by
  // this one value and so can't disagree.
  const obstacle = obstacleOf(page, data, numberPortInSelection.option);

  async function add(): Promise<CartOutcome<Submitted>> {
    // Read at the time of the call, not taken from the render, so that the order holds the latest
    // choices.
    const configured = getSkeletonState() as DevicePageState;
    const outcome = await agnosticSubmitOrder(configured, data);
    if (outcome.kind !== "added") return outcome;
    // The spread carries along what else the outcome tells, such as areExtrasOpen. Only the added
    // part is wrapped.
    return { ...outcome, added: { configured, result: outcome.added } };
  }

  // Reports first and moves on afterwards, so the report is sent whichever way is taken below.
  async function goOn({ configured, result }: Submitted, pageKey: string) {
    const context = continueContextOf(configured, data, prices, result, isFullScreen);
    AnalyticsManager.sendRNFormResponse({
      linkDestinationUrl: "url",
      linkPosition: LinkPosition.FOOTER,
      linkName: LINK_NAME,
      statusCode: FlagCodes.STATUS_CODE,
      successFlag: Number(FlagCodes.SUCCESS_FLAG),
      optionalData: getOptionalData(configured, data),
      eventCode: EVENT_CODE,
    });
    const { nextStep } = result;
    // Only an upgrade can get here: for a new line agnosticSubmitOrder returns no nextStep. The
    // check stands before the split by intent, as the answer's own next step goes before the
    // add-on page.
    if (isFullScreen && nextStep?.url) return goOnWithPhone(nextStep, context, data);
    if (configured.agnosticIntent === AgnosticIntent.AAL) await goOnWithNewLine(result, context, pageKey);
    else await goOnWithUpgrade(result, context);
  }

  // The app's plan page comes first, then the site. With neither a page nor an address there is
  // nowhere to go on to, and the customer is sent to the cart with an error toast.
  async function goOnWithNewLine(
    { losgIds, handOffURL }: SubmitResult,
    context: PlanStepParams,
    pageKey: string,
  ) {
    const planPage = planPageAfter("AgnosticPdp");
    if (!planPage && !handOffURL) return showQuarvelToastGeneralErrorAndGoToCart();
    if (!planPage)
      return leaveProductPage(pageKey, () =>
        openOnSite(constructAalHandoffUrl(handOffURL, losgIds, context.deepLinkPpoParam)),
      );
    // In full screen the plan page is opened without leaveProductPage. The older look goes through
    // it, with the key of the page to leave.
    if (isFullScreen) return rootNavigation.navigate(planPage, context);
    await leaveProductPage(pageKey, () => rootNavigation.navigate(planPage, context));
  }

  // The flag only names the add-on screen. If that screen isn't there, the site takes over with
  // the address from the order's answer.
  async function goOnWithUpgrade({ handOffURL }: SubmitResult, context: PlanStepParams) {
    const { WIRELESS_ADD_ONS_FS_PAGE, ADD_ON_PAGE } = AgnosticPdpScreenName;
    const isNewest = featureFlagsManager.getFeatureFlag("SVC_ENABLE_AGNOSTIC_V2_ZIDARUDU");
    const addOns = isNewest ? WIRELESS_ADD_ONS_FS_PAGE : ADD_ON_PAGE;
    if (isScreenThere(addOns)) rootNavigation.navigate(addOns, { context, priceData: data });
    else
      await openOnSite(addPPODeeplinkParamUrl(handOffURL, context.deepLinkPpoParam), {
        isBehindLoader: true,
      });
  }

  const { send, isSending, lineInCart } = useAdd({
    add,
    goOn,
    // The wording follows the intent, since a missed new line and a missed upgrade have messages
    // of their own.
    tell: (missed) =>
      page.agnosticIntent === AgnosticIntent.AAL
        ? tellMissedLine(missed, data.labels?.webRedirectionToast)
        : tellNotOrdered(missed),
    lineOf: ({ result }) => result.losgIds,
  });

  const order = {
    ...prices,
    lineInCart,
    isSending,
    isIncomplete: !!obstacle,
    // The button answers even while the order is incomplete: the press then explains what is open
    // and sends nothing.
    onPress: () => (obstacle ? tell(obstacle, data) : void send()),
  };
  // For an upgrade this stays false, even if the store still holds an open number choice.
  const isNumberOpen =
    page.agnosticIntent === AgnosticIntent.AAL &&
    numberPortInSelection.option === NumberPortInSelectionEnum.NOTHING_SELECTED;
  // With a new line and no number chosen three cards are named here, otherwise the two in CHOICES.
  return useNothingMissing(order, isNumberOpen ? [...CHOICES, Cards.AGNOSTIC_NUMBER_PORT_IN_CARD] : CHOICES);
}

/**
 * Declared below the hook that reads it, which works because the hook runs only after the module
 * has been evaluated.
 */
const CHOICES = [Cards.AGNOSTIC_INSTALLMENTS_CARD, Cards.AGNOSTIC_TREVANT_CARD];

/** What the next steps are told. Some know the cart's line, the prices and the flow by other names. */
function continueContextOf(
  page: DevicePageState,
  data: PriceSummaryCardData,
  { monthlyPrice, todayPrice }: Partial<PhonePrices> = {},
  { losgIds, handOffURL }: SubmitResult,
  isFullScreen: boolean,
): PlanStepParams {
  // Stays undefined when no variant matches the chosen SKU. Model and product code are then left
  // undefined as well.
  const variant = data.variants?.[page.selectedSku ?? ""];
  const { brandName, capacity } = page.selectedTradeIn?.hylaTradeInInfo ?? {};
  // Needed for flowType: a new line in the older look gets FlowType.AL, while in full screen, and
  // for anything but a new line, the intent is passed on as it is.
  const isAALIntent = page.agnosticIntent === AgnosticIntent.AAL;
  return {
    productKey: page.productKey,
    selectedSku: page.selectedSku,
    deviceDefaultSkuId: page.defaultSkuId,
    ban: page.ban,
    subscriber: page.subscriber,
    selectedColor: page.selectedColor?.common.name,
    selectedCapacity: page.selectedCapacity?.capacity,
    isNonWirelessUser: !page.isWirelessUser,
    flowType: isFullScreen || !isAALIntent ? page.agnosticIntent : FlowType.AL,
    losgId: losgIds,
    losgID: losgIds,
    make: brandName,
    model: variant?.model,
    manufacturer: data.manufacturer,
    capacity,
    monthlyPrice,
    todayPrice,
    pdpMonthlyPrice: monthlyPrice,
    pdpOnetimePrice: todayPrice,
    pdpHandoff: handOffURL,
    isUpSellEnabled: isFullScreen && !!data.isUpSellEnabled,
    selectedInstallment: page.selectedInstallment,
    selectedTradeIn: page.selectedTradeIn,
    planGroupId: page.planGroupId ?? "",
    isByod: false,
    cpopProductcode: variant?.cpopProductcode,
    deepLinkPpoParam: page.deepLinkPpoParam,
  };
}

function getOptionalData(page: DevicePageState, { variants }: PriceSummaryCardData) {
  const { selectedSku, selectedInstallment, selectedTrevant, selectedTradeIn } = page;
  // Without a matching variant there are no terms, and the report gets empty texts for them. A
  // length of 36 is sent as the text "36".
  const terms = getVariantPriceDetails(variants, selectedSku, selectedInstallment, selectedTrevant);
  return {
    flowCode: getFlowCodeByIntent(page.agnosticIntent, !!page.isWirelessUser),
    productType: "Postpaid",
    contractType: terms?.contractType ?? "",
    contractLength: String(terms?.contractLength ?? ""),
    tradeInFlag: selectedTradeIn ? "1" : "0",
    items: [{ itemCategory: "Device", itemQty: "1", itemSku: selectedSku, itemProductId: page.productKey }],
  };
}

/**
 * Holds just the obstacles that tell has not dealt with before its lookup. The exact keys are kept
 * by "as const satisfies", so under strict checks a new obstacle without an entry or a branch of
 * its own fails to compile.
 */
const REASONS = {
  noIntent: ["devicePage.chooseIntent", "devicePage.chooseIntentText"],
  noLine: ["devicePage.lineUnknown", "devicePage.lineUnknownText"],
  // Its answers stand right above: more words would cover one of them.
  numberOpen: ["devicePage.chooseNumber", undefined],
} as const satisfies Partial<Record<Obstacle, readonly [string, string?]>>;

/**
 * The order of the checks decides which message wins. Each branch returns, so one obstacle gives
 * one message.
 */
function tell(obstacle: Obstacle, { labels = {}, variants }: PriceSummaryCardData) {
  const { comingSoon, toastMessageTitle, toastMessageBody } = labels;
  // Any phone not on sale ends here, before the click report below. The model is taken from the
  // first variant, as no color need be chosen yet.
  if (obstacle === "notOnSale")
    return void tellComingSoon(comingSoon, Object.values(variants ?? {})[0]?.model);
  if (comingSoon?.impressionClickAnalytics)
    AnalyticsManager.sendRNImpressionClick(comingSoon.impressionClickAnalytics);
  // A title from the card's labels replaces all the texts below, whatever the obstacle, even the
  // one about an open trade-in.
  if (toastMessageTitle) return tellObstacle(toastMessageTitle, toastMessageBody);
  if (obstacle === "notLoaded" || obstacle === "noPrice" || obstacle === "soldOut")
    return tellPhoneObstacle(obstacle);
  if (obstacle === "tradeInOpen") return void tellTradeInOpen();
  const [title, body] = REASONS[obstacle];
  tellObstacle(text(title), body && text(body));
}
