import { API_EXPERIENCE, QUERY_API_ROUTES } from "@quarvel/core/config/routes";
import { ask, RequestMethod } from "@quarvel/core/network";
import type { AutopayAnswer } from "@quarvel/features/wbb/billing";
import { getRoutesWbb, MultipleVersionAPIs } from "@quarvel/features/wbb/feed";
import type { WbbCartName, WbbCheckoutAnswer, WbbOrderAnswer, WbbOrderRequest } from "./records";

const { checkout, autopayPrices } = QUERY_API_ROUTES.WBB;

export const getCheckout = (addressId: string | undefined) =>
  ask<WbbCheckoutAnswer>(API_EXPERIENCE + checkout, { queryParams: { addressId } });

/** Without a total they can't take the place of the cart's own prices. */
export const getAutopayPrices = (cart: WbbCartName) =>
  ask<AutopayAnswer>(API_EXPERIENCE + autopayPrices, { queryParams: { ...cart } }, "finalPrice");

export const submitOrder = (order: WbbOrderRequest) =>
  ask<WbbOrderAnswer>(
    API_EXPERIENCE + getRoutesWbb(MultipleVersionAPIs.SUBMIT_ORDER),
    { requestMethod: RequestMethod.POST, bodyParams: order, retryCount: 0 },
    "customerOrderId",
  );
