/*
 * Takes in the push tokens of phones, and moves stored preferences along when a token changes. All
 * three routes answer SUCCESS, and two of them do nothing else.
 */
import { API_ROUTES } from "@quarvel/core/config/routes";
import type { RegistrationBody } from "@quarvel/features/notifications/push";
import { isKnownDevice, moveDevice } from "../data/notifications/preferences";
import { defineGuestRoutes, type GuestCall } from "../frame/routes";

const { pushTokenUrl, storeTokenUrl, registerLiveActivityUpdateToken } = API_ROUTES.PUSH_NOTIFICATIONS;

const SUCCESS = { status: "SUCCESS" };

/** The push micro-service lets a phone's preferences follow it to its new token. */
function registerWithPushService({ customer, ...call }: GuestCall) {
  const { deviceToken, oldDeviceToken }: RegistrationBody = call.body;
  // A guest has no customer, so world stays empty and nothing is moved.
  const world = customer && { ...call, customer };
  // A first registration has no old token, and a repeated one has the same token twice; neither
  // moves anything.
  const isNew = deviceToken && oldDeviceToken && deviceToken !== oldDeviceToken;
  if (world && isNew && isKnownDevice(world, oldDeviceToken)) moveDevice(world, oldDeviceToken, deviceToken);
  return SUCCESS;
}

export default defineGuestRoutes({
  [`POST ${pushTokenUrl}`]: registerWithPushService,
  [`POST ${storeTokenUrl}`]: () => SUCCESS,
  [`POST ${registerLiveActivityUpdateToken}`]: () => SUCCESS,
});
