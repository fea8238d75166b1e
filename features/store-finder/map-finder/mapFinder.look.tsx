/*
 * Names the states of the finder to be looked at, each reached by opening the screen and pressing
 * through it as a customer would. They start either in Austin or without a position.
 */
import { austin, renderScreen, type Scenes, standAt } from "@quarvel/testing/screens";

/**
 * 18:00 UTC is 12:00 in Austin, six hours behind in winter. A fixed clock keeps the opening status
 * the same on each run.
 */
const NOON = "2027-03-10T18:00:00Z";

async function open(place: typeof austin | undefined) {
  standAt(place);
  return renderScreen("ShopMakeoverFindStore", {
    prepare: (world) => world.control("clock", { to: NOON }),
  });
}

async function openStore() {
  const app = await open(austin);
  await app
    .getByRole("button", { name: /Market Street/ })
    .last()
    .click();
  await app.getByRole("button", { name: "Set as my store" }).click();
  return app;
}

export default {
  nearby: () => open(austin),
  start: () => open(undefined),
  store: openStore,
  async raised() {
    const app = await openStore();
    await app.getByRole("button", { name: /Store hours/ }).click();
    await app.getByRole("button", { name: /Make the sheet/ }).click();
    return app;
  },
  async typing() {
    const app = await open(undefined);
    await app.getByRole("textbox").fill("dal");
    // Hovering chooses nothing; it waits until the suggestion is there.
    await app.getByRole("button", { name: "Dallas, TX" }).hover();
    return app;
  },
  async unknown() {
    const app = await open(undefined);
    await app.getByRole("textbox").fill("Atlantis");
    await app.getByText("We don't know this city").hover();
    return app;
  },
  async photo() {
    const app = await openStore();
    await app.getByRole("button", { name: "Enlarge the picture of the store" }).click();
    return app;
  },
} satisfies Scenes;
