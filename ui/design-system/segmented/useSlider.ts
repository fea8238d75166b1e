/*
 * Turns the measured rectangles of the segments into a moving slider. Each segment's layout event
 * stores its rectangle under the segment's id; the rectangle of the chosen id then feeds the
 * shared values that the animated style reads, and scrolls the row. Until the chosen segment has
 * been measured, nothing moves.
 */
import { Space } from "@quarvel/ui/design-system/tokens";
import { useEffect, useRef, useState } from "react";
import type { LayoutChangeEvent, LayoutRectangle, ScrollView } from "react-native";
import { useAnimatedStyle, useSharedValue, withSpring } from "react-native-reanimated";
import { PILL_SCROLL_LEFT_PADDING, TAB_SPRING_PARAMS } from "./segmentedConstants";

/** Keeps the slider behind the chosen segment, and that segment in view. */
export function useSlider(chosenId: string | undefined, color: string) {
  const scrollRef = useRef<ScrollView>(null);
  const [places, setPlaces] = useState<Record<string, LayoutRectangle>>({});
  const left = useSharedValue(0);
  const width = useSharedValue(0);
  const height = useSharedValue(0);
  // False until the first placement, which therefore jumps; later ones spring, and the scroll is
  // animated too.
  const isPlaced = useRef(false);

  const place = chosenId === undefined ? undefined : places[chosenId];
  useEffect(() => {
    if (!place) return;
    const move = (to: number) => (isPlaced.current ? withSpring(to, TAB_SPRING_PARAMS) : to);
    left.value = move(place.x);
    width.value = move(place.width);
    height.value = place.height;
    // A segment at x 100 scrolls the row to 76, one at x 10 to 0 rather than to a negative offset.
    scrollRef.current?.scrollTo({
      x: Math.max(place.x - PILL_SCROLL_LEFT_PADDING, 0),
      animated: isPlaced.current,
    });
    isPlaced.current = true;
  }, [place, left, width, height]);

  // The height starts at 0, so without the lower bound it would be negative before the first
  // measurement.
  const sliderStyle = useAnimatedStyle(() => ({
    top: Space._2Xs,
    left: left.value,
    width: width.value,
    height: Math.max(height.value - Space.xs, 0),
    backgroundColor: color,
  }));

  const measure = (id: string) => (event: LayoutChangeEvent) => {
    const { layout } = event.nativeEvent;
    // On a hidden page nothing has a size: the slider would come back from the edge.
    if (layout.width > 0) setPlaces((before) => ({ ...before, [id]: layout }));
  };
  return { scrollRef, sliderStyle, measure };
}
