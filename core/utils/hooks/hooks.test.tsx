/*
 * Renders hooks from this folder's index and checks what they return. Time is faked in every test,
 * so timers move only when `advance` runs them, and state changes go through `act`, so that React
 * has applied them before the next expectation. Scroll direction and offset live in module state,
 * which outlasts a single test.
 */
import { StrictMode } from "react";
import type { NativeScrollEvent, NativeSyntheticEvent } from "react-native";
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { renderHook } from "vitest-browser-react";
import {
  ScrollDirection,
  useHandleRefreshClicked,
  useHtmlWrapper,
  useIconPaddingTop,
  useMinimumLoadingTime,
  useOnScrollHandler,
  useSafeTimeout,
  useScrollDirection,
  useScrollPosition,
  useUpdater,
} from ".";

beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
});

/**
 * Returns a callback for `act` instead of advancing at once. The async variant lets promise
 * callbacks run too, which `useMinimumLoadingTime` needs to get from its timers through
 * `Promise.all` to its state.
 */
const advance = (ms: number) => () => vi.advanceTimersByTimeAsync(ms).then(() => undefined);

/**
 * The view is 400 high, so content of 1000 has its end at offset 600.
 */
const scrolled = (y: number, contentHeight = 1000) =>
  ({
    nativeEvent: {
      contentOffset: { x: 0, y },
      contentSize: { width: 390, height: contentHeight },
      layoutMeasurement: { width: 390, height: 400 },
    },
  }) as NativeSyntheticEvent<NativeScrollEvent>;

it("drops the pending timers of a screen that closed", async () => {
  const fired = vi.fn();
  // StrictMode runs the effect's cleanup and setup once more at mount; timers set afterwards must
  // still be cancelled.
  const { result, unmount, act } = await renderHook(useSafeTimeout, { wrapper: StrictMode });
  result.current.setSafeTimeout(fired, 100);
  await act(advance(100));
  // The first timer has fired and left the set; this one is still pending at the unmount, so the
  // count stays at one.
  result.current.setSafeTimeout(fired, 100);
  await unmount();
  await act(advance(100));
  expect(fired).toHaveBeenCalledTimes(1);
});

// The later of the action and the default delay of 1000 decides: 3000 against 1000 gives 3000, 10
// against 1000 gives 1000.
it.each([
  { slow: "the action", actionMs: 3000, loadingUntil: 3000 },
  { slow: "the shortest time", actionMs: 10, loadingUntil: 1000 },
])("shows a loader until $slow has ended", async ({ actionMs, loadingUntil }) => {
  // Made outside the rendered callback because the hook's effect depends on its identity: a new
  // function at each render would start the action again after each state change.
  const asyncAction = () => new Promise((resolve) => setTimeout(() => resolve("plan"), actionMs));
  const { result, act } = await renderHook(() => useMinimumLoadingTime({ asyncAction }));
  await act(advance(loadingUntil - 1));
  expect(result.current).toEqual({ isLoading: true, data: null });
  await act(advance(1));
  expect(result.current).toEqual({ isLoading: false, data: "plan" });
});

it("merges a part into the state and keeps the rest", async () => {
  const { result, act } = await renderHook(() => useUpdater({ address: { city: "Waco", zip: "" }, step: 1 }));
  await act(() => result.current[1]({ address: { city: "Waco", zip: "76701" } }));
  expect(result.current[0]).toEqual({ address: { city: "Waco", zip: "76701" }, step: 1 });
});

it("tells headers in which direction the page is scrolled", async () => {
  const { result, act } = await renderHook(() => ({
    direction: useScrollDirection(),
    onScroll: useOnScrollHandler(),
  }));
  const seen: string[] = [];
  // From offset 0, 60 is down. 61 moves by 1, under the threshold of 4, so direction and stored
  // offset stay. 30 is then compared with 60 and is up, and 0 resets.
  for (const y of [60, 61, 30, 0]) {
    await act(() => result.current.onScroll(scrolled(y)));
    seen.push(result.current.direction);
  }
  const { Down, Up, Initial } = ScrollDirection;
  expect(seen).toEqual([Down, Down, Up, Initial]);
});

// 599.6 is past 600 - 1 and so counts as the end. Content of 300 gives 300 - 400 = -100, which is
// tested before the top, so offset 0 is not "TOP" there.
it.each([
  { at: "the start", event: scrolled(0), position: "TOP" },
  { at: "the end, less a fraction", event: scrolled(599.6), position: "BOTTOM" },
  { at: "a page that fits", event: scrolled(0, 300), position: "NOT_SCROLLED" },
])("a scroll view at $at is $position", async ({ event, position }) => {
  const { result, act } = await renderHook(() => useScrollPosition("NOT_SCROLLED"));
  await act(() => result.current.onScroll(event));
  expect(result.current.scrollPosition).toBe(position);
});

it("puts HTML into a page letter for letter", async () => {
  const customHtmlWrapper = "<body data-scale=FONT_SCALE_PLACE_HOLDER>BODY_HTML_PLACE_HOLDER</body>";
  // As a plain replacement text, "$& off" would come out as "BODY_HTML_PLACE_HOLDER off".
  const { result } = await renderHook(() => useHtmlWrapper({ html: "<b>$& off</b>", customHtmlWrapper }));
  expect(result.current).toBe("<body data-scale=1><b>$& off</b></body>");
});

// At a font scale of 1, (30 - 24) / 2 gives 3, while (20 - 24) / 2 is negative and is held at 0.
it("centres an icon on the first line of taller text only", async () => {
  const { result } = await renderHook(() => [useIconPaddingTop(30, 24), useIconPaddingTop(20, 24)]);
  expect(result.current).toEqual([3, 0]);
});

it("stops offering to refresh what keeps failing", async () => {
  const refetch = vi.fn();
  const { result, act } = await renderHook(() => useHandleRefreshClicked(refetch));
  while (result.current.showRefreshButton) await act(() => result.current.handleRefreshClicked());
  expect(refetch).toHaveBeenCalledTimes(3);
});
