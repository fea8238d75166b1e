import { useOwnWidth } from "@quarvel/core/utils/hooks";
import { IS_WEB } from "@quarvel/core/utils/pure";
import { useCallback, useEffect, useMemo, useRef, useState } from "react";
import { StyleSheet, View, type ViewStyle } from "react-native";
import Animated, { useAnimatedRef, useAnimatedScrollHandler, useSharedValue } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import type { CarouselDevice } from "../cardData";
import { CarouselItem } from "./CarouselItem";
import { carouselService } from "./carouselService";
import { calcInitialIndex, transformToItemData } from "./items";
import { StretchingPagination } from "./StretchingPagination";
import { ITEM_CARD_WIDTH } from "./sizes";

/** So long nothing may move for the carousel to be at rest. */
const REST_MS = 120;

interface CarouselProps {
  devices: CarouselDevice[];
  /** The line whose phone is in focus at first. */
  lineNumber?: string;
}

/** The lines' phones, side by side. The one that comes to rest in the middle is told to `carouselService`. */
export function MsdbDetailsOverviewCarousel({ devices, lineNumber }: CarouselProps) {
  const items = useMemo(() => transformToItemData(devices), [devices]);
  const [start] = useState(() => calcInitialIndex(items, lineNumber));
  const { view, width, onLayout } = useOwnWidth();
  const scroller = useAnimatedRef<Animated.ScrollView>();
  const position = useSharedValue(start);

  const focus = useCallback(
    (index: number) => {
      const item = items[index];
      if (item) carouselService.updateCarouselFocusId(item.id);
    },
    [items],
  );
  // biome-ignore lint/correctness/useExhaustiveDependencies: later it is the customer who chooses
  useEffect(() => focus(start), []);
  const noteMove = useRest((x: number) => focus(Math.round(x / ITEM_CARD_WIDTH)));
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => {
    position.value = contentOffset.x / ITEM_CARD_WIDTH;
    scheduleOnRN(noteMove, contentOffset.x);
  });
  const show = useCallback(
    (index: number, animated = true) => scroller.current?.scrollTo({ x: index * ITEM_CARD_WIDTH, animated }),
    [scroller],
  );

  const inset = (width - ITEM_CARD_WIDTH) / 2;
  return (
    <View ref={view} onLayout={onLayout}>
      <Animated.ScrollView
        ref={scroller}
        horizontal
        role="tablist"
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        decelerationRate="fast"
        disableIntervalMomentum
        // Browsers snap to each item by itself, phones need to be told the distance.
        {...(IS_WEB ? { pagingEnabled: true } : { snapToInterval: ITEM_CARD_WIDTH })}
        onScroll={onScroll}
        onContentSizeChange={() => show(calcInitialIndex(items, carouselService.getCurrentFocusId()), false)}
        style={IS_WEB && snapInset(inset)}
        contentContainerStyle={{ paddingHorizontal: Math.max(0, inset) }}
      >
        {items.map((item, index) => (
          <CarouselItem key={item.id} {...item} index={index} position={position} onPress={show} />
        ))}
      </Animated.ScrollView>
      {items.length > 0 && (
        <View style={styles.dots}>
          <StretchingPagination size={items.length} position={position} slideWindowWidth={ITEM_CARD_WIDTH} />
        </View>
      )}
    </View>
  );
}

/** React Native does not know this style, which only browsers need. */
const snapInset = (inset: number) => ({ scrollPaddingLeft: Math.max(0, inset) }) as ViewStyle;

/** Runs once nothing has moved for a while. */
function useRest(onRest: (x: number) => void) {
  const latest = useRef(onRest);
  useEffect(() => {
    latest.current = onRest;
  });
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  return useCallback((x: number) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => latest.current(x), REST_MS);
  }, []);
}

const styles = StyleSheet.create({ dots: { marginTop: 12 } });
