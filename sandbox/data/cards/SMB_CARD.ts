import type { InterstitialCardProps } from "@quarvel/features/account-overview/service-cards";
import type { Call } from "../../frame/routes";
import { speaking } from "../overview/wording";

export default function card(call: Call): InterstitialCardProps | undefined {
  if (!call.customer.accounts.some(({ type }) => type === "business")) return undefined;
  const say = speaking(call);
  return {
    title: say("Your business services", "Los servicios de tu negocio"),
    actionText: say("Manage my business account", "Administrar mi cuenta de negocio"),
    destUrl: "/acctmgmt/business",
  };
}
