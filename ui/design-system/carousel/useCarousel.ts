import { useOwnWidth } from "@quarvel/core/utils/hooks";
import { useEffect, useLayoutEffect, useRef, useState } from "react";
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from "react-native";
import { type PagesInView, pagesInView, pagesToDraw } from "./pagesInView";

type CarouselOptions = {
  pageCount: number;
  /** The first page also follows the last one. */
  isCyclic: boolean;
  pageWidth?: number;
  onItemVisible?: (index: number) => void;
  onSingleItemVisible?: (index: number) => void;
};

const NONE: PagesInView = { first: 0, last: -1 };

/** Where a carousel stands, and the way to its other pages. */
export function useCarousel(options: CarouselOptions) {
  const { pageCount, isCyclic, pageWidth, onItemVisible, onSingleItemVisible } = options;
  const scrollView = useRef<ScrollView>(null);
  const { view: container, width: viewWidth, onLayout } = useOwnWidth();
  const width = Math.min(viewWidth, pageWidth ?? viewWidth);
  const [inView, setInView] = useState(NONE);
  const [tallest, setTallest] = useState({ width, height: 0 });
  const [turns, setTurns] = useState(0);
  const shown = useRef<{ visible: number[]; single?: number }>({ visible: [] });
  // A cyclic carousel ends with a second picture of its first page.
  const drawnCount = isCyclic && pageCount > 1 ? pageCount + 1 : pageCount;

  const scrollTo = (page: number, animated: boolean) =>
    scrollView.current?.scrollTo({ x: page * width, y: 0, animated });

  function look(offset: number) {
    if (drawnCount > pageCount && width > 0 && offset >= pageCount * width - 1) {
      setInView({ first: 0, last: 0 });
      setTurns(turns + 1);
      return;
    }
    const next = pagesInView(offset, width, drawnCount);
    setInView((last) => (last.first === next.first && last.last === next.last ? last : next));
  }

  // The real first page has to be drawn before the view can go there from its second picture.
  // biome-ignore lint/correctness/useExhaustiveDependencies: once per turn.
  useLayoutEffect(() => {
    if (turns > 0) scrollTo(0, false);
  }, [turns]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new width keeps the page that is in view.
  useEffect(() => {
    if (width === 0) return;
    const page = Math.min(inView.first, Math.max(pageCount - 1, 0));
    scrollTo(page, false);
    look(page * width);
  }, [width, pageCount]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: told once per change of what is in view.
  useEffect(() => {
    const { first, last } = inView;
    const visible = last < first ? [] : [...new Set([first % pageCount, last % pageCount])];
    const single = visible.length === 1 ? visible[0] : undefined;
    const before = shown.current;
    shown.current = { visible, single };
    for (const index of visible) if (!before.visible.includes(index)) onItemVisible?.(index);
    if (single !== undefined && single !== before.single) onSingleItemVisible?.(single);
  }, [inView]);

  const drawn = pagesToDraw(inView, drawnCount);
  const pagesLeftOut = drawnCount - 1 - drawn.last + drawn.first;
  return {
    container,
    onLayout,
    scrollView,
    width,
    drawnPages: Array.from(
      { length: width ? drawn.last - drawn.first + 1 : 0 },
      (_, page) => drawn.first + page,
    ),
    /** Keeps the place of pages that are not drawn, and the height when a tall page leaves. */
    contentStyle: {
      paddingLeft: drawn.first * width,
      paddingRight: (drawnCount - 1 - drawn.last) * width + viewWidth - width,
      minHeight: pagesLeftOut && tallest.width === width ? tallest.height : 0,
    },
    onContentSizeChange: (_: number, height: number) =>
      setTallest((last) => (last.width === width && last.height >= height ? last : { width, height })),
    selected: inView.first % Math.max(pageCount, 1),
    isSwipeInProgress: inView.first !== inView.last && inView !== NONE,
    isVisible: (page: number) => page >= inView.first && page <= inView.last,
    // Beneath another screen a browser tells of no width and of the first page: the carousel keeps its place.
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      if (nativeEvent.layoutMeasurement.width > 0) look(nativeEvent.contentOffset.x);
    },
    goToPrevious: () => inView.first > 0 && scrollTo(inView.first - 1, true),
    goToNext: () => inView.first + 1 < drawnCount && scrollTo(inView.first + 1, true),
  };
}
