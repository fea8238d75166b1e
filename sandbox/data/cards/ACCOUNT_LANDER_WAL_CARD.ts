import type { AccountLockData } from "@quarvel/features/account/lander";
import type { Card } from "../../frame/pages";
import { linkClick } from "../services/reports";
import { canBeLocked, lockOf } from "../wireless/lock";

const LOCK_URL = "native://accountLock";

const WORDS = {
  en: { title: "Wireless account lock", locked: "Locked", unlocked: "Unlocked" },
  es: { title: "Bloqueo de cuenta móvil", locked: "Bloqueada", unlocked: "Sin bloqueo" },
};

const card: Card = (call): AccountLockData | undefined => {
  if (!canBeLocked(call.account)) return undefined;
  const words = WORDS[call.language];
  const { isLocked } = lockOf(call, call.account);
  return {
    title: words.title,
    isLocked,
    statusText: isLocked ? words.locked : words.unlocked,
    accountNumber: call.account.ban,
    url: LOCK_URL,
    analytics: { linkClick: linkClick(WORDS.en.title, LOCK_URL) },
  };
};

export default card;
