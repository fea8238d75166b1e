import { appConfig } from "@quarvel/core/config";
import { PUSH_PREFERENCES_PATH } from "@quarvel/core/config/routes";
import { ask, RequestMethod, type RequestOptions } from "@quarvel/core/network";
import type { AccountPreference, CategoryPreference } from "../preferences";
import { isSuccess, NotificationPreferencesEnabled, type PreferencesResponse, successOf } from "./answers";
import { type CategoryUpdate, NotificationPreferencesService } from "./NotificationPreferencesService";
import { mapAccountTypeFromNorvo, mapCategoryIdFromNorvo, type NorvoUpdateBody } from "./norvoFormat";

const { Y, N } = NotificationPreferencesEnabled;

type Spelt<Record> = Omit<Record, "preference"> & { enabled: NotificationPreferencesEnabled };

export interface PushSettings extends PreferencesResponse {
  accounts?: (Omit<AccountPreference, "categories"> & { categories?: Spelt<CategoryPreference>[] })[];
}

export type PushUpdateBody = Spelt<Omit<CategoryUpdate, "deviceToken">>;

const askPreferences = (deviceToken: string, options?: RequestOptions) =>
  ask<PushSettings>(
    PUSH_PREFERENCES_PATH,
    // Not in the address, which ends up in logs.
    { ...options, customHeaders: { "device-token": deviceToken } },
    isSuccess,
  );

/** The preferences as the push micro-service keeps them. */
export class PushNotificationPreferencesService extends NotificationPreferencesService {
  async retrieveNotificationSettings(deviceToken = appConfig.deviceToken) {
    const settings = await successOf("retrieveNotificationSettings", askPreferences(deviceToken));
    if (!settings) return undefined;
    const accounts = (settings.accounts ?? []).map(({ categories, ...account }) => ({
      ...account,
      categories: (categories ?? []).map(({ enabled, ...category }) => ({
        ...category,
        preference: enabled === Y,
      })),
    }));
    return { accounts };
  }

  async updateNotificationCategorySettings(update: CategoryUpdate) {
    const { deviceToken = appConfig.deviceToken, preference, ...category } = update;
    const bodyParams: PushUpdateBody = { ...category, enabled: preference ? Y : N };
    const request = askPreferences(deviceToken, { requestMethod: RequestMethod.POST, bodyParams });
    return Boolean(await successOf("updateNotificationCategorySettings", request));
  }

  updateGlobalNotificationSettings({ accountType, accountBan, category, enabled }: NorvoUpdateBody) {
    return this.updateNotificationCategorySettings({
      accountType: mapAccountTypeFromNorvo(accountType),
      accountId: accountBan,
      categoryId: mapCategoryIdFromNorvo(category),
      preference: enabled === "true",
    });
  }
}
