/*
 * Draws a row of dots that shows which page of cards is in view. It keeps no state: the caller
 * passes the card index, and the page follows from it. Colours come from the theme unless the
 * caller gives its own.
 */
import { BorderRadius, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";

interface ScrollIndicatorProps {
  cardsLength: number;
  cardsPerSwipe: number;
  cardIndex: number;
  selectedDotColor?: string;
  unSelectedDotColor?: string;
}

/** One dot for each page of a row of cards; nothing when all fit on one. */
export function ScrollIndicator({ cardsLength, cardsPerSwipe, cardIndex, ...dots }: ScrollIndicatorProps) {
  const colors = useColors();
  const { selectedDotColor = colors.surfaceActive, unSelectedDotColor = colors.grays300 } = dots;
  if (cardsLength <= cardsPerSwipe) return null;
  // Rounded up like the number of dots: 5 cards at 2 a swipe make pages 0 to 2, and card index 3
  // gives ceil(1.5) = 2, the last.
  const active = Math.ceil(cardIndex / cardsPerSwipe);
  return (
    <View aria-hidden style={styles.row}>
      {Array.from({ length: Math.ceil(cardsLength / cardsPerSwipe) }, (_, page) => (
        <View
          key={page}
          testID="scrollIndicatorDot"
          style={[styles.dot, { backgroundColor: page === active ? selectedDotColor : unSelectedDotColor }]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", justifyContent: "center", gap: Space._2Xs, marginTop: Space.md },
  dot: { width: 6, height: 6, borderRadius: BorderRadius._4 },
});
