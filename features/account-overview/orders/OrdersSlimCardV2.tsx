import { PageCard } from "@quarvel/frame/pages/card-factory/page-card";
import { Text } from "@quarvel/ui/design-system/text";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { StyleSheet, View } from "react-native";
import { CountBadge } from "./CountBadge";
import { OrderCardImage } from "./OrderCardImage";
import { OrderCarousel } from "./OrderCarousel";
import { openOrder } from "./openOrder";
import { itemsBehindPicture, type OrderRecord, OrderStatus, ordersOf } from "./order";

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
  const { textHeading, textBodySubtle } = useColors();
  const eyebrowColor = useOrdersSlimCardV2EyebrowColor(order.dataStatus);
  const onPress = openOrder(order);
  return (
    <PageCard testID={ordersSlimCardV2TestIds.card} style={styles.row} onPress={onPress}>
      <View testID={ordersSlimCardV2TestIds.icon}>
        <OrderCardImage imageUrl={order.icon} />
        <CountBadge count={itemsBehindPicture(order)} testID={ordersSlimCardV2TestIds.badge} />
      </View>
      <View style={styles.words}>
        <Text styleName="bodyXsMedium" text={order.title} customStyle={{ color: eyebrowColor }} />
        <Text styleName="headingXsMedium" text={order.subtitle} customStyle={{ color: textHeading }} />
        {!!order.fullOrderStatus && (
          <Text
            styleName="bodySmRegular"
            text={order.fullOrderStatus}
            customStyle={{ color: textBodySubtle }}
          />
        )}
      </View>
      {onPress && (
        <MyQuarvelIcons.ChevronRight colorKey="iconLink" size={24} testID={ordersSlimCardV2TestIds.chevron} />
      )}
    </PageCard>
  );
}

function useOrdersSlimCardV2EyebrowColor(status: OrderStatus | undefined): string {
  const { iconSuccess, iconWarning } = useColors();
  return status === OrderStatus.OK ? iconSuccess : iconWarning;
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: Space.sm, paddingRight: Space.sm },
  words: { flex: 1, gap: Space._3Xs, marginLeft: Space.xs },
});
