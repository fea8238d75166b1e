/**
 * Holds the names that registration and navigation share for the account's screens and cards. It
 * also merges both screens into the frame's Screens type, which ties their names to the parameters
 * they take.
 */
export const AccountLanderScreens = { ACCOUNT_LANDER_STACK_SCREEN: "accountLanderStackScreen" } as const;
export const AccountSettingsScreens = { ACCOUNT_SETTINGS_PAGE: "accountSettingsPage" } as const;

export const ACCOUNT_LANDER_BAN_IN_FOCUS_CARD = "ACCOUNT_LANDER_BAN_IN_FOCUS_CARD";
export const ACCOUNT_LANDER_WAL_CARD = "ACCOUNT_LANDER_WAL_CARD";

export const APPLICATION_SETTINGS_CARDS = [
  "APPLICATION_SETTINGS_ACCOUNT_PREFERENCES_CARD",
  "APPLICATION_SETTINGS_FEEDBACK_CARD",
  "APPLICATION_SETTINGS_POLICIES_AND_PERMISSIONS_CARD",
] as const;

declare module "@quarvel/frame/navigation/screens" {
  interface Screens {
    /** An `accountNumber` among the page's parameters is the account in focus. */
    accountLanderStackScreen: { pageParams?: Record<string, unknown> } | undefined;
    /**
     * Undefined in the union lets a caller navigate without parameters, as the profile button
     * does.
     */
    accountSettingsPage: { pageParams?: Record<string, unknown> } | undefined;
  }
}
