/**
 * Keeps the account screen's name in one place for navigation.
 */
export const ACCOUNT_SCREEN = "AccountLander";
