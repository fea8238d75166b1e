/*
 * Supplies the page on which a customer picks the line to upgrade. The customer's postpaid lines
 * are turned into list entries by upgradeLineOf, which works out standing and lock for each.
 * Around them go the page's texts and the click and display reports. Nothing is filtered by
 * standing here, so lines that can't upgrade yet are listed too, with their status.
 */
import type { DeviceSelectionData } from "@quarvel/features/upgrade/state";
import { speaking } from "../../frame/language";
import type { Call } from "../../frame/routes";
import { postpaidLinesOf } from "../services/lines";
import { upgradeLineOf } from "./eligibility";

/**
 * Goes out only as the destination in the report about the add-a-line link.
 */
const PAGE = "/myquarvelapp/virtual/buy/wireless/upgrade-eligibility";

/** The customer's lines with what each may do, and the words of the page that lists them. */
export function deviceSelection(call: Call): DeviceSelectionData {
  const say = speaking(call);
  // The texts follow the call's language, while the names in analytics stay in English, so reports
  // group the same way whatever the customer reads. The toast's two reports share their component
  // names and differ in the link fields that a click adds.
  return {
    items: postpaidLinesOf(call).map((line) => upgradeLineOf(call, line)),
    texts: {
      title: say("Choose a line", "Elige una línea"),
      iconicTitle: say("Which phone do you want to replace?", "¿Qué teléfono quieres cambiar?"),
      subtitle: say("Your number and your plan stay the same.", "Tu número y tu plan siguen igual."),
      next: say("Continue", "Continuar"),
      addALineButtonText: say("Add a new line instead", "Mejor agregar una línea"),
      upgradeReadyText: say("Upgrade ready", "Listo para renovar"),
      tradeInReadyText: say("Ready with a trade-in", "Listo con un canje"),
      walToastLabels: {
        title: say("Account lock is on", "El bloqueo de cuenta está activado"),
        text: say(
          "Turn it off to upgrade, then on again.",
          "Desactívalo para cambiar de equipo y luego vuelve a activarlo.",
        ),
        cta: say("Unlock", "Desbloquear"),
      },
      lockedItemAccessibilitySuffixText: say("Account lock is on", "El bloqueo de cuenta está activado"),
    },
    analytics: {
      walToastAnalytics: {
        showToastAnalytics: {
          slotOrder: 1,
          componentOrder: 1,
          componentName: "Locked line toast",
          contentSystem: "Static",
          contentFriendlyName: "Upgrade locked line",
        },
        buttonClickAnalytics: {
          slotOrder: 1,
          componentOrder: 1,
          componentName: "Locked line toast",
          contentSystem: "Static",
          contentFriendlyName: "Upgrade locked line",
          linkName: "Unlock",
          linkPosition: "Body",
          linkDestinationUrl: "/myquarvelapp/virtual/wireless/account-lock",
        },
      },
      aalButtonLinkClick: { linkName: "Add a new line", linkPosition: "Body", linkDestinationUrl: PAGE },
    },
    aalSaleEventConfig: {},
  };
}
