/*
 * Reads and saves preferences at the push service, where a preference is spelt Y or N instead of a
 * boolean. Loads turn that spelling into the common format and send turns it back. The device
 * token travels in a header in both directions, and failures are logged before the result goes on.
 */
import { appConfig } from "@quarvel/core/config";
import { PUSH_PREFERENCES_PATH } from "@quarvel/core/config/routes";
import { ask, RequestMethod, tell } from "@quarvel/core/network";
import { isYes } from "@quarvel/core/utils/pure";
import type { AccountPreference, CategoryPreference } from "../preferences";
import { logged, NotificationPreferencesEnabled, type PreferencesResponse } from "./answers";
import { type CategoryUpdate, NotificationPreferencesService } from "./NotificationPreferencesService";
import { mapAccountTypeFromNorvo, mapCategoryIdFromNorvo, type NorvoUpdateBody } from "./norvoFormat";

const { Y, N } = NotificationPreferencesEnabled;

/**
 * Any type with a preference, as the service writes it: the boolean is replaced by enabled.
 */
type Spelt<Record> = Omit<Record, "preference"> & { enabled: NotificationPreferencesEnabled };

export interface PushSettings extends PreferencesResponse {
  accounts?: (Omit<AccountPreference, "categories"> & { categories?: Spelt<CategoryPreference>[] })[];
}

export type PushUpdateBody = Spelt<Omit<CategoryUpdate, "deviceToken">>;

// Not in the address, which ends up in logs.
const of = (deviceToken: string) => ({ customHeaders: { "device-token": deviceToken } });

/** The preferences as the push micro-service keeps them. */
export class PushNotificationPreferencesService extends NotificationPreferencesService {
  async retrieveNotificationSettings(deviceToken = appConfig.deviceToken) {
    const request = ask<PushSettings>(PUSH_PREFERENCES_PATH, of(deviceToken));
    const [, settings] = await logged("retrieveNotificationSettings", request);
    // A failed load gives undefined, which callers can tell from an answer without accounts, given
    // as an empty list.
    if (!settings) return undefined;
    // Accounts and categories may be missing from the answer; both become empty lists, so readers
    // can loop over them unchecked.
    const accounts = (settings.accounts ?? []).map(({ categories, ...account }) => ({
      ...account,
      categories: (categories ?? []).map(({ enabled, ...category }) => ({
        ...category,
        preference: isYes(enabled),
      })),
    }));
    return { accounts };
  }

  /**
   * The token is taken out of the update and goes in the header, so the body holds the account,
   * the category and enabled: a preference of false is sent as N.
   */
  protected send({ deviceToken, preference, ...category }: Required<CategoryUpdate>) {
    const bodyParams: PushUpdateBody = { ...category, enabled: preference ? Y : N };
    const options = { ...of(deviceToken), requestMethod: RequestMethod.POST, bodyParams };
    return logged("updateNotificationCategorySettings", tell(PUSH_PREFERENCES_PATH, options));
  }

  /**
   * Translated into a common update and sent like any other, so this too rejects when the outcome
   * is unknown. No token is passed, which makes it this phone's. Any text but "true" counts as
   * off.
   */
  updateGlobalNotificationSettings({ accountType, accountBan, category, enabled }: NorvoUpdateBody) {
    return this.updateNotificationCategorySettings({
      accountType: mapAccountTypeFromNorvo(accountType),
      accountId: accountBan,
      categoryId: mapCategoryIdFromNorvo(category),
      preference: enabled === "true",
    });
  }
}
