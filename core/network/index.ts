export { isClientErrorStatusCode } from "@quarvel/core/utils/pure";
export { ask, servicePath, tell } from "./ask";
export { getCmsFeed } from "./cmsFeed";
export {
  cookieService,
  NATIVE_BRENLOW_COOKIE_NAME,
  TOKEN_COOKIE_NAME,
  TOKEN_COOKIE_VALUE,
} from "./cookies/cookieService";
export { splitCookies } from "./cookies/splitCookies";
export {
  dealtWith,
  failureFate,
  getErrorCode,
  HttpError,
  HttpStatusCode,
  isNotSent,
  isServerErrorStatusCode,
  isSuccessStatusCode,
  isTimeoutError,
  mayHaveArrived,
  NETWORK_CANCELED,
  NETWORK_TIMEOUT,
  NotConfirmed,
  NotMade,
  NotSent,
} from "./errors";
export { getErrorStatusCode, getStatusCode, isStatusCode4xx, statusOfFailure } from "./failureStatus";
export type { FlagReader } from "./flagReader";
export { isAppNetworkLayerEnabled, setFlagReader } from "./flagReader";
export type { HeadersManager } from "./headers/HeadersManager";
export { getTimezone } from "./headers/HeadersManager";
export { getPrepareHeadersFn } from "./headers/prepareHeaders";
export { isPassing, network } from "./network";
export type { NetworkCall } from "./observers";
export { observeNetworkCalls } from "./observers";
export { pauseBeforeRepeatMs } from "./pauseBeforeRepeat";
export type { AppBaseQuery, QueryArgs, QueryMeta, QueryResult } from "./queries/baseQuery";
export { baseQuery, uncheckedBaseQuery } from "./queries/baseQuery";
export { createQueryApi } from "./queries/createQueryApi";
export { deprecatedBaseQuery } from "./queries/deprecatedBaseQuery";
export { answerTo, refusalKind, refusalOf, refusalRecordOf } from "./refusals";
export { type Refusal, RefusedInside, refusalInside, unlessRefused } from "./refusedInside";
export type {
  AccountsInfo,
  NetworkConfig,
  QueryParams,
  RequestOptions,
  RequestResult,
} from "./types";
export { RequestMethod } from "./types";
export {
  buildBaseUrl,
  isOwnHost,
  ownOrigins,
  removeUndefinedParams,
  replaceUrlMultipleSlashWithSingleSlash,
} from "./urls";
export { withoutNulls } from "./withoutNulls";
