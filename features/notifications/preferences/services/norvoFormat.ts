/*
 * Translates notification settings between the app's words and Norvo's. Two tables pair the words:
 * requests look a word up by its key, and answers are searched for by value. The converter uses
 * the second way to turn a whole Norvo answer into `DeviceNotificationSettings`.
 */
import { isYes } from "@quarvel/core/utils/pure";
import { type DeviceNotificationSettings, NETWORK_CATEGORY, PreferenceCategoryTypes } from "../preferences";
import type { NotificationPreferencesEnabled, PreferencesResponse } from "./answers";

export interface NorvoSettings extends PreferencesResponse {
  /** Missing for a device that Norvo has not met. */
  accounts?: {
    accountBan: string;
    accountType: string;
    categories?: {
      category: string;
      enabled: NotificationPreferencesEnabled;
      title: string;
      description: string;
    }[];
  }[];
}

export interface NorvoUpdateBody {
  accountType: string;
  accountBan: string;
  category: string;
  enabled: "true" | "false";
}

/**
 * MOBILE goes out as WIRELESS, and WIRELESS comes back as MOBILE. The values must differ from one
 * another, because the way back takes the first key whose value matches.
 */
export const ACCOUNT_TYPE_MAP = { MOBILE: "WIRELESS", OSTREL: "OSTREL" };

const CATEGORY_MAP = {
  [PreferenceCategoryTypes.ACCOUNT_UPDATES]: "ACCOUNT",
  [PreferenceCategoryTypes.OFFERS]: "OFFERS",
  [PreferenceCategoryTypes.UPGRADE_OPTIONS]: "UPGRADE",
  [NETWORK_CATEGORY]: "NETWORK",
};

// A word that is in neither table goes there and back as it is.
const toNorvo = (words: Record<string, string>) => (word: string) => words[word] ?? word;
const fromNorvo = (words: Record<string, string>) => (word: string) =>
  Object.keys(words).find((own) => words[own] === word) ?? word;

export const mapAccountTypeFromPreferencesToNorvo = toNorvo(ACCOUNT_TYPE_MAP);
export const mapCategoryIdFromPreferencesToNorvo = toNorvo(CATEGORY_MAP);
export const mapAccountTypeFromNorvo = fromNorvo(ACCOUNT_TYPE_MAP);
export const mapCategoryIdFromNorvo = fromNorvo(CATEGORY_MAP);

export function convertNorvoNotificationSettingsToDeviceNotificationSettings({
  accounts,
}: NorvoSettings): DeviceNotificationSettings {
  // A list that is missing or null becomes an empty one, for the accounts and for the categories
  // of each account. A category without a pair in the table keeps Norvo's own word as its
  // `categoryId`.
  return {
    accounts: (accounts ?? []).map(({ accountBan, accountType, categories }) => ({
      accountId: accountBan,
      accountType: mapAccountTypeFromNorvo(accountType),
      categories: (categories ?? []).map(({ category, enabled, title, description }) => ({
        categoryId: mapCategoryIdFromNorvo(category),
        preference: isYes(enabled),
        title,
        subtitle: description,
      })),
    })),
  };
}
