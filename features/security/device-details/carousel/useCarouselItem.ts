/*
 * Works out an item's look from two sources. The shared position drives the fading and scaling
 * while the carousel moves, without a render. The focus from `carouselService` changes only at
 * rest and reaches the item through React, where it sets the selected state.
 */
import { useColors } from "@quarvel/ui/theme";
import { useSyncExternalStore } from "react";
import { StyleSheet } from "react-native";
import { interpolate, type SharedValue, useAnimatedStyle } from "react-native-reanimated";
import { carouselService } from "./carouselService";
import type { CarouselItemData } from "./items";
import { INACTIVE_SLIDE_OPACITY, INACTIVE_SLIDE_SCALE, ITEM_CARD_WIDTH } from "./sizes";

export interface CarouselItemProps extends CarouselItemData {
  index: number;
  /** Where the carousel stands, in items. */
  position: SharedValue<number>;
  onPress: (index: number) => void;
}

/**
 * Stands outside the hook to stay the same function between renders; a new one each time would
 * make React subscribe again.
 */
function subscribe(listener: () => void) {
  carouselService.register(listener);
  return () => carouselService.unregister(listener);
}

/** How an item looks at the carousel's place, and whether it is the one in focus. */
export function useCarouselItem({ id, index, position, imageUrl }: CarouselItemProps) {
  const color = useColors("ALWAYS_WHITE");
  // The snapshot is a boolean, so a change of focus renders just the item that loses it and the
  // one that gains it.
  const isFocused = useSyncExternalStore(subscribe, () => carouselService.getCurrentFocusId() === id);
  // The texts are gone half an item away: at 0.25 they are at 0.5, and midway between two phones
  // neither name shows.
  const textOpacityAnimation = useAnimatedStyle(() => ({
    opacity: interpolate(Math.abs(index - position.value), [0, 0.5], [1, 0], "clamp"),
  }));
  // The picture fades more slowly than the texts: half an item away it has opacity 0.75 and scale
  // 0.9. Clamping holds farther ones at 0.5 and 0.8.
  const pictureAnimation = useAnimatedStyle(() => {
    const distance = Math.abs(index - position.value);
    return {
      opacity: interpolate(distance, [0, 1], [1, INACTIVE_SLIDE_OPACITY], "clamp"),
      transform: [{ scale: interpolate(distance, [0, 1], [1, INACTIVE_SLIDE_SCALE], "clamp") }],
    };
  });
  return {
    nicknameStyle: { color, textAlign: "center" as const },
    lineNumberStyle: { color, textAlign: "center" as const },
    imageUrl: { uri: imageUrl },
    styles,
    textOpacityAnimation,
    pictureAnimation,
    accessibilityState: { selected: isFocused },
  };
}

const styles = StyleSheet.create({
  content: { width: ITEM_CARD_WIDTH, alignItems: "center", gap: 8 },
  image: { width: 220, height: 220 },
});
