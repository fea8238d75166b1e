/*
 * Renders the cart card's loader with the feature flag on and then off, and measures how far the
 * animation is lifted above its box.
 */
import { featureFlagsManager } from "@quarvel/core/flags";
import { store } from "@quarvel/core/store";
import {
  registerRibbonHeaderReducer,
  ribbonHeaderDispatch,
  setRibbonHeaderHeight,
} from "@quarvel/frame/navigation/headers/state";
import { Provider } from "react-redux";
import { expect, it, vi } from "vitest";
import { render } from "vitest-browser-react";
import {
  FiberCartCardSkeletonLoader,
  FiberSkeletonLoaderAnimationContainerTestId,
  FiberSkeletonLoaderContainerTestId,
} from "./fiberLoaders";

it("the fiber cart waits with an animation in the middle of the window, behind its flag", async () => {
  // The mock gives the same answer for whichever flag is asked about, until it is changed below.
  const flag = vi.spyOn(featureFlagsManager, "getFeatureFlag").mockReturnValue(true);
  registerRibbonHeaderReducer();
  ribbonHeaderDispatch(setRibbonHeaderHeight(118));
  const loader = (
    <Provider store={store}>
      <FiberCartCardSkeletonLoader />
    </Provider>
  );
  const screen = await render(loader);
  const top = (testId: string) => screen.getByTestId(testId).element().getBoundingClientRect().top;
  // The layer lies higher than its box, so its top is the smaller number: with the box at 0 the
  // layer is at -118.
  expect(top(FiberSkeletonLoaderContainerTestId) - top(FiberSkeletonLoaderAnimationContainerTestId)).toBe(
    118,
  );
  // Queries search the whole page, so a first tree left standing would still be found below.
  await screen.unmount();

  flag.mockReturnValue(false);
  const older = await render(loader);
  expect(older.getByTestId(FiberSkeletonLoaderContainerTestId).query()).toBeNull();
});
