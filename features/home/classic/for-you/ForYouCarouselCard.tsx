/*
 * Lays the recommendations out in a carousel and keeps the index of the page in view. A swipe sets
 * the index, which in turn moves the dots and picks the impression to report. The page width comes
 * from `usePageWidth`, fed by the layout of the outer view.
 */
import { useImpressionOnce } from "@quarvel/features/account-overview/analytics";
import { Space } from "@quarvel/ui/design-system/tokens";
import { CardType, CarouselWithPreSetCards, PageControls } from "@quarvel/ui/library/carousel";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { usePageWidth } from "../usePageWidth";
import { ForYouCardContent, type Recommendation } from "./ForYouCardContent";

/** Recommendations to swipe through; each is reported when it is first in view. */
export default function ForYouCarouselCard({
  smartRecommendations = [],
}: {
  smartRecommendations?: Recommendation[];
}) {
  const { width, onLayout } = usePageWidth();
  const [index, setIndex] = useState(0);
  // Stands before the early return because hooks must run in the same order at each render. With
  // an empty list, entry 0 is undefined and so is the impression.
  useImpressionOnce(index, smartRecommendations[index]?.analyticsImpression);

  const count = smartRecommendations.length;
  // Comparing with 0 matters in JSX too: a bare `count &&` would draw the number 0.
  if (count === 0) return null;
  return (
    <View onLayout={onLayout} style={styles.card}>
      <CarouselWithPreSetCards
        cards={smartRecommendations}
        cardType={CardType.FLOATING}
        cardWidth={width}
        currentIndex={index}
        onCardIndexChange={setIndex}
        contentContainerStyle={styles.row}
        cardContainerCustomStyle={styles.page}
        cardBodyContainerCustomStyle={styles.body}
        ignoreAccessibilityFocus
      >
        {smartRecommendations.map((recommendation, position) => (
          <ForYouCardContent key={position} {...recommendation} />
        ))}
      </CarouselWithPreSetCards>
      {count > 1 && <PageControls maxDots={count} dotCount={count} selectedPage={index} />}
    </View>
  );
}

/**
 * Row and page both stretch, so each card is as tall as the tallest one; the link at a card's
 * bottom relies on this.
 */
const styles = StyleSheet.create({
  card: { gap: Space._2Xs, paddingTop: Space.md, paddingBottom: Space.xs },
  row: { alignItems: "stretch" },
  page: { alignSelf: "stretch" },
  body: { justifyContent: "flex-start" },
});
