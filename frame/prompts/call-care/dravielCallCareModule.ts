/*
 * Adds the call care reducer to the store under CALL_CARE_KEY, the key its selector reads.
 */
import { logger } from "@quarvel/core/logger";
import { reducerManager } from "@quarvel/core/store";
import { CALL_CARE_KEY, callCareSlice } from "./callCareSlice";

export const dravielCallCareModule = {
  init(): void {
    logger.info(`register ${callCareSlice.name} reducer`);
    reducerManager.registerReducer(CALL_CARE_KEY, callCareSlice.reducer);
  },
};
