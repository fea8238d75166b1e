import { sessionValue } from "@quarvel/core/session";
import type { PaymentProfile } from "@quarvel/features/payments/model";
import type { WbbBillingSummary, WbbCartAnswer } from "@quarvel/features/wbb/feed";

export interface PlacedOrder {
  /** Missing where the order's answer was lost. */
  customerOrderId?: string;
  /** In milliseconds since 1970. */
  placedAt: number;
  cart: WbbCartAnswer["cart"];
  deliveryLines: string[];
  method: PaymentProfile;
  summary: WbbBillingSummary;
  /** Stands in place of payment and price where an earlier try, which was to be paid otherwise, may have counted. */
  doubt?: { message: string; link: { text: string; onPress: () => void } };
}

/** What the checkout hands over. The cart is empty by the time that the confirmation shows it. */
export const placedOrder = sessionValue<PlacedOrder | undefined>(() => undefined);
