import { defineAccountShare } from "../../frame/world";
import type { Account } from "../customers";

/** The lock that keeps anybody from moving an account's numbers or buying on it. */
export const lockOf = defineAccountShare(() => ({ isLocked: false }));

/** Postpaid wireless accounts in any standing: a holder who proves who they are may lock them all the same. */
export const hasLock = ({ type, lines }: Account) => lines.length > 0 && type !== "prepaid";

/** Those in good standing need no such proof. */
export const canBeLocked = (account: Account) => hasLock(account) && account.status === "active";
