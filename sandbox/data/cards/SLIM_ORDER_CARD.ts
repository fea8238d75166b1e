import type { Order, OrderRecord } from "@quarvel/features/account-overview/orders";
import { DAY_MS } from "../../frame/clock";
import type { Card } from "../../frame/pages";
import type { Call } from "../../frame/routes";
import { reportsOf } from "../home/cardLink";
import { shortDay } from "../home/days";
import { type OpenOrder, ordersOf } from "../home/orders";
import { deviceModels, devicePictureUrl } from "../wireless/devices";

/** A delivered order stays on the card for so long. */
const SHOWN_AFTER_DELIVERY_MS = 2 * DAY_MS;

const texts = {
  en: {
    shipped: ["Order on its way", "Arrives {day}"],
    delivered: ["Order delivered", "Arrived {day}"],
    held: ["Order on hold", "Confirm your address"],
  },
  es: {
    shipped: ["Pedido en camino", "Llega el {day}"],
    delivered: ["Pedido entregado", "Llegó el {day}"],
    held: ["Pedido en espera", "Confirma tu dirección"],
  },
} as const;

function orderCard(call: Call, { orderNumber, product, itemCount, arrivesAt }: OpenOrder): Order {
  const state = arrivesAt === undefined ? "held" : arrivesAt > call.now() ? "shipped" : "delivered";
  const [title, status] = texts[call.language][state];
  const model = deviceModels.find(({ name }) => name === product);
  const destLink = `/buy/order-status?order=${orderNumber}`;
  const { impressionView, linkClick } = reportsOf("SLIM_ORDER_CARD", "Order status", "/buy/order-status");
  return {
    title,
    subtitle: product,
    fullOrderStatus: status.replace("{day}", shortDay(new Date(arrivesAt ?? 0), call.language)),
    dataStatus: state === "held" ? 1 : 0,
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
