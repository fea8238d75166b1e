import { logger } from "@quarvel/core/logger";
import { getErrorCode } from "@quarvel/core/network";
import type { ServiceResult } from "@quarvel/core/utils/pure";

/** A preference as both services spell it. */
export const NotificationPreferencesEnabled = { Y: "Y", N: "N" } as const;
export type NotificationPreferencesEnabled = keyof typeof NotificationPreferencesEnabled;

export const PreferencesResponseStatus = { SUCCESS: "SUCCESS", ERROR: "ERROR" } as const;

export interface PreferencesResponse {
  status: keyof typeof PreferencesResponseStatus;
}

/** Both services also refuse with a 200: an answer counts only where its body says that it succeeded. */
export const isSuccess = ({ status }: Partial<PreferencesResponse>): boolean =>
  status === PreferencesResponseStatus.SUCCESS;

/** The answer, or nothing and a line in the log. */
export async function successOf<Answer>(
  name: string,
  request: Promise<ServiceResult<Answer>>,
): Promise<Answer | undefined> {
  const [error, answer] = await request;
  if (error) logger.error(`${name} failed`, getErrorCode(error, "PREFERENCES"));
  return answer;
}
