import { logger } from "@quarvel/core/logger";
import { getErrorCode, type RequestResult } from "@quarvel/core/network";
import { until } from "@quarvel/core/utils/pure";

/** A preference as both services spell it. */
export const NotificationPreferencesEnabled = { Y: "Y", N: "N" } as const;
export type NotificationPreferencesEnabled = keyof typeof NotificationPreferencesEnabled;

export const PreferencesResponseStatus = { SUCCESS: "SUCCESS", ERROR: "ERROR" } as const;

export interface PreferencesResponse {
  status: keyof typeof PreferencesResponseStatus;
}

/** Both services also refuse with a 200: an answer counts only where its body says that it succeeded. */
export async function successOf<Answer extends PreferencesResponse>(
  name: string,
  request: Promise<RequestResult<Answer | undefined>>,
): Promise<Answer | undefined> {
  const [error, answer] = await until(request);
  if (answer?.payload?.status === PreferencesResponseStatus.SUCCESS) return answer.payload;
  logger.error(
    `${name} failed`,
    error ? getErrorCode(error, "PREFERENCES") : PreferencesResponseStatus.ERROR,
  );
  return undefined;
}
