/*
 * Logs and registers the feedback reducer when the app calls init.
 */
import { logger } from "@quarvel/core/logger";
import { feedbackSlice, registerReducer } from "./feedbackSlice";

export const FeedbackModule = {
  init(): void {
    logger.debug(`register ${feedbackSlice.name} reducer and middleware`);
    registerReducer();
  },
};
