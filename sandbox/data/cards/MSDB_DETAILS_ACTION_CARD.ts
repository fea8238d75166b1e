/*
 * Invites the customer to get the Vexlon app for the phone in view. The same store page serves as
 * the button's target and as the destination in the click report.
 */
import type { ActionCardData } from "@quarvel/features/security/device-details";
import type { Card } from "../../frame/pages";
import { reportsOf } from "../home/cardLink";
import { storePageOf } from "../protection/links";
import { actionOf, phoneViewOf } from "../protection/view";

const card: Card = (call): ActionCardData | undefined => {
  // Without a phone in view there is nothing to scan, and no card.
  const view = phoneViewOf(call);
  if (!view) return undefined;
  const { say } = view;
  const url = storePageOf(call, "vexlon");
  return {
    title: say("Scan your phone", "Revisa tu teléfono"),
    subtitle: say(
      "The Vexlon app finds harmful apps, and tells you when a password was stolen.",
      "La app Vexlon encuentra apps dañinas y te avisa si robaron una contraseña.",
    ),
    action: actionOf("DOWNLOAD", say("Get the Vexlon app", "Descargar Vexlon"), url),
    analytics: { impressionClick: reportsOf("Security Action", "Get the Vexlon app", url).linkClick },
  };
};

export default card;
