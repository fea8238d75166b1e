import { featureFlagsManager } from "@quarvel/core/flags";
import { sessionValue } from "@quarvel/core/session";

// What it waited for never ends once the customer has left.
const isShown = sessionValue(() => false);

/** The app-wide switch of the full-screen loader, which the root layout draws. */
export const FullScreenLoaderService = {
  useShouldShowLoader: isShown.useValue,

  showLoader(): void {
    isShown.value = true;
  },

  hideLoader(): void {
    isShown.value = false;
  },

  /** Covers the screen for as long as the action runs, however it ends. */
  async handleLoaderWhilePerformingAction<Result>(action: () => Result | Promise<Result>): Promise<Result> {
    if (!featureFlagsManager.getFeatureFlag("SVC_ENABLE_FULL_SCREEN_LOADER")) return action();
    this.showLoader();
    try {
      return await action();
    } finally {
      this.hideLoader();
    }
  },
};
