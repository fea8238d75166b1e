import { API_ROUTES, appConfig } from "@quarvel/core/config";
import { logger } from "@quarvel/core/logger";
import { NotMade, network, servicePath, tell } from "@quarvel/core/network";
import { withConfirmed } from "@quarvel/core/sending";
import { getErrorMessage, isEmpty, isRecord, until } from "@quarvel/core/utils/pure";

/** Its `url` is the path to ask, not the address that gets blocked. */
type BlockRequest = { url: string } & Record<string, string>;

export interface IOTException {
  address: string;
  deviceName?: string;
  dateAllowed?: string;
  /** Without it the address stays allowed. */
  block?: BlockRequest;
}

/** One address may be allowed to several devices. */
export const keyOf = ({ address, deviceName }: IOTException) => `${address} ${deviceName}`;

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

export const readingOfExceptions = (ban: string) => `exceptions ${ban}`;

/** The answer is the list. One that holds nothing is an empty record at times. */
async function load(queryParams: { ban: string }): Promise<IOTException[]> {
  const path = servicePath(API_ROUTES.INTERNET_SECURITY.internetSecurityExceptions);
  const { payload } = await network.sendRequest<unknown>(appConfig.brenlowBaseUrl, path, { queryParams });
  if (Array.isArray(payload)) return withConfirmed(readingOfExceptions(queryParams.ban), payload);
  if (isRecord(payload) && isEmpty(payload)) return [];
  throw new Error("There is no list");
}

export const getIOTExceptionList = (home: { ban: string }) =>
  logged("getIOTExceptionList", "Error occured while getting IOT Exception list data: ", load(home));

/** Whatever the answer holds, the address is blocked; but `false` and 0 say no. */
async function block(request: BlockRequest): Promise<unknown> {
  const [error, answer] = await tell(request.url, { queryParams: request, needsPayload: true });
  if (error) throw error;
  if (!answer) throw new NotMade(answer);
  return answer;
}

export const blockIOTUrl = (request: BlockRequest) =>
  logged("blockIOTUrl", "Error occured while blocking IOT URL: ", block(request));
