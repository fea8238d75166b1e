import { type DeviceNotificationSettings, isOnForAnyAccount } from "../preferences";
import type { NorvoUpdateBody } from "./norvoFormat";

export interface CategoryUpdate {
  deviceToken?: string;
  accountType: string;
  accountId: string;
  categoryId: string;
  preference: boolean;
}

/** What both back ends offer. A device token that is left out is this phone's. */
export abstract class NotificationPreferencesService {
  /** Nothing when it fails. */
  abstract retrieveNotificationSettings(
    deviceToken?: string,
  ): Promise<DeviceNotificationSettings | undefined>;

  /** Whether the change was saved. */
  abstract updateNotificationCategorySettings(update: CategoryUpdate): Promise<boolean>;

  /** The same for a change in Norvo's words, on this phone. */
  abstract updateGlobalNotificationSettings(body: NorvoUpdateBody): Promise<boolean>;

  async isEligibleForSpecificCategory(question: Pick<CategoryUpdate, "deviceToken" | "categoryId">) {
    const settings = await this.retrieveNotificationSettings(question.deviceToken);
    return isOnForAnyAccount(settings, question.categoryId);
  }
}
