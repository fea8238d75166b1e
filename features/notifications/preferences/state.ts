import { createQueryApi } from "@quarvel/core/network";
import { withConfirmed } from "@quarvel/core/sending";
import { getAppDispatch, registerQueryService } from "@quarvel/core/store";
import { currentDeviceToken } from "@quarvel/features/notifications/push";
import { fakeBaseQuery } from "@reduxjs/toolkit/query";
import type { DeviceNotificationSettings, ToggleChange } from "./preferences";
import { readingOfSettings } from "./services/NotificationPreferencesService";
import { notificationService } from "./services/notificationService";
import { getNotificationSettingsPage, type NotificationSettingsPage } from "./services/settingsPage";

export interface SettingsWithPage extends DeviceNotificationSettings {
  /** Without it the screens have words of their own. */
  page?: NotificationSettingsPage;
}

async function latestSettings() {
  const token = await currentDeviceToken();
  const settings = await notificationService.retrieveNotificationSettings(token);
  return settings && withConfirmed(readingOfSettings(token), settings);
}

const notificationSettingsApi = createQueryApi({
  reducerPath: "notificationSettingsApi",
  // A flag chooses the back end, so the requests are the services' own. With one back end this is `baseQuery(…)`.
  baseQuery: fakeBaseQuery<string>(),
  // The site changes the same settings: each visit asks anew.
  keepUnusedDataFor: 0,
  endpoints: (build) => ({
    getSettings: build.query<SettingsWithPage, void>({
      async queryFn() {
        const [settings, page] = await Promise.all([latestSettings(), getNotificationSettingsPage()]);
        return settings ? { data: { ...settings, page } } : { error: "The settings did not load" };
      },
    }),
  }),
});

registerQueryService(notificationSettingsApi);

export const { useGetSettingsQuery } = notificationSettingsApi;

/** Sets one toggle in what the screens show, and no other. */
export function showPreference({ accountId, categoryId }: ToggleChange, preference: boolean): void {
  getAppDispatch()(
    notificationSettingsApi.util.updateQueryData("getSettings", undefined, ({ accounts }) => {
      const categories = accounts.find((account) => account.accountId === accountId)?.categories;
      const category = categories?.find((each) => each.categoryId === categoryId);
      if (category) category.preference = preference;
    }),
  );
}
