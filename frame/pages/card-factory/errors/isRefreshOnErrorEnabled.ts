import { isServerErrorStatusCode } from "@quarvel/core/network";

/** Another try can help against a server in trouble and a lost connection, not against a refusal. */
export const isRefreshOnErrorEnabled = (errorStatus: number | undefined): boolean =>
  errorStatus === undefined || isServerErrorStatusCode(errorStatus);
