import type { InterstitialCardProps } from "@quarvel/features/account-overview/service-cards";
import type { Call } from "../../frame/routes";
import { speaking } from "../overview/wording";

export default function card(call: Call): InterstitialCardProps | undefined {
  if (!call.customer.accounts.some(({ type }) => type === "prepaid")) return undefined;
  const say = speaking(call);
  return {
    title: say("Your prepaid plan", "Tu plan prepagado"),
    actionText: say("Manage my prepaid account", "Administrar mi cuenta prepagada"),
    destUrl: "/acctmgmt/prepaid",
  };
}
