/*
 * Shows the orders of a record and reports the one in view. The carousel sets the index as it
 * moves, and the index picks the order whose impression goes to the hook.
 */
import { useImpressionOnce } from "@quarvel/features/account-overview/analytics";
import { useColors } from "@quarvel/ui/design-system/tokens";
import { useState } from "react";
import { OrderCard } from "./OrderCard";
import { OrderCarousel } from "./OrderCarousel";
import { impressionOf, type OrderRecord, OrderStatus, ordersOf } from "./order";

/** Where the customer's orders are, on the classic home page. */
export default function SectionOrderCard(record: OrderRecord) {
  const orders = ordersOf(record);
  const [index, setIndex] = useState(0);
  // With no orders, orders[0] is undefined and so is the impression passed here.
  useImpressionOnce(index, orders[index] && impressionOf(orders[index]));
  return <OrderCarousel orders={orders} card={ClassicOrder} onOrderInView={setIndex} />;
}

function ClassicOrder(order: OrderRecord) {
  // Just NOT_OK is urgent; an order without a dataStatus stays subtle.
  const eyebrowColor = useColors(order.dataStatus === OrderStatus.NOT_OK ? "textUrgent" : "textBodySubtle");
  return <OrderCard order={order} eyebrowColor={eyebrowColor} />;
}
