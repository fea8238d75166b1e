/*
 * Points customers with internet at home to Domivo, where the threats their Wi-Fi turned away can
 * be seen.
 */
import type { ActionCardData } from "@quarvel/features/security/device-details";
import { speaking } from "../../frame/language";
import type { Card } from "../../frame/pages";
import { reportsOf } from "../home/cardLink";
import { standInForApp } from "../protection/links";
import { actionOf } from "../protection/view";

/** For those who have a home network. */
const card: Card = (call): ActionCardData | undefined => {
  // One account with internet is enough, and it need not be the current one. No accounts at all
  // also means no card.
  if (!call.customer.accounts.some(({ internet }) => internet)) return undefined;
  const say = speaking(call);
  return {
    title: say("At home, Domivo keeps watch", "En casa vigila Domivo"),
    subtitle: say(
      "See which threats your Wi-Fi has turned away.",
      "Mira qué amenazas ha rechazado tu Wi-Fi.",
    ),
    action: actionOf("MANAGE", say("Open Domivo", "Abrir Domivo"), standInForApp(call, "domivo")),
    analytics: { impressionClick: reportsOf("Domivo Card", "Open Domivo", "domivo://home").linkClick },
  };
};

export default card;
