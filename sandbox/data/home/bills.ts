/*
 * Makes up the primary account's current bill from its status, with due dates relative to now.
 */
import type { Account, Customer } from "../customers";
import { daysFromNow } from "./days";

export interface Bill {
  account: Account;
  amount: number;
  dueDate: Date;
  hasAutopay: boolean;
}

/**
 * Keyed by ban; an account not listed here owes 85.
 */
const AMOUNTS: Record<string, number> = {
  "004417285": 184.37,
  "318845902": 70,
  "771204418": 312.6,
  "902114377": 40,
  "004419930": 97.15,
  "004420076": 128.9,
};

/** The bill of the account that the customer pays for first. */
export function currentBill({ accounts }: Customer): Bill | undefined {
  const account = accounts.find(({ isPrimary }) => isPrimary);
  if (!account || account.status === "new") return undefined;
  // New accounts have returned already, so any status but "active" counts as late: due nine days
  // ago, without autopay.
  const isLate = account.status !== "active";
  return {
    account,
    amount: AMOUNTS[account.ban] ?? 85,
    dueDate: daysFromNow(isLate ? -9 : 12),
    hasAutopay: !isLate && account.type !== "prepaid",
  };
}
