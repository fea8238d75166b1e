/*
 * Holds the open orders of the sample customers and words how each one stands. Arrival days are
 * set relative to the world's current day, and the status is worked out from them on request
 * instead of being stored.
 */
import { dayOf } from "../../frame/clock";
import type { Call } from "../../frame/routes";
import { defineShare } from "../../frame/world";
import { monthAndDay } from "../overview/wording";

export interface OpenOrder {
  orderNumber: string;
  /** The first item, which the card shows. */
  product: string;
  itemCount: number;
  /** A calendar day. Absent while the order is on hold. */
  arrivesOn?: string;
}

export const ordersOf = defineShare((world): OpenOrder[] => {
  // Keyed by user id; a customer not listed has no orders.
  const placed: Record<string, OpenOrder[]> = {
    jane: [{ orderNumber: "23-5108842", product: "Lumo 12", itemCount: 3, arrivesOn: dayOf(world, 3) }],
    noor: [
      { orderNumber: "23-5110317", product: "Fiber gateway", itemCount: 1, arrivesOn: dayOf(world, 5) },
      { orderNumber: "23-5110466", product: "Slate 8", itemCount: 1 },
    ],
  };
  return placed[world.customer.userId] ?? [];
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
export function orderStatus(call: Pick<Call, "now" | "headers" | "language">, { arrivesOn }: OpenOrder) {
  // An order due today still counts as shipped, and turns to delivered the day after. The days are
  // compared as strings, so both have to be written in one form that sorts by date.
  const state = !arrivesOn ? "held" : arrivesOn < dayOf(call) ? "delivered" : "shipped";
  const [title, status] = WORDS[call.language][state];
  return { title, status: arrivesOn ? status.replace("{day}", monthAndDay(call, arrivesOn)) : status };
}
