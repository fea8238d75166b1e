import { DAY_MS } from "../../frame/clock";
import { defineShare } from "../../frame/world";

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
