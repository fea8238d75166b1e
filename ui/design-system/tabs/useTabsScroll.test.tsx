import { afterEach, expect, it, vi } from "vitest";
import { renderHook } from "vitest-browser-react";
import { useTabsScroll } from "./useTabsScroll";

afterEach(() => void vi.useRealTimers());

it("closes the sheet two seconds after a choice in it, and not because of one made before it opened", async () => {
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"] });
  const onTabSelect = vi.fn();
  const { result, act } = await renderHook(() => useTabsScroll<string>(0, (index) => index, onTabSelect));
  const isOpenAfter = async (ms: number) => {
    await act(() => void vi.advanceTimersByTime(ms));
    return result.current.isBottomSheetVisible;
  };

  await act(() => result.current.handleTabPress(1, "Leo"));
  await act(() => result.current.handleHamburgerPress());
  expect(await isOpenAfter(2000)).toBe(true);

  await act(() => result.current.handleSelectItem("Mia", 2));
  expect(onTabSelect.mock.calls).toEqual([
    ["Leo", 1],
    ["Mia", 2],
  ]);
  expect(await isOpenAfter(1999)).toBe(true);
  expect(await isOpenAfter(1)).toBe(false);
});
