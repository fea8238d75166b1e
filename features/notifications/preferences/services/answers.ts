import { logger } from "@quarvel/core/logger";
import { getErrorCode } from "@quarvel/core/network";
import type { ServiceResult } from "@quarvel/core/utils/pure";

/** A preference as both services spell it. */
export const NotificationPreferencesEnabled = { Y: "Y", N: "N" } as const;
export type NotificationPreferencesEnabled = keyof typeof NotificationPreferencesEnabled;

export const PreferencesResponseStatus = { SUCCESS: "SUCCESS", ERROR: "ERROR" } as const;

export interface PreferencesResponse {
  status?: keyof typeof PreferencesResponseStatus;
}

/** The same result. A failure leaves a line in the log. */
export async function logged<Answer>(
  name: string,
  request: Promise<ServiceResult<Answer>>,
): Promise<ServiceResult<Answer>> {
  const result = await request;
  const [error] = result;
  if (error) logger.error(`${name} failed`, getErrorCode(error, "PREFERENCES"));
  return result;
}
