/*
 * Writes the HTML notices for the SIM page, one paragraph for each locked account of the customer,
 * in the language of the call.
 */
import { speaking } from "../../frame/language";
import { escapeHtml } from "../../frame/page";
import type { GuestCall } from "../../frame/routes";
import { lockOf } from "../wireless/lock";

const SIM_PATH = "/acctmgmt/wireless/sim";

/** On the page about SIMs: for which accounts none can be changed now, and why. */
export function lockNoticeOn({ customer, ...call }: GuestCall, path: string): string {
  if (path !== SIM_PATH || !customer) return "";
  // `GuestCall` may come without a customer, so the one checked above is put back into the call
  // for `lockOf`.
  const locked = customer.accounts.filter((account) => lockOf({ ...call, customer }, account).isLocked);
  const say = speaking(call);
  const notices = locked.map(({ ban }) =>
    say(
      `Account lock is on for account ${ban}. Turn it off to change a SIM, then on again.`,
      `El bloqueo de la cuenta ${ban} está activado. Desactívalo para cambiar una SIM y luego vuelve a activarlo.`,
    ),
  );
  // Escaping comes after the number is filled in, so it covers the whole sentence. With no locked
  // account this gives an empty string, as for other pages.
  return notices.map((notice) => `<p role="status"><b>${escapeHtml(notice)}</b></p>`).join("");
}
