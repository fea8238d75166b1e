import { getErrorStatus, isClientErrorStatusCode, isFetchBaseQueryError } from "@quarvel/core/utils/pure";
import { HttpFailure } from "@quarvel/platform/http";

export const NETWORK_TIMEOUT = "NETWORK_TIMEOUT";
export const NETWORK_CANCELED = "NETWORK_CANCELED";

export const HttpStatusCode = { OK_200: 200, BAD_REQUEST_400: 400, INTERNAL_SERVER_ERROR_500: 500 } as const;
export type HttpStatusCode = (typeof HttpStatusCode)[keyof typeof HttpStatusCode];

export const isSuccessStatusCode = (status: number) => status >= 200 && status < 300;
export const isServerErrorStatusCode = (status: number) => status >= 500 && status < 600;

/** An answer that is not a success; `error` is its parsed body. */
export class HttpError<Body = unknown> extends Error {
  override name = "HttpError";

  constructor(
    readonly response: { status: number; headers?: Record<string, string> },
    readonly error?: Body,
  ) {
    super(`HTTP Status ${response.status}`);
  }
}

/** There was no connection to leave by, so a change has certainly not been made. */
export class NotSent extends HttpFailure {
  override name = "NotSent";
  /** All that a query's failure keeps of it. */
  override message = "NOT_SENT";

  constructor() {
    super("no-connection");
  }
}

/** For queries and plain requests alike. */
export const isNotSent = (failure: unknown): boolean =>
  failure instanceof NotSent || (isFetchBaseQueryError(failure) && failure.error === "NOT_SENT");

/** A change got an answer, but no word of the back end's: whether it was made is open. */
export class NotConfirmed extends Error {
  override name = "NotConfirmed";
  /** It is told like a bad gateway: no refusal, and another try may help. */
  readonly status = 502;

  /** `isError` if the answer calls itself one: then the back end has spoken, and no page in its place. */
  constructor(readonly isError = false) {
    super("The answer does not confirm the change");
  }
}

/** A change whose outcome was open, and of which the back end has since shown that it was not made. */
export class NotMade extends Error {
  override name = "NotMade";

  constructor(readonly lostAnswer: unknown) {
    super("The change was not made", { cause: lostAnswer });
  }
}

/**
 * What a query keeps of its failure where the app has already done what that asked for. Of the status it tells nothing:
 * by that a screen would leave for the main page, or offer no other try.
 */
export const dealtWith = (failure: unknown) =>
  ({ status: "CUSTOM_ERROR", error: mayHaveArrived(failure) ? "DEALT_WITH" : REFUSED }) as const;

const REFUSED = "REFUSED_AND_DEALT_WITH";

/** A server that waited in vain for another says so: of all refusals, only this one leaves the outcome open. */
const REQUEST_TIMEOUT = 408;

/** Whether a change that has failed may have been made all the same: its answer may be lost, or may say nothing. */
export function mayHaveArrived(failure: unknown): boolean {
  if (failure instanceof NotMade) return false;
  if (isFetchBaseQueryError(failure) && failure.error === REFUSED) return false;
  const status = getErrorStatus(failure);
  return !isNotSent(failure) && (status === REQUEST_TIMEOUT || !isClientErrorStatusCode(status));
}

/**
 * What has become of a change that failed: nobody knows, it never left, it was seen not to be made, or the back end
 * refused it. For words that differ in more than `mayHaveArrived`.
 */
export function failureFate(failure: unknown): "unknown" | "unsent" | "notMade" | "refused" {
  if (mayHaveArrived(failure)) return "unknown";
  if (isNotSent(failure)) return "unsent";
  return failure instanceof NotMade ? "notMade" : "refused";
}

export const isTimeoutError = (failure: unknown): boolean =>
  failure instanceof Error && failure.message === NETWORK_TIMEOUT;

/** Platform failures under the names that callers know. */
export function namedFailure(failure: unknown): unknown {
  if (!(failure instanceof HttpFailure)) return failure;
  if (failure.reason === "timeout") return new Error(NETWORK_TIMEOUT, { cause: failure });
  if (failure.reason === "cancelled") return new Error(NETWORK_CANCELED, { cause: failure });
  return failure;
}

/** A failure as a code for logs and screens: "L356-401", "L356-999" for a time-out, else "L356-0". */
export function getErrorCode(failure: unknown, prefix: string): string {
  if (failure instanceof NotMade) return getErrorCode(failure.lostAnswer, prefix);
  if (failure instanceof HttpError && failure.response?.status) return `${prefix}-${failure.response.status}`;
  return `${prefix}-${isTimeoutError(failure) ? 999 : 0}`;
}
