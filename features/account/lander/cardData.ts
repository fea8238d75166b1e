import type { LinkClick } from "@quarvel/core/analytics";

export interface AccountService {
  accountNumber: string;
  name: string;
  /** Stands under the card's title while this service is in focus. */
  accountText?: string;
  icon?: string;
  /** The number of lines, or the street. */
  detail?: string;
}

export interface BanInFocusData {
  title?: string;
  /** The account in focus until another is chosen. */
  accountNumber?: string;
  services?: AccountService[];
}

export interface AccountLockData {
  title?: string;
  isLocked?: boolean;
  statusText?: string;
  accountNumber?: string;
  url?: string;
  analytics?: { linkClick?: LinkClick };
}
