import { AppConfig, appConfig } from "@quarvel/core/config";
import {
  RETRIVE_DEVICE_NOTIFICATIONS_SETTINGS_URL,
  SET_DEFAULT_NOTIFICATIONS_SETTINGS_URL,
  UPDATE_DEVICE_NOTIFICATIONS_SETTINGS_URL,
  UPDATE_DEVICE_TOKEN_URL,
} from "@quarvel/core/config/routes";
import { getCurrentLanguage } from "@quarvel/core/i18n";
import { network, RequestMethod } from "@quarvel/core/network";
import { type ServiceResult, until } from "@quarvel/core/utils/pure";
import { isIos } from "@quarvel/platform/device";
import { isSuccess, successOf } from "./answers";
import type { NorvoSettings, NorvoUpdateBody } from "./norvoFormat";

const deviceType = isIos ? "IOS" : "ANDROID";

const NORVO_GENERAL_HEADERS = {
  "Content-Type": "application/json",
  Accept: "application/json,multipart/form-data",
  "X-Requested-By": "MyQuarvelNativeApp",
};

const NORVO_COMMON_DATA = () => ({
  AppVersion: AppConfig.getAppVersion(),
  Language: getCurrentLanguage().toUpperCase(),
  AppName: isIos ? "iOS-MYQUARVEL" : "Android-MYQUARVEL",
});

/** The mobile site has an address of its own, so this is no `ask`. */
async function askNorvo(path: string, fields: object): Promise<ServiceResult<NorvoSettings>> {
  const [error, answer] = await until(
    network.sendRequest<NorvoSettings>(appConfig.norvoUrl, path, {
      requestMethod: RequestMethod.POST,
      customHeaders: NORVO_GENERAL_HEADERS,
      bodyParams: { CommonData: NORVO_COMMON_DATA(), deviceType, ...fields },
    }),
  );
  if (error) return [error, undefined];
  return isSuccess(answer.payload)
    ? [undefined, answer.payload]
    : [new Error("The mobile site refused"), undefined];
}

const post = (path: string, deviceId: string, fields?: object) =>
  successOf(path, askNorvo(path, { deviceId, ...fields }));

/** A device that Norvo has not met gets the default settings. */
export async function retrieveNorvoDeviceNotificationSettings(deviceToken: string) {
  const settings = await post(RETRIVE_DEVICE_NOTIFICATIONS_SETTINGS_URL, deviceToken);
  return settings && !settings.accounts
    ? post(SET_DEFAULT_NOTIFICATIONS_SETTINGS_URL, deviceToken)
    : settings;
}

export const updateNorvoDeviceNotificationSettings = async (deviceToken: string, body: NorvoUpdateBody) =>
  Boolean(await post(UPDATE_DEVICE_NOTIFICATIONS_SETTINGS_URL, deviceToken, body));

export const updateNorvoDeviceToken = async (oldDeviceId: string, deviceToken: string) =>
  Boolean(await post(UPDATE_DEVICE_TOKEN_URL, deviceToken, { oldDeviceId }));
