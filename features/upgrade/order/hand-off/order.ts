import { API_ROUTES } from "@quarvel/core/config";
import { servicePath } from "@quarvel/core/network";
import { sessionValue } from "@quarvel/core/session";
import { extrasOf } from "@quarvel/features/buying/choice";
import { type NextStep, SelectedInstallment, SelectedTrevant } from "@quarvel/features/buying/names";
import { getVariantPriceDetails, isProtected, type PriceRecord } from "@quarvel/features/buying/price";
import {
  type CartOutcome,
  getCartErrorCode,
  keepCartLine,
  sendToCart,
} from "@quarvel/features/buying/to-cart";
import type { NativeUpgradePdpContext, PriceData } from "./context";
import {
  getAccessoriesCartItems,
  getDeviceItem,
  getInsuranceCartItem,
  getTradeInCartItem,
  paysForTradeIn,
  type UpgradeOrderItem,
} from "./items";

export interface UpgradeOrderRequest {
  /** A trade-in was chosen, but nothing is paid for it: absent where the order has its item. */
  hylaTradeInIntentIndicator?: boolean;
  /** The protection that the line has was declined. */
  insuranceIntentIndicator?: false;
  itemsList: UpgradeOrderItem[];
  serviceContext: { salesChannel: "WEB"; salesChannelType: "NATIVEAPP" };
  shoppingContext: { paymentType: "postpaid" };
}

export interface UpgradeOrderAnswer {
  success?: boolean;
  /** The cart's line of the upgrade. */
  losgIds?: string;
  /** Where the site goes on. */
  handOffURL?: string;
  nextStep?: NextStep;
  /** For monitoring. */
  report?: { Attributes?: Record<string, unknown> };
}

/** The price that holds for what was chosen on the page. */
export const getVariantPrice = (
  { selectedSku, selectedInstallment, selectedTrevant }: NativeUpgradePdpContext,
  { variants }: PriceData,
): PriceRecord | undefined =>
  getVariantPriceDetails(variants, selectedSku, selectedInstallment, selectedTrevant);

/** What stands for each way to pay, such as its legal text. */
export interface ByPayment<Entry> {
  monthly?: { base?: Entry; trevant?: Entry };
  onetime?: Entry;
}

/** The same choice among one variant's texts: whoever takes the programme never reads the plain price's terms. */
export function getVariantObjectLegal<Entry>(
  legals: ByPayment<Entry> | undefined,
  installment: string | undefined,
  trevant: string | undefined,
): Entry | undefined {
  if (installment === SelectedInstallment.ONETIME) return legals?.onetime;
  if (installment !== SelectedInstallment.MONTHLY) return undefined;
  return trevant === SelectedTrevant.TREVANT ? legals?.monthly?.trevant : legals?.monthly?.base;
}

export function orderOf(
  page: NativeUpgradePdpContext,
  priceData: PriceData,
  deviceItem?: UpgradeOrderItem,
): UpgradeOrderRequest {
  const { subscriber, selectedSku, productKey, selectedTradeIn } = page;
  const { selectedInsurance, selectedAccessory } = extrasOf(page);
  const hasTradeIn = paysForTradeIn(selectedTradeIn);
  return {
    ...(!hasTradeIn && { hylaTradeInIntentIndicator: !!selectedTradeIn }),
    ...(selectedInsurance?.endsCurrent && { insuranceIntentIndicator: false }),
    itemsList: [
      deviceItem ??
        getDeviceItem({
          priceDetails: getVariantPrice(page, priceData),
          subscriber,
          productId: priceData.variants?.[selectedSku ?? ""]?.productId,
          selectedSku,
          productKey,
        }),
      ...(hasTradeIn ? [getTradeInCartItem(subscriber, selectedTradeIn)] : []),
      ...getAccessoriesCartItems({ subscriber, selectedAccessory }),
      ...(isProtected(selectedInsurance) ? [getInsuranceCartItem(subscriber, selectedInsurance)] : []),
    ],
    serviceContext: { salesChannel: "WEB", salesChannelType: "NATIVEAPP" },
    shoppingContext: { paymentType: "postpaid" },
  };
}

/** By the number that is upgraded, the cart's lines of its orders: each takes the place of those before. */
const linesOf = sessionValue(() => new Map<string, string[]>());

/**
 * Puts the upgrade into the cart, in the place of an earlier one for the same number: after a lost answer it can be
 * sent again.
 */
export const submitOrder = (
  page: NativeUpgradePdpContext,
  priceData: PriceData = {},
  /** For a page that tells more of the device. */
  deviceItem?: UpgradeOrderItem,
): Promise<CartOutcome<UpgradeOrderAnswer>> =>
  sendToCart({
    path: servicePath(API_ROUTES.DEVICE_UPGRADE.order),
    queryParams: { ban: page.ban ?? "" },
    body: orderOf(page, priceData, deviceItem),
    read: (answer: UpgradeOrderAnswer | undefined) => {
      if (answer?.success === false)
        return { kind: "refused", reason: getCartErrorCode(answer) ?? "refused" };
      if (!answer?.handOffURL && !answer?.nextStep) return { kind: "unknown", reason: "no way on" };
      if (answer.losgIds) {
        const { selectedSku, subscriber = "" } = page;
        const line = { losgId: answer.losgIds, skuIds: selectedSku ? [selectedSku] : [] };
        const formerIds = linesOf.value.get(subscriber) ?? [];
        keepCartLine(line, formerIds);
        linesOf.value.set(subscriber, [...formerIds, line.losgId]);
      }
      return { kind: "added", added: answer };
    },
  });
