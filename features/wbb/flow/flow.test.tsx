/*
 * Runs the flow from its root screen against a sandboxed back end and checks where each kind of
 * address leads. Tests open the flow through openAt, act by the names of buttons and fields, then
 * look at the current route, the visible texts and the journal of requests. Faults and held
 * requests stand in for failing and slow answers; they are set before the step that they are meant
 * to affect.
 */
import { analyticsHandler, FriendlyName } from "@quarvel/core/analytics";
import { QUERY_API_ROUTES } from "@quarvel/core/config/routes";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { type Bench, holdRequests, renderScreen, untilQuiet } from "@quarvel/testing/screens";
import { describe, expect, it, vi } from "vitest";

const { IDM, WBB } = QUERY_API_ROUTES;
const OFFER = `POST /msapi/*${WBB.wbbOffer}`;
const ELIGIBILITY = `GET /msapi/*${WBB.feedAndEligibility}`;

/**
 * The address decides the outcome: this one gets an offer and goes on to the configuration,
 * CELL_FULL is asked for another address, NO_BOOSTER skips to the checkout, and DEPOT_STREET is
 * sent to fiber.
 */
const MAPLE_CREEK = "GL4107";
const CELL_FULL = "GL4112";
const NO_BOOSTER = "GL4113";
const DEPOT_STREET = "GL4111";

type Options = Parameters<typeof renderScreen<"VeloraBuyFlow">>[1];
/**
 * The options are spread last and not merged deeply: a test that passes params replaces the
 * address as well.
 */
const openAt = (addressId: string, options?: Options) =>
  renderScreen("VeloraBuyFlow", { customer: "jane", params: { address: { addressId } }, ...options });

const press = (app: Bench, name: string) => app.getByRole("button", { name, exact: true }).click();
/**
 * Gives back an unfinished assertion, so the caller has to add a matcher and await it.
 */
const title = (app: Bench, name: string | RegExp) => expect.element(app.getByRole("heading", { name }));

/**
 * The first "Let's go" does not go on while the terms are unseen; it brings up "Show me", which
 * leads to them. The last line waits until the terms are in the viewport, as being in the page is
 * not enough.
 */
async function readTerms(app: Bench) {
  await press(app, "Let's go");
  await press(app, "Show me");
  await expect.element(app.getByText(/No annual contract\.$/)).toBeInViewport();
}

/** By way of the terms, once the fact sheet has come. */
async function goOn(app: Bench) {
  await readTerms(app);
  // The button is enabled once the fact sheet is there; without this wait the next press could
  // come too early to go on.
  await expect.element(app.getByRole("button", { name: "Show the fact sheet in full screen" })).toBeEnabled();
  await press(app, "Let's go");
}

it("tells whoever has Velora at the address so, and offers to check another one", async () => {
  const app = await openAt("GL4105", { customer: "wes" });
  await title(app, "You have Velora at 310 Mesa Drive").toBeVisible();
  await app.getByRole("textbox", { name: "Street address" }).fill("26 Willow Bend");
  await app.getByRole("textbox", { name: "ZIP code" }).fill("78676");
  await press(app, "Check address");
  await title(app, "Velora isn't available at 26 Willow Bend yet").toBeVisible();
});

describe("the offer", () => {
  it("lets nobody go on who has not seen its terms, and leads there", async () => {
    const app = await openAt(MAPLE_CREEK);
    await expect.element(app.getByText("15 Maple Creek Road")).toBeVisible();
    await goOn(app);
    await vi.waitFor(() => expect(app.route().name).toBe("WbbConfiguration"));
  });

  it("lets customers go on where it comes without a fact sheet", async () => {
    const app = await openAt(MAPLE_CREEK, { faults: [{ route: OFFER, without: ["serviceFactSheet"] }] });
    await readTerms(app);
    // The page still glides to its terms when their first line shows.
    await vi.waitFor(async () => {
      // Pressed anew on each try, since waitFor repeats the whole callback: a press that comes too
      // early costs one more round and does not fail the test.
      await press(app, "Let's go");
      expect(app.route().name).toBe("WbbConfiguration");
    });
  });

  it("leads from the equipment to its specifications, whose cross closes one page however often it is pressed", async () => {
    // Set before the flow opens, so that no page report is missed. The page is the second argument
    // of each call.
    const report = vi.spyOn(analyticsHandler, "pageLoad");
    const app = await openAt(MAPLE_CREEK);
    await press(app, "Equipment details");
    await expect.element(app.getByText("Included in your price.")).toBeVisible();
    await press(app, "Size and connections");
    await press(app, "Specifications");
    await expect.element(app.getByText("Wi-Fi 6", { exact: true })).toBeVisible();
    expect(report.mock.calls.map(([, page]) => page)).toContain(FriendlyName.WbbSpecifications);
    // Takes the DOM element to click twice in the same tick, while the page is still sliding away.
    // The header's isFocused check has to swallow the second click; otherwise it would close
    // WbbPdpInfo too and the route would be WbbHome.
    const close = app.getByRole("button", { name: "Close" }).element() as HTMLElement;
    close.click();
    close.click();
    expect(app.route().name).toBe("WbbPdpInfo");
  });

  it("goes to the checkout at once where there is no booster, with the offer in the cart", async () => {
    const app = await openAt(NO_BOOSTER);
    await goOn(app);
    await vi.waitFor(() => expect(app.route().name).toBe("WbbCheckout"));
    expect(await app.journal(WBB.addItemsV3)).toHaveLength(1);
  });

  it("puts nothing into the cart for those who have gone back before it is known who buys", async () => {
    const app = await openAt(NO_BOOSTER);
    // Held before going on, so that the customer can leave while the answer is still outstanding.
    const answer = holdRequests(IDM.searchIdentity);
    await goOn(app);
    await press(app, "Back");
    await vi.waitFor(() => expect(app.route().name).toBe("Start"));
    answer();
    // Waits first for the identity request to be in the journal and then for quiet: an empty cart
    // journal proves something only after the late answer has been dealt with.
    await vi.waitFor(async () => expect(await app.journal(IDM.searchIdentity)).toHaveLength(1));
    await untilQuiet();
    expect([app.route().name, await app.journal(WBB.addItemsV3)]).toEqual(["Start", []]);
  });
});

describe("instead of an offer", () => {
  it("asks for another address where the cell is full, and keeps what was typed until one will do", async () => {
    const app = await openAt(CELL_FULL);
    await title(app, /26 Willow Bend/).toBeVisible();
    // A locator looks its element up at each use, so this one can serve the whole test.
    const street = app.getByRole("textbox", { name: "Street address" });
    const check = async (typed: string, zip: string) => {
      await street.fill(typed);
      await app.getByRole("textbox", { name: "ZIP code" }).fill(zip);
      await press(app, "Check address");
    };
    // From here on the offer request answers 503, until haveFaults() without arguments lifts the
    // fault. The next press then sends the address that is still in the form, with nothing typed
    // again.
    await app.haveFaults({ route: OFFER, status: 503 });
    await check("9 Canyon Pass", "78676");
    await expect.element(app.getByText(/couldn't check that address/)).toBeVisible();
    await app.haveFaults();
    await press(app, "Check address");
    await title(app, /9 Canyon Pass/).toBeVisible();
    await expect.element(street).toHaveValue("9 Canyon Pass");

    // The first address that qualifies: look() now stores the offer, and the form gives way to the
    // stack.
    await check("15 Maple Creek Road", "78676");
    await title(app, "Velora home internet").toBeVisible();
    expect(app.route().name).toBe("WbbHome");
  });

  it("gives way to fiber where there is some", async () => {
    const app = await openAt(DEPOT_STREET);
    await vi.waitFor(() => expect(app.route().name).toBe("FiberPdp"));
    // One step back from fiber reaches Start and not the flow, because Redirected goes back before
    // it opens the new page.
    rootNavigation.goBack();
    expect(app.route().name).toBe("Start");
  });

  it("leaves a page alone that was opened before the better offer was known", async () => {
    // Assigned in prepare, since the feed is asked for as soon as the flow mounts and holding it
    // after openAt would be too late.
    let answer = () => {};
    const app = await openAt(DEPOT_STREET, {
      async prepare() {
        answer = holdRequests(WBB.feedAndEligibility);
      },
    });
    rootNavigation.navigate("BasicVexlonDetails");
    await expect.element(app.getByText("Your whole home, guarded")).toBeVisible();
    answer();
    await untilQuiet();
    // The redirect is known by now but hangs on focus, so neither the route nor the links may have
    // changed. It happens after the goBack below, when the flow has focus again.
    expect([app.route().name, app.links()]).toEqual(["BasicVexlonDetails", []]);
    rootNavigation.goBack();
    await vi.waitFor(() => expect(app.route().name).toBe("FiberPdp"));
  });

  it("leads a customer without an address to the account", async () => {
    const app = await renderScreen("VeloraBuyFlow", { customer: "dana" });
    await press(app, "OK");
    await vi.waitFor(() => expect(app.links().at(-1)?.url).toBe("native://accountOverview"));
  });

  // Either request failing ends in the same "failed" offer, whose retry button runs load again.
  it.each([{ route: ELIGIBILITY }, { route: OFFER }])(
    "can be asked again when $route fails",
    async ({ route }) => {
      const app = await openAt(MAPLE_CREEK, { faults: [{ route, status: 503 }] });
      const retry = app.getByRole("button", { name: "Try again" });
      await expect.element(retry).toBeVisible();
      await app.haveFaults();
      await retry.click();
      await title(app, "Velora home internet").toBeVisible();
    },
  );

  it("says so when nothing of the flow can be drawn, with a way out", async () => {
    // Both requests succeed here but lack a part, so the outcome is the error page of the whole
    // flow and not the page with "Try again".
    const faults = [
      { route: OFFER, without: ["analytics"] },
      { route: ELIGIBILITY, without: ["analytics"] },
    ];
    const app = await openAt(MAPLE_CREEK, { faults });
    await title(app, "Something went wrong on our side").toBeVisible();
    await press(app, "Back");
    expect(app.route().name).toBe("Start");
  });
});

it("begins anew for another address, and not for a step that others lead back to", async () => {
  const app = await openAt(MAPLE_CREEK);
  await title(app, "Velora home internet").toBeVisible();
  rootNavigation.navigate("VeloraBuyFlow", { screen: "WbbConfiguration" });
  await vi.waitFor(() => expect(app.route().name).toBe("WbbConfiguration"));
  // Still one offer request: the params named a screen but no address, so the key stayed GL4107
  // and nothing was mounted anew.
  expect(await app.journal(WBB.wbbOffer)).toHaveLength(1);

  rootNavigation.navigate("VeloraBuyFlow", { address: { addressId: NO_BOOSTER } });
  await expect.element(app.getByText("640 Prairie Way")).toBeVisible();
  // Checks that the former address is gone, and not merely covered by the new one.
  expect(app.getByText("15 Maple Creek Road").elements()).toEqual([]);
});
