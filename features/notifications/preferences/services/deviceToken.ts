import { appConfig } from "@quarvel/core/config";
import { pushToken } from "@quarvel/platform/push";

/** Preferences are stored by it. Where nobody has reported it yet, the phone is asked. */
export async function currentDeviceToken(): Promise<string> {
  appConfig.deviceToken ||= (await pushToken()) ?? "";
  return appConfig.deviceToken;
}
