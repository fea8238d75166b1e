import { useEffect, useRef } from "react";
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from "react-native";

type PagingOptions = {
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
const REST_MS = 150;

/** Keeps a horizontal scroll view and the index of its page together, whichever of the two moves. */
export function usePaging({ step, index, onIndexChange, indexAt = Math.round }: PagingOptions) {
  const scrollView = useRef<ScrollView>(null);
  const shownIndex = useRef(index);
  /** The pages on the way to the shown one are not told of. */
  const isOnTheWay = useRef(false);
  const restTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const contentWidth = useRef(0);

  useEffect(() => {
    if (index === shownIndex.current) return;
    shownIndex.current = index;
    isOnTheWay.current = true;
    scrollView.current?.scrollTo({ x: index * step, animated: true });
  }, [index, step]);
  useEffect(() => () => clearTimeout(restTimer.current), []);

  const tellPageAt = (x: number) => {
    const next = Math.max(0, indexAt(x / step + NEARLY));
    if (next === shownIndex.current) return;
    shownIndex.current = next;
    onIndexChange(next);
  };
  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    if (!step) return;
    clearTimeout(restTimer.current);
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    // The last pages may not reach the start of the view.
    const end = contentSize.width - layoutMeasurement.width;
    if (Math.abs(contentOffset.x - Math.min(shownIndex.current * step, end)) < 1) {
      isOnTheWay.current = false;
    } else if (isOnTheWay.current) {
      // A wheel or an arrow key may have led it elsewhere, and neither says so.
      restTimer.current = setTimeout(() => {
        isOnTheWay.current = false;
        tellPageAt(contentOffset.x);
      }, REST_MS);
    } else {
      tellPageAt(contentOffset.x);
    }
  };
  const onScrollBeginDrag = () => {
    isOnTheWay.current = false;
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
