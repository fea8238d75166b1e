/*
 * Runs `openWhenLoaded` with a load during which something else happens, and checks whether the
 * page still opens. The mocked root navigation reports `front.key` as the current screen. A page
 * that is no longer wanted is not a failure: the promise gives false and `onFailed` stays silent.
 */
import { endSession } from "@quarvel/core/session";
import { beforeEach, expect, it, vi } from "vitest";
import { openWhenLoaded } from ".";

/**
 * `vi.mock` is lifted above ordinary declarations, so the state its factory refers to is lifted
 * with it.
 */
const { front } = vi.hoisted(() => ({ front: { key: "home" } }));
vi.mock("@quarvel/frame/navigation/root", () => ({
  prepareRootScreen: vi.fn(),
  rootNavigation: { getCurrentRouteKey: () => front.key },
}));

beforeEach(() => {
  front.key = "home";
});

it.each([
  { when: "nothing has happened since", isOpened: true },
  { when: "the customer has gone elsewhere", meanwhile: () => (front.key = "bill"), isOpened: false },
  {
    when: "a link asked before the main page stood",
    // The screen changes here as well; `isFromAnywhere` alone makes the difference to the case
    // before.
    meanwhile: () => (front.key = "main"),
    isFromAnywhere: true,
    isOpened: true,
  },
  {
    when: "another page was asked for",
    meanwhile: () => openWhenLoaded({ load: async () => [undefined, ""], open: () => {} }),
    isFromAnywhere: true,
    isOpened: false,
  },
  { when: "the customer has left", meanwhile: endSession, isFromAnywhere: true, isOpened: false },
])("opens the page when $when: $isOpened", async ({ meanwhile, isFromAnywhere, isOpened }) => {
  const [open, onFailed, onLoading] = [vi.fn(), vi.fn(), vi.fn()];
  const load = async () => {
    // Runs after the request has begun and before its result is there.
    meanwhile?.();
    return [undefined, "May"] as [undefined, string];
  };
  expect(await openWhenLoaded({ load, open, onFailed, onLoading, isFromAnywhere })).toBe(isOpened);
  expect(open.mock.calls).toEqual(isOpened ? [["May"]] : []);
  expect(onFailed).not.toHaveBeenCalled();
  // The loading state is taken back even when the page does not open.
  expect(onLoading.mock.calls).toEqual([[true], [false]]);
});
