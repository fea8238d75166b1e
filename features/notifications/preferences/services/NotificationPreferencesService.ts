/*
 * The common part of the preference services: a back end supplies the load and the send, and this
 * class decides whether a change was saved. A change goes through sendOrLook, which is given a way
 * to send it, a way to look at the stored settings and a way to compare the two.
 */
import { appConfig } from "@quarvel/core/config";
import { mayHaveArrived } from "@quarvel/core/network";
import { sendOrLook } from "@quarvel/core/sending";
import type { ServiceResult } from "@quarvel/core/utils/pure";
import {
  type DeviceNotificationSettings,
  isOnForAnyAccount,
  preferenceIn,
  withPreference,
} from "../preferences";
import type { NorvoUpdateBody } from "./norvoFormat";

export interface CategoryUpdate {
  deviceToken?: string;
  accountType: string;
  accountId: string;
  categoryId: string;
  preference: boolean;
}

/**
 * One name per device token, so what is kept for one token is not laid over the settings of
 * another.
 */
export const readingOfSettings = (deviceToken: string) => `notifications ${deviceToken}`;

/** What both back ends offer. A device token that is left out is this phone's. */
export abstract class NotificationPreferencesService {
  /** Nothing when it fails. */
  abstract retrieveNotificationSettings(
    deviceToken?: string,
  ): Promise<DeviceNotificationSettings | undefined>;

  protected abstract send(update: Required<CategoryUpdate>): Promise<ServiceResult<unknown>>;

  /** Whether the change was saved. Rejects when nobody can tell. */
  async updateNotificationCategorySettings({
    deviceToken = appConfig.deviceToken,
    ...update
  }: CategoryUpdate): Promise<boolean> {
    const { accountId, categoryId, preference } = update;
    // The name covers account, category and token, the wish is the value. Switching the same
    // category on and off is therefore one thing with two wishes.
    const [error] = await sendOrLook({
      name: { thing: `notifications ${accountId} ${categoryId} ${deviceToken}`, wish: preference },
      send: () => this.send({ deviceToken, ...update }),
      look: () => this.lookAtSettings(deviceToken),
      isMade(settings) {
        const now = preferenceIn(settings, accountId, categoryId);
        // Undefined stays undefined and does not become false: settings without this preference do
        // not show that the change was refused.
        return now === undefined ? undefined : now === preference;
      },
      kept: {
        reading: readingOfSettings(deviceToken),
        lay: (settings) => withPreference(settings, update),
      },
    });
    // An error after which the change may have arrived is thrown on; another error means it was
    // not saved and gives false.
    if (error && mayHaveArrived(error)) throw error;
    return !error;
  }

  /**
   * Turns the bare undefined of a failed load into the error and value pair that a look has to
   * return.
   */
  private async lookAtSettings(deviceToken: string): Promise<ServiceResult<DeviceNotificationSettings>> {
    const settings = await this.retrieveNotificationSettings(deviceToken);
    return settings ? [undefined, settings] : [new Error("The settings did not load"), undefined];
  }

  /** The same for a change in Norvo's words, on this phone. */
  abstract updateGlobalNotificationSettings(body: NorvoUpdateBody): Promise<boolean>;

  async isEligibleForSpecificCategory(question: Pick<CategoryUpdate, "deviceToken" | "categoryId">) {
    const settings = await this.retrieveNotificationSettings(question.deviceToken);
    return isOnForAnyAccount(settings, question.categoryId);
  }
}
