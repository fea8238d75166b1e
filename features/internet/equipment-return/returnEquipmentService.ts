import { API_ROUTES, appConfig } from "@quarvel/core/config";
import { ask, network, RequestMethod, servicePath } from "@quarvel/core/network";
import { orReject, until } from "@quarvel/core/utils/pure";
import type { ReturnEquipmentInfo } from "./returnEquipment";

const routes = API_ROUTES.RETURN_EQUIPMENT;

/** Rejects when it fails, as `useFetchAll` expects. */
export const getReturnEquipment = (queryParams: { ban: string }) =>
  orReject(ask<ReturnEquipmentInfo>(routes.returnEquipment, { queryParams }, "equipment")).catch((error) => {
    throw new Error(`Error occurred while getting return equipment data: ${error}`);
  });

const change = (route: string, ban: string, bodyParams?: Record<string, unknown>) =>
  until(
    network.sendRequest(appConfig.brenlowBaseUrl, servicePath(route), {
      requestMethod: RequestMethod.POST,
      queryParams: { ban },
      bodyParams,
      // A success comes without a JSON body.
      parseResponseAsText: true,
      mayBeSilent: true,
    }),
  );

export const removeExtender = (extenders: { extenderSerialList: string[] }, ban: string) =>
  change(routes.removeExtender, ban, extenders);

export const cancelExtenderWifiCoverageService = (ban: string) => change(routes.cancelExtenderService, ban);
