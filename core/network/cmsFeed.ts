import { API_AEM, API_SANITY_IO, appConfig } from "@quarvel/core/config";
import { isCurrentLanguageSpanish } from "@quarvel/core/i18n";
import { logger } from "@quarvel/core/logger";
import { getErrorCode } from "./errors";
import { network } from "./network";

/** A named content feed, or nothing when it cannot be had; the newer source falls back on the older one. */
export async function getCmsFeed<Feed = unknown>(
  name: string,
  useHeadless = false,
): Promise<Feed | undefined> {
  const paths = [...(useHeadless ? [`${API_SANITY_IO}/${name}`] : []), `${API_AEM}/${name}.cmsfeed.js`];
  const baseUrl = appConfig.brenlowBaseUrl + (isCurrentLanguageSpanish() ? "/es-us" : "");
  for (const path of paths) {
    try {
      return (await network.sendRequest<Feed>(baseUrl, path, { retryCount: 2 })).payload;
    } catch (error) {
      logger.error(`getCmsFeed failed for ${path}`, getErrorCode(error, "CMS"));
    }
  }
  return undefined;
}
