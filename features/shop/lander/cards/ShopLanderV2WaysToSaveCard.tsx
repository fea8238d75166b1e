/*
 * Shows the offers as a titled carousel in a blue band, with a legal sheet that all of them share.
 * The card draws nothing without offers. The carousel gives each item its width and reports an
 * offer's impression when it first becomes visible.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { useConst } from "@quarvel/core/utils/hooks";
import { LegalSheet } from "@quarvel/features/shop/pieces";
import { windowSize } from "@quarvel/platform/appearance";
import { Carousel } from "@quarvel/ui/design-system/carousel";
import { Text } from "@quarvel/ui/design-system/text";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { useMemo } from "react";
import { StyleSheet, View } from "react-native";
import type { PromoItem, WaysToSaveData } from "../landerCards";
import { promoCardTestIds, promoCarouselTestIds } from "../testIds";
import { Band } from "./Band";
import {
  SHOP_LANDER_V2_PROMO_CAROUSEL_ACTION_SHEET,
  ShopLanderV2PromoCarouselItem,
} from "./ShopLanderV2PromoCarouselItem";

/**
 * Used for the band's padding and for the card width alike; if only one changed, the peek of the
 * next offer would no longer be 28.
 */
const SCREEN_PADDING_LEFT = Space.lg;
/** So much of the next offer shows. */
const PEEK = 28;

export default function ShopLanderV2WaysToSaveCard({ title, promoCards }: WaysToSaveData) {
  // Called ahead of the early return, since hooks must run in the same order on every render.
  const color = useColors("textBody");
  if (!promoCards?.length) return null;
  return (
    <Band color="uiRibbonBackgroundBlue" contentStyle={styles.band}>
      <View style={styles.content}>
        <Text
          styleName="headingSmBold"
          text={title}
          accessibilityRole="header"
          customStyle={[styles.title, { color }]}
        />
        <ShopLanderV2PromoCarousel data={promoCards} />
      </View>
    </Band>
  );
}

function ShopLanderV2PromoCarousel({ data }: { data: PromoItem[] }) {
  const cardWidth = useConst(() => windowSize().width - SCREEN_PADDING_LEFT - PEEK);
  // Keeps the same array until the offers or the width change, so other renders don't hand the
  // carousel new items.
  const itemData = useMemo(() => data.map((item) => ({ item, cardWidth })), [data, cardWidth]);
  // Has to outlive a render, or an offer swiped back into view would be reported again.
  const reported = useConst(() => new Set<number>());

  function reportOnce(position: number) {
    const impression = data[position]?.cardImpressionAnalytics?.impressionEvent;
    // An offer without an impression isn't marked as reported. The marks are positions, not
    // offers, so they don't follow an offer that moves in the list.
    if (!impression || reported.has(position)) return;
    reported.add(position);
    AnalyticsManager.sendRNImpression(impression.data);
  }

  return (
    <>
      <Carousel
        testID={promoCarouselTestIds.PromoCarousel}
        item={ShopLanderV2PromoCarouselItem}
        itemData={itemData}
        pageWidth={cardWidth}
        onItemVisible={reportOnce}
      />
      <LegalSheet
        id={SHOP_LANDER_V2_PROMO_CAROUSEL_ACTION_SHEET}
        testIds={{ modalHeader: promoCardTestIds.Header, modalCloseButton: promoCardTestIds.CloseButton }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  band: { paddingLeft: SCREEN_PADDING_LEFT },
  content: { paddingVertical: Space._2Xl },
  title: { marginBottom: Space.md },
});
