/*
 * Draws both generations of the order card one below the other, each with a single order and with
 * two.
 */
import { View } from "react-native";
import OrdersSlimCardV2 from "./OrdersSlimCardV2";
import { OrderStatus } from "./order";
import SectionOrderCard from "./SectionOrderCard";

const shipped = {
  title: "Order on its way",
  subtitle: "Lumo 12",
  fullOrderStatus: "Arrives Jul 16",
  dataStatus: OrderStatus.OK,
  numOfItems: 3,
  destLink: "/buy/order-status",
};
/**
 * Keeps the subtitle and link of shipped. Its 151 items leave 150 behind the picture, which is
 * more than the badge spells out: it stops at +99.
 */
const held = {
  ...shipped,
  title: "Order on hold",
  fullOrderStatus: "We call you about your address",
  dataStatus: OrderStatus.NOT_OK,
  numOfItems: 151,
};

export default function Orders() {
  return (
    <View style={{ paddingVertical: 16, gap: 8 }}>
      <OrdersSlimCardV2 {...shipped} />
      <OrdersSlimCardV2 {...held} otherOrders={[shipped]} />
      <SectionOrderCard {...shipped} />
      <SectionOrderCard {...held} otherOrders={[shipped]} />
    </View>
  );
}
