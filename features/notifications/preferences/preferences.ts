import type { LinkClick } from "@quarvel/core/analytics";

export const PreferenceCategoryTypes = {
  ACCOUNT_UPDATES: "accountUpdates",
  OFFERS: "dealsAndMore",
  UPGRADE_OPTIONS: "upgradeOptions",
} as const;

/** The services send it before the app may show it. */
export const NETWORK_CATEGORY = "network";

export interface CategoryPreference {
  categoryId: string;
  /** Notifications of this kind are on. */
  preference: boolean;
  title: string;
  subtitle: string;
  analytics?: { linkClick?: LinkClick };
}

export interface AccountPreference {
  /** The BAN. */
  accountId: string;
  /** "MOBILE" for wireless, "OSTREL" for home internet. */
  accountType: string;
  categories: CategoryPreference[];
}

/** What one phone is notified of, for each of the customer's accounts. */
export interface DeviceNotificationSettings {
  accounts: AccountPreference[];
}

/** The customer has flipped one toggle. */
export interface ToggleChange {
  accountId: string;
  accountType: string;
  categoryId: string;
  newState: boolean;
  linkClick?: LinkClick;
}

/** Answers with the state that the toggle ends in. */
export type OnToggleClicked = (change: ToggleChange) => Promise<boolean>;

export const isOnForAnyAccount = (settings: DeviceNotificationSettings | undefined, categoryId: string) =>
  (settings?.accounts ?? []).some(({ categories }) =>
    categories.some((category) => category.categoryId === categoryId && category.preference),
  );

export const preferenceIn = (
  { accounts }: DeviceNotificationSettings,
  accountId: string,
  categoryId: string,
): boolean | undefined =>
  accounts
    .find((account) => account.accountId === accountId)
    ?.categories.find((category) => category.categoryId === categoryId)?.preference;

export const withPreference = <Settings extends DeviceNotificationSettings>(
  settings: Settings,
  { accountId, categoryId, preference }: { accountId: string; categoryId: string; preference: boolean },
): Settings => ({
  ...settings,
  accounts: settings.accounts.map((account) => ({
    ...account,
    categories: account.categories.map((category) =>
      account.accountId === accountId && category.categoryId === categoryId
        ? { ...category, preference }
        : category,
    ),
  })),
});

/** "Offers_Off_MOBILE_1": what was flipped, to which side, and on which of the accounts in their order. */
export function linkNameOf(change: ToggleChange, accounts: readonly AccountPreference[]): string {
  const { linkClick, categoryId, newState, accountType } = change;
  const position = accounts.findIndex(({ accountId }) => accountId === change.accountId) + 1;
  return [linkClick?.linkName ?? categoryId, newState ? "On" : "Off", accountType, position].join("_");
}
