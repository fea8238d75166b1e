/*
 * Shows the marketing cards of an offer as a swipeable row with dots. The carousel reports which
 * card is visible, and that index feeds the label read out for the group, so screen readers hear
 * the position change.
 */
import { type MarketingCard, text } from "@quarvel/features/internet/backup/content";
import { Carousel, type CarouselItemProps } from "@quarvel/ui/design-system/carousel";
import { RemoteImage } from "@quarvel/ui/design-system/media";
import { BorderRadius, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { Words } from "@quarvel/ui/page-pieces";
import { useState } from "react";
import { StyleSheet, View } from "react-native";

export function MarketingDetailCarousel({ cards }: { cards: MarketingCard[] }) {
  const [index, setIndex] = useState(0);
  // Comes after useState, because hooks must run in the same order on each render, even if the
  // cards arrive later.
  if (cards.length === 0) return null;
  return (
    <View
      role="group"
      aria-label={text("internetBackup.slide", { position: index + 1, count: cards.length })}
      style={styles.carousel}
    >
      <Carousel
        item={MarketingDetailCard}
        itemData={cards}
        onItemVisible={setIndex}
        pageControlOptions={{ variation: "brand", containerStyle: styles.dots }}
      />
    </View>
  );
}

/**
 * The card is one element to a screen reader. Without a testID of its own, the card at index 2
 * becomes marketing-detail-card-2.
 */
function MarketingDetailCard(card: MarketingCard & CarouselItemProps) {
  const { imageUrl = "", imageAlt, title, description, carouselWidth, carouselItemIndex } = card;
  const testID = card.testID ?? `marketing-detail-card-${carouselItemIndex}`;
  return (
    <View
      accessible
      accessibilityRole="summary"
      testID={testID}
      style={[styles.card, { width: carouselWidth }]}
    >
      <View style={[styles.frame, { backgroundColor: useColors("fixedSurfaceInverseInfo") }]}>
        <RemoteImage
          uri={imageUrl}
          accessibilityLabel={imageAlt}
          resizeMode="contain"
          style={styles.picture}
        />
      </View>
      <Words isTitle styleName="headingLgMedium" text={title} />
      <Words styleName="bodyBaseRegular" color="textBody" text={description} />
    </View>
  );
}

/**
 * The carousel reaches Space.lg beyond its parent on both sides and the cards pad the same amount
 * back, so slides move across the wider strip while their text stays in line. The dots lie in the
 * cards' bottom padding.
 */
const styles = StyleSheet.create({
  carousel: { marginHorizontal: -Space.lg },
  card: { gap: Space.xs, paddingHorizontal: Space.lg, paddingBottom: Space.xl },
  frame: { borderRadius: BorderRadius._16, marginBottom: Space._2Xs },
  picture: { width: "100%", aspectRatio: 1.6 },
  dots: { position: "absolute", bottom: 0, alignSelf: "center" },
});
