import { useAppSelector } from "@quarvel/core/store";
import { BuyflowItem } from "@quarvel/features/broadband/pieces";
import { getDeliveryDay } from "@quarvel/features/wbb/confirmation";
import {
  getWbbPayment,
  getWbbPriceText,
  selectOrderItems,
  type WbbOrderItem,
} from "@quarvel/features/wbb/feed";
import { PriceKind } from "@quarvel/features/wbb/names";
import { Space } from "@quarvel/ui/design-system/tokens";
import { Words } from "@quarvel/ui/page-pieces";
import { StyleSheet, View } from "react-native";
import type { ImageEntry } from "../records";
import { text } from "../texts";

/** Whatever the case of its letters. */
export const getImageUrlByKey = (images: ImageEntry[] | undefined, key = "") =>
  images?.find(({ imageKey }) => imageKey.toLowerCase() === key.toLowerCase())?.imageUrl;

/** In the order in which the items come; those without a day are together, too. */
export function deliveriesOf(items: WbbOrderItem[] = []): [day: string, items: WbbOrderItem[]][] {
  const deliveries = new Map<string, WbbOrderItem[]>();
  for (const item of items) {
    const day = item.estimatedDelivery?.dateFrom ?? "";
    deliveries.set(day, [...(deliveries.get(day) ?? []), item]);
  }
  return [...deliveries];
}

/** What comes, day by day. */
export function CheckoutItemsDeliveries({ images }: { images?: ImageEntry[] }) {
  const deliveries = deliveriesOf(useAppSelector(selectOrderItems));
  return deliveries.map(([day, items]) => (
    <View key={day} style={styles.delivery}>
      {!!day && (
        <Words
          isTitle
          styleName="headingSmBold"
          text={text("wbbCheckout.arrives", { day: getDeliveryDay(day) })}
        />
      )}
      {items.map(({ productOffering, itemTotalPrice }) => {
        const { monthlyPrice } = getWbbPayment(PriceKind.FINAL, itemTotalPrice);
        return (
          <BuyflowItem
            key={productOffering?.id}
            title={productOffering?.name ?? ""}
            subtitle={monthlyPrice === undefined ? undefined : getWbbPriceText(monthlyPrice)}
            remoteImageUrl={getImageUrlByKey(images, productOffering?.id)}
          />
        );
      })}
    </View>
  ));
}

const styles = StyleSheet.create({ delivery: { gap: Space.xs } });
