import { useAppSelector } from "@quarvel/core/store";
import { BuyflowImage, requireBuyflowDefaultAsset } from "@quarvel/features/broadband/pieces";
import { getDeliveryDay } from "@quarvel/features/wbb/confirmation";
import {
  getWbbPayment,
  getWbbPriceText,
  selectOrderItems,
  type WbbOrderItem,
} from "@quarvel/features/wbb/feed";
import { PriceKind } from "@quarvel/features/wbb/names";
import { Space } from "@quarvel/ui/design-system/tokens";
import { Row, Rows, Words } from "@quarvel/ui/page-pieces";
import { StyleSheet, View } from "react-native";
import type { ImageEntry } from "../records";
import { text } from "../texts";

/** Whatever the case of its letters. */
export const getImageUrlByKey = (images: ImageEntry[] | undefined, key = "") =>
  images?.find(({ imageKey }) => imageKey.toLowerCase() === key.toLowerCase())?.imageUrl;

/** In the order in which the items come; those without a day are together, too. */
function deliveriesOf(items: WbbOrderItem[] = []): [day: string, items: WbbOrderItem[]][] {
  const deliveries = new Map<string, WbbOrderItem[]>();
  for (const item of items) {
    const day = item.estimatedDelivery?.dateFrom ?? "";
    deliveries.set(day, [...(deliveries.get(day) ?? []), item]);
  }
  return [...deliveries];
}

const PICTURE_SIZE = 56;

function priceOf(entries: WbbOrderItem["itemTotalPrice"]) {
  const { monthlyPrice } = getWbbPayment(PriceKind.FINAL, entries);
  return monthlyPrice === undefined
    ? undefined
    : text("wbbCheckout.monthlyPrice", { price: getWbbPriceText(monthlyPrice) });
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
      <Rows>
        {items.map(({ productOffering, itemTotalPrice }) => (
          <Row
            key={productOffering?.id}
            icon={
              <BuyflowImage
                remoteImageUrl={getImageUrlByKey(images, productOffering?.id)}
                fallbackLocalSource={requireBuyflowDefaultAsset()}
                width={PICTURE_SIZE}
                height={PICTURE_SIZE}
              />
            }
            title={productOffering?.name}
            description={priceOf(itemTotalPrice)}
          />
        ))}
      </Rows>
    </View>
  ));
}

const styles = StyleSheet.create({ delivery: { gap: Space.sm } });
