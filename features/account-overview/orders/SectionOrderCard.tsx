import { AnalyticsManager } from "@quarvel/core/analytics";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { BorderRadius, getStylesWithColorsHook, Spacing, shadow } from "@quarvel/ui/theme";
import { useEffect } from "react";
import { Pressable, View } from "react-native";
import { CountBadge } from "./CountBadge";
import { OrderCardImage } from "./OrderCardImage";
import { OrderCarousel } from "./OrderCarousel";
import { openOrder } from "./openOrder";
import { itemsBehindPicture, type OrderRecord, OrderStatus, ordersOf } from "./order";

/** Where the customer's orders are, on the classic home page. */
export default function SectionOrderCard(record: OrderRecord) {
  return <OrderCarousel orders={ordersOf(record)} card={OrderCard} />;
}

function OrderCard(order: OrderRecord) {
  const styles = useStyles();
  const onPress = openOrder(order);
  const impression = order.adb_reporting?.impressionView;
  useEffect(() => {
    if (impression) AnalyticsManager.sendRNImpression(impression);
  }, [impression]);

  return (
    <Pressable accessibilityRole="button" disabled={!onPress} onPress={onPress} style={styles.card}>
      <View>
        <OrderCardImage imageUrl={order.icon} />
        <CountBadge count={itemsBehindPicture(order)} />
      </View>
      <View style={styles.words}>
        <TextWithStyle
          styleName="bodySmMedium"
          text={order.title}
          customStyle={order.dataStatus === OrderStatus.NOT_OK ? styles.trouble : styles.quiet}
        />
        <TextWithStyle styleName="bodyMedium" text={order.subtitle} customStyle={styles.title} />
        {!!order.fullOrderStatus && (
          <TextWithStyle styleName="bodySmRegular" text={order.fullOrderStatus} customStyle={styles.quiet} />
        )}
      </View>
      {onPress && <MyQuarvelIcons.ChevronRight colorKey="iconLink" size={24} />}
    </Pressable>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  card: {
    flexDirection: "row",
    alignItems: "center",
    marginHorizontal: Spacing.M,
    marginBottom: Spacing.M,
    padding: Spacing.M,
    borderRadius: BorderRadius.L,
    backgroundColor: colors.FLOATING_CARD,
    ...shadow.sm,
  },
  words: { flex: 1, marginLeft: Spacing.L, marginRight: Spacing.XS },
  title: { color: colors.HIGH_EMPHASIS },
  quiet: { color: colors.MEDIUM_EMPHASIS },
  trouble: { color: colors.RED },
}));
