/*
 * Tests the legacy store finder through its buttons and words, as rendered by the screen bench.
 * openFinder sets the position before it renders, so the screen starts out with it. Going back is
 * done through the app's root navigation, since the store details here are a page of the app. Most
 * checks wait for an element first and count or compare afterwards, because counting does not
 * wait.
 */
import { featureFlagsManager } from "@quarvel/core/flags";
import { storage } from "@quarvel/core/storage";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { openAppSettings } from "@quarvel/platform/links";
import { austin, type Bench, renderScreen, type Situation, standAt } from "@quarvel/testing/screens";
import { expect, it, vi } from "vitest";

// The spy keeps the module's own functions and records their calls, until a test puts an answer in
// their place.
vi.mock("@quarvel/platform/links", { spy: true });

async function openFinder(place: typeof austin | undefined, situation?: Situation) {
  standAt(place);
  return renderScreen("ShopMakeoverFindStore", { flagSet: "legacy", ...situation });
}

const button = (app: Bench, name: string | RegExp) => app.getByRole("button", { name });

it("the store chosen on the map stands on top, and its details take it back", async () => {
  const app = await openFinder(austin);
  await button(app, /^Mill Road/).click();
  await button(app, "Set as my store").click();
  await expect.element(button(app, "My store")).toBeVisible();
  rootNavigation.goBack();
  await expect.element(button(app, /^Mill Road/).first()).toBeVisible();
  // Once as my store on top and once in the list below, hence two buttons with one name.
  expect(button(app, /^Mill Road/).elements()).toHaveLength(2);
  expect(await storage.get("PREFERRED_STORE")).toMatchObject({ storeName: "Mill Road" });
  await expect.element(button(app, /^Mill Road.* mi$/).first()).toBeVisible();

  // Nobody knows how far it is from there, where another store has the same name.
  await app.getByPlaceholder("City or ZIP code").fill("75201");
  // The lookbehind wants a name that does not end in " mi": the new results have come, and they
  // show no distance.
  await expect.element(button(app, /^Main Street.*(?<! mi)$/)).toBeVisible();
  expect(button(app, /^Mill Road/).elements()).toHaveLength(2);
  expect(button(app, /^Mill Road.* mi$/).elements()).toEqual([]);

  await button(app, /^Mill Road/)
    .first()
    .click();
  await button(app, "My store").click();
  await expect.element(button(app, "Set as my store")).toBeVisible();
  rootNavigation.goBack();
  // Given up as my store, it remains once, in the list. The count is polled because the list may
  // still be changing after the way back.
  await expect.poll(() => button(app, /^Mill Road/).elements().length).toBe(1);
});

it("whoever gets no words from the carrier can still call a store and find the way", async () => {
  // The answer for the cards comes without these two sets of labels, so the names looked for below
  // have to come from elsewhere than that answer.
  const faults = [{ route: "GET */cards*", without: ["storeDetailsLabels", "searchStoresInputLabels"] }];
  const app = await openFinder(austin, { faults });
  await expect.element(button(app, "Use my location")).toBeVisible();
  await button(app, /^Market Street/).click();
  for (const name of ["Map", "Call", "Set as my store", /^Store hours/])
    await expect.element(button(app, name).first()).toBeVisible();
});

it("whoever can't be found is told to search instead", async () => {
  const app = await openFinder(undefined);
  await button(app, "Use my location").click();
  await expect.element(app.getByText("Search by city or ZIP code instead.")).toBeVisible();
});

it("a store's hours unfold with today's in bold, and its photo fills the screen", async () => {
  // This is a Sunday, 13:00 in Austin, so Sunday is the day that should stand out below.
  vi.setSystemTime("2027-03-14T18:00:00Z");
  const app = await openFinder(austin);
  await button(app, /^Market Street/).click();
  await button(app, /^Store hours/).click();
  // The weight is read from the font family, so two days count as equally bold when their families
  // are the same.
  const weightOf = (day: string) =>
    getComputedStyle(app.getByText(day, { exact: true }).element()).fontFamily;
  await expect.element(app.getByText("Sunday", { exact: true })).toBeVisible();
  expect(weightOf("Sunday")).not.toBe(weightOf("Monday"));
  // Saturday and Monday look alike, which shows that it is Sunday that differs and not Monday.
  expect(weightOf("Saturday")).toBe(weightOf("Monday"));

  await button(app, "Enlarge the picture of the store").click();
  await button(app, "Close the picture").click();
  await expect.element(button(app, "Close the picture")).not.toBeInTheDocument();
});

it("a store without hours, photo or phone has no empty rows for them", async () => {
  const app = await openFinder(austin);
  // Each of these stores lacks one thing, and the button named beside it must not be there.
  for (const { store, missing } of [
    { store: /^Hillcrest/, missing: "Store hours" },
    { store: /^Riverside/, missing: "Call" },
    { store: /^Mill Road/, missing: "Enlarge the picture of the store" },
  ]) {
    await button(app, store).click();
    await expect.element(button(app, "Map it")).toBeVisible();
    // This is checked after "Map it" has appeared: before the details are open, the count would be
    // zero for any store.
    expect(button(app, new RegExp(missing)).elements()).toEqual([]);
    rootNavigation.goBack();
    // Waits until the details have gone, so that the next round neither presses a row too early
    // nor takes the old "Map it" for the new one.
    await expect.element(button(app, "Map it")).not.toBeInTheDocument();
  }
});

it.each([
  { onDemand: true, settings: 0 },
  { onDemand: false, settings: 1 },
])("a blocked position opens the settings by itself only when asked early: $onDemand", async (row) => {
  vi.mocked(openAppSettings).mockResolvedValue();
  const flags = { SVC_ASK_LOCATION_PERMISSION_ON_DEMAND: row.onDemand };
  const app = await openFinder(undefined, { flags });
  // Makes sure that the flag has reached the app, as otherwise both rows could run with the same
  // value.
  expect(featureFlagsManager.getFeatureFlag("SVC_ASK_LOCATION_PERMISSION_ON_DEMAND")).toBe(row.onDemand);
  // Forgets calls made while the screen opened, so that those after the press are counted. The
  // resolved answer set above stays.
  vi.mocked(openAppSettings).mockClear();
  await button(app, "Use my location").click();
  await expect.poll(() => vi.mocked(openAppSettings).mock.calls.length).toBe(row.settings);
  await expect.element(app.getByText("Where should we look?")).toBeVisible();
});
