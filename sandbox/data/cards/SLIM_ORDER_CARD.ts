/*
 * Shows a customer's current orders: the first fills the card itself, and the rest follow in
 * `otherOrders`. Old deliveries are dropped before `orderCard` shapes what remains.
 */
import type { Order, OrderRecord } from "@quarvel/features/account-overview/orders";
import { DAY_MS } from "../../frame/clock";
import type { Card } from "../../frame/pages";
import type { Call } from "../../frame/routes";
import { impressionString, reportsOf } from "../home/cardLink";
import { mainItemOf, orderStatus, ordersOf, type Order as PlacedOrder, thingsOf } from "../shop/orders";

/** A delivered order stays on the card for so long. */
const DAYS_SHOWN_AFTER_DELIVERY = 2;

/**
 * The flag decides where the impression goes: into `analytics` beside the click, or as a string
 * into `adb_reporting`. The click is reported either way.
 */
function orderCard(call: Call, order: PlacedOrder): Order {
  const { name, picture } = mainItemOf(order);
  const { title, status } = orderStatus(call, order);
  const destLink = `/buy/order-status?order=${order.orderNumber}`;
  const { impressionView, linkClick } = reportsOf("SLIM_ORDER_CARD", "Order status", "/buy/order-status");
  return {
    title,
    subtitle: name[call.language],
    fullOrderStatus: status,
    dataStatus: order.arrivesAt ? 0 : 1,
    icon: picture && call.site + picture,
    numOfItems: thingsOf(order).length,
    destLink,
    ...(call.flags.SVC_NEW_ORDER_CARD_V2_ZIDARUDU
      ? { analytics: { impressionView, linkClick } }
      : {
          analytics: { linkClick },
          adb_reporting: { impressionView: impressionString("SLIM_ORDER_CARD", "Order status") },
        }),
  };
}

/** It is there without an order too: one may be placed while the page is open. */
const card: Card = (call): OrderRecord => {
  // In milliseconds, and the limit itself still counts: an arrival 47 hours ago stays, one 49
  // hours ago goes. Orders without `arrivesAt` are kept whatever their age.
  const oldest = call.now() - DAYS_SHOWN_AFTER_DELIVERY * DAY_MS;
  const [first, ...otherOrders] = ordersOf(call)
    .filter(({ arrivesAt }) => !arrivesAt || arrivesAt >= oldest)
    .map((order) => orderCard(call, order));
  // Without orders `first` is undefined and spreads to nothing, which leaves just an empty
  // `otherOrders`.
  return { ...first, otherOrders };
};

export default card;
