import { statusOfFailure } from "@quarvel/core/network";

export const NO_ERROR_STATUS_CODE = "0";
export const DEFAULT_ERROR_STATUS_CODE = "400";

/** Of a failed query or request, for reports. */
export const createStatusCode = (error?: unknown): string =>
  error ? String(statusOfFailure(error)) : NO_ERROR_STATUS_CODE;
