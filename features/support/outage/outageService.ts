import { API_ROUTES } from "@quarvel/core/config";
import { logger } from "@quarvel/core/logger";
import { ask } from "@quarvel/core/network";
import type { ServiceResult } from "@quarvel/core/utils/pure";
import type { OutageDetails } from "./outage";

/** With a line, the answer also says what that phone can do for the home. */
export async function getOutageDetails(ban: string, ctn?: string): Promise<ServiceResult<OutageDetails>> {
  const queryParams = { ban, ...(ctn !== undefined && { ctn }) };
  const [error, details] = await ask<OutageDetails>(API_ROUTES.SUPPORT.outageDetails, { queryParams });
  if (!error) {
    // The rest of the answer says where the customer lives.
    logger.debug(
      `OutageService:: getOutageDetails - response: ${JSON.stringify({ isOutage: details.isOutage })}`,
    );
    return [undefined, details];
  }
  const failure = new Error(`Error occured while fetching outage details data: ${error}`);
  logger.error(failure.message);
  return [failure, undefined];
}
