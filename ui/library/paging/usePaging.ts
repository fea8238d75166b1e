import { useEffect, useRef } from "react";
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from "react-native";

export type PagingOptions = {
  /** From the start of one page to that of the next. */
  step: number;
  /** The page that its owner wants to see. */
  index: number;
  /** Told of a page that the customer swiped to. */
  onIndexChange: (index: number) => void;
  /** Which page counts as the present one between two. */
  indexAt?: (position: number) => number;
};

// Browsers stop at fractions of a point.
const NEARLY = 0.01;

/** Keeps a horizontal scroll view and the index of its page together, whichever of the two moves. */
export function usePaging({ step, index, onIndexChange, indexAt = Math.round }: PagingOptions) {
  const scrollView = useRef<ScrollView>(null);
  const shownIndex = useRef(index);
  /** The pages on the way to it are not told of. */
  const target = useRef<number>(undefined);
  const contentWidth = useRef(0);

  useEffect(() => {
    if (index === shownIndex.current) return;
    shownIndex.current = index;
    target.current = index;
    scrollView.current?.scrollTo({ x: index * step, animated: true });
  }, [index, step]);

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    if (!step) return;
    const position = nativeEvent.contentOffset.x / step;
    if (target.current !== undefined) {
      if (Math.abs(position - target.current) < NEARLY) target.current = undefined;
      return;
    }
    const next = Math.max(0, indexAt(position + NEARLY));
    if (next === shownIndex.current) return;
    shownIndex.current = next;
    onIndexChange(next);
  };
  const onScrollBeginDrag = () => {
    target.current = undefined;
  };
  // At first, and on a turned phone, the page is found without a move.
  const onContentSizeChange = (width: number) => {
    if (width === contentWidth.current) return;
    contentWidth.current = width;
    if (shownIndex.current) {
      scrollView.current?.scrollTo({ x: shownIndex.current * step, animated: false });
    }
  };

  return { scrollView, onScroll, onScrollBeginDrag, onContentSizeChange };
}
