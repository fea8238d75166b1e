/*
 * Picks the layout by the number of orders: a carousel for two or more, the bare card for one,
 * nothing for an empty list.
 */
import { Carousel } from "@quarvel/ui/design-system/carousel";
import { Space } from "@quarvel/ui/design-system/tokens";
import type { ReactNode } from "react";
import type { OrderRecord } from "./order";

interface OrderCarouselProps {
  orders: OrderRecord[];
  card: (order: OrderRecord) => ReactNode;
  onOrderInView?: (index: number) => void;
}

const DOTS = { containerStyle: { marginTop: Space._2Xs, marginBottom: Space.sm } };

/** Several orders side by side; a single one stands alone. */
export function OrderCarousel({ orders, card: Card, onOrderInView }: OrderCarouselProps) {
  // onOrderInView is passed on in this branch alone, so a caller has to treat the first order as
  // in view from the start.
  if (orders.length > 1)
    return (
      <Carousel item={Card} itemData={orders} pageControlOptions={DOTS} onSingleItemVisible={onOrderInView} />
    );
  return orders[0] ? <Card {...orders[0]} /> : null;
}
