/*
 * Asks the back end what a trigger should reload, and for refreshed cards. Both requests go
 * through `get`, which hands back an error and an answer as a pair, so callers check the first
 * element and need no `try`.
 */
import { API_ROUTES, appConfig } from "@quarvel/core/config";
import { network } from "@quarvel/core/network";
import { getErrorMessage, type ServiceResult, until } from "@quarvel/core/utils/pure";
import type { PageCardData } from "@quarvel/frame/pages/skeleton-page/api";

/** Which card a trigger reloads, and after how many milliseconds. */
export interface RefreshConfiguration {
  /**
   * Every level may be missing. `waitingTime` may come as text, so it has to be parsed before use.
   */
  refresh?: { action?: { value?: string; waitingTime?: string | number; killServerCache?: boolean } };
}

const TIMEOUT_MS = 10_000;

async function get<Answer>(
  route: string,
  queryParams: Record<string, string>,
  failure: string,
): Promise<ServiceResult<Answer>> {
  const [error, answer] = await until(
    network.sendRequest<Answer>(appConfig.brenlowBaseUrl, route, { queryParams, timeout: TIMEOUT_MS }),
  );
  // The error is wrapped so that its message tells which request failed; on success only the
  // payload is passed on.
  return error ? [new Error(failure + getErrorMessage(error)), undefined] : [undefined, answer.payload];
}

/** The back end takes a trigger's name for `cardName`. */
export const getConfiguration = (cardName: string) =>
  get<RefreshConfiguration | undefined>(
    API_ROUTES.REAL_TIME_UPDATE.config,
    { cardName },
    "Error occurred while getting Configuration data: ",
  );

export const getCards = (cardNames: string) =>
  get<PageCardData>(
    API_ROUTES.REAL_TIME_UPDATE.getCards,
    { pageName: "overviewpage", cardNames },
    "Error occurred while getting the refreshed card: ",
  );
