import { API_ROUTES, appConfig } from "@quarvel/core/config";
import { network, RequestMethod } from "@quarvel/core/network";
import { until } from "@quarvel/core/utils/pure";
import type { RingmoatToggleChange } from "./ringmoat";
import { togglesTimeoutMs } from "./settingsService";

/** Changes one setting of a line and leaves the others alone. */
export const updateRingmoatToggle = (bodyParams: RingmoatToggleChange) =>
  until(
    network.sendRequest<string>(appConfig.brenlowBaseUrl, API_ROUTES.MSDB.ringmoatUpdateSettingsToggles, {
      requestMethod: RequestMethod.POST,
      bodyParams,
      parseResponseAsText: true,
      timeout: togglesTimeoutMs(),
    }),
  );
