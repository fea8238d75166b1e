/*
 * Checks that a layout handler kept from an earlier render still acts on the latest canGoOn.
 */
import { expect, it, vi } from "vitest";
import { renderHook } from "vitest-browser-react";
import { usePageScroll } from "./usePageScroll";

// At offset 0 in a frame of 800, 300 leaves -500, within one frame, so it loads; 3000 leaves 2200,
// which is too much.
it.each([
  { pieceHeight: 300, loads: 1 },
  { pieceHeight: 3000, loads: 0 },
])(
  "fetches $loads more pieces after one of $pieceHeight points that came before the page was laid out",
  async (given) => {
    const loadMore = vi.fn();
    const viewport = { look: () => {}, watch: () => () => {} };
    const { result, rerender } = await renderHook(
      (canGoOn = false) => usePageScroll({ scrollEnabled: true, viewport, canGoOn, loadMore }),
      { initialProps: false },
    );
    const { onLayout } = result.current;
    await rerender(true);
    // The frame is still 0 here, so a scrolling page does not count as near its end yet.
    result.current.onContentSizeChange(390, given.pieceHeight);
    onLayout({ nativeEvent: { layout: { height: 800 } } });
    expect(loadMore).toHaveBeenCalledTimes(given.loads);
  },
);
