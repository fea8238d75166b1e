/*
 * Posts push registrations and Live Activity update tokens to the back end. Both functions run
 * their request through until and return what that gives, with the same retry count. Nothing is
 * remembered between calls, so a caller passes the whole body each time.
 */
import { API_ROUTES, appConfig } from "@quarvel/core/config";
import type { DeviceType } from "@quarvel/core/enums";
import { featureFlagsManager } from "@quarvel/core/flags";
import { network, RequestMethod } from "@quarvel/core/network";
import { until } from "@quarvel/core/utils/pure";

const { pushTokenUrl, storeTokenUrl, registerLiveActivityUpdateToken } = API_ROUTES.PUSH_NOTIFICATIONS;

/** Whoever is registered twice is registered; whoever isn't hears of nothing until the next sign-in. */
const AGAIN = { retryCount: 2 };

/** Line and accounts travel in the headers that every request has. */
export interface RegistrationBody {
  deviceToken: string;
  deviceType: DeviceType;
  notificationEnabled: boolean;
  liveActivityDeviceToken?: string;
  oldDeviceToken?: string;
}

interface LiveActivityUpdateBody {
  liveActivityUpdateToken: string;
  liveActivitySessionId: string;
}

export function sendRegistrationRequest(body: RegistrationBody) {
  // The flag is read at each call, so a change of it takes effect with the next registration. The
  // body and the options are the same for both paths.
  const path = featureFlagsManager.getFeatureFlag("SVC_ACCP_USE_PUSH_MS") ? pushTokenUrl : storeTokenUrl;
  return until(
    network.sendRequest(appConfig.brenlowBaseUrl, path, {
      requestMethod: RequestMethod.POST,
      bodyParams: body,
      skipSetCookie: true,
      ...AGAIN,
    }),
  );
}

export function sendLiveActivityUpdateTokenRequest(body: LiveActivityUpdateBody) {
  return until(
    network.sendRequest(appConfig.brenlowBaseUrl, registerLiveActivityUpdateToken, {
      requestMethod: RequestMethod.POST,
      bodyParams: body,
      ...AGAIN,
    }),
  );
}
