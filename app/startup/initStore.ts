import { errorHandlingQueryModule, errorHandlingStoreModule } from "@quarvel/core/errors";
import { featureFlagsManager } from "@quarvel/core/flags";
import { logger, logSync } from "@quarvel/core/logger";
import { middlewareManager, reducerManager, refreshOnReturn } from "@quarvel/core/store";
import { staticMiddleware, staticReducers } from "./staticStore";

/** Sets up the part of the store that no feature registers for itself. */
export async function initStore(): Promise<void> {
  logSync("=> initStore - START");
  // The flags start their way over the network before the registrations take the thread.
  await Promise.resolve();
  logger.debug("initStore - registering reducers");
  for (const [key, reducer] of Object.entries(staticReducers())) reducerManager.registerReducer(key, reducer);
  logger.debug("initStore - registering middleware");
  for (const middleware of staticMiddleware()) middlewareManager.registerMiddleware(middleware);
  errorHandlingStoreModule.init();
  errorHandlingQueryModule.init(() =>
    featureFlagsManager.getFeatureFlag("SVC_ENABLE_DRAVIEL_FILTER_MIDDLEWARE"),
  );
  refreshOnReturn();
  logSync("=> initStore - DONE");
}
