import {
  filterWbbOfferItem,
  getAnalyticsCheckoutPaymentDetails,
  getCheckoutAnalyticsItems,
  type WbbAnalyticIds,
} from "@quarvel/features/wbb/analytics";
import {
  WbbAnalyticsComponentIds,
  WbbAnalyticsPageIds,
  WbbAnalyticsSystemEventIds,
} from "@quarvel/features/wbb/names";
import type { PlacedOrder } from "./placedOrder";

const { Confirmation } = WbbAnalyticsPageIds;
const { Phone, Bell } = WbbAnalyticsComponentIds.Confirmation;

export const createConfirmationPageLoadAnalyticIDs = (): WbbAnalyticIds => ({ pageId: Confirmation });

export function createOrderConfirmedSystemEventAnalyticIDsAndData({
  method,
  cart,
  customerOrderId,
}: PlacedOrder): WbbAnalyticIds {
  const items = filterWbbOfferItem(getCheckoutAnalyticsItems({ cart }));
  const paymentDetails = getAnalyticsCheckoutPaymentDetails(items, { paymentMethodType: method.methodType });
  return {
    pageId: Confirmation,
    eventId: WbbAnalyticsSystemEventIds.Confirmation.SubmitSuccess,
    extraOptionalData: { items, paymentDetails, orderId: customerOrderId },
  };
}

export const createUpNextLinkClickAnalyticIDs = (
  iconType: "phone" | "bell",
  linkName: string,
  destinationUrl: string,
): WbbAnalyticIds => ({
  pageId: Confirmation,
  componentId: iconType === "phone" ? Phone : Bell,
  linkName,
  destinationUrl,
});
