import { loginModule } from "@quarvel/frame/login/module";
import { type UserAccount, UserAccountStatus, UserAccountType } from "@quarvel/frame/login/types";

const { WIRELESS, BAP_WIRELESS, WIRELINE, WBB, OSTREL } = UserAccountType;

const rankOf = ({ status, isPrimary }: UserAccount) =>
  (status === UserAccountStatus.ACTIVE ? 0 : 2) + (isPrimary ? 0 : 1);

/** Without the cancelled ones; those that work come first, and among them the primary one. */
const ownAccounts = (...types: UserAccountType[]): UserAccount[] =>
  (loginModule.getAccountInfo()?.accounts ?? [])
    .filter(({ type, status }) => types.includes(type) && status !== UserAccountStatus.CANCELLED)
    .sort((one, other) => rankOf(one) - rankOf(other));

export const ownInternetAccounts = () => ownAccounts(WIRELINE, WBB, OSTREL);
export const ownWirelessAccounts = () => ownAccounts(WIRELESS, BAP_WIRELESS);

/**
 * Whether a purchase begins the customer's first wireless account. What a link says of it comes as a text, and mostly
 * not at all: then the login knows.
 */
export const isNewToWireless = (said?: unknown): boolean =>
  String(said ?? ownWirelessAccounts().length === 0) === "true";
