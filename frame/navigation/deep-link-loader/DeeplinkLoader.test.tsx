/*
 * Checks the loader through the shared service and the drawn overlay: one test holds an action
 * open and then fails it, the other turns the loader off by its flag.
 */
import { featureFlagsManager } from "@quarvel/core/flags";
import { beforeEach, expect, it, vi } from "vitest";
import { render } from "vitest-browser-react";
import { DeeplinkLoader, DeeplinkLoaderService } from ".";

const TEXT = "Taking you there…";
const isFlagOn = vi.spyOn(featureFlagsManager, "getFeatureFlag");
beforeEach(() => void isFlagOn.mockReturnValue(false));

it("covers the screen until the action has ended, also in failure", async () => {
  const screen = await render(<DeeplinkLoader />);
  // A placeholder: the promise's executor swaps in the real `reject` while the service call below
  // is still running synchronously, so `fail` is ready when the call returns.
  let fail = (_: Error) => {};
  const result = DeeplinkLoaderService.handleLoaderWhilePerformingAction(
    () =>
      new Promise((_resolve, reject) => {
        fail = reject;
      }),
  );
  await expect.element(screen.getByText(TEXT)).toBeInTheDocument();
  fail(new Error("no answer"));
  await expect(result).rejects.toThrow("no answer");
  await expect.element(screen.getByText(TEXT)).not.toBeInTheDocument();
});

it("stays away while its flag is off", async () => {
  // The flag disables the loader, so true is what keeps it away.
  isFlagOn.mockReturnValue(true);
  const wasShown = await DeeplinkLoaderService.handleLoaderWhilePerformingAction(
    async () => DeeplinkLoaderService.isLoaderShown,
  );
  expect(wasShown).toBe(false);
});
