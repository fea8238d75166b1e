import { SlimCardHandleClick } from "@quarvel/frame/pages/card-factory/links";
import { SLIM_ORDER_CARD } from "@quarvel/frame/pages/skeleton-page/account-overview";
import type { OrderRecord } from "./order";

/** What a press on the order's card does; nothing for an order that leads nowhere. */
export const openOrder = ({ destLink, analytics, positionIndex }: OrderRecord) =>
  destLink
    ? () => SlimCardHandleClick(false, destLink, SLIM_ORDER_CARD, analytics, positionIndex)
    : undefined;
