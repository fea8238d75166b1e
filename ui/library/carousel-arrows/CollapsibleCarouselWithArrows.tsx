import { useState } from "react";
import Animated, { type SharedValue, useAnimatedReaction, useAnimatedStyle } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { CarouselWithArrows, type CarouselWithArrowsProps } from "./CarouselWithArrows";

type CollapsibleCarouselWithArrowsProps = Omit<CarouselWithArrowsProps, "animationRange"> & {
  /** How far the header above has collapsed, from 0 to 1. */
  headerProgress: SharedValue<number>;
  /** How far the carousel moves with it. */
  headerScrollDistance: number;
};

/** A carousel that keeps its place under a header that collapses. */
export function CollapsibleCarouselWithArrows({
  headerProgress,
  headerScrollDistance,
  ...carousel
}: CollapsibleCarouselWithArrowsProps) {
  const [animationRange, setAnimationRange] = useState(headerProgress.value);
  useAnimatedReaction(
    () => headerProgress.value,
    (progress, before) => {
      if (progress !== before) scheduleOnRN(setAnimationRange, progress);
    },
  );
  const follow = useAnimatedStyle(() => {
    const distance = headerProgress.value * headerScrollDistance;
    return { marginBottom: distance, transform: [{ translateY: distance }] };
  });
  return (
    <Animated.View style={follow}>
      <CarouselWithArrows {...carousel} animationRange={animationRange} />
    </Animated.View>
  );
}
