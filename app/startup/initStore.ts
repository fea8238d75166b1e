import { errorHandlingQueryModule, errorHandlingStoreModule } from "@quarvel/core/errors";
import { featureFlagsManager } from "@quarvel/core/flags";
import { logSync } from "@quarvel/core/logger";
import { refreshOnReturn } from "@quarvel/core/store";
import { loginModule } from "@quarvel/frame/login/module";

/** Sets up what must be in the store before any feature registers its own part. */
export async function initStore(): Promise<void> {
  logSync("=> initStore - START");
  // The flags start their way over the network before the registrations take the thread.
  await Promise.resolve();
  errorHandlingStoreModule.init();
  errorHandlingQueryModule.init(() =>
    featureFlagsManager.getFeatureFlag("SVC_ENABLE_DRAVIEL_FILTER_MIDDLEWARE"),
  );
  refreshOnReturn(loginModule.sessionExpirationHandler.checkSession);
  logSync("=> initStore - DONE");
}
