/*
 * Checks that useLegals judges anew when the block's height arrives after the page's size, without
 * any scrolling.
 */
import type { LayoutChangeEvent } from "react-native";
import { expect, it } from "vitest";
import { renderHook } from "vitest-browser-react";
import { useLegals } from "./useLegals";

const measured = (height: number) => ({ nativeEvent: { layout: { height } } }) as LayoutChangeEvent;

// The window is 1000 high and the block 400, with nothing below. A length of 900 puts it at 500 to
// 900, in full view; a length of 1600 puts its top at 1200.
it.each([
  { page: "fits on the screen", length: 900, areRead: true },
  { page: "has them below the screen", length: 1600, areRead: false },
])("measured after the page, the terms are read: $areRead where it $page", async ({ length, areRead }) => {
  // Without a fact sheet only visibility decides.
  const { result, act } = await renderHook(() => useLegals(false));
  await act(() => {
    result.current.look({ top: 0, height: 1000 }, length);
    result.current.receivers.setAnchor(measured(400));
    result.current.measureBelow(measured(0));
  });
  expect(result.current.areRead).toBe(areRead);
});
