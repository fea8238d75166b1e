import { API_ROUTES } from "@quarvel/core/config";
import { ask, HttpError } from "@quarvel/core/network";
import type { ServiceResult } from "@quarvel/core/utils/pure";
import { ErrorType } from "@quarvel/features/support/state";
import type { BdrDetails } from "./visit";

/** A failure's message is the code that the customer is shown. */
export async function getBdrDetails(ban: string): Promise<ServiceResult<BdrDetails, { message: string }>> {
  const [error, details] = await ask<BdrDetails>(API_ROUTES.TECH_APPOINTMENT.bdrDetails, {
    queryParams: { ban },
  });
  if (!error) return [undefined, details];
  return [
    { message: error instanceof HttpError ? String(error.response.status) : ErrorType.E500 },
    undefined,
  ];
}
