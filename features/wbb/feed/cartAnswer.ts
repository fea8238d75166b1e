import type { PriceValue, ProductOffering, WbbPriceEntry } from "./wbbFeed";

export interface WbbOrderItem {
  productOffering?: ProductOffering;
  productOrderItem?: WbbOrderItem[];
  estimatedDelivery?: { dateFrom?: string };
  itemTotalPrice?: WbbPriceEntry[];
}

/** What the cart says after the offer was put into it. */
export interface WbbCartAnswer {
  cart?: {
    id?: string;
    productOrderItem?: WbbOrderItem[];
    orderTotalPrice?: (WbbPriceEntry & {
      priceAlteration?: { priceType?: string; price?: { dutyFreeAmount?: PriceValue } }[];
    })[];
  };
}

/** The monthly bill's texts once autopay is chosen. */
export interface WbbBillingSummary {
  discounts: string;
  finalPrice: string;
  subTotal: string;
  taxes: string;
  detailedDiscounts: { name: string; price: string }[];
}
