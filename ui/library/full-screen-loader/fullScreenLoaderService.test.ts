/*
 * Runs handleLoaderWhilePerformingAction with an action that resolves and one that throws, and
 * checks that the loader is shown once, hidden once, and that result or error reaches the caller.
 */
import { featureFlagsManager } from "@quarvel/core/flags";
import { afterEach, expect, it, vi } from "vitest";
import { FullScreenLoaderService } from "./fullScreenLoaderService";

afterEach(() => vi.restoreAllMocks());

it.each([
  { when: "the action succeeds", action: async () => "done", outcome: "done" },
  {
    when: "the action fails",
    action: async () => {
      throw new Error("no route");
    },
    outcome: "no route",
  },
])("covers the screen until $when, and hands its outcome on", async ({ action, outcome }) => {
  // With the flag off the service would run the action without touching the loader.
  vi.spyOn(featureFlagsManager, "getFeatureFlag").mockReturnValue(true as never);
  const show = vi.spyOn(FullScreenLoaderService, "showLoader");
  const hide = vi.spyOn(FullScreenLoaderService, "hideLoader");

  const running = FullScreenLoaderService.handleLoaderWhilePerformingAction(action);
  // Nothing is awaited before this: the service calls showLoader synchronously, ahead of the
  // action.
  expect(show).toHaveBeenCalledOnce();
  expect(hide).not.toHaveBeenCalled();

  expect(await running.catch((error: Error) => error.message)).toBe(outcome);
  expect(hide).toHaveBeenCalledOnce();
});
