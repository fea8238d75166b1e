/** Tells on a card that accounts are locked. */
export interface LockData {
  hasLockedAccount?: boolean;
  lockedAccountBadge?: string;
  lockedAccountsTitle?: string;
}
