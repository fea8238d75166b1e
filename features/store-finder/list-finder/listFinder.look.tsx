/*
 * Builds the screens of the legacy store finder that are to be looked at, each in a given state.
 * They share one way in: set the position, fix the clock, render, and then press on to the state
 * wanted.
 */
import { austin, renderScreen, type Scenes, standAt } from "@quarvel/testing/screens";

/**
 * In Austin, still on winter time that day, this is 12:00 on a Wednesday.
 */
const NOON = "2027-03-10T18:00:00Z";

async function open(place: typeof austin | undefined) {
  standAt(place);
  return renderScreen("ShopMakeoverFindStore", {
    flagSet: "legacy",
    prepare: (world) => world.control("clock", { to: NOON }),
  });
}

async function openStore() {
  const app = await open(austin);
  await app.getByRole("button", { name: /Market Street/ }).click();
  return app;
}

export default {
  async nearby() {
    const app = await openStore();
    await app.getByRole("button", { name: "Set as my store" }).click();
    await app.getByRole("button", { name: /back/i }).click();
    return app;
  },
  start: () => open(undefined),
  store: openStore,
  async hours() {
    const app = await openStore();
    await app.getByRole("button", { name: /Store hours/ }).click();
    return app;
  },
  async photo() {
    const app = await openStore();
    await app.getByRole("button", { name: "Enlarge the picture of the store" }).click();
    return app;
  },
} satisfies Scenes;
