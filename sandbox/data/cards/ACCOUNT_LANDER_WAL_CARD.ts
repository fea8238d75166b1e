/*
 * Sums up the wireless lock over all of the customer's accounts that can be locked, not just the
 * one in focus.
 */
import type { AccountLockData } from "@quarvel/features/account/lander";
import type { Card } from "../../frame/pages";
import { linkClick } from "../services/reports";
import { canBeLocked, lockOf } from "../wireless/lock";

const LOCK_URL = "native://accountLock";

const WORDS = {
  en: {
    title: "Wireless account lock",
    locked: "Locked",
    unlocked: "Unlocked",
    lockedOf: (locked: number, all: number) => `${locked} of ${all} locked`,
  },
  es: {
    title: "Bloqueo de cuenta móvil",
    locked: "Bloqueada",
    unlocked: "Sin bloqueo",
    lockedOf: (locked: number, all: number) => `${locked} de ${all} bloqueadas`,
  },
};

const card: Card = (call): AccountLockData | undefined => {
  // Past this check, the count below includes at least the account in focus, so an empty list
  // can't pass for fully locked.
  if (!canBeLocked(call.account)) return undefined;
  const words = WORDS[call.language];
  const accounts = call.customer.accounts.filter(canBeLocked);
  const locked = accounts.filter((account) => lockOf(call, account).isLocked).length;
  // One unlocked account is enough to make this false: with one of two locked, the text reads "1
  // of 2 locked".
  const isLocked = locked === accounts.length;
  const statusOfOne = isLocked ? words.locked : words.unlocked;
  return {
    title: words.title,
    isLocked,
    statusText: accounts.length > 1 ? words.lockedOf(locked, accounts.length) : statusOfOne,
    accountNumber: call.account.ban,
    url: LOCK_URL,
    analytics: { linkClick: linkClick(WORDS.en.title, LOCK_URL) },
  };
};

export default card;
