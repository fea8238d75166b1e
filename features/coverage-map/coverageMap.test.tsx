/*
 * Drives the coverage map in a browser, as a lone screen or inside the running app, and checks
 * what the customer sees, which requests go out and what is reported. The shared opener places the
 * phone before it renders and keeps recommendations off unless a test brings its own flags. Tests
 * that need the whole app, a guest or a position that comes late render for themselves.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { loginModule } from "@quarvel/frame/login/module";
import { LoginState } from "@quarvel/frame/login/types";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import {
  austin,
  type Bench,
  holdRequests,
  renderInApp,
  renderScreen,
  type Situation,
  standAt,
  untilQuiet,
} from "@quarvel/testing/screens";
import { afterEach, expect, it, vi } from "vitest";
import { page, userEvent } from "vitest/browser";

/**
 * As soon as there are cards the screen opens its status tray by itself, which would lie over the
 * markers and add a page to the reports under test.
 */
const NO_ADVICE = { SVC_ACCR_FETCH_RECOMMENDATION_NETWORK_MAP: false };

const button = (app: Bench, name: string | RegExp) => app.getByRole("button", { name });
/**
 * Looked up inside the dialog, because the bar over the map has a close control of its own.
 */
const closeTray = (app: Bench) => app.getByRole("dialog").getByRole("button", { name: "Close" }).click();

afterEach(() => {
  // The spies sit on objects that the tests share, window and AnalyticsManager; left in place, one
  // test's mock would still answer in the next.
  vi.restoreAllMocks();
});

function open(place: typeof austin | undefined, situation?: Situation) {
  standAt(place);
  // The situation is spread last and replaces the flags as a whole, without merging. With `flags:
  // {}` the recommendations are no longer switched off; a test that only wants to change another
  // flag has to repeat NO_ADVICE.
  return renderScreen("NetworkMap", { customer: "jane", flagSet: "new", flags: NO_ADVICE, ...situation });
}

/**
 * Leaves the words typed but not sent: the test goes on with a suggestion, the Enter key or the
 * message that appears.
 */
async function search(app: Bench, words: string) {
  await button(app, "Search a new area").click();
  await app.getByRole("textbox").fill(words);
}

it("shows the status tray by itself once for a sign-in, and leaves out what was dismissed", async () => {
  const app = await open(austin, { flags: {} });
  await button(app, "Dismiss Call over Wi-Fi").click();
  await expect.element(app.getByText("Call over Wi-Fi")).not.toBeInTheDocument();
  await closeTray(app);
  await expect.element(app.getByRole("dialog")).not.toBeInTheDocument();

  rootNavigation.push("NetworkMap");
  // The first screen has asked once, so a second entry means that the pushed screen has asked for
  // itself.
  await expect.poll(() => app.journal("/recommendations")).toHaveLength(2);
  // The first screen stays mounted beneath the pushed one and may have the same button, so the
  // last match is the one in front.
  await button(app, "Recommendations").last().click();
  await expect.element(app.getByText("How fast is it here?")).toBeVisible();
  await expect.element(app.getByText("Call over Wi-Fi")).not.toBeInTheDocument();
  await button(app, "Run a speed test").click();
  await expect.element(app.getByText("Test your connection")).toBeVisible();
});

it("opens where the site has its own page of it", async () => {
  standAt(austin);
  const app = await renderInApp(null, { customer: "jane" });
  await app.openLink("/support/coverage-map");
  await expect.element(button(app, "Search a new area")).toBeVisible();
});

it("leaves guests the site's page of it, without a sign-in", async () => {
  const app = await renderInApp(null);
  await app.openLink("/support/coverage-map");
  // The site's page is shown in a frame, and lookups on the outer page don't reach into it.
  const site = page.frameLocator(page.getByTitle("Web page"));
  await expect.element(site.getByRole("heading", { name: "Coverage map" })).toBeVisible();
  expect(loginModule.currentLoginState).toBe(LoginState.LOGGED_OUT);
});

it("keeps the tray that opens by itself for a customer who looks at the map", async () => {
  standAt(austin);
  const app = await renderInApp(null, { customer: "jane", flagSet: "new" });
  // Held before the map opens, so the answer can only come once the customer has gone on to the
  // speed test.
  const release = holdRequests("/recommendations");
  rootNavigation.navigate("NetworkMap");
  await expect.element(button(app, "Search a new area")).toBeVisible();
  rootNavigation.navigate("speedTestStackScreen");
  await expect.element(app.getByText("About this test")).toBeVisible();
  release();
  // That something stays away can't be polled for. The test first lets everything settle, so a
  // tray that wrongly opened would be there by now.
  await untilQuiet();
  expect(app.getByRole("dialog").query()).toBeNull();
  rootNavigation.goBack();
  // Back on the map all conditions hold again, and the tray that was kept opens without a press.
  await expect.element(app.getByText("How fast is it here?")).toBeVisible();
});

it("reports the map before the tray that opens by itself, also on a phone that finds no rest", async () => {
  // The mock never runs its callback, like a phone that is never idle. A page report that waited
  // for idle time would not be sent, and the list below would come out short.
  vi.spyOn(window, "requestIdleCallback").mockReturnValue(0);
  const pages = vi.spyOn(AnalyticsManager, "sendRNPageLoad");
  const app = await open(austin, { flags: {} });
  await expect.element(app.getByText("How fast is it here?")).toBeVisible();
  const [map, tray] = ["coverage/details", "status/modal"].map((path) => expect.stringContaining(path));
  // Compares order and length: the tray before its map fails, and so does a page reported twice.
  expect(pages.mock.calls.map(([page]) => page?.locationUrl)).toEqual([map, tray]);
});

it("opens and reports a Wi-Fi spot's tray at every press, with the way there", async () => {
  // Keeps a real window from opening and records the address that was asked for.
  const opened = vi.spyOn(window, "open").mockReturnValue(null);
  const clicks = vi.spyOn(AnalyticsManager, "sendRNLinkClick");
  const pages = vi.spyOn(AnalyticsManager, "sendRNPageLoad");
  const app = await open(austin);
  await button(app, "Wi-Fi hotspot").first().click();
  await closeTray(app);
  await expect.element(app.getByRole("dialog")).not.toBeInTheDocument();
  await button(app, "Wi-Fi hotspot").first().click();
  await button(app, "Get Directions").click();
  // Until the press has been handled there is no last call, hence the poll. The pattern wants
  // latitude before longitude at the very end, so "query=30.2,-97.7" passes and the reverse order
  // does not.
  await expect.poll(() => opened.mock.lastCall?.[0]).toMatch(/query=30\.\d+,-97\.\d+$/);
  expect(clicks.mock.calls.map(([click]) => click?.linkName)).toEqual([
    "marker_wifi",
    "close_x",
    "marker_wifi",
    "get_directions",
  ]);
  const [map, tray] = ["coverage/details", "publicwifi/modal"].map((path) => expect.stringContaining(path));
  // Closing the tray reports the map again, as it is then back in view. That gives map, tray, map,
  // tray; the press on the directions adds no page.
  expect(pages.mock.calls.map(([page]) => page?.locationUrl)).toEqual([map, tray, map, tray]);
});

// Three kinds of bad answer: a refusal, a body with nothing in it, and a body that is not JSON.
it.each([{ status: 400 }, { body: "" }, { body: "<html>" }])(
  "offers another try when the layers meet %o, and does without the rest",
  async (fault) => {
    // Kept apart from the fault of the layers, so that the layers can recover while these three go
    // on failing.
    const rest = ["*/map-extended-data", "*/recommendations", "*/cell-location"].map((route) => ({
      route,
      ...fault,
    }));
    const app = await open(austin, { flags: {}, faults: [{ route: "*/map-data", ...fault }, ...rest] });
    await expect.element(app.getByText("We can’t load the coverage here")).toBeVisible();
    // From here on only the other three routes fail, so the second try gets its towers.
    await app.haveFaults(...rest);
    await app.getByText("Try again").click();
    await button(app, "Cell tower").first().click();
    await expect.element(app.getByText("Distance")).toBeVisible();
  },
);

it("asks for no Wi-Fi layer while its flag is off", async () => {
  const app = await open(austin, { flags: { ...NO_ADVICE, SVC_NETWORK_MAP_WIFI_LOCATIONS_LAYER: false } });
  // A tower on the map proves that the layers were asked for. Read any earlier, the journal could
  // be short only because nothing had been sent yet.
  await expect.element(button(app, "Cell tower").first()).toBeVisible();
  // Arrays must agree in length here, so a request for a second layer would fail the test.
  expect(await app.journal("/map-data")).toMatchObject([{ query: { layer: "cellTower" } }]);
});

it("comes nearer when half a country is to be searched", async () => {
  // Without a position the map stays at the whole country, which is far taller than what may be
  // searched as it is.
  const app = await open(undefined);
  const map = app.getByRole("application");
  await userEvent.dragAndDrop(map, map, {
    sourcePosition: { x: 300, y: 300 },
    targetPosition: { x: 200, y: 300 },
  });
  await button(app, "Search this area").click();
  const lefts = () =>
    button(app, "Cell tower")
      .elements()
      .map((tower) => tower.getBoundingClientRect().left);
  // Seen from so far away, the towers around one point would lie on top of each other; more than
  // 100 pixels between the outermost two shows that the map came nearer. With no towers yet the
  // difference is -Infinity, so the poll goes on.
  await expect.poll(() => Math.max(...lefts()) - Math.min(...lefts())).toBeGreaterThan(100);
});

it("looks farther before it calls an area empty", async () => {
  const app = await open(undefined);
  await search(app, "1 Main Street, Terlingua");
  // Sends the words as typed, without picking a suggestion.
  await userEvent.keyboard("{Enter}");
  await expect.element(app.getByText("No cell towers here")).toBeVisible();
  const asked = (await app.journal("/map-data")).filter(({ query }) => query.layer === "cellTower");
  // First 2 miles, then 8 because the near answer had no towers. The journal holds the values as
  // text.
  expect(asked.map(({ query }) => query.radiusMiles)).toEqual(["2", "8"]);
});

it.each([
  { when: "nothing matches", words: "nowhere", said: "We couldn't find that location" },
  {
    when: "the words are refused",
    words: "tulsa",
    fault: { status: 400 },
    said: "We couldn't find that location",
  },
  { when: "the suggestions fail", words: "tulsa", fault: { status: 500 }, said: "Hmm… Something went wrong" },
])("says so when $when, and keeps what was typed", async ({ words, fault, said }) => {
  // The first case has no fault, so the suggestions answer as usual and simply find nothing.
  const app = await open(undefined, { faults: fault && [{ route: "POST */auto-complete", ...fault }] });
  await search(app, words);
  await expect.element(app.getByText(said)).toBeVisible();
  await expect.element(app.getByRole("textbox")).toHaveValue(words);
});

it("stays in the search when a suggestion has no coordinates", async () => {
  // A hit that can be listed and pressed, but gives the map no point to go to.
  const faults = [{ route: "POST */auto-complete", body: { hits: [{ address: "1 Lost Road" }] } }];
  const app = await open(undefined, { faults });
  await search(app, "lost");
  await button(app, "1 Lost Road").click();
  await expect.element(app.getByText("We couldn't find that location")).toBeVisible();
  await app.getByRole("textbox").fill("");
  await expect.element(app.getByText("We couldn't find that location")).not.toBeInTheDocument();
  // With the field empty, earlier searches could be listed; the choice that failed must not be
  // among them.
  await expect.element(app.getByText("Recent")).not.toBeInTheDocument();
});

it("goes to the phone's own area once the permission is given", async () => {
  const app = await open(undefined);
  await expect.element(app.getByText("Location is off")).toBeVisible();
  standAt(austin);
  // While the permission is denied the label goes on with the reason after a comma, so only its
  // beginning is matched.
  await button(app, /^Show my position/).click();
  await expect.element(app.getByRole("img", { name: "Your Current Location" })).toBeInViewport();
  await expect.element(app.getByText("Location is off")).not.toBeInTheDocument();
});

it("stays at a searched address when the first position comes late, and searches again", async () => {
  let find = () => {};
  // The position waits for a promise that the test settles through `find`, after the address has
  // been chosen.
  standAt(
    austin,
    new Promise((done) => {
      find = done;
    }),
  );
  const app = await renderScreen("NetworkMap", { customer: "jane", flagSet: "new", flags: NO_ADVICE });
  await search(app, "mesa tul");
  await button(app, /310 Mesa Drive/).click();
  // The window of the search has a "Close" too, until the address is found.
  await app.getByRole("dialog", { name: "Your Search" }).getByRole("button", { name: "Close" }).click();
  find();
  // The customer's own marker proves that the late position did arrive; the next line, that the
  // map did not follow it.
  await expect.element(app.getByRole("img", { name: "Your Current Location" })).toBeInTheDocument();
  await expect.element(app.getByRole("img", { name: "Your Searched Location" })).toBeInViewport();

  await search(app, "canyon");
  await button(app, /9 Canyon Pass/).click();
  await expect.element(app.getByRole("dialog", { name: "Your Search" }).getByText(/Wimberley/)).toBeVisible();
});

it("offers another try after an answer that tells nothing of the area", async () => {
  // The request succeeds, but its answer holds no layer, which has to count as a failure.
  const app = await open(austin, { faults: [{ route: "*/map-data", body: {} }] });
  await expect.element(app.getByText("Try again")).toBeVisible();
  // Called with nothing, it leaves no fault in place for the second try.
  await app.haveFaults();
  await app.getByText("Try again").click();
  await expect.element(app.getByText("Try again")).not.toBeInTheDocument();
});

it("draws what it can of a layer with gaps, and calls no spot paid or untrusted on a guess", async () => {
  const spot = {
    itemType: "Marker",
    type: "wifi",
    geometry: [{ coordinate: austin, image: "wifi" }],
    properties: null,
  };
  // With the Wi-Fi layer on, both layers would get this same answer, and the lookup below would
  // find two buttons. The answer has a null item, no metadata and a spot without properties, and
  // the spot must still be drawn.
  const app = await open(austin, {
    flags: { ...NO_ADVICE, SVC_NETWORK_MAP_WIFI_LOCATIONS_LAYER: false },
    faults: [{ route: "*/map-data", body: { metadata: null, networkInfo: [null, spot] } }],
  });
  await button(app, "Wi-Fi hotspot").click();
  await expect.element(app.getByRole("button", { name: "Get Directions" })).toBeVisible();
  await expect.element(app.getByText("Untrusted")).not.toBeInTheDocument();
  await expect.element(app.getByText("Paid")).not.toBeInTheDocument();
});
