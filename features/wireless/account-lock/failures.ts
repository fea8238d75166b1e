import { HttpError, HttpStatusCode } from "@quarvel/core/network";
import { getErrorStatus, isClientErrorStatusCode, isFetchBaseQueryError } from "@quarvel/core/utils/pure";
import type { LockLabels } from "./lock";

/** The status that the update was answered with, or 0. */
export const getStatusCode = (error: unknown) => (error instanceof HttpError ? error.response.status : 0);

/** The status of a failed query. A failure without one counts as 400. */
export const getErrorStatusCode = (error: unknown) =>
  (isFetchBaseQueryError(error) ? getErrorStatus(error) : undefined) ?? HttpStatusCode.BAD_REQUEST_400;

/** For queries and the update alike. */
export const statusOfFailure = (error: unknown) => getStatusCode(error) || getErrorStatusCode(error);

export const isStatusCode4xx = (error: unknown) => isClientErrorStatusCode(statusOfFailure(error));

export const getErrorLabels = (labels?: LockLabels) => ({
  errorTitle: labels?.toastError400Title ?? "",
  errorText: labels?.toastError400Subtitle ?? "",
  warningTitle: labels?.toastError500Title ?? "",
  warningText: labels?.toastError500Subtitle ?? "",
});
