import { getStatusCode, HttpError, isClientErrorStatusCode } from "@quarvel/core/network";
import { ValidationState } from "@quarvel/ui/library/inputs/form";

/** What a page says when its check of an identifier fails. */
export interface ValidationTexts {
  toastError400Title?: string;
  toastError400Subtitle?: string;
  toastError500Title?: string;
  toastError500Subtitle?: string;
}

/** What the back end says of an identifier. */
export interface ValidationResult {
  validationState?: string;
  displayMessage?: string;
}

export const getErrorLabels = (content?: ValidationTexts) => ({
  errorTitle: content?.toastError400Title ?? "",
  errorText: content?.toastError400Subtitle ?? "",
  warningTitle: content?.toastError500Title ?? "",
  warningText: content?.toastError500Subtitle ?? "",
});

/** The back end has refused the identifier: asking again changes nothing. */
export const getIsStatusCode4xx = (error: unknown): boolean =>
  error instanceof HttpError && isClientErrorStatusCode(error.response.status);

export function getSystemEventData(result: ValidationResult | undefined, eventCode: string) {
  const isRefused = !result || result.validationState === ValidationState.INVALID;
  return {
    eventCode,
    statusCode: isRefused ? "400" : "0",
    successFlag: isRefused ? 0 : 1,
    optionalData: { statusMessage: isRefused ? (result?.displayMessage ?? "") : "SUCCESS" },
  };
}

export const getErrorSystemEventData = (error: unknown, eventCode: string, statusMessage: string) => ({
  eventCode,
  statusCode: String(getStatusCode(error)),
  successFlag: 0,
  optionalData: { statusMessage },
});
