/*
 * Fetches a content feed by name and returns its payload. A failed request is logged and does not
 * reach the caller as an error: the result is then the other source's feed or undefined.
 */
import { API_AEM, API_SANITY_IO, appConfig } from "@quarvel/core/config";
import { isCurrentLanguageSpanish } from "@quarvel/core/i18n";
import { logger } from "@quarvel/core/logger";
import { getErrorMessage } from "@quarvel/core/utils/pure";
import { network } from "./network";

/** A named content feed, or nothing when it cannot be had; the newer source falls back on the older one. */
export async function getCmsFeed<Feed = unknown>(
  name: string,
  useHeadless = false,
): Promise<Feed | undefined> {
  const baseUrl = appConfig.brenlowBaseUrl + (isCurrentLanguageSpanish() ? "/es-us" : "");
  const ask = async (path: string) =>
    (await network.sendRequest<Feed>(baseUrl, path, { retryCount: 2, outlivesSession: true })).payload;
  // A function and not a promise, so that this source is asked only when its turn comes.
  const askAem = () => ask(`${API_AEM}/${name}.cmsfeed.js`);

  const source = useHeadless ? "Sanity" : "AEM";
  logger.info(`CmsConnector::get feed ${name} from: ${source}`);
  try {
    // Without `await` a rejection would leave the function past the `catch`, and the fallback
    // would not run.
    return await (useHeadless ? ask(`${API_SANITY_IO}/${name}`) : askAem());
  } catch (error) {
    logger.info(
      `CmsConnector: Error occurred while getting ${name} from ${source}: ${getErrorMessage(error)}`,
    );
    // The older source has just failed here, and the fallback would only ask it again.
    if (!useHeadless) return undefined;
  }
  return askAem().catch((error) => {
    logger.error(`Error occurred while getting ${name} from fallback - AEM data: ${getErrorMessage(error)}`);
    return undefined;
  });
}
