import { API_ROUTES, appConfig } from "@quarvel/core/config";
import { logger } from "@quarvel/core/logger";
import { network, RequestMethod } from "@quarvel/core/network";
import { getErrorMessage, until } from "@quarvel/core/utils/pure";

/** Asks the back end not to send a card again; says whether it has heard. */
export async function sendDismissal(id: string): Promise<boolean> {
  const [error] = await until(
    network.sendRequest(appConfig.brenlowBaseUrl, API_ROUTES.SKELETON_PAGE.dismissCard, {
      requestMethod: RequestMethod.POST,
      bodyParams: { id },
    }),
  );
  if (error) logger.error("sendDismissal failed", getErrorMessage(error));
  return !error;
}
