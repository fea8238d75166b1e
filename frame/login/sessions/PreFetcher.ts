/*
 * Sends warm-up requests whose answers are dropped. Both public methods go through `ask`, so a
 * failed request ends as a debug line and their promises don't reject over it.
 */
import { API_EXPERIENCE, API_ROUTES, appConfig } from "@quarvel/core/config";
import { logger } from "@quarvel/core/logger";
import { network } from "@quarvel/core/network";
import { getErrorMessage, until } from "@quarvel/core/utils/pure";

const PREFETCH_TIMEOUT_MS = 20_000;

/** Lets the back end warm its caches for the customer's first pages. Nobody waits for it. */
export class PreFetcher {
  async preFetch(): Promise<void> {
    await this.ask(`${API_EXPERIENCE}/${API_ROUTES.SKELETON_PAGE.prefetch}`, {
      timeout: PREFETCH_TIMEOUT_MS,
    });
  }

  async hydrateCachesPostLogin(): Promise<void> {
    await this.ask(API_ROUTES.USER_PROFILE.hydrator, { parseResponseAsText: true });
  }

  private async ask(path: string, options: { timeout?: number; parseResponseAsText?: boolean }) {
    // `until` hands a rejection back as the first item of a pair, so no try/catch is needed here;
    // the payload is left unread.
    const [error] = await until(network.sendRequest(appConfig.brenlowBaseUrl, path, options));
    if (error) logger.debug("A prefetch after the login failed", getErrorMessage(error));
  }
}
