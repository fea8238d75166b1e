import { useEffect, useRef, useState } from "react";
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from "react-native";
import { useSharedValue } from "react-native-reanimated";

// Browsers stop at fractions of a point.
const NEARLY = 0.01;

/** Pages side by side, of which one is active: the one that was asked for, or swiped to. */
export function useTabPages(pageWidth: number, isFixed: boolean) {
  const pages = useRef<ScrollView>(null);
  const [activeIndex, setActiveIndex] = useState(0);
  /** Counted in pages. */
  const position = useSharedValue(0);
  /** The pages on the way to it do not become active. */
  const target = useRef<number>(undefined);

  const goTo = (index: number) => {
    target.current = index;
    setActiveIndex(index);
    pages.current?.scrollTo({ x: index * pageWidth, animated: true });
  };

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    if (!pageWidth) return;
    const at = nativeEvent.contentOffset.x / pageWidth;
    position.value = at;
    if (target.current !== undefined) {
      if (Math.abs(at - target.current) < NEARLY) target.current = undefined;
      return;
    }
    // A fixed tab gives way as soon as its page is left, a scrollable one half-way.
    setActiveIndex(isFixed ? Math.floor(at + NEARLY) : Math.round(at));
  };
  const onScrollBeginDrag = () => {
    target.current = undefined;
  };

  // A turned phone keeps its page.
  const latestIndex = useRef(activeIndex);
  latestIndex.current = activeIndex;
  useEffect(() => {
    if (pageWidth && latestIndex.current) {
      pages.current?.scrollTo({ x: latestIndex.current * pageWidth, animated: false });
    }
  }, [pageWidth]);

  return { pages, activeIndex, position, goTo, pagesProps: { onScroll, onScrollBeginDrag } };
}
