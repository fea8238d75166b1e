/*
 * Runs the finder as a whole in a browser and checks what a customer meets: the search, the list,
 * the markers, a store's details and the store that is kept. Tests open the screen through
 * `openFinder` and reach its controls by role and name, with helpers that tell a store's row from
 * its marker. Where order matters, a request is held and released later, to show that a late
 * answer leaves newer state alone.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { storage } from "@quarvel/core/storage";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { open } from "@quarvel/platform/links";
import {
  austin,
  type Bench,
  holdRequests,
  renderScreen,
  type Situation,
  standAt,
} from "@quarvel/testing/screens";
import { expect, it, vi } from "vitest";
import { userEvent } from "vitest/browser";

// With `spy` the real functions still run while their calls are recorded, until a test puts
// something else in their place.
vi.mock("@quarvel/platform/links", { spy: true });

const STORES = "/shop-makeover-find-stores/";

/**
 * The position is set before the screen is drawn, so its first search already finds it; undefined
 * stands for a phone that gives none.
 */
async function openFinder(place: typeof austin | undefined, situation?: Situation) {
  standAt(place);
  return renderScreen("ShopMakeoverFindStore", situation);
}

const button = (app: Bench, name: string | RegExp) => app.getByRole("button", { name }).last();
/** A store's row also says when it is open; its marker has the name alone. */
const row = (app: Bench, name: string) => button(app, new RegExp(`${name}.+(Open|Clos)`));
/**
 * `exact` leaves out the row, whose name goes on with status and distance.
 */
const marker = (app: Bench, name: string) => app.getByRole("button", { name, exact: true }).first();
/**
 * This reads the page at once without waiting, so the first look at it has to be polled.
 */
const rows = (app: Bench) =>
  app
    .getByRole("button", { name: / mi$/ })
    .elements()
    .map((each) => each.textContent);

it("the nearest store comes first, and one is kept: its marker and row carry the heart, also next time", async () => {
  const app = await openFinder(austin);
  await expect.poll(() => rows(app)[0]).toMatch(/^Main Street.*0\.4 mi$/);
  // "0.4 mi" at the end of a row gives 0.4. A row without a number would give NaN.
  const miles = rows(app).map((words) => Number.parseFloat(/(\d+\.?\d*) mi$/.exec(words)?.[1] ?? ""));
  expect(miles).toEqual(miles.toSorted((a, b) => a - b));

  await row(app, "Market Street").click();
  await button(app, "Set as my store").click();
  await expect.element(button(app, "My store")).toBeVisible();
  await button(app, "Close store details").click();
  await expect.element(row(app, "Market Street.*My store")).toBeVisible();
  expect(marker(app, "Market Street").element().querySelector('[data-testid*="heart"]')).not.toBeNull();

  // The screen is left and opened again, so the heart has to outlast it.
  rootNavigation.goBack();
  rootNavigation.navigate("ShopMakeoverFindStore");
  await expect.element(row(app, "Market Street.*My store")).toBeVisible();
  await row(app, "Market Street").click();
  await button(app, "My store").click();
  await expect.element(button(app, "Set as my store")).toBeVisible();
  // Giving the store up removes the entry itself.
  expect(await storage.get("PREFERRED_STORE")).toBeUndefined();
});

it("a store that was given up stays so, though its newest record arrives later", async () => {
  const app = await openFinder(austin);
  await row(app, "Main Street").click();
  await button(app, "Set as my store").click();
  await expect.element(button(app, "My store")).toBeVisible();

  rootNavigation.goBack();
  // Held before the screen opens again, so that its request for this postal code stays unanswered
  // while the store is given up.
  const release = holdRequests("postalCode=78704");
  rootNavigation.navigate("ShopMakeoverFindStore");
  await row(app, "Main Street").click();
  await button(app, "My store").click();
  await expect.element(button(app, "Set as my store")).toBeVisible();
  release();
  await expect.poll(async () => (await app.journal(STORES)).at(-1)?.query.postalCode).toBe("78704");
  // The journal tells only that the request was answered. One more frame lets a wrong change show
  // itself before the last check.
  await new Promise(requestAnimationFrame);
  await expect.element(button(app, "Set as my store")).toBeVisible();
});

it("a city is found by its first letters, and a slower answer to an earlier search changes nothing", async () => {
  const reports = vi.spyOn(AnalyticsManager, "sendRNFormResponse");
  const app = await openFinder(undefined);
  await expect.element(app.getByText("Where should we look?")).toBeVisible();
  // The search for 74105 is sent first and answered last, after Dallas was chosen and shown.
  const release = holdRequests("postalCode=74105");
  const field = app.getByRole("textbox", { name: "City or ZIP code" });
  await field.fill("74105");
  await userEvent.keyboard("{Enter}");
  await field.fill("dal");
  await button(app, "Dallas, TX").click();
  await row(app, "Market Street").click();
  await expect.element(app.getByText("240 Market Street, Dallas, TX 75201")).toBeVisible();
  await button(app, "Close store details").click();
  release();
  await expect.poll(async () => (await app.journal(STORES)).at(-1)?.query.postalCode).toBe("74105");
  await expect.element(field).toHaveValue("Dallas, TX");
  // Opened a second time after the late answer: the Dallas address shows that the list was not
  // replaced.
  await row(app, "Market Street").click();
  await expect.element(app.getByText("240 Market Street, Dallas, TX 75201")).toBeVisible();
  // Looks for one report among several, since the search by ZIP code may have sent its own.
  expect(reports.mock.calls.map(([report]) => report?.optionalData)).toContainEqual({
    searchMethod: "City~State",
  });
});

it.each([
  { typed: "Atlantis", says: "We don't know this city" },
  { typed: "79852", says: "No stores here yet" },
])("“$typed” is answered with “$says”", async ({ typed, says }) => {
  const app = await openFinder(undefined);
  await app.getByRole("textbox").fill(typed);
  await expect.element(app.getByText(says)).toBeVisible();
});

it("a search that fails can be tried again", async () => {
  const app = await openFinder(austin, { faults: [{ route: `*${STORES}*`, status: 400 }] });
  await expect.element(app.getByText("The stores didn't load")).toBeVisible();
  // Called without faults, so that the second try gets its stores.
  await app.haveFaults();
  await button(app, "Try again").click();
  await expect.element(row(app, "Main Street")).toBeVisible();
});

it("a position that is too slow is read once, however often one presses, and leads to the field", async () => {
  const app = await openFinder(undefined);
  await expect.element(app.getByText("Where should we look?")).toBeVisible();
  standAt(austin);
  // Keeps the reading open until both presses are made; code 3 is the standard's timeout.
  const isOver = Promise.withResolvers<void>();
  const reading = vi.fn((_: unknown, fail: (error: object) => void) => {
    void isOver.promise.then(() => fail({ code: 3, message: "Timeout" }));
  });
  // Replaced only after the screen has opened, so the count covers the two presses alone.
  Object.assign(navigator.geolocation, { getCurrentPosition: reading });
  const locate = button(app, "Show stores near me");
  await locate.click();
  await locate.click();
  isOver.resolve();
  await expect.element(app.getByText("Search by city or ZIP code instead.")).toBeVisible();
  expect(reading).toHaveBeenCalledOnce();
});

// The ZIP code has no `city`: its five digits start the search without Enter or a suggestion.
it.each([{ typed: "dal", city: "Dallas, TX" }, { typed: "78704" }])(
  "the sheet is high while “$typed” is typed, and shows the map again with what was found",
  async ({ typed, city }) => {
    const app = await openFinder(undefined);
    const field = app.getByRole("textbox");
    // The field's top as a share of the window: below 0.4 the sheet is high, above 0.6 it has made
    // room for the map.
    const top = () => field.element().getBoundingClientRect().top / innerHeight;
    await field.click();
    await expect.poll(top).toBeLessThan(0.4);
    await field.fill(typed);
    if (city) await button(app, city).click();
    await expect.poll(top).toBeGreaterThan(0.6);
    await expect.element(row(app, "Market Street")).toBeVisible();
  },
);

it("a marker opens its store, from where the map and the phone are reached", async () => {
  // Keeps the real `open` from leaving the page for a map or a phone call.
  vi.mocked(open).mockResolvedValue();
  const app = await openFinder(austin);
  await marker(app, "Station Avenue").click();
  await button(app, /Austin, TX 78704/).click();
  await button(app, /555-1002/).click();
  await expect
    .poll(() => vi.mocked(open).mock.calls.map(([url]) => url))
    .toEqual([expect.stringMatching(/query=30\.\d+%?.*-97\.\d+$/), "tel:5125551002"]);
});

it("the keyboard comes back from a store to the row that led there", async () => {
  const app = await openFinder(austin);
  const pressByKeyboard = async (control: ReturnType<typeof button>) => {
    await expect.element(control).toBeVisible();
    // Focus is set directly and Enter pressed, as a click would not test the way of the keyboard.
    (control.element() as HTMLElement).focus();
    await userEvent.keyboard("{Enter}");
  };
  await pressByKeyboard(row(app, "Station Avenue"));
  await pressByKeyboard(button(app, "Close store details"));
  await expect.element(row(app, "Station Avenue")).toHaveFocus();
});

it("a store that the data knows little of shows what there is", async () => {
  const app = await openFinder(austin);
  // It has no phone; the next one no hours.
  await row(app, "Riverside").click();
  await expect.element(button(app, /18 River Walk/)).toBeVisible();
  // Does not wait, so it comes after the address is visible; on an empty page it would pass for
  // nothing.
  expect(app.getByText("Call").elements()).toEqual([]);
  await button(app, "Close store details").click();
  // `row` looks for "Open" or "Clos", which a store without hours lacks, so this one is found by
  // its distance.
  await button(app, /^Hillcrest.* mi$/).click();
  await expect.element(app.getByText("2205 Hillcrest Avenue, Austin", { exact: true })).toBeVisible();
});
