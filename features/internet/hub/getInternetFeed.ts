import { API_ROUTES, appConfig } from "@quarvel/core/config";
import { logger } from "@quarvel/core/logger";
import { network } from "@quarvel/core/network";
import {
  isEmpty,
  isRecord,
  type ServiceResult,
  TimeInMs,
  toErrorWithMessage,
  until,
} from "@quarvel/core/utils/pure";
import type { InternetFeed } from "./feed";

const internetFeedTimeout = 10 * TimeInMs.SECOND;

export async function getInternetFeed(): Promise<ServiceResult<InternetFeed>> {
  const [error, answer] = await until(
    network.sendRequest(appConfig.brenlowBaseUrl, API_ROUTES.INTERNET.feed, {
      timeout: internetFeedTimeout,
    }),
  );
  const feed = answer?.payload;
  if (isRecord(feed) && !isEmpty(feed)) return [undefined, feed as InternetFeed];
  const failure = toErrorWithMessage(error ?? new Error("The answer is empty"));
  logger.info(`Error occurred while getting internet feed from AEM: ${failure}`);
  return [failure, undefined];
}
