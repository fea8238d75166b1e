import { featureFlagsManager } from "@quarvel/core/flags";
import { logAsync } from "@quarvel/core/logger";
import { loginModule } from "@quarvel/frame/login/module";

/** Remembers the tab that a guest pressed, and opens it once the sign-in has succeeded. */
class TabsModuleClass {
  private afterLoginCallback: (() => void) | undefined;

  init(): void {
    loginModule.addLoginStep(() => this.performAfterLoginAction());
  }

  setAfterLoginCallback(callback: (() => void) | undefined): void {
    this.afterLoginCallback = callback;
  }

  /** Runs before the customer counts as signed in, so that the tab is open by then. It never fails a login. */
  async performAfterLoginAction(): Promise<boolean> {
    logAsync("ExtraLoginSteps: performAfterLoginAction() - START (Async)");
    if (featureFlagsManager.getFeatureFlag("SVC_ENABLE_VOVOVAVAZ_TAB_NAVIGATION")) {
      this.afterLoginCallback?.();
      this.afterLoginCallback = undefined;
    }
    logAsync("ExtraLoginSteps: performAfterLoginAction() - DONE (Async)");
    return true;
  }
}

export const TabsModule = new TabsModuleClass();
