import { useEffect, useLayoutEffect, useRef } from "react";
import type { NativeScrollEvent, NativeSyntheticEvent } from "react-native";
import type { Viewport } from "./viewport";

interface PageScrollOptions {
  scrollEnabled: boolean;
  viewport: Viewport;
  canGoOn: boolean;
  loadMore: () => void;
}

/** Follows how far the customer has scrolled and fetches more of the page in good time. */
export function usePageScroll({ scrollEnabled, viewport, canGoOn, loadMore }: PageScrollOptions) {
  const place = useRef({ offset: 0, frame: 0, content: 0 }).current;
  /** Less than a screen is left. What does not scroll is needed whole. */
  const isNearEnd = () =>
    place.frame ? place.content - place.offset - place.frame <= place.frame : !scrollEnabled;

  // Browsers tell of a layout a moment later, to the handler of that time: it has to know what is true now.
  const now = useRef({ canGoOn, loadMore });
  useLayoutEffect(() => {
    now.current = { canGoOn, loadMore };
  });
  const goOnIfNeeded = () => {
    if (now.current.canGoOn && isNearEnd()) now.current.loadMore();
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: asked anew after each piece
  useEffect(goOnIfNeeded, [canGoOn]);

  return {
    isAtTop: () => place.offset <= 0,
    onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      place.offset = nativeEvent.contentOffset.y;
      viewport.look();
      if (isNearEnd()) loadMore();
    },
    onContentSizeChange(_width: number, height: number) {
      place.content = height;
      viewport.look();
      goOnIfNeeded();
    },
    onLayout({ nativeEvent }: { nativeEvent: { layout: { height: number } } }) {
      place.frame = nativeEvent.layout.height;
      viewport.look();
      goOnIfNeeded();
    },
  };
}
