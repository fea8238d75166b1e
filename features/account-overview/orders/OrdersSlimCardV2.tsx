/*
 * Splits the card's record into its orders and lets the carousel lay them out, with SlimOrder
 * drawing each. SlimOrder adds what is special to this home, the eyebrow's colour and the test
 * ids, and leaves the rest to the shared OrderCard.
 */
import { useColors } from "@quarvel/ui/design-system/tokens";
import { View } from "react-native";
import { OrderCard } from "./OrderCard";
import { OrderCarousel } from "./OrderCarousel";
import { type OrderRecord, OrderStatus, ordersOf } from "./order";

const ordersSlimCardV2TestIds = {
  wrapper: "ordersSlimCardV2CardWrapper",
  card: "ordersSlimCardV2Card",
  icon: "ordersSlimCardV2Icon",
  chevron: "ordersSlimCardV2Chevron",
  badge: "ordersSlimCardV2Badge",
};

/** Where the customer's orders are, on the newest home page. */
export default function OrdersSlimCardV2(record: OrderRecord) {
  return (
    <View testID={ordersSlimCardV2TestIds.wrapper}>
      <OrderCarousel orders={ordersOf(record)} card={SlimOrder} />
    </View>
  );
}

function SlimOrder(order: OrderRecord) {
  const eyebrowColor = useOrdersSlimCardV2EyebrowColor(order.dataStatus);
  return <OrderCard order={order} eyebrowColor={eyebrowColor} testIds={ordersSlimCardV2TestIds} />;
}

function useOrdersSlimCardV2EyebrowColor(status: OrderStatus | undefined): string {
  const { iconSuccess, iconWarning } = useColors();
  // Compared with OK itself, because OK is 0 and a truthiness test would miss it. An order without
  // a dataStatus gets the warning colour.
  return status === OrderStatus.OK ? iconSuccess : iconWarning;
}
