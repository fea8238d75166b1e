import { storage, useStoredString } from "@quarvel/core/storage";

/** What the customer lets advertisements know of them. */
export const PrivacyStatus = {
  /** Advertisements may follow what the customer does in the app. */
  PERSONAL: "PERSONAL",
  /** Everybody gets the same ones. */
  GENERAL: "GENERAL",
} as const;
export type PrivacyStatus = keyof typeof PrivacyStatus;

const KEY = "AD_PRIVACY_STATUS";

// Nobody has agreed to anything before they were asked.
const toStatus = (stored: string | undefined): PrivacyStatus =>
  stored === PrivacyStatus.PERSONAL ? PrivacyStatus.PERSONAL : PrivacyStatus.GENERAL;

export const privacyStatusStorage = {
  get: () => storage.getString(KEY),
  set: (status: PrivacyStatus) => storage.set(KEY, status),
  clear: () => storage.remove(KEY),
};

export const privacyStatusManager = {
  getPrivacyStatus: async (): Promise<PrivacyStatus> => toStatus(await privacyStatusStorage.get()),
  setPrivacyStatus: (status: PrivacyStatus): Promise<void> => privacyStatusStorage.set(status),
};

export const usePrivacyStatus = (): PrivacyStatus => toStatus(useStoredString(KEY)[0]);
