import type { Order, OrderRecord } from "@quarvel/features/account-overview/orders";
import { dayOf } from "../../frame/clock";
import type { Card } from "../../frame/pages";
import type { Call } from "../../frame/routes";
import { reportsOf } from "../home/cardLink";
import { type OpenOrder, orderStatus, ordersOf } from "../home/orders";
import { deviceModels, devicePictureUrl } from "../wireless/devices";

/** A delivered order stays on the card for so long. */
const DAYS_SHOWN_AFTER_DELIVERY = 2;

function orderCard(call: Call, order: OpenOrder): Order {
  const { orderNumber, product, itemCount, arrivesOn } = order;
  const { title, status } = orderStatus(call, order);
  const model = deviceModels.find(({ name }) => name === product);
  const destLink = `/buy/order-status?order=${orderNumber}`;
  const { impressionView, linkClick } = reportsOf("SLIM_ORDER_CARD", "Order status", "/buy/order-status");
  return {
    title,
    subtitle: product,
    fullOrderStatus: status,
    dataStatus: arrivesOn ? 0 : 1,
    icon: model && devicePictureUrl(call, model),
    numOfItems: itemCount,
    destLink,
    ...(call.flags.SVC_NEW_ORDER_CARD_V2_ZIDARUDU
      ? { analytics: { impressionView, linkClick } }
      : { analytics: { linkClick }, adb_reporting: { impressionView } }),
  };
}

/** It is there without an order too: one may be placed while the page is open. */
const card: Card = (call): OrderRecord => {
  const oldest = dayOf(call, -DAYS_SHOWN_AFTER_DELIVERY);
  const [first, ...otherOrders] = ordersOf(call)
    .filter(({ arrivesOn }) => !arrivesOn || arrivesOn >= oldest)
    .map((order) => orderCard(call, order));
  return { ...first, otherOrders };
};

export default card;
