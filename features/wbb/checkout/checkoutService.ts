import { API_EXPERIENCE, QUERY_API_ROUTES } from "@quarvel/core/config/routes";
import { ask, RequestMethod } from "@quarvel/core/network";
import type { ServiceResult } from "@quarvel/core/utils/pure";
import { getCartMetaData } from "@quarvel/features/cart";
import type { AutopayAnswer } from "@quarvel/features/wbb/billing";
import { getRoutesWbb, MultipleVersionAPIs } from "@quarvel/features/wbb/feed";
import type { WbbCartName, WbbCheckoutAnswer, WbbOrderAnswer, WbbOrderRequest } from "./records";

const { checkout, autopayPrices } = QUERY_API_ROUTES.WBB;

export const getCheckout = (addressId: string | undefined) =>
  ask<WbbCheckoutAnswer>(API_EXPERIENCE + checkout, { queryParams: { addressId } });

/** Without a total they can't take the place of the cart's own prices. */
export const getAutopayPrices = (cart: WbbCartName) =>
  ask<AutopayAnswer>(API_EXPERIENCE + autopayPrices, { queryParams: { ...cart } }, "finalPrice");

/**
 * An order takes what it holds out of the cart. Only one that has become empty since tells: what else lies there isn't
 * named, and a cart that was empty before doesn't count Velora.
 */
export async function lookForOrder(itemsBefore: number): Promise<ServiceResult<Partial<WbbOrderAnswer>>> {
  const [error, cart] = await getCartMetaData();
  if (error) return [error, undefined];
  return itemsBefore > 0 && cart.itemsCount === 0
    ? [undefined, {}]
    : [new Error("The cart doesn't tell"), undefined];
}

/** The same cart becomes one order, however often it is sent. */
export const submitOrder = (order: WbbOrderRequest) =>
  ask<WbbOrderAnswer>(
    API_EXPERIENCE + getRoutesWbb(MultipleVersionAPIs.SUBMIT_ORDER),
    { requestMethod: RequestMethod.POST, bodyParams: order, retryCount: 0 },
    "customerOrderId",
  );
