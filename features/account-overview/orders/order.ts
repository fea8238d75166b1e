import { readImpressionString } from "@quarvel/features/account-overview/analytics";
import type { CardAnalytics, DestLink } from "@quarvel/frame/pages/card-factory/names";

export const OrderStatus = { OK: 0, NOT_OK: 1 } as const;
export type OrderStatus = (typeof OrderStatus)[keyof typeof OrderStatus];

/** An order as its card's record tells of it. */
export interface Order {
  /** The eyebrow: the status in a few words. */
  title?: string;
  subtitle?: string;
  fullOrderStatus?: string;
  dataStatus?: OrderStatus;
  /** The address of the first item's picture. */
  icon?: string;
  numOfItems?: number;
  destLink?: DestLink;
  analytics?: CardAnalytics;
  /** In the reporting vendor's products syntax. */
  adb_reporting?: { impressionView?: string };
}

export interface OrderRecord extends Order {
  positionIndex?: number;
  /** The customer's other open orders. */
  otherOrders?: Order[];
}

/** A customer without an open order gets a record that says nothing. */
export const ordersOf = ({ otherOrders = [], ...first }: OrderRecord): OrderRecord[] =>
  [first, ...otherOrders]
    .filter(({ title, subtitle }) => title || subtitle)
    .map((order) => ({ ...order, positionIndex: first.positionIndex ?? 0 }));

export const impressionOf = ({ adb_reporting, positionIndex }: OrderRecord) =>
  readImpressionString(adb_reporting?.impressionView, positionIndex);

/** The picture shows one item; the badge counts the rest. */
export const itemsBehindPicture = ({ numOfItems = 1 }: Order) => numOfItems - 1;
