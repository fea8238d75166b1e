/*
 * Gives the rest of the app one object for notification preferences and hides which of two
 * services answers. A feature flag picks the service when a method is first called, and later
 * calls share that instance.
 */
import { featureFlagsManager } from "@quarvel/core/flags";
import { NorvoNotificationPreferencesService } from "./NorvoNotificationPreferencesService";
import type { NotificationPreferencesService } from "./NotificationPreferencesService";
import { PushNotificationPreferencesService } from "./PushNotificationPreferencesService";

let service: NotificationPreferencesService | undefined;

/** Chosen at the first use, when the flags are there, and for the whole run. */
const chosen = () =>
  (service ??= featureFlagsManager.getFeatureFlag("SVC_ENABLE_NOTIFICATION_PREFERENCES_WITH_PUSH_MS")
    ? new PushNotificationPreferencesService()
    : new NorvoNotificationPreferencesService());

/**
 * Each method calls `chosen()` when it is used: taking the methods from the service here would
 * read the flag while the module loads. `keyof` names public members alone, so a plain object can
 * satisfy the type.
 */
export const notificationService: Pick<NotificationPreferencesService, keyof NotificationPreferencesService> =
  {
    retrieveNotificationSettings: (deviceToken) => chosen().retrieveNotificationSettings(deviceToken),
    updateNotificationCategorySettings: (update) => chosen().updateNotificationCategorySettings(update),
    updateGlobalNotificationSettings: (body) => chosen().updateGlobalNotificationSettings(body),
    isEligibleForSpecificCategory: (question) => chosen().isEligibleForSpecificCategory(question),
  };
