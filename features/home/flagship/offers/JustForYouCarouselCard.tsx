/*
 * Shows the offers in a carousel and reports an impression for the one that comes into view. The
 * carousel spreads each offer's fields into the item's props, next to the width that the item
 * passes on to its card. Without offers nothing is drawn.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { Carousel, type CarouselItemProps } from "@quarvel/ui/design-system/carousel";
import { Space } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";
import { JustForYou, type Offer } from "./JustForYou";

const JUST_FOR_YOU_CAROUSEL_HEIGHT = 544 + Space.xl;
const JUST_FOR_YOU_CAROUSEL_PADDING_BOTTOM = 62 + Space.xl;
const RIBBON_CAP = Space.xl;

/**
 * One shared array, so the default keeps its identity from one render to the next.
 */
const NO_OFFERS: Offer[] = [];

/** The customer's offers, one at a time. */
export default function JustForYouCarouselCard({ offers = NO_OFFERS }: { offers?: Offer[] }) {
  function reportOffer(index: number) {
    // An index outside the list, or an offer without analytics, gives undefined here and nothing
    // is sent.
    const impression = offers[index]?.analytics?.impressionView;
    if (impression) AnalyticsManager.sendRNImpression(impression);
  }

  if (offers.length === 0) return null;
  // The dots need at least two offers; a single one passes undefined as its page control options.
  return (
    <Carousel
      item={JustForYouCarouselItem}
      itemData={offers}
      onSingleItemVisible={reportOffer}
      containerStyle={styles.carousel}
      pageControlOptions={
        offers.length > 1 ? { variation: "fixedNeutralLight", containerStyle: styles.dots } : undefined
      }
    />
  );
}

const JustForYouCarouselItem = (props: Offer & CarouselItemProps) => (
  <View style={styles.item}>
    <JustForYou offer={props} carouselWidth={props.carouselWidth} />
  </View>
);

const styles = StyleSheet.create({
  // Its end reaches into the edge of the band that it stands on.
  carousel: { minHeight: JUST_FOR_YOU_CAROUSEL_HEIGHT, marginBottom: -RIBBON_CAP - Space.sm },
  item: {
    flexGrow: 1,
    minHeight: JUST_FOR_YOU_CAROUSEL_HEIGHT,
    paddingBottom: JUST_FOR_YOU_CAROUSEL_PADDING_BOTTOM,
  },
  dots: { position: "absolute", left: 0, right: 0, bottom: 0, marginBottom: RIBBON_CAP + 32 },
});
