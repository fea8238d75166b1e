/*
 * Draws an order as a row of picture, three texts and a chevron, and makes the whole row pressable
 * when the order has a link. The badge count and the impression fields come from helpers in
 * ./order, and the picture looks after its own failures, so the card keeps no state. The caller
 * settles just the eyebrow's colour and the test ids, which lets both home pages share the card.
 */
import { LinkPosition } from "@quarvel/core/analytics";
import { SlimCardHandleClick } from "@quarvel/frame/pages/card-factory/links";
import { PageCard } from "@quarvel/frame/pages/card-factory/page-card";
import { SLIM_ORDER_CARD } from "@quarvel/frame/pages/skeleton-page/account-overview";
import { Text } from "@quarvel/ui/design-system/text";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { StyleSheet, View } from "react-native";
import { CountBadge } from "./CountBadge";
import { OrderCardImage } from "./OrderCardImage";
import { impressionOf, itemsBehindPicture, type OrderRecord } from "./order";

interface OrderCardProps {
  order: OrderRecord;
  eyebrowColor: string;
  testIds?: { card: string; icon: string; badge: string; chevron: string };
}

/** One order: its picture, how it stands, and the way to its page. */
export function OrderCard({ order, eyebrowColor, testIds }: OrderCardProps) {
  const { destLink, analytics, positionIndex } = order;
  const { textHeading, textBodySubtle } = useColors();
  // A linkClick that came with the record wins whole. Otherwise one is built from the impression's
  // fields, and the link fields follow the spread so that they win over fields of the same name. A
  // destLink that is no string is reported as an empty address, while the press still gets the
  // link itself.
  const linkClick = analytics?.linkClick ?? {
    ...impressionOf(order),
    linkName: order.title ?? "",
    linkPosition: LinkPosition.BODY,
    linkDestinationUrl: typeof destLink === "string" ? destLink : "",
  };
  // linkClick comes after the spread, so the fallback built above reaches the handler too; an
  // undefined analytics spreads to nothing.
  const open = () =>
    SlimCardHandleClick(false, destLink, SLIM_ORDER_CARD, { ...analytics, linkClick }, positionIndex);
  return (
    <PageCard testID={testIds?.card} style={styles.row} onPress={destLink ? open : undefined}>
      <View testID={testIds?.icon}>
        <OrderCardImage imageUrl={order.icon} />
        <CountBadge count={itemsBehindPicture(order)} testID={testIds?.badge} />
      </View>
      <View style={styles.words}>
        <Text styleName="bodyXsMedium" text={order.title} customStyle={{ color: eyebrowColor }} />
        <Text styleName="headingXsMedium" text={order.subtitle} customStyle={{ color: textHeading }} />
        <Text
          styleName="bodySmRegular"
          text={order.fullOrderStatus}
          customStyle={{ color: textBodySubtle }}
        />
      </View>
      {!!destLink && (
        <View testID={testIds?.chevron}>
          <MyQuarvelIcons.ChevronRight colorKey="iconLink" size={24} />
        </View>
      )}
    </PageCard>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: Space.sm },
  words: { flex: 1, gap: Space._3Xs, marginLeft: Space.xs },
});
