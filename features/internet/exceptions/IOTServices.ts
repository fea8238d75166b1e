import { API_ROUTES, appConfig } from "@quarvel/core/config";
import { logger } from "@quarvel/core/logger";
import { network, servicePath } from "@quarvel/core/network";
import { getErrorMessage, isRecord, until } from "@quarvel/core/utils/pure";

/** Its `url` is the path to ask, not the address that gets blocked. */
type BlockRequest = { url: string } & Record<string, string>;

export interface IOTException {
  id: string;
  address: string;
  deviceName?: string;
  dateAllowed?: string;
  /** Without it the address stays allowed. */
  block?: BlockRequest;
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

/** The answer is the list. One that holds nothing is a record at times. */
async function load(queryParams: { ban: string }): Promise<IOTException[]> {
  const path = servicePath(API_ROUTES.INTERNET_SECURITY.internetSecurityExceptions);
  const { payload } = await network.sendRequest<unknown>(appConfig.brenlowBaseUrl, path, { queryParams });
  if (Array.isArray(payload)) return payload;
  if (isRecord(payload)) return [];
  throw new Error("There is no list");
}

export const getIOTExceptionList = (home: { ban: string }) =>
  logged("getIOTExceptionList", "Error occured while getting IOT Exception list data: ", load(home));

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
