import { DAY_MS } from "../../frame/clock";
import type { Call } from "../../frame/routes";
import { defineShare } from "../../frame/world";
import { shortDay } from "./days";

export interface OpenOrder {
  orderNumber: string;
  /** The first item, which the card shows. */
  product: string;
  itemCount: number;
  /** Absent while the order is on hold. */
  arrivesAt?: number;
}

export const ordersOf = defineShare(({ customer, now }): OpenOrder[] => {
  const placed: Record<string, OpenOrder[]> = {
    jane: [{ orderNumber: "23-5108842", product: "Lumo 12", itemCount: 3, arrivesAt: now() + 3 * DAY_MS }],
    noor: [
      { orderNumber: "23-5110317", product: "Fiber gateway", itemCount: 1, arrivesAt: now() + 5 * DAY_MS },
      { orderNumber: "23-5110466", product: "Slate 8", itemCount: 1 },
    ],
  };
  return placed[customer.userId] ?? [];
});

const WORDS = {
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

/** How an order stands, as the home page and the site say it. */
export function orderStatus({ now, language }: Pick<Call, "now" | "language">, { arrivesAt }: OpenOrder) {
  const state = arrivesAt === undefined ? "held" : arrivesAt > now() ? "shipped" : "delivered";
  const [title, status] = WORDS[language][state];
  return { title, status: status.replace("{day}", shortDay(new Date(arrivesAt ?? 0), language)) };
}
