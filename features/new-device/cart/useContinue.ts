/*
 * Decides whether the phone on the page can go into the cart, puts it there and leads on to the
 * plan. The choices come from the page's state and the store, the offer from the card's data. A
 * press either sends the phone through `useAdd`, which is given the steps `add`, `goOn` and
 * `tell`, or says what stands in the way. Each attempt is reported whether it succeeds or not,
 * provided that the card brings a form event.
 */
import { AnalyticsManager, type FormResponse } from "@quarvel/core/analytics";
import { appConfig } from "@quarvel/core/config";
import { useAppSelector } from "@quarvel/core/store";
import { selectNewDevicePurchase } from "@quarvel/features/buying/choice";
import { FlagCodes, PaymentOptionType, type PlanStepParams } from "@quarvel/features/buying/names";
import { NUMBER_PORT_IN_CARD } from "@quarvel/features/buying/number";
import {
  type ComingSoon,
  tellComingSoon,
  tellObstacle,
  tellPhoneObstacle,
  useNothingMissing,
} from "@quarvel/features/buying/obstacles";
import { isContinueButtonEnabled, useSharePrices, type Variants } from "@quarvel/features/buying/price";
import {
  type CartOutcome,
  leaveProductPage,
  planPageAfter,
  showQuarvelToastGeneralErrorAndGoToCart,
  tellMissedLine,
  useAdd,
  type WebRedirectionToast,
} from "@quarvel/features/buying/to-cart";
import { isNewToWireless } from "@quarvel/features/support/state";
import { addPPODeeplinkParamUrl } from "@quarvel/frame/navigation/deep-links";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import {
  missingCards,
  useSkeletonSelector,
  useSkeletonUtils,
} from "@quarvel/frame/pages/skeleton-page/context";
import { openOnSite } from "@quarvel/frame/web/browser";
import { type DevicePageState, type DeviceVariant, getActiveProductKey } from "../configuration/device";
import {
  useActiveVariant,
  useActiveVariantKey,
  useChosenPrice,
  usePhoneAsOffered,
} from "../configuration/useChoice";
import { BuyANewDeviceCardName as Cards } from "../names";
import { text } from "../texts";
import { isOnSaleFor } from "../visit";
import { addToCart, type DeviceToAdd } from "./addToCart";
import { buildDeviceAnalytics } from "./deviceAnalytics";

export interface CtaSummaryCardData {
  variants?: DeviceVariant[];
  prices?: Variants;
  /** One of `DeviceSaleStatus`. */
  saleStatus?: string;
  /**
   * Goes before the plan group in the page's state, which fills in when this one is missing.
   */
  planGroupId?: string;
  model?: string;
  manufacturer?: string;
  cpopProductcode?: string;
  deviceDefaultSkuId?: string;
  /** The site's cart; holds a "?" already. */
  handOffURL?: string;
  labels?: { continueLabel?: string; todayLabel?: string };
  /** Said while the line has no number yet. */
  toastMessageTitle?: string;
  toastMessageBody?: string;
  comingSoon?: ComingSoon;
  webRedirectionToast?: WebRedirectionToast;
  /**
   * Basis of the report; without it nothing is sent to analytics.
   */
  addToCartFormEvent?: FormResponse;
}

/**
 * Keeps the line's id together with the device as it was sent, so that `goOn` passes on the same
 * product and plan group that went into the cart.
 */
interface AddedDevice {
  losgID: string;
  device: DeviceToAdd;
}

/** What the summary of the device's page shows, and what its button does. */
export function useContinue(data: CtaSummaryCardData) {
  const { getSkeletonState } = useSkeletonUtils();
  const visit = useSkeletonSelector((page: DevicePageState) => page);
  useSharePrices(data.prices);
  usePhoneAsOffered(data.variants, data.prices);
  const variant = useActiveVariant(data.variants);
  const skuId = useActiveVariantKey();
  const price = useChosenPrice(data.prices);
  const purchase = useAppSelector(selectNewDevicePurchase);
  const isNonWirelessUser = isNewToWireless(visit.isNonWirelessUser);
  const isAvailable = isOnSaleFor(visit, data.saleStatus);
  // Compared with undefined because 0 is a real price: with installments there may be nothing to
  // pay today.
  const hasPrice = price.todayPrice !== undefined;
  // Stock has to be denied outright. A variant that is not found, or that says nothing of its
  // stock, does not block the sale here.
  const isSoldOut = variant?.inStock === false;
  const isBlocked = !isAvailable || !hasPrice || isSoldOut;
  // Without its card nobody can choose one.
  const isNumberMissing = missingCards(visit, [NUMBER_PORT_IN_CARD]).length > 0;
  // With the number card on the page the chosen option counts as well. Without it the phone alone
  // decides, or the customer would be asked for something the page does not offer.
  const canContinue = isNumberMissing
    ? !isBlocked
    : isContinueButtonEnabled(isNonWirelessUser, purchase.numberPortInSelection.option, isBlocked);

  async function add(): Promise<CartOutcome<AddedDevice>> {
    // Read at the time of the press, whereas `visit` is the state of the last render.
    const page = getSkeletonState() as DevicePageState;
    const device: DeviceToAdd = {
      skuId,
      productKey: page.productKey,
      productId: getActiveProductKey(page) ?? page.productKey,
      hylaTradeInInfo: page.selectedTradeIn?.hylaTradeInInfo,
      selectedPrice: price.selectedPrice,
      selectedInstallment: price.isInstallment
        ? PaymentOptionType.INSTALLMENT
        : PaymentOptionType.PAY_IN_FULL,
      planGroupId: data.planGroupId ?? page.planGroupId,
      isNonWirelessUser,
      purchase,
    };
    // The report has to wait for the outcome, since its flag, status code and link depend on it.
    const outcome = await addToCart(device);
    report(device, outcome);
    // Other outcomes pass through unchanged, which leaves their details to the step that tells the
    // customer.
    return outcome.kind === "added" ? { ...outcome, added: { losgID: outcome.added, device } } : outcome;
  }

  // Starts its own parameters with "&" because the hand-off URL has its "?" already:
  // "/cart?step=1" and line "5" give "/cart?step=1&isByod=false&edit=5" after the base URL.
  const siteCart = (losgId: string) =>
    `${appConfig.brenlowBaseUrl}${data.handOffURL ?? ""}&isByod=false&edit=${losgId}`;

  function report(device: DeviceToAdd, outcome: CartOutcome<string>) {
    const isAdded = outcome.kind === "added";
    const record = data.addToCartFormEvent;
    if (!record) return;
    const deviceInfo = { model: data.model, capacity: variant?.capacity, color: variant?.color?.name };
    // The prices are spread after the device, so they win where both have a field, and they bring
    // the monthly price that the device itself lacks.
    AnalyticsManager.sendRNFormResponse({
      ...record,
      successFlag: isAdded ? 1 : 0,
      statusCode: isAdded ? FlagCodes.STATUS_CODE : "500",
      linkDestinationUrl: siteCart(isAdded ? outcome.added : ""),
      optionalData: buildDeviceAnalytics({ ...device, ...price }, deviceInfo),
    });
  }

  /** On to the plan, here or on the site. */
  function goOn({ losgID, device }: AddedDevice, pageKey: string) {
    const { deepLinkPpoParam, deepLinkAction } = visit;
    const planPage = planPageAfter("DeviceConfiguration");
    // By now the phone is in the cart. With neither a plan page in the app nor an address on the
    // site there is no next step, so the customer is shown the cart instead.
    if (!planPage && !data.handOffURL) return showQuarvelToastGeneralErrorAndGoToCart();
    if (!planPage)
      return leaveProductPage(pageKey, () =>
        openOnSite(addPPODeeplinkParamUrl(siteCart(losgID), deepLinkPpoParam)),
      );

    // These come from the device that was sent; prices, color and capacity come from the render in
    // which `goOn` was made.
    const { skuId = "", productId, planGroupId } = device;
    const planStep: PlanStepParams = {
      losgID,
      planGroupId,
      isByod: false,
      isNonWirelessUser,
      monthlyPrice: price.monthlyPrice,
      todayPrice: price.todayPrice,
      productKey: device.productKey ?? productId,
      selectedSku: skuId,
      deviceDefaultSkuId: data.deviceDefaultSkuId,
      cpopProductcode: data.cpopProductcode,
      model: data.model,
      manufacturer: data.manufacturer,
      selectedColor: variant?.color?.name,
      selectedCapacity: variant?.capacity,
      deepLinkPpoParam,
      deepLinkAction,
    };
    return leaveProductPage(pageKey, () => rootNavigation.navigate(planPage, planStep));
  }

  const { send, isSending } = useAdd({
    add,
    goOn,
    tell: (missed) => tellMissedLine(missed, data.webRedirectionToast),
  });

  // The order settles which reason is given when several apply. A phone that is not on sale yet
  // and has no price is announced as coming soon, not as lacking a price. Once the three causes of
  // `isBlocked` are ruled out, the number is what remains.
  function handleButtonPress() {
    if (canContinue) void send();
    else if (!isAvailable) void tellComingSoon(data.comingSoon, data.model);
    else if (!hasPrice) tellPhoneObstacle("noPrice");
    else if (isSoldOut) tellPhoneObstacle("soldOut");
    else tellObstacle(data.toastMessageTitle || text("newDevice.chooseNumber"), data.toastMessageBody);
  }

  // `isIncomplete` goes along with a handler that also answers a press on an incomplete order, by
  // giving the reason.
  const order = { ...price, isSending, isIncomplete: !canContinue, onPress: handleButtonPress };
  return useNothingMissing(order, CHOICES);
}

/**
 * The cards on which the customer makes a choice; `useNothingMissing` gets them together with the
 * order.
 */
const CHOICES = [Cards.COLORS_CARD, Cards.CAPACITIES_CARD, Cards.PAYMENT_OPTIONS_CARD, NUMBER_PORT_IN_CARD];
