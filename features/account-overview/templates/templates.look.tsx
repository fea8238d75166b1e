/*
 * Sets up scenes that show the cards of this folder among others, each under a name of its own.
 * Most scenes put several cards on one page by answering the page request with a made-up feed; the
 * others render a single card.
 */
import { renderCard, type Scenes, type Situation } from "@quarvel/testing/screens";

/**
 * The situation is spread last, so a scene can replace the customer or the flag set.
 */
const card = (name: string, situation?: Situation) =>
  renderCard(name, { customer: "jane", flagSet: "legacy", ...situation });

/** Several of the classic home's cards, one below the other. */
async function cards(names: string[], situation?: Situation) {
  // One section holds all the cards, in the order of the names.
  const body = { sections: [{ id: "", title: "", cards: names.map((name) => ({ name })) }] };
  // A situation with faults of its own would replace this answer, and the page would lose the
  // listed cards.
  await card("", { faults: [{ route: "GET */feed/page", body }], ...situation });
}

export default {
  images: () =>
    cards([
      "OPEN_CASES_CARD",
      "TRADE_IN_OFFER_CARD",
      "HOME_NETWORK_APP_CARD",
      "HELP_LINKS_CARD",
      "DEBUG_INFORMATION_CARD",
    ]),
  offers: () => cards(["UPGRADE_DEVICES_CARD", "PROMOS_CARD"]),
  // The flag is turned off to get the large form of the security card.
  security: () => cards(["MSDB_CARD", "SMR_FOR_YOU_CARD"], { flags: { SVC_SLIM_SECURITY_CARD: false } }),
  slim: () => cards(["MSDB_CARD", "SLIM_RECENTLY_VIEWED_CARD"]),
  suspended: () => card("SUSPENDED_CANCELED_CARD", { customer: "omar" }),
  async information() {
    const app = await card("EQUIPMENT_RETURN_CARD", { customer: "wes" });
    // The sheet opens only on a tap, so the scene has to press the card first.
    await app.getByRole("button", { name: /Return your gateway/ }).click();
  },
} satisfies Scenes;
