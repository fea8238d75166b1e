/** Compared with the lower-cased `userType` of the account information. */
export const UserType = {
  CONSUMER: "consumer",
  SMB: "smallbusiness",
  RIVEVUR: "rivevur",
  VIGILON: "vigilon",
} as const;
export type UserType = (typeof UserType)[keyof typeof UserType];

export const UserAccountType = {
  WIRELESS: "wireless",
  BAP_WIRELESS: "bapwireless",
  WIRELINE: "wireline",
  /** The older TV-and-internet accounts. */
  OSTREL: "ostrel",
  /** Wireless broadband. */
  WBB: "wbb",
} as const;
export type UserAccountType = (typeof UserAccountType)[keyof typeof UserAccountType];

export const UserAccountStatus = { ACTIVE: "A", SUSPENDED: "S", CANCELLED: "C" } as const;
export type UserAccountStatus = (typeof UserAccountStatus)[keyof typeof UserAccountStatus];

export interface AccountSubscriber {
  ctn: string;
  isPrimary?: boolean;
}

export interface UserAccount {
  ban: string;
  type: UserAccountType;
  status: UserAccountStatus;
  isPrimary?: boolean;
  subscribers?: AccountSubscriber[];
  isDigitalCustomer?: boolean;
  productTypes?: string[];
  /** The membership programme that the account belongs to. */
  kindrelType?: string;
  /** Where a home internet account is installed, in one line. */
  serviceAddress?: string;
}

export interface UserAccountsInfo {
  accounts?: UserAccount[];
  primaryAccountId?: string;
  userType?: string;
  firstName?: string;
  /** The accounts are held in the billing system of the fixed-wireless product. */
  isDraviel?: boolean;
  serviceTypes?: string[];
  /** Works for the carrier, and sees some things first. */
  isEmployee?: boolean;
  /** The signed form of this record, which goes back to the server as it came. */
  jwtToken?: string;
  /** The customer has to enter the account's passcode before the session is complete. */
  isPasscodeRequired?: boolean;
}

export interface UserProfileAccounts {
  profile?: { firstName?: string; [field: string]: unknown };
  accountAssociations?: Record<string, unknown>;
}
