import { API_ROUTES } from "@quarvel/core/config";
import { RequestMethod, tell } from "@quarvel/core/network";
import type { RingmoatToggleChange } from "./ringmoat";
import { togglesTimeoutMs } from "./settingsService";

/** Changes one setting of a line and leaves the others alone. */
export const updateRingmoatToggle = (bodyParams: RingmoatToggleChange) =>
  tell(API_ROUTES.MSDB.ringmoatUpdateSettingsToggles, {
    requestMethod: RequestMethod.POST,
    bodyParams,
    timeout: togglesTimeoutMs(),
  });
