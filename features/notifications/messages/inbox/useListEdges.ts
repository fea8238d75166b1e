/*
 * Keeps the scroll offset, the frame height and the content height of a list, and derives from
 * them whether more lies above or below. The three events arrive separately, so each passes its
 * own measure to note, which works out both flags again from the latest of all three.
 */
import { useRef } from "react";
import type { ScrollViewProps } from "react-native";
import { useSharedValue } from "react-native-reanimated";

const TOP_GRADIENT_THRESHOLD = 2;
const BOTTOM_GRADIENT_THRESHOLD = 2;

/** Follows where a list stands between its two ends, without drawing it anew. */
export function useListEdges() {
  const sizes = useRef({ offset: 0, frame: 0, content: 0 });
  const hasMoreAbove = useSharedValue(false);
  const hasMoreBelow = useSharedValue(false);

  function note(change: Partial<typeof sizes.current>) {
    // Object.assign changes the ref's object in place and returns it, so measures absent from the
    // change keep their last value.
    const { offset, frame, content } = Object.assign(sizes.current, change);
    hasMoreAbove.value = offset > TOP_GRADIENT_THRESHOLD;
    // Content 1000 in a frame of 600 at offset 398 leaves 2, which is not more; at 397 it leaves
    // 3, which is.
    hasMoreBelow.value = content - frame - offset > BOTTOM_GRADIENT_THRESHOLD;
  }

  const listProps: Pick<ScrollViewProps, "onScroll" | "onLayout" | "onContentSizeChange"> = {
    onScroll: ({ nativeEvent }) => note({ offset: nativeEvent.contentOffset.y }),
    onLayout: ({ nativeEvent }) => note({ frame: nativeEvent.layout.height }),
    onContentSizeChange: (_width, content) => note({ content }),
  };
  // isAtTop reads the offset when called, and a negative one, as in an overscroll, counts as the
  // top.
  return { hasMoreAbove, hasMoreBelow, isAtTop: () => sizes.current.offset <= 0, listProps };
}

export type ListEdges = ReturnType<typeof useListEdges>;
