import { AnalyticsManager } from "@quarvel/core/analytics";
import { useAppDispatch } from "@quarvel/core/store";
import { deleteWelcomeCenterCard } from "@quarvel/frame/pages/skeleton-page/account-overview";
import { Space } from "@quarvel/ui/design-system/tokens";
import { Carousel } from "@quarvel/ui/library/carousel";
import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { usePageWidth } from "../usePageWidth";
import { welcomeCenterTestIds } from "./testIds";
import { WelcomeCenterCard, type WelcomeMessage } from "./WelcomeCenterCard";

interface WelcomeCenterSwiperProps {
  cards: WelcomeMessage[];
  /** Keeps the cards' place until they have come. */
  isAwaited: boolean;
}

export function WelcomeCenterSwiper({ cards, isAwaited }: WelcomeCenterSwiperProps) {
  const dispatch = useAppDispatch();
  const { width, onLayout } = usePageWidth();
  const [swipedTo, setSwipedTo] = useState(0);
  // The last card may have been dismissed.
  const index = Math.min(swipedTo, cards.length - 1);
  const inView = cards[index];

  const [seen] = useState(() => new Set<string>());
  useEffect(() => {
    if (!inView || seen.has(inView.name)) return;
    seen.add(inView.name);
    if (inView.analytics?.impressionView) AnalyticsManager.sendRNImpression(inView.analytics.impressionView);
  }, [inView, seen]);

  if (!inView) return isAwaited ? <View style={styles.awaited} /> : null;
  return (
    <View onLayout={onLayout} style={styles.swiper} testID={welcomeCenterTestIds.swiperMainTestId}>
      <Carousel
        cards={cards}
        cardWidth={width}
        currentIndex={index}
        onCardIndexChange={setSwipedTo}
        contentContainerStyle={styles.row}
        ignoreAccessibilityFocus
      >
        {cards.map((card, place) => (
          <View key={card.name} style={[styles.page, { width }]}>
            <WelcomeCenterCard
              card={card}
              position={place + 1}
              total={cards.length}
              onDismissed={() => dispatch(deleteWelcomeCenterCard(card))}
            />
          </View>
        ))}
      </Carousel>
    </View>
  );
}

const styles = StyleSheet.create({
  awaited: { height: 200 },
  swiper: { paddingBottom: Space.lg },
  row: { alignItems: "stretch" },
  page: { alignSelf: "stretch", paddingHorizontal: Space.lg },
});
