import { Live } from "@quarvel/core/config";
import { useCallback, useState } from "react";
import type { NativeScrollEvent, NativeSyntheticEvent } from "react-native";

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

export const ScrollDirection = { Initial: "Initial", Up: "Up", Down: "Down" } as const;
export type ScrollDirection = (typeof ScrollDirection)[keyof typeof ScrollDirection];

export const ScrollPosition = { TOP: "TOP", BOTTOM: "BOTTOM", NOT_SCROLLED: "NOT_SCROLLED" } as const;
export type ScrollPosition = (typeof ScrollPosition)[keyof typeof ScrollPosition];

// Headers and tab bars stand outside the page that is scrolled, so they follow it through these.
const direction = new Live<ScrollDirection>(ScrollDirection.Initial);
const offset = new Live({ x: 0, y: 0 });
const isScrolled = new Live(false);

export const setScrollDirection = (next: ScrollDirection): void => {
  direction.value = next;
};
export const useScrollDirection = direction.useValue;
export const useScrollOffsetState = (): [{ x: number; y: number }] => [offset.useValue()];
/** Draws anew only when the page leaves its top or returns to it. */
export const useIsPageScrolled = isScrolled.useValue;

export function setScrollOffset(y: number, x = 0): void {
  offset.value = { x, y };
  isScrolled.value = y > 0;
}

/** A finger at rest trembles; less than this is no change of direction. */
const JITTER = 4;

/** For the scroll view of a page whose header follows it. */
export const useOnScrollHandler = () =>
  useCallback(({ nativeEvent }: ScrollEvent) => {
    const { x, y } = nativeEvent.contentOffset;
    const moved = y - offset.value.y;
    if (y <= 0) setScrollDirection(ScrollDirection.Initial);
    else if (Math.abs(moved) < JITTER) return;
    else setScrollDirection(moved > 0 ? ScrollDirection.Down : ScrollDirection.Up);
    setScrollOffset(y, x);
  }, []);

function positionOf({ contentOffset, contentSize, layoutMeasurement }: NativeScrollEvent): ScrollPosition {
  const end = contentSize.height - layoutMeasurement.height;
  if (end <= 0) return ScrollPosition.NOT_SCROLLED;
  if (contentOffset.y <= 0) return ScrollPosition.TOP;
  // Heights are fractions on many screens: the last point counts as the end.
  return contentOffset.y >= end - 1 ? ScrollPosition.BOTTOM : ScrollPosition.NOT_SCROLLED;
}

/** Whether a scroll view stands at one of its ends. */
export function useScrollPosition(initial: ScrollPosition) {
  const [scrollPosition, setScrollPosition] = useState(initial);
  const onScroll = useCallback(
    ({ nativeEvent }: ScrollEvent) => setScrollPosition(positionOf(nativeEvent)),
    [],
  );
  return { scrollPosition, onScroll };
}
