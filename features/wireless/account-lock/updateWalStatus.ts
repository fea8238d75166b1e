import { API_ROUTES, appConfig } from "@quarvel/core/config";
import { network, RequestMethod } from "@quarvel/core/network";
import { until } from "@quarvel/core/utils/pure";
import type { AccountLock } from "./lock";

export const updateWalStatus = (bans: AccountLock[]) =>
  until(
    network.sendRequest(appConfig.brenlowBaseUrl, API_ROUTES.PEMBERLO.updateSafeguardStatus, {
      requestMethod: RequestMethod.POST,
      bodyParams: { bans },
    }),
  );
