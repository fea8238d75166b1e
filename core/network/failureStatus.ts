import { getErrorStatus, isClientErrorStatusCode, isFetchBaseQueryError } from "@quarvel/core/utils/pure";
import { HttpError, HttpStatusCode } from "./errors";

/** The status that a plain request was refused with, or 0. */
export const getStatusCode = (error: unknown) => (error instanceof HttpError ? error.response.status : 0);

/** The status of a failed query. A failure without one counts as 400. */
export const getErrorStatusCode = (error: unknown) =>
  (isFetchBaseQueryError(error) ? getErrorStatus(error) : undefined) ?? HttpStatusCode.BAD_REQUEST_400;

/** For queries and plain requests alike. */
export const statusOfFailure = (error: unknown) => getStatusCode(error) || getErrorStatusCode(error);

export const isStatusCode4xx = (error: unknown) => isClientErrorStatusCode(statusOfFailure(error));
