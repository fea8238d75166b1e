/*
 * Sets up the scenes in which the card and the map are looked at, each a function that renders a
 * bench and may press its way further. The map scenes start from three lines that share already,
 * the offer from a customer without that preparation.
 */
import { type Bench, renderCard, renderScreen, type Scenes, type Situation } from "@quarvel/testing/screens";

const CARD = "ACTIVITY_FAMILY_LOCATION_CARD";

const sharing: Situation = {
  customer: "jane",
  prepare: (world) => world.control("location-sharing", { ctns: ["5550100142", "5550100143", "5550100144"] }),
};

/**
 * Nothing is rendered until the returned function runs. The presses go one by one, since a button
 * may appear only after the press before it.
 */
const pressing =
  (render: () => Promise<Bench>, ...names: (string | RegExp)[]) =>
  async () => {
    const app = await render();
    for (const name of names) await app.getByRole("button", { name }).last().click();
    return app;
  };

const offer = () => renderCard(CARD, { customer: "jane" });
const map = () => renderScreen("ActivityLocationExpanded", sharing);

export default {
  offer,
  introduction: pressing(offer, "Enable location sharing"),
  choosing: pressing(offer, "Enable location sharing", "Get started"),
  card: () => renderCard(CARD, sharing),
  map,
  details: pressing(map, /^Theo/),
  settings: pressing(map, "Location settings"),
  async unsaved() {
    const app = await pressing(map, "Location settings")();
    // Makes a change first; without one, Close would leave at once and no popup would show.
    await app.getByRole("switch").first().click();
    await app.getByRole("button", { name: "Close" }).click();
    return app;
  },
  empty: () => renderScreen("ActivityEmptyLocation", { customer: "ravi" }),
} satisfies Scenes;
