/*
 * Sends Norvo the requests about one device's settings: read them, change one, or move them to a
 * new token. They all go through `send`, which adds the common data and gives back an error or a
 * payload, and through `logged`. Reading may take two requests, the second one for a device
 * without accounts.
 */
import { AppConfig, appConfig } from "@quarvel/core/config";
import {
  RETRIVE_DEVICE_NOTIFICATIONS_SETTINGS_URL,
  SET_DEFAULT_NOTIFICATIONS_SETTINGS_URL,
  UPDATE_DEVICE_NOTIFICATIONS_SETTINGS_URL,
  UPDATE_DEVICE_TOKEN_URL,
} from "@quarvel/core/config/routes";
import { getCurrentLanguage } from "@quarvel/core/i18n";
import { network, RequestMethod, type RequestOptions } from "@quarvel/core/network";
import { type ServiceResult, until } from "@quarvel/core/utils/pure";
import { isIos } from "@quarvel/platform/device";
import { logged } from "./answers";
import type { NorvoSettings, NorvoUpdateBody } from "./norvoFormat";

const deviceType = isIos ? "IOS" : "ANDROID";

const NORVO_GENERAL_HEADERS = {
  "Content-Type": "application/json",
  Accept: "application/json,multipart/form-data",
  "X-Requested-By": "MyQuarvelNativeApp",
};

/**
 * A function and not a constant, so that a change of language shows in the next request.
 */
const NORVO_COMMON_DATA = () => ({
  AppVersion: AppConfig.getAppVersion(),
  Language: getCurrentLanguage().toUpperCase(),
  AppName: isIos ? "iOS-MYQUARVEL" : "Android-MYQUARVEL",
});

/** The mobile site has an address of its own, so this is neither `ask` nor `tell`. */
async function send(
  path: string,
  deviceId: string,
  fields?: object,
  options?: RequestOptions,
): Promise<ServiceResult<NorvoSettings | undefined>> {
  // `fields` and `options` are spread last, so an entry of the same name replaces the one set
  // here.
  const [error, answer] = await until(
    network.sendRequest<NorvoSettings | undefined>(appConfig.norvoUrl, path, {
      requestMethod: RequestMethod.POST,
      customHeaders: NORVO_GENERAL_HEADERS,
      bodyParams: { CommonData: NORVO_COMMON_DATA(), deviceType, deviceId, ...fields },
      ...options,
    }),
  );
  return error ? [error, undefined] : [undefined, answer.payload];
}

async function settingsFrom(
  path: string,
  deviceToken: string,
  retryCount = 0,
): Promise<NorvoSettings | undefined> {
  // The error is dropped here, so callers see a failed request as `undefined`.
  const [, settings] = await logged(path, send(path, deviceToken, {}, { needsPayload: true, retryCount }));
  return settings;
}

/** A device that Norvo has not met gets the default settings. */
export async function retrieveNorvoDeviceNotificationSettings(deviceToken: string) {
  const settings = await settingsFrom(RETRIVE_DEVICE_NOTIFICATIONS_SETTINGS_URL, deviceToken, 1);
  // `undefined` means a failure and is handed on as it is. An answer whose `accounts` is missing
  // or null leads to the second request, and the result of that one is returned.
  return settings && !settings.accounts
    ? settingsFrom(SET_DEFAULT_NOTIFICATIONS_SETTINGS_URL, deviceToken)
    : settings;
}

export const updateNorvoDeviceNotificationSettings = (deviceToken: string, body: NorvoUpdateBody) =>
  logged(
    UPDATE_DEVICE_NOTIFICATIONS_SETTINGS_URL,
    send(UPDATE_DEVICE_NOTIFICATIONS_SETTINGS_URL, deviceToken, body),
  );

export async function updateNorvoDeviceToken(oldDeviceId: string, deviceToken: string): Promise<boolean> {
  // The new token is sent as `deviceId`, and the old one travels beside it as `oldDeviceId`.
  // Swapping the two would ask for the move in the wrong direction.
  const request = send(UPDATE_DEVICE_TOKEN_URL, deviceToken, { oldDeviceId });
  const [error] = await logged(UPDATE_DEVICE_TOKEN_URL, request);
  return !error;
}
