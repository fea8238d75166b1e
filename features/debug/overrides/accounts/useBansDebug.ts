/*
 * Keeps the typed BAN and a copy of the effective list for the screen. The overrides live outside
 * React, so after a change the list is read again with listBans.
 */
import { useState } from "react";
import {
  addBanAccount,
  getCurrentBans,
  getEffectiveBansForDebug,
  removeBanAccount,
  replaceAccountsWithOriginal,
} from "./bans";

export interface BanItem {
  ban: string;
  /** One of the customer's own accounts. */
  isOriginal: boolean;
}

/**
 * Also the initial state: React calls it once, at mounting.
 */
function listBans(): BanItem[] {
  const own = getCurrentBans();
  return getEffectiveBansForDebug().map((ban) => ({ ban, isOriginal: own.includes(ban) }));
}

/** Accounts that the back end is asked about beside the customer's own. */
export function useBansDebug() {
  const [banInput, setBanInput] = useState("");
  const [bans, setBans] = useState(listBans);

  // A BAN already listed, own or added, is refused. After a refusal both text and list stay
  // unchanged.
  function addBan() {
    const isListed = bans.some(({ ban }) => ban === banInput.trim());
    if (isListed || !addBanAccount(banInput)) return;
    setBanInput("");
    setBans(listBans());
  }
  function removeBan(ban: string) {
    if (removeBanAccount(ban)) setBans(listBans());
  }
  function resetBans() {
    replaceAccountsWithOriginal();
    setBans(listBans());
  }
  return { banInput, setBanInput, bans, addBan, removeBan, resetBans };
}
