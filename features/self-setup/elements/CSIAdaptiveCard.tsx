/*
 * Draws the body of an adaptive card as a column of elements, each handed to CSIElementWrapper,
 * which picks a component by the element's type. The same elements go either into a plain view or
 * into a scroll view that reports whether it has left the top. A card that is undefined or has no
 * body draws an empty frame.
 */
import type { CardNode } from "@quarvel/frame/adaptive-cards";
import { SCROLL_EVENT_THROTTLE, Space } from "@quarvel/ui/design-system/tokens";
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { CSIElementWrapper, keyOf } from "./CSIElementWrapper";

interface CSIAdaptiveCardProps {
  adaptiveCard: CardNode | undefined;
  containerStyle?: StyleProp<ViewStyle>;
  /** The card then takes the height of its content. */
  disableScroll?: boolean;
  /**
   * Called on scroll events, not just on a change: an offset of 0 gives false, one of 12 gives
   * true.
   */
  onScrolled?: (isScrolled: boolean) => void;
}

export function CSIAdaptiveCard({
  adaptiveCard,
  containerStyle,
  disableScroll,
  onScrolled,
}: CSIAdaptiveCardProps) {
  const elements = adaptiveCard?.body?.map((item, index) => (
    // Where a whole card is drawn, its footer keeps to the bottom.
    <View key={keyOf(item, index)} style={item.id === "body" && styles.growing}>
      <CSIElementWrapper item={item} index={index} />
    </View>
  ));

  // Nothing scrolls in this branch, so onScrolled is not called from it.
  if (disableScroll) return <View style={[styles.card, containerStyle]}>{elements}</View>;
  return (
    <ScrollView
      style={styles.scroll}
      contentContainerStyle={[styles.card, styles.growing, containerStyle]}
      showsVerticalScrollIndicator={false}
      overScrollMode="never"
      bounces={false}
      keyboardShouldPersistTaps="handled"
      scrollEventThrottle={SCROLL_EVENT_THROTTLE}
      onScroll={onScrolled && (({ nativeEvent }) => onScrolled(nativeEvent.contentOffset.y > 0))}
    >
      {elements}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  scroll: { flex: 1 },
  card: { gap: Space.md, paddingHorizontal: Space.lg },
  growing: { flexGrow: 1 },
});
