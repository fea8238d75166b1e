import type { CardAction } from "@quarvel/features/security/names";
import { speaking } from "../../frame/language";
import type { Call } from "../../frame/routes";
import type { World } from "../../frame/world";
import type { WirelessLine } from "../wireless/lines";
import { hasLock, lockOf } from "../wireless/lock";
import { blocksCalls, isProtected, phonesOf, protectionOf } from "./protection";

/** The phone that a card is about, in the words of whoever asks. Without a choice it is the customer's first. */
export function phoneViewOf(call: Call) {
  const phones = phonesOf(call);
  const line = phones.find(({ ctn }) => ctn === call.line?.ctn) ?? phones[0];
  return line && { line, phones, protection: protectionOf(call, line), say: speaking(call) };
}

export const actionOf = (type: CardAction, text: string, handoffUrl?: string) => ({
  type,
  text,
  data: { handoffUrl },
});

/** How a phone stands, the most pressing first. */
export type Standing = "notEnrolled" | "callsRing" | "unprotected" | "advancedOff" | "fine";

export function standingOf(world: World, line: WirelessLine): Standing {
  const protection = protectionOf(world, line);
  if (!protection.isEnrolled) return "notEnrolled";
  if (!blocksCalls(protection)) return "callsRing";
  if (protection.status === "PLUS_NOT_ACTIVE") return "advancedOff";
  return isProtected(protection) ? "fine" : "unprotected";
}

export function standingText(call: Call, standing: Standing): string {
  const say = speaking(call);
  const texts: Record<Standing, string> = {
    notEnrolled: say("No call blocking yet", "Aún sin bloqueo de llamadas"),
    callsRing: say("Unwanted calls ring", "Las llamadas no deseadas suenan"),
    unprotected: say("Protection is off", "Protección desactivada"),
    advancedOff: say("Advanced protection is off", "Protección avanzada desactivada"),
    fine: say("Protected", "Protegido"),
  };
  return texts[standing];
}

/** Whether the customer's accounts are locked, with its main words in double braces. */
export function lockState(call: Call): string {
  const { total, locked } = locksOf(call);
  const say = speaking(call);
  if (locked === 0) return say("Your account is {{not locked}}", "Tu cuenta {{no está bloqueada}}");
  if (total === 1) return say("Your account is {{locked}}", "Tu cuenta está {{bloqueada}}");
  return say(`Locked accounts: {{${locked} of ${total}}}`, `Cuentas bloqueadas: {{${locked} de ${total}}}`);
}

/** The accounts that may be locked, and how many of them are. */
export function locksOf(call: Call) {
  const accounts = call.customer.accounts.filter(hasLock);
  return {
    total: accounts.length,
    locked: accounts.filter((account) => lockOf(call, account).isLocked).length,
  };
}
