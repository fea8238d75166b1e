/*
 * Holds the flag that the overlay follows, and ties it to the run of an action. The flag is a
 * session value, read directly through `isLoaderShown` or as a hook in components.
 */
import { featureFlagsManager } from "@quarvel/core/flags";
import { sessionValue } from "@quarvel/core/session";

/** Covers the screen while the app works out where an outside link leads. */
class DeeplinkLoader {
  readonly shouldShowLoaderSubject = sessionValue(() => false);
  readonly useShouldShowLoader = this.shouldShowLoaderSubject.useValue;

  get isLoaderShown(): boolean {
    return this.shouldShowLoaderSubject.value;
  }

  showLoader(): void {
    this.shouldShowLoaderSubject.value = true;
  }

  hideLoader(): void {
    this.shouldShowLoaderSubject.value = false;
  }

  async handleLoaderWhilePerformingAction<Result>(action: () => Promise<Result>): Promise<Result> {
    if (featureFlagsManager.getFeatureFlag("SVC_SHOULD_DISABLE_DEEPLINK_LOADER")) return action();
    this.showLoader();
    try {
      // The `await` matters: without it `finally` would hide the loader while the action was still
      // running.
      return await action();
    } finally {
      this.hideLoader();
    }
  }
}

export const DeeplinkLoaderService = new DeeplinkLoader();
