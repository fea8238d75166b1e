import type { Order, OrderRecord } from "@quarvel/features/account-overview/orders";
import { DAY_MS } from "../../frame/clock";
import type { Card } from "../../frame/pages";
import type { Call } from "../../frame/routes";
import { reportsOf } from "../home/cardLink";
import { type OpenOrder, orderStatus, ordersOf } from "../home/orders";
import { deviceModels, devicePictureUrl } from "../wireless/devices";

/** A delivered order stays on the card for so long. */
const SHOWN_AFTER_DELIVERY_MS = 2 * DAY_MS;

function orderCard(call: Call, order: OpenOrder): Order {
  const { orderNumber, product, itemCount, arrivesAt } = order;
  const { title, status } = orderStatus(call, order);
  const model = deviceModels.find(({ name }) => name === product);
  const destLink = `/buy/order-status?order=${orderNumber}`;
  const { impressionView, linkClick } = reportsOf("SLIM_ORDER_CARD", "Order status", "/buy/order-status");
  return {
    title,
    subtitle: product,
    fullOrderStatus: status,
    dataStatus: arrivesAt === undefined ? 1 : 0,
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
  const [first, ...otherOrders] = ordersOf(call)
    .filter(({ arrivesAt = Number.POSITIVE_INFINITY }) => call.now() < arrivesAt + SHOWN_AFTER_DELIVERY_MS)
    .map((order) => orderCard(call, order));
  return { ...first, otherOrders };
};

export default card;
