/*
 * Scenes of the coverage map's card and screen. Each one places the phone, renders for the
 * customer "jane" and hands back the result in the state to be shown. The screen's scenes share
 * one opener; two of them then press a marker, and the search scene stops with words typed and a
 * suggestion hovered.
 */
import { austin, renderCard, renderScreen, type Scenes, standAt } from "@quarvel/testing/screens";

function open(place: typeof austin | undefined, hasAdvice = false) {
  standAt(place);
  return renderScreen("NetworkMap", {
    customer: "jane",
    flagSet: "new",
    flags: { SVC_ACCR_FETCH_RECOMMENDATION_NETWORK_MAP: hasAdvice },
    prepare: (world) => world.control("phone", { connection: hasAdvice ? "wifi" : "cellular" }),
  });
}

/**
 * Gives back a function, so nothing is rendered until the scene itself is called.
 */
const pressing = (name: string) => async () => {
  const app = await open(austin);
  await app.getByRole("button", { name }).first().click();
  return app;
};

export default {
  card() {
    standAt(austin);
    return renderCard("NETWORK_MAP_CARD", { customer: "jane", flagSet: "new" });
  },
  map: () => open(austin),
  status: () => open(austin, true),
  tower: pressing("Cell tower that you are connected to"),
  wifi: pressing("Wi-Fi hotspot"),
  refused: () => open(undefined),
  async search() {
    const app = await open(undefined);
    await app.getByRole("button", { name: "Search a new area" }).click();
    await app.getByRole("textbox").fill("mesa");
    await app.getByRole("button", { name: /Tulsa/ }).hover();
    return app;
  },
} satisfies Scenes;
