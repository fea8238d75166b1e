/*
 * Lays the offers out in a horizontal pager with a title above and a page indicator below. The
 * section measures its own width on layout, that width sizes the pages, and scroll events divide
 * their offset by it to find the page in view. Pressing an offer passes its action and the home's
 * `ban` to `runCardAction`.
 */
import { CommonCardContainer, runCardAction } from "@quarvel/features/home-network/cards";
import { Plate, Row, SectionTitle } from "@quarvel/features/home-network/sections";
import { ScrollIndicator } from "@quarvel/features/home-network/support-cards";
import { IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIconByName } from "@quarvel/ui/icons/ds";
import { useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import type { Offer } from "../lander";
import { text } from "../texts";

/** What the home could move up to, one offer to a page. */
export function MigrationEligibilityCarousel({ cards, ban }: { cards: Offer[]; ban: string }) {
  // Zero until the first layout: pages then get no fixed width and scroll events are ignored,
  // which keeps a division by zero out of the index.
  const [width, setWidth] = useState(0);
  // Rounding turns the page at its middle: at a width of 360, an offset of 170 gives 0 and 190
  // gives 1.
  const [cardIndex, setCardIndex] = useState(0);
  // Stays below the hooks, since React needs the same hooks to run when the list changes between
  // empty and filled.
  if (cards.length === 0) return null;
  return (
    <View style={styles.section} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <SectionTitle title={text("internetLander.forYou")} />
      <ScrollView
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={100}
        onScroll={({ nativeEvent }) => width && setCardIndex(Math.round(nativeEvent.contentOffset.x / width))}
      >
        {cards.map(({ id, title = "", description, iconName, action }) => (
          <View key={id ?? title} style={width > 0 && { width }}>
            <CommonCardContainer customContainerStyle={styles.card}>
              <Row
                picture={
                  <Plate>
                    <MyQuarvelIconByName name={iconName} size={IconSize._MD} colorKey="iconContained" />
                  </Plate>
                }
                title={title}
                subtitle={description}
                onPress={action && (() => runCardAction(action, ban))}
              />
            </CommonCardContainer>
          </View>
        ))}
      </ScrollView>
      <ScrollIndicator cardsLength={cards.length} cardsPerSwipe={1} cardIndex={cardIndex} />
    </View>
  );
}

/**
 * The section has no horizontal padding, so the width measured on it is also that of the scroll
 * view and its snapping pages.
 */
const styles = StyleSheet.create({
  section: { marginBottom: Space.sm },
  card: { flexGrow: 1, marginBottom: Space._2Xs, paddingVertical: Space._2Xs },
});
