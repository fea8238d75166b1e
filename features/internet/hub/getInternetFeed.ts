/*
 * Fetches the hub's feed and hands back the pair of error and value as it came, so the caller has
 * to look at the error.
 */
import { API_ROUTES } from "@quarvel/core/config";
import { logger } from "@quarvel/core/logger";
import { ask } from "@quarvel/core/network";
import { type ServiceResult, TimeInMs } from "@quarvel/core/utils/pure";
import type { InternetFeed } from "./feed";

/**
 * Ten seconds for the request.
 */
const internetFeedTimeout = 10 * TimeInMs.SECOND;

export async function getInternetFeed(): Promise<ServiceResult<InternetFeed>> {
  const result = await ask<InternetFeed>(API_ROUTES.INTERNET.feed, { timeout: internetFeedTimeout });
  if (result[0]) logger.info(`Error occurred while getting internet feed from AEM: ${result[0]}`);
  return result;
}
