import { delay } from "@quarvel/core/utils/pure";
import { HttpFailure } from "@quarvel/platform/http";
import { client, startClient } from "./client";
import { cookieService } from "./cookies/cookieService";
import {
  HttpError,
  isServerErrorStatusCode,
  isSuccessStatusCode,
  isTimeoutError,
  mayHaveArrived,
} from "./errors";
import { changesSomething, exchange, stepOf } from "./exchange";
import { pauseBeforeRepeatMs } from "./pauseBeforeRepeat";
import type { NetworkConfig, RequestOptions, RequestResult } from "./types";
import { requestUrl } from "./urls";

/**
 * Another attempt may help against these; an answer in the 400s will not change. Nor does one follow a time-out: who
 * has waited that long wants to hear of it, and the first may still be under way.
 */
export const isPassing = (failure: unknown) =>
  (failure instanceof HttpFailure && failure.reason === "no-connection") ||
  (failure instanceof HttpError && isServerErrorStatusCode(failure.response.status));

/** The one way to the back end. */
export const network = {
  /** The login's and the configuration's callbacks; missing before `init`. */
  get networkConfig() {
    return client.networkConfig;
  },
  get headersManager() {
    return client.headersManager;
  },

  async init(config: NetworkConfig): Promise<void> {
    startClient(config);
    // Web pages recognise the app by them from the first one on.
    await cookieService.addInitialCookies();
  },

  async sendRequest<Payload = unknown>(
    baseUrl: string,
    path: string,
    options: RequestOptions = {},
  ): Promise<RequestResult<Payload>> {
    let repeats = repeatsOf(options);
    let open: unknown;
    for (;;) {
      try {
        return await attempt<Payload>(baseUrl, path, options);
      } catch (failure) {
        if (!open && leavesOpen(failure, options)) open = failure;
        if (repeats-- <= 0 || !isPassing(failure)) throw open ?? failure;
        await stepOf(options, delay(pauseBeforeRepeatMs()));
      }
    }
  },

  isTimeoutError,
};

/** A change may be a payment: it is repeated only when its caller asks for it. */
function repeatsOf({ retryCount, shouldRetry, requestMethod: method, isChange }: RequestOptions): number {
  if (shouldRetry === false) return 0;
  return retryCount ?? (shouldRetry || !changesSomething({ method, isChange }) ? 1 : 0);
}

/**
 * Whether an attempt may have made the change all the same. What becomes of its repetition says nothing of that: it may
 * be refused because the first has done it. The login's own requests go by their last answer.
 */
const leavesOpen = (failure: unknown, { requestMethod: method, isChange, outlivesSession }: RequestOptions) =>
  !outlivesSession && changesSomething({ method, isChange }) && mayHaveArrived(failure);

async function attempt<Payload>(
  baseUrl: string,
  path: string,
  options: RequestOptions,
): Promise<RequestResult<Payload>> {
  const { status, headers, text, value, isReadable, isSilent } = await exchange({
    url: requestUrl(baseUrl, path, options.queryParams),
    method: options.requestMethod,
    body: options.bodyParams,
    headers: { ...options.customHeaders, ...options.headerOptions },
    timeoutMs: options.timeout,
    skipSetCookie: options.skipSetCookie,
    signal: options.signal,
    outlivesSession: options.outlivesSession,
    isChange: options.isChange,
    needsPayload: options.needsPayload,
    onNoSession: options.onNoSession,
  });
  if (!isSuccessStatusCode(status)) throw new HttpError({ status, headers }, value);
  if (!options.parseResponseAsText && !isReadable) throw new Error("The answer is not JSON");
  const read = options.parseResponseAsText ? (isSilent ? "" : text) : value;
  return {
    payload: read as Payload,
    ...(options.getResponseHeaders && { headers }),
  };
}
