/*
 * Lays the messages out as pages of a carousel and keeps track of the one in view. The width from
 * usePageWidth sets both the carousel's card width and the width of each page, so that the two
 * agree. The message in view is passed on for analytics. A dismissal goes up through onDismiss,
 * and the shorter list comes back down as cards.
 */
import { useImpressionOnce } from "@quarvel/features/account-overview/analytics";
import { Space } from "@quarvel/ui/design-system/tokens";
import { Carousel } from "@quarvel/ui/library/carousel";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { usePageWidth } from "../usePageWidth";
import { welcomeCenterTestIds } from "./testIds";
import { WelcomeCenterCard, type WelcomeMessage } from "./WelcomeCenterCard";
import { MessagePlaceholder } from "./WelcomeCenterGround";

interface WelcomeCenterSwiperProps {
  cards: WelcomeMessage[];
  /** Keeps the cards' place until they have come. */
  isAwaited: boolean;
  onDismiss: (card: WelcomeMessage) => void;
}

export function WelcomeCenterSwiper({ cards, isAwaited, onDismiss }: WelcomeCenterSwiperProps) {
  const { width, onLayout } = usePageWidth();
  const [swipedTo, setSwipedTo] = useState(0);
  // The last card may have been dismissed.
  const index = Math.min(swipedTo, cards.length - 1);
  // With 3 cards and the last in view, a dismissal leaves swipedTo at 2 and gives min(2, 1) = 1.
  // An empty list gives -1, and so undefined here.
  const inView = cards[index];
  // Stands before the early return, since hooks must run on every render; without cards it gets
  // undefined.
  useImpressionOnce(inView?.name, inView?.analytics?.impressionView);

  // isAwaited ends with the first load, whether that succeeded or failed, so later reloads of an
  // empty list bring no placeholder.
  if (!inView) return isAwaited ? <MessagePlaceholder /> : null;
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
              onDismissed={() => onDismiss(card)}
            />
          </View>
        ))}
      </Carousel>
    </View>
  );
}

const styles = StyleSheet.create({
  swiper: { paddingBottom: Space.lg },
  row: { alignItems: "stretch" },
  page: { alignSelf: "stretch", paddingHorizontal: Space.lg },
});
