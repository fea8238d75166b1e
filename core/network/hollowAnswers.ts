import { logger } from "@quarvel/core/logger";

/** Says which answer could not be used, and what it lacks, but nothing of what it holds. */
export const tellHollowAnswer = (url: string, missing: string): void =>
  logger.warn(`An answer is not whole: ${url.split("?")[0]} lacks`, missing);
