import { expect, it, vi } from "vitest";
import { renderHook } from "vitest-browser-react";
import { usePageScroll } from "./usePageScroll";

it.each([
  { pieceHeight: 300, loads: 1 },
  { pieceHeight: 3000, loads: 0 },
])(
  "fetches $loads more pieces after one of $pieceHeight points that came before the page was laid out",
  async (given) => {
    const loadMore = vi.fn();
    const viewport = { look: () => {}, watch: () => () => {} };
    const { result } = await renderHook(() =>
      usePageScroll({ scrollEnabled: true, viewport, canGoOn: true, loadMore }),
    );
    result.current.onContentSizeChange(390, given.pieceHeight);
    result.current.onLayout({ nativeEvent: { layout: { height: 800 } } });
    expect(loadMore).toHaveBeenCalledTimes(given.loads);
  },
);
