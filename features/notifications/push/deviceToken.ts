import { appConfig } from "@quarvel/core/config";
import { storage } from "@quarvel/core/storage";
import { delay } from "@quarvel/core/utils/pure";
import { onPushToken, pushToken } from "@quarvel/platform/push";

const TOKEN_KEY = "DEVICE_PUSH_TOKEN";
const ENABLED_KEY = "NOTIFICATION_ENABLED_PERSISTENCE_KEY";

/** Without a connection to its push service a phone never answers. */
const TOKEN_WAIT_MS = 3000;

let onFirstToken = () => {};

function take(token: string): void {
  const isFirst = !appConfig.deviceToken && token !== "";
  appConfig.deviceToken = token;
  if (isFirst) onFirstToken();
}

async function askPhone(): Promise<void> {
  const token = await pushToken();
  if (!appConfig.deviceToken) take(token ?? "");
}

/** Where nobody has reported it yet, the phone is asked. Empty while it has none. */
export async function currentDeviceToken(): Promise<string> {
  if (!appConfig.deviceToken) await Promise.race([askPhone(), delay(TOKEN_WAIT_MS)]);
  return appConfig.deviceToken;
}

/** A phone gets a new token now and then. `onFirst` hears of the one with which it has any. */
export function followDeviceToken(onFirst: () => void): void {
  onFirstToken = onFirst;
  onPushToken(take);
  void currentDeviceToken();
}

/** The token of the last registration that had one. */
export const getDeviceTokenLocally = () => storage.getString(TOKEN_KEY);

export function saveDeviceTokenLocally(token: string, isEnabled: boolean): void {
  // The back end finds the phone's settings by the last real token: an empty one must not take its place.
  if (token) void storage.set(TOKEN_KEY, token);
  void storage.set(ENABLED_KEY, isEnabled);
}
