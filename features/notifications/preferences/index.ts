export { NotificationSettingsScreensName } from "./names";
export {
  type AccountPreference,
  type CategoryPreference,
  type DeviceNotificationSettings,
  PreferenceCategoryTypes,
} from "./preferences";
export type { NorvoSettings, NorvoUpdateBody } from "./services/norvoFormat";
export { notificationService } from "./services/notificationService";
export type { PushSettings, PushUpdateBody } from "./services/PushNotificationPreferencesService";
export type { NotificationSettingsPage } from "./services/settingsPage";
