/*
 * Lists the add-ons of the line that the hub view selects, with a link to more of them. The text
 * for an empty list is sent along even when there are items.
 */
import type { AddonsData } from "@quarvel/features/wireless/hub";
import type { Call } from "../../frame/routes";
import { viewOf } from "../device-hub/view";
import { clickOf } from "../overview/wording";

/**
 * Maps the icon names of the line data to those of the card; an add-on with a new icon needs an
 * entry here.
 */
const ICONS = { CALL_BLOCKER: "CallBlocker", LUGGAGE: "Luggage", CLOUD_UPLOAD: "CloudUpload" } as const;

export default function card(call: Call): AddonsData {
  const { line, say, link } = viewOf(call);
  // Prices are kept in cents and sent in dollars, so 999 becomes 9.99. Clicks are reported under
  // the English name.
  return {
    title: say("Add-ons", "Complementos"),
    items: line.addOns.map(({ name, description, monthlyCents, icon, path }) => ({
      icon: ICONS[icon],
      primaryText: name[call.language],
      secondaryText: description[call.language],
      amount: monthlyCents / 100,
      unitOfMeasure: "MRC",
      link: { url: path, adb_reporting: clickOf(name.en, path) },
    })),
    emptyText: say("This line has no add-ons yet.", "Esta línea aún no tiene complementos."),
    exploreMore: link("Explore more add-ons", "Explorar más complementos", "/buy/add-ons"),
  };
}
