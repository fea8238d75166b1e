import { IS_WEB } from "@quarvel/core/utils/pure";
import { focusForAccessibility, isScreenReaderOn } from "@quarvel/platform/accessibility";
import { usePaging } from "@quarvel/ui/library/paging";
import { carouselCardsListTestId } from "@quarvel/ui/library/test-ids";
import { Durations } from "@quarvel/ui/theme";
import { Children, type ReactNode, useEffect, useRef } from "react";
import {
  ScrollView,
  type ScrollViewProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from "react-native";
import Animated, {
  Easing,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from "react-native-reanimated";

export type CarouselProps = Omit<ScrollViewProps, "children" | "horizontal" | "style"> & {
  cards: readonly unknown[];
  /** One for each card, in their order. */
  children?: ReactNode;
  cardsPerSwipe?: number;
  /** Gives a last swipe that is not full the width of a full one, so that it too comes to rest at its start. */
  handleOddCards?: boolean;
  cardWidth: number;
  height?: number;
  currentIndex?: number;
  onCardIndexChange?: (index: number) => void;
  customStyle?: StyleProp<ViewStyle>;
  scrollViewCustomStyle?: StyleProp<ViewStyle>;
  /** Of the row while it slides in. */
  customAnimationStyle?: StyleProp<ViewStyle>;
  /** Slides the cards in when they are first drawn. */
  useAnimation?: boolean;
  paddingLeft?: SharedValue<number>;
  /** Leaves the screen reader where it is when the carousel appears. */
  ignoreAccessibilityFocus?: boolean;
};

const ENTRANCE_HEIGHT = 40;

/** A row of cards to swipe through. */
export function Carousel({
  cards,
  children,
  cardsPerSwipe = 1,
  handleOddCards = false,
  cardWidth,
  height,
  currentIndex = 0,
  onCardIndexChange,
  customStyle,
  scrollViewCustomStyle,
  customAnimationStyle,
  useAnimation: slidesIn = false,
  paddingLeft,
  ignoreAccessibilityFocus = false,
  onScroll,
  onScrollBeginDrag,
  onContentSizeChange,
  ...rest
}: CarouselProps) {
  const container = useRef<View>(null);
  const step = cardWidth * cardsPerSwipe;
  const paging = usePaging({
    step,
    index: Math.floor(currentIndex / cardsPerSwipe),
    onIndexChange: (swipe) => onCardIndexChange?.(Math.min(swipe * cardsPerSwipe, cards.length - 1)),
  });

  const entrance = useSharedValue(slidesIn ? 0 : 1);
  useEffect(() => {
    entrance.value = withTiming(1, { duration: Durations.L, easing: Easing.out(Easing.ease) });
  }, [entrance]);
  const slide = useAnimatedStyle(() => ({
    transform: [{ translateY: (1 - entrance.value) * ENTRANCE_HEIGHT }],
  }));
  const inset = useAnimatedStyle(() => ({ paddingLeft: paddingLeft?.value ?? 0 }));

  // biome-ignore lint/correctness/useExhaustiveDependencies: only when the carousel appears.
  useEffect(() => {
    if (ignoreAccessibilityFocus) return;
    // Nobody else wants their focus taken away.
    isScreenReaderOn().then((isOn) => isOn && focusForAccessibility(container));
  }, []);

  const swipes = chunk(Children.toArray(children), cardsPerSwipe);
  return (
    <Animated.View
      ref={container}
      style={[{ height }, customStyle, slidesIn && customAnimationStyle, slidesIn && slide]}
    >
      <Animated.View style={[styles.inset, inset]}>
        <ScrollView
          testID={carouselCardsListTestId}
          keyboardShouldPersistTaps="handled"
          showsHorizontalScrollIndicator={false}
          scrollEventThrottle={16}
          // Arrow keys scroll what has focus.
          tabIndex={0}
          decelerationRate="fast"
          // Browsers let each swipe snap by itself, phones need to be told its width.
          pagingEnabled={IS_WEB}
          snapToInterval={IS_WEB ? undefined : step}
          disableIntervalMomentum
          {...rest}
          ref={paging.scrollView}
          horizontal
          style={scrollViewCustomStyle}
          contentContainerStyle={[styles.row, rest.contentContainerStyle]}
          onContentSizeChange={(width, contentHeight) => {
            paging.onContentSizeChange(width);
            onContentSizeChange?.(width, contentHeight);
          }}
          onScroll={(event) => {
            paging.onScroll(event);
            onScroll?.(event);
          }}
          onScrollBeginDrag={(event) => {
            paging.onScrollBeginDrag();
            onScrollBeginDrag?.(event);
          }}
        >
          {swipes.map((swipe, position) => (
            <View key={position} style={[styles.swipe, handleOddCards && { minWidth: step }]}>
              {swipe}
            </View>
          ))}
        </ScrollView>
      </Animated.View>
    </Animated.View>
  );
}

function chunk<Item>(items: Item[], size: number): Item[][] {
  return Array.from({ length: Math.ceil(items.length / size) }, (_, at) =>
    items.slice(at * size, (at + 1) * size),
  );
}

const styles = StyleSheet.create({
  inset: { flexGrow: 1, flexShrink: 1 },
  row: { minWidth: "100%", alignItems: "center", backgroundColor: "transparent" },
  // Browsers put each swipe into a box of its own, which it has to fill for cards to be of one height.
  swipe: { flexDirection: "row", alignItems: "center", flexGrow: IS_WEB ? 1 : 0 },
});
