import { defineAccountShare } from "../../frame/world";
import type { Account } from "../customers";

/** The lock that keeps anybody from moving an account's numbers or buying on it. */
export const lockOf = defineAccountShare(() => ({ isLocked: false }));

/** Postpaid wireless accounts in good standing. */
export const canBeLocked = ({ type, status, lines }: Account) =>
  lines.length > 0 && type !== "prepaid" && status === "active";
