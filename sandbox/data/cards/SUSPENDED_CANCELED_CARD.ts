/*
 * Tells a customer whose accounts are all suspended or cancelled that service is off, with one
 * line of text per account. A single account in another state withholds the card.
 */
import type { SuspendedCanceledLabels } from "@quarvel/features/account-overview/state";
import { speaking } from "../../frame/language";
import type { Call } from "../../frame/routes";

/** For a customer with no account left in service. */
export default function card(call: Call): { labels: SuspendedCanceledLabels } | undefined {
  const say = speaking(call);
  const { accounts } = call.customer;
  // `every` is true for an empty list, so a customer without accounts passes too and gets an empty
  // `accounts` text.
  if (!accounts.every(({ status }) => status === "suspended" || status === "cancelled")) return undefined;
  const lines = accounts.map(({ ban, status }) =>
    status === "suspended"
      ? say(`Account ${ban} is suspended.`, `La cuenta ${ban} está suspendida.`)
      : say(`Account ${ban} is canceled.`, `La cuenta ${ban} está cancelada.`),
  );
  return {
    labels: {
      title: say("Your service is not active", "Tu servicio no está activo"),
      text: say("We'd love to have you back", "Nos encantaría tenerte de vuelta"),
      accounts: lines.join("\n"),
    },
  };
}
