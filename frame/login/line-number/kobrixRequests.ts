import { appConfig, QUERY_API_ROUTES } from "@quarvel/core/config";
import { featureFlagsManager } from "@quarvel/core/flags";
import { logger, logSync } from "@quarvel/core/logger";
import { network, RequestMethod, type RequestResult } from "@quarvel/core/network";
import { getErrorMessage, isRecord, type ServiceResult, until } from "@quarvel/core/utils/pure";
import { host } from "@quarvel/platform/host";

const DEFAULT_GENERATE_NONCE_TIMEOUT = 1000;
const DEFAULT_GENERATE_NONCE_RETRY = 0;
const DEFAULT_CALL_KOBRIX_TIMEOUT = 1000;
const DEFAULT_EXTRACT_CTN_TIMEOUT = 1000;
const DEFAULT_EXTRACT_CTN_RETRY = 0;

const { baseUrl, ...paths } = QUERY_API_ROUTES.KOBRIX_FIRST_LAUNCH;

/** The number service takes a question only with a fresh nonce of our back end; "" when there is none. */
export async function generateNonce(
  timeout = DEFAULT_GENERATE_NONCE_TIMEOUT,
  retryCount = DEFAULT_GENERATE_NONCE_RETRY,
): Promise<string> {
  const path = `${baseUrl}/${paths.generateNonce}`;
  logger.debug(`${appConfig.brenlowBaseUrl}/${path}`);
  const [error, answer] = await until(ask<string>(path, {}, timeout, retryCount));
  if (error) {
    logger.error(getErrorMessage(error));
    logger.debug("Failed on generateNonce API call");
    logSync("=> generateNonce - FAILED");
    return "";
  }
  logSync("=> generateNonce - DONE");
  return answer.payload;
}

const unreadable = [{ data: "", status: 0 }];

/** The native side asks over mobile data, so that the network can recognise the line. */
export function callKobrix(nonce: string, timeout = DEFAULT_CALL_KOBRIX_TIMEOUT): Promise<unknown> {
  return new Promise((resolve) => {
    // Start-up waits for this answer: a native side that never calls back must not hold it.
    const guard = setTimeout(() => resolve(unreadable), 2 * timeout);
    const { kobrixUrl, kobrixAppId } = appConfig;
    host.general.invokeKobrixWithMobileData(kobrixUrl, nonce, kobrixAppId, timeout, ({ data }) => {
      clearTimeout(guard);
      logger.info("KOBRIX Mobile response", { hasData: Boolean(data) });
      resolve(answersOf(data));
    });
  });
}

function answersOf(data?: string): unknown {
  try {
    const answer: unknown = JSON.parse(data ?? "");
    return isRecord(answer) && answer.data ? [answer] : answer;
  } catch {
    logger.info("Failed to parse KOBRIX response, returning raw response");
    return unreadable;
  }
}

/** Our back end turns the encrypted answer into the line's number. */
export function decryptKobrix(
  data: unknown,
  nonce: string,
  timeout = DEFAULT_EXTRACT_CTN_TIMEOUT,
  retryCount = DEFAULT_EXTRACT_CTN_RETRY,
): Promise<ServiceResult<RequestResult<string>>> {
  const isV2 = featureFlagsManager.getFeatureFlagCached("SVC_ACCP_ENABLE_LINE_LEVEL_AUTH");
  const path = `${baseUrl}/${isV2 ? paths.extractCtnV2 : paths.extractCtn}`;
  return until(ask<string>(path, { data, nonce }, timeout, retryCount));
}

const ask = <Payload>(path: string, bodyParams: object, timeout: number, retryCount: number) =>
  network.sendRequest<Payload>(appConfig.brenlowBaseUrl, path, {
    outlivesSession: true,
    requestMethod: RequestMethod.POST,
    bodyParams,
    parseResponseAsText: true,
    timeout,
    retryCount,
  });
