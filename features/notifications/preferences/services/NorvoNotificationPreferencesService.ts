/*
 * Reads and saves preferences through the Norvo requests, translating on the way in and out so
 * that callers see the common format. Single changes come in through the base class, which calls
 * send.
 */
import { appConfig } from "@quarvel/core/config";
import { type CategoryUpdate, NotificationPreferencesService } from "./NotificationPreferencesService";
import {
  convertNorvoNotificationSettingsToDeviceNotificationSettings,
  mapAccountTypeFromPreferencesToNorvo,
  mapCategoryIdFromPreferencesToNorvo,
  type NorvoUpdateBody,
} from "./norvoFormat";
import {
  retrieveNorvoDeviceNotificationSettings,
  updateNorvoDeviceNotificationSettings,
} from "./norvoRequests";

/** The preferences as the mobile site keeps them. */
export class NorvoNotificationPreferencesService extends NotificationPreferencesService {
  async retrieveNotificationSettings(deviceToken = appConfig.deviceToken) {
    const settings = await retrieveNorvoDeviceNotificationSettings(deviceToken);
    // A failed load stays undefined and is not converted.
    return settings && convertNorvoNotificationSettingsToDeviceNotificationSettings(settings);
  }

  /**
   * Norvo takes the preference as the text "true" or "false", not as a boolean.
   */
  protected send({ deviceToken, ...update }: Required<CategoryUpdate>) {
    return updateNorvoDeviceNotificationSettings(deviceToken, {
      accountType: mapAccountTypeFromPreferencesToNorvo(update.accountType),
      accountBan: update.accountId,
      category: mapCategoryIdFromPreferencesToNorvo(update.categoryId),
      enabled: update.preference ? "true" : "false",
    });
  }

  /**
   * The body is posted unchanged and without the base class's look at the settings; an error gives
   * false.
   */
  async updateGlobalNotificationSettings(body: NorvoUpdateBody) {
    const [error] = await updateNorvoDeviceNotificationSettings(appConfig.deviceToken, body);
    return !error;
  }
}
