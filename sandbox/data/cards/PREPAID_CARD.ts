/*
 * Sends prepaid customers to the page where that account is managed.
 */
import type { InterstitialCardProps } from "@quarvel/features/account-overview/service-cards";
import { speaking } from "../../frame/language";
import type { Call } from "../../frame/routes";

export default function card(call: Call): InterstitialCardProps | undefined {
  // One prepaid account among several is enough; without one there is no card.
  if (!call.customer.accounts.some(({ type }) => type === "prepaid")) return undefined;
  const say = speaking(call);
  return {
    title: say("Your prepaid plan", "Tu plan prepagado"),
    actionText: say("Manage my prepaid account", "Administrar mi cuenta prepagada"),
    destUrl: "/acctmgmt/prepaid",
  };
}
