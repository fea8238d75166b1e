import { loginModule } from "@quarvel/frame/login/module";
import { type UserAccount, UserAccountStatus, UserAccountType } from "@quarvel/frame/login/types";

const WIRELESS_TYPES: string[] = [UserAccountType.WIRELESS, UserAccountType.BAP_WIRELESS];

export const isWirelessAccount = ({ type }: UserAccount) => WIRELESS_TYPES.includes(type);

const rankOf = ({ status, isPrimary }: UserAccount) =>
  (status === UserAccountStatus.ACTIVE ? 0 : 2) + (isPrimary ? 0 : 1);

/** Without the cancelled ones; those that work come first, and among them the primary one. */
const ownAccounts = (isWireless: boolean): UserAccount[] =>
  (loginModule.getAccountInfo()?.accounts ?? [])
    .filter((account) => isWirelessAccount(account) === isWireless)
    .filter(({ status }) => status !== UserAccountStatus.CANCELLED)
    .sort((one, other) => rankOf(one) - rankOf(other));

/** Home internet has more types than one, and new ones may come: it is all that is not wireless. */
export const ownInternetAccounts = () => ownAccounts(false);
export const ownWirelessAccounts = () => ownAccounts(true);

/**
 * Whether a purchase begins the customer's first wireless account. What a link says of it comes as a text, and mostly
 * not at all: then the login knows.
 */
export const isNewToWireless = (said?: unknown): boolean =>
  String(said ?? ownWirelessAccounts().length === 0) === "true";
