import type { LinkClick } from "@quarvel/core/analytics";

export interface AccountService {
  accountNumber: string;
  name: string;
  icon?: string;
  /** The number of lines, or the street. */
  detail?: string;
}

export interface BanInFocusData {
  title?: string;
  subtitle?: string;
  /** The account that the page's other cards are about. */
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
