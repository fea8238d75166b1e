/*
 * Checks the palette hooks against a simulated device in place of the platform module. Scheme and
 * font scale live in one shared object, and changing it notifies the mounted hooks so that they
 * render again. The first test expects the light palette and runs before the second alters the
 * device; the second leaves the font scale at 2, so a test added after it starts from there.
 */
import { useSyncExternalStore } from "react";
import { expect, it, vi } from "vitest";
import { renderHook } from "vitest-browser-react";
import { DarkColor, getStylesWithColorsHook, LightColor, useColors } from "./index";

/**
 * Hoisted because vi.mock moves above the imports, and its factory needs this object before
 * ordinary constants exist.
 */
const device = vi.hoisted(() => {
  const listeners = new Set<() => void>();
  return {
    isDark: false,
    fontScale: 1,
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
    // The new values are written before the listeners run, since useSyncExternalStore takes a
    // fresh snapshot when it is notified and skips the render if nothing differs.
    change(change: { isDark?: boolean; fontScale?: number }) {
      Object.assign(device, change);
      for (const listener of listeners) listener();
    },
  };
});

vi.mock("@quarvel/platform/appearance", () => ({
  windowSize: () => ({ width: 390, height: 844 }),
  isDark: () => device.isDark,
  useIsDark: () => useSyncExternalStore(device.subscribe, () => device.isDark),
  useFontScale: () => useSyncExternalStore(device.subscribe, () => device.fontScale),
}));

it("gives the palette, one colour or several in their order", async () => {
  const { result } = await renderHook(() => ({
    all: useColors(),
    one: useColors("textBody"),
    two: useColors("graysBlack20", "surfaceActive"),
  }));
  expect(result.current).toEqual({
    all: LightColor,
    one: LightColor.textBody,
    two: [LightColor.graysBlack20, LightColor.surfaceActive],
  });
});

it("builds a style sheet anew only when the scheme or the font scale changes", async () => {
  const createStyles = vi.fn((colors: typeof LightColor, fontScale: number) => ({
    box: { backgroundColor: colors.surfaceNeutral, minHeight: 40 * fontScale },
  }));
  // The hook is made once, so the rerender meets the same factory and the memoised sheet is kept.
  const { result, rerender, act } = await renderHook(getStylesWithColorsHook(createStyles));
  await rerender();
  expect(createStyles).toHaveBeenCalledTimes(1);

  await act(() => device.change({ isDark: true }));
  expect(result.current.box).toEqual({ backgroundColor: DarkColor.surfaceNeutral, minHeight: 40 });
  // Both values change in one step: light colours return, and the height becomes 40 * 2 = 80.
  await act(() => device.change({ isDark: false, fontScale: 2 }));
  expect(result.current.box).toEqual({ backgroundColor: LightColor.surfaceNeutral, minHeight: 80 });
});
