/*
 * Leads to the management of a business account. One account of type "business" among several is
 * enough; without one the card is undefined.
 */
import type { InterstitialCardProps } from "@quarvel/features/account-overview/service-cards";
import { speaking } from "../../frame/language";
import type { Call } from "../../frame/routes";

export default function card(call: Call): InterstitialCardProps | undefined {
  if (!call.customer.accounts.some(({ type }) => type === "business")) return undefined;
  const say = speaking(call);
  return {
    title: say("Your business services", "Los servicios de tu negocio"),
    actionText: say("Manage my business account", "Administrar mi cuenta de negocio"),
    destUrl: "/acctmgmt/business",
  };
}
