import type { LinkClick, PageLoad } from "@quarvel/core/analytics";
import { API_ROUTES, appConfig } from "@quarvel/core/config";
import { logger } from "@quarvel/core/logger";
import { ask, network, servicePath } from "@quarvel/core/network";
import { getErrorMessage, orReject, until } from "@quarvel/core/utils/pure";

/** Its `url` is the path to ask, not the address that gets blocked. */
type BlockRequest = { url: string } & Record<string, string>;

export interface IOTException {
  id: string;
  address: string;
  deviceName?: string;
  dateAllowed?: string;
  block: BlockRequest;
}

export interface IOTExceptionList {
  exceptions: IOTException[];
  description?: string;
  empty?: { title?: string; description?: string };
  details?: {
    title?: string;
    urlLabel?: string;
    deviceLabel?: string;
    dateAllowedLabel?: string;
    blockLabel?: string;
    blockedMessage?: string;
    analytics?: { linkClick?: LinkClick };
  };
  analytics?: { pageLoad?: PageLoad };
}

/** The answers tell which sites a household visits: they stay out of the log. */
async function logged<Answer>(name: string, failure: string, asked: Promise<Answer>): Promise<Answer> {
  const [error, answer] = await until(asked);
  if (error) {
    logger.error(failure + getErrorMessage(error));
    throw error;
  }
  logger.debug(`IOTServices:: ${name} - response payload: (withheld)`);
  return answer as Answer;
}

export const getIOTExceptionList = (queryParams: { ban: string }) =>
  logged(
    "getIOTExceptionList",
    "Error occured while getting IOT Exception list data: ",
    orReject(
      ask<IOTExceptionList>(
        API_ROUTES.INTERNET_SECURITY.internetSecurityExceptions,
        { queryParams },
        "exceptions",
      ),
    ),
  );

/** Whatever the answer holds, the address is blocked; but `false` says no. */
async function block(request: BlockRequest): Promise<void> {
  const { payload } = await network.sendRequest(appConfig.brenlowBaseUrl, servicePath(request.url), {
    queryParams: request,
    isChange: true,
  });
  if (!payload) throw new Error("The back end refused");
}

export const blockIOTUrl = (request: BlockRequest) =>
  logged("blockIOTUrl", "Error occured while blocking IOT URL: ", block(request));
