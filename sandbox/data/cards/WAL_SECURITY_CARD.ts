/*
 * Links to the account lock screen with the current lock state as subtitle. It is left out when
 * the customer has no locks to count.
 */
import { speaking } from "../../frame/language";
import type { Card } from "../../frame/pages";
import { reportsOf } from "../home/cardLink";
import { lockState, locksOf } from "../protection/view";

const LOCK_URL = "native://accountLock";

const card: Card = (call) => {
  if (locksOf(call).total === 0) return undefined;
  return {
    title: speaking(call)("Wireless account lock", "Bloqueo de cuenta móvil"),
    subtitle: lockState(call),
    destLink: LOCK_URL,
    analytics: reportsOf("Account Lock Card", "Wireless account lock", LOCK_URL),
  };
};

export default card;
