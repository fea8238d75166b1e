/*
 * Reads and changes notification preferences through two interfaces: one names the device in the
 * device-token header, the other in the body's deviceId. Both go through preferencesOn and the
 * same categories, but with their own field names and values. The reading routes list the
 * categories under each account; the updating ones find a category by the id their interface uses,
 * then set it for the account of the call.
 */
import {
  API_ROUTES,
  PUSH_PREFERENCES_PATH,
  RETRIVE_DEVICE_NOTIFICATIONS_SETTINGS_URL,
  SET_DEFAULT_NOTIFICATIONS_SETTINGS_URL,
  UPDATE_DEVICE_NOTIFICATIONS_SETTINGS_URL,
  UPDATE_DEVICE_TOKEN_URL,
} from "@quarvel/core/config/routes";
import type {
  NorvoSettings,
  NorvoUpdateBody,
  PushSettings,
  PushUpdateBody,
} from "@quarvel/features/notifications/preferences";
import { categories, isKnownDevice, moveDevice, preferencesOn } from "../data/notifications/preferences";
import { settingsPage } from "../data/notifications/settingsPage";
import { type Call, defineRoutes } from "../frame/routes";

const SUCCESS = { status: "SUCCESS" } as const;
const ERROR = { status: "ERROR" } as const;

const onPushService = (call: Call) => preferencesOn(call, call.headers["device-token"] ?? "");
const onNorvo = (call: Call) => preferencesOn(call, call.body.deviceId);

/**
 * The words of a category are spread in whole, so a field added to them also appears in this
 * answer, whereas norvoSettings picks its words by name.
 */
function pushSettings(call: Call): PushSettings {
  const preferences = onPushService(call);
  const accounts: PushSettings["accounts"] = preferences.accounts.map((account) => ({
    accountId: account.ban,
    accountType: account.type === "broadband" ? "OSTREL" : "MOBILE",
    categories: categories.map((category) => ({
      categoryId: category.id,
      enabled: preferences.isOn(account, category) ? "Y" : "N",
      ...category.words[call.language],
      analytics: { linkClick: { linkName: category.linkName, linkPosition: "Body" } },
    })),
  }));
  return { ...SUCCESS, accounts };
}

/**
 * Here the subtitle goes out as description, and an account that is not broadband as "WIRELESS"
 * instead of "MOBILE".
 */
function norvoSettings(call: Call): NorvoSettings {
  const preferences = onNorvo(call);
  const accounts: NorvoSettings["accounts"] = preferences.accounts.map((account) => ({
    accountBan: account.ban,
    accountType: account.type === "broadband" ? "OSTREL" : "WIRELESS",
    categories: categories.map((category) => ({
      category: category.norvoId,
      enabled: preferences.isOn(account, category) ? "Y" : "N",
      title: category.words[call.language].title,
      description: category.words[call.language].subtitle,
    })),
  }));
  return { ...SUCCESS, accounts };
}

export default defineRoutes({
  [`GET ${API_ROUTES.GENERAL.notificationSettings}`]: ({ language }) => settingsPage(language),

  [`GET ${PUSH_PREFERENCES_PATH}`]: pushSettings,
  [`POST ${PUSH_PREFERENCES_PATH}`]: (call) => {
    const { categoryId, enabled }: PushUpdateBody = call.body;
    const category = categories.find(({ id }) => id === categoryId);
    // An unknown category is answered with ERROR as an ordinary body, before any preference is
    // touched.
    if (!category) return ERROR;
    // Whatever is not "Y" switches the category off, even a missing value.
    onPushService(call).set(call.account, category, enabled === "Y");
    return SUCCESS;
  },

  // An unknown device gets SUCCESS without accounts. The route for the defaults builds the
  // settings without asking whether the device is known.
  [`POST ${RETRIVE_DEVICE_NOTIFICATIONS_SETTINGS_URL}`]: (call) =>
    isKnownDevice(call, call.body.deviceId) ? norvoSettings(call) : SUCCESS,
  [`POST ${SET_DEFAULT_NOTIFICATIONS_SETTINGS_URL}`]: norvoSettings,
  [`POST ${UPDATE_DEVICE_NOTIFICATIONS_SETTINGS_URL}`]: (call) => {
    const body: NorvoUpdateBody = call.body;
    const category = categories.find(({ norvoId }) => norvoId === body.category);
    if (!category) return ERROR;
    // This interface sends text: "true" switches the category on, and "Y" would switch it off.
    onNorvo(call).set(call.account, category, body.enabled === "true");
    return SUCCESS;
  },
  [`POST ${UPDATE_DEVICE_TOKEN_URL}`]: (call) => {
    moveDevice(call, call.body.oldDeviceId, call.body.deviceId);
    return SUCCESS;
  },
});
