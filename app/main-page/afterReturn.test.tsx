/*
 * Counts the page requests the main page makes after a return to the app. The three tabs are
 * opened once beforehand, so that their first loading is not counted. askedFor yields the names
 * logged since its last call, so each call belongs to the step just before it.
 */
import { comeBackAfter, renderScreen, untilQuiet } from "@quarvel/testing/screens";
import { expect, it } from "vitest";

/**
 * The name stands twice because two requests are expected, and the comparison keeps duplicates.
 */
const HOME = ["zidarudu-home-skeleton", "zidarudu-home-skeleton"];
const CONTROLS = [
  "ACTIVITY_DATA_USAGE_CARD",
  "ACTIVITY_DEVICE_GROUPS_CARD",
  "ACTIVITY_FAMILY_LOCATION_CARD",
  "ACTIVITY_QUICK_LINKS_CARD",
  "activity-lander-skeleton",
];

it("a return asks for the page in front, and for each other one when it is seen, once", async () => {
  const app = await renderScreen("MainPage", { customer: "jane" });
  let known = 0;
  async function askedFor() {
    await untilQuiet();
    const pages = (await app.journal()).filter(({ path }) => /\/(pages|feed)\//.test(path));
    // With 5 matches seen earlier and 7 now, the slice keeps the last 2.
    const names = pages.slice(known).map(({ query }) => query.pageName ?? query.cardNames);
    known = pages.length;
    return names.sort();
  }
  const see = (tab: string) => app.getByRole("tab", { name: tab }).click();

  for (const tab of ["Services", "Controls", "Home"]) {
    await see(tab);
    await askedFor();
  }
  comeBackAfter(20);
  expect(await askedFor()).toEqual(HOME);
  await see("Services");
  expect(await askedFor()).toEqual(["services-lander-skeleton"]);
  await see("Controls");
  expect(await askedFor()).toEqual(CONTROLS);
  await see("Home");
  await see("Services");
  expect(await askedFor()).toEqual([]);
});
