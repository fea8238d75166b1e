import { API_ROUTES } from "@quarvel/core/config";
import { logger } from "@quarvel/core/logger";
import { ask, mayHaveArrived, NotConfirmed, RequestMethod } from "@quarvel/core/network";
import { hasEnded, oneAtATime } from "@quarvel/core/sending";
import type { ServiceResult } from "@quarvel/core/utils/pure";
import { kv } from "@quarvel/platform/key-value";

const TIMEOUT_MS = 30_000;

/** Of the last refresh that succeeded on this device, whichever the line. */
export const LAST_REFRESH_CONNECTION_TIME = "LAST_REFRESH_CONNECTION_TIME";

export interface RefreshAnswer {
  /** "Success" when the network carried the refresh out. */
  status?: string;
}

export const RefreshStatus = {
  NOT_REFRESHING: "NOT_REFRESHING",
  REFRESHING: "REFRESHING",
  REFRESH_SUCCESS: "REFRESH_SUCCESS",
  /** The network answered, but did not refresh. */
  REFRESH_FAILURE: "REFRESH_FAILURE",
  /** No answer came. */
  REFRESH_ERROR: "REFRESH_ERROR",
} as const;
export type RefreshStatus = keyof typeof RefreshStatus;

/** Two pages offer it, and a second refresh would cut the line off again. */
export const postWirelessRefresh = oneAtATime(
  async (ctn: string): Promise<ServiceResult<RefreshAnswer>> => {
    const result = await ask<RefreshAnswer>(API_ROUTES.WIRELESS_SUPPORT.refreshConnection, {
      requestMethod: RequestMethod.POST,
      bodyParams: { serviceType: "wireless", subscriberinfocus: ctn },
      timeout: TIMEOUT_MS,
    });
    if (result[0]) logger.warn("Error occured while posting refresh", result[0]);
    if (refreshStatusOf(result) === RefreshStatus.REFRESH_SUCCESS)
      kv.set(LAST_REFRESH_CONNECTION_TIME, new Date().toISOString());
    return result;
  },
  (ctn) => ctn,
);

export function refreshStatusOf([error, answer]: ServiceResult<RefreshAnswer>): RefreshStatus {
  if (error instanceof NotConfirmed && error.isError) return RefreshStatus.REFRESH_FAILURE;
  if (error) return RefreshStatus.REFRESH_ERROR;
  return answer.status === "Success" ? RefreshStatus.REFRESH_SUCCESS : RefreshStatus.REFRESH_FAILURE;
}

/**
 * A refresh cuts the connection over which its own answer comes: without one it has most likely worked. Where an answer
 * tells of a failure, or a sign-in page came in its place, nothing was cut.
 */
export const isRefreshLikely = ([error]: ServiceResult<RefreshAnswer>): boolean =>
  error !== undefined && mayHaveArrived(error) && !hasEnded(error) && !(error instanceof NotConfirmed);
