/*
 * Talks to the server about equipment returns: one request reads what a home can return or cancel,
 * and two others change it. The answer is completed with the app's own words before a page sees
 * it.
 */
import { API_ROUTES } from "@quarvel/core/config";
import { ask, RequestMethod, tell } from "@quarvel/core/network";
import type { ServiceResult } from "@quarvel/core/utils/pure";
import { type ReturnEquipmentInfo, withOwnWords } from "./returnEquipment";

const routes = API_ROUTES.RETURN_EQUIPMENT;

/** An empty answer is one, too: there is nothing to return. */
export async function getReturnEquipment(queryParams: {
  /**
   * Goes out in the query, as it does for the two changes.
   */
  ban: string;
}): Promise<ServiceResult<ReturnEquipmentInfo>> {
  // The pair holds either an error or the data, never both.
  const [error, info] = await ask<ReturnEquipmentInfo>(routes.returnEquipment, { queryParams }, () => true);
  return error
    ? [new Error(`Error occurred while getting return equipment data: ${error}`), undefined]
    : [undefined, withOwnWords(info)];
}

const change = (route: string, ban: string, bodyParams?: Record<string, unknown>) =>
  tell(route, {
    requestMethod: RequestMethod.POST,
    queryParams: { ban },
    bodyParams,
    // A success comes without a JSON body.
    parseResponseAsText: true,
  });

export const removeExtender = (extenders: { extenderSerialList: string[] }, ban: string) =>
  change(routes.removeExtender, ban, extenders);

/**
 * Sends no body: the account in the query is all it passes.
 */
export const cancelExtenderWifiCoverageService = (ban: string) => change(routes.cancelExtenderService, ban);
