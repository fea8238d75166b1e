/*
 * Connects error handling to the store in two independent modules, one for the slice's reducer and
 * one for the query middleware.
 */
import { logger } from "@quarvel/core/logger";
import { middlewareManager, reducerManager } from "@quarvel/core/store";
import { ERROR_HANDLER_KEY, errorHandlerReducer, errorHandlerSlice } from "./errorHandlerSlice";
import { createErrorHandlingQueryMiddleware } from "./queryErrorMiddleware";

export const errorHandlingStoreModule = {
  init(): void {
    // Called through the module's name and not `this`, so `init` also works when passed on as a
    // bare function.
    errorHandlingStoreModule.registerReducer();
  },
  registerReducer(): void {
    logger.info(`register ${errorHandlerSlice.name} reducer`);
    // The selectors read the state under this same key; registered under another, they would keep
    // returning `undefined`.
    reducerManager.registerReducer(ERROR_HANDLER_KEY, errorHandlerReducer);
  },
};

export const errorHandlingQueryModule = {
  /** `isEnabled` is asked anew at each failure, so the switch works at once. */
  init(isEnabled: () => boolean): void {
    errorHandlingQueryModule.registerMiddleware(isEnabled);
  },
  registerMiddleware(isEnabled: () => boolean): void {
    logger.info("register middleware");
    middlewareManager.registerMiddleware(createErrorHandlingQueryMiddleware(isEnabled));
  },
};
