/*
 * Lists the add-ons of the line shown on the dashboard, with prices and links, and ends with a
 * link to explore more.
 */
import type { AddonsData } from "@quarvel/features/wireless/dashboard";
import type { Card } from "../../frame/pages";
import { shownLine } from "../wireless-dashboard/linePage";
import { words } from "../wireless-dashboard/words";

/**
 * The link name goes into both the report and its product string. Callers pass the English name,
 * so reports don't split by language. `[[templateIndex]]` is sent as it stands, not filled in
 * here.
 */
const link = (linkName: string, url: string) => ({
  url,
  requiresAuth: true,
  adb_reporting: {
    linkName,
    linkDestinationUrl: url,
    "&&products": `;impression;;;event353=1;eVar243=~[[templateIndex]]~~~1~Tamrel~${linkName}~Add-ons~~`,
    "&&events": "event353",
  },
});

const card: Card = (call) => {
  const say = words[call.language];
  // Prices are kept in cents and sent in dollars, so 1499 becomes 14.99.
  return {
    addons: shownLine(call).addOns.map(({ name, description, icon, monthlyCents, path }) => ({
      name: name[call.language],
      description: description[call.language],
      icon,
      price: monthlyCents / 100,
      unitOfMeasure: "Month",
      link: link(name.en, path),
    })),
    labels: say.addOns,
    exploreMore: { title: say.exploreAddOns, ...link(words.en.exploreAddOns, "/buy/add-ons") },
  } satisfies AddonsData;
};

export default card;
