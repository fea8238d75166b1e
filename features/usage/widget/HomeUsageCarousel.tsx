/*
 * Turns the widget's data into a carousel of usage cards, or into nothing when no card can be
 * drawn. Each card is paired with the full set of labels, because the carousel hands its item
 * component one entry at a time.
 */
import { createIdsMap } from "@quarvel/core/utils/pure";
import { Carousel } from "@quarvel/ui/design-system/carousel";
import { Space, useIsDarkMode } from "@quarvel/ui/design-system/tokens";
import { useMemo } from "react";
import { StyleSheet, View } from "react-native";
import { labelsOf } from "./texts";
import { UsageWidgetCard } from "./UsageWidgetCard";
import { GRAPH_TYPES, type HomeUsageWidgetData } from "./widgetData";

const UsageWidgetTestIds = createIdsMap(["carouselContainer", "carousel"], "usageWidget");

/** The last week of the customer's services, one graph at a time. */
export default function HomeUsageCarousel({ cards, labels }: HomeUsageWidgetData) {
  // Drops a card whose graphType isn't listed, as it would have no graph or title here. The memo
  // keeps the entries the same until cards or labels change.
  const items = useMemo(
    () =>
      (cards ?? [])
        .filter(({ graphType }) => GRAPH_TYPES.includes(graphType))
        .map((item) => ({ item, labels: labelsOf(labels) })),
    [cards, labels],
  );
  // The deep blue of the brand would vanish on the dark page.
  const variation = useIsDarkMode() ? "brand" : "fixedBrandPrimary";
  // Stays below the hooks, which have to run on each render.
  if (items.length === 0) return null;
  return (
    <View testID={UsageWidgetTestIds.carouselContainer} style={styles.widget}>
      <Carousel
        testID={UsageWidgetTestIds.carousel}
        item={UsageWidgetCard}
        itemData={items}
        pageControlOptions={items.length > 1 ? { variation, containerStyle: styles.dots } : undefined}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  widget: { paddingTop: Space.lg, paddingBottom: Space.sm },
  dots: { marginTop: Space.sm },
});
