/*
 * Runs the shop tab in a rendered app against a simulated server, and checks what the customer
 * sees, which links are opened, and which requests and reports go out. The shop helper brings the
 * app to the tab, press and typeAddress work its forms, and watch and the journal read what was
 * sent. Faults are tied to a route and can be exchanged in the middle of a test, which is how
 * failures, delays and recoveries are staged. The tests of the older pages run once for each flag
 * set.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { QUERY_API_ROUTES } from "@quarvel/core/config";
import { NativeUrl } from "@quarvel/core/types";
import { registerTrial, trial } from "@quarvel/frame/login/trial";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { appLinkingHub } from "@quarvel/frame/navigation/stack";
import { realTimeUpdateService, UpdateTriggers } from "@quarvel/frame/pages/real-time-updates";
import { open } from "@quarvel/platform/links";
import {
  type Bench,
  comeBackAfter,
  renderScreen,
  type Situation,
  untilQuiet,
} from "@quarvel/testing/screens";
import { describe, expect, it, onTestFinished, vi } from "vitest";

// With spy, the module keeps its real behaviour and only records calls; a test that must not
// really open a link has to override it.
vi.mock("@quarvel/platform/links", { spy: true });

const { SHOP_MAKEOVER, CHECK_AVAILABILITY_MODAL } = QUERY_API_ROUTES;

/**
 * Settles before and after the navigation, so the main page's start does not mix with the shop's,
 * and tests begin on a page at rest.
 */
async function shop(situation?: Situation) {
  const app = await renderScreen("MainPage", situation);
  await untilQuiet();
  rootNavigation.navigate("ShopMakeover");
  await untilQuiet();
  return app;
}

/**
 * Takes the first match, because several offers can carry a button of the same name.
 */
const press = (app: Bench, name: string | RegExp) => app.getByRole("button", { name }).first().click();
const lastLink = (app: Bench) => app.links().at(-1);
// The queue of reports outlives a test, and may be waiting to repeat one that the last test cut off.
const watch = (report: "sendRNImpression" | "sendRNFormResponse", words: string) => {
  // Spying on a method that is already spied on returns the same spy, so its earlier calls have to
  // be cleared.
  const { mock } = vi.spyOn(AnalyticsManager, report).mockClear();
  // Returns a function that reads the calls anew each time, so a test can poll it. Filtering by
  // words keeps out reports that belong to something else.
  return () => mock.calls.map(([event]) => event).filter((event) => JSON.stringify(event).includes(words));
};

async function typeAddress(app: Bench, street: string, zip: string) {
  await app.getByRole("textbox", { name: "Street address" }).fill(street);
  await app.getByRole("textbox", { name: "ZIP code" }).fill(zip);
  await press(app, "Check address");
}

describe("the lander", () => {
  it("changes its word while it is in front, and rests behind another page", async () => {
    const app = await shop();
    const word = () => app.getByTestId("animatedHeroText_ShopLanderV2FindThePhoneCard").element().textContent;
    await expect.poll(word).toBe("add-on");
    rootNavigation.navigate("ShopMakeoverInternet");
    await untilQuiet();
    const resting = word();
    // Real time has to pass here: a word read twice in a row would look at rest even while it was
    // still changing.
    await new Promise((resolve) => setTimeout(resolve, 2200));
    expect(word()).toBe(resting);
  });

  it("opens an offer's small print without opening the offer", async () => {
    const app = await shop();
    await press(app, "Offer details");
    await expect.element(app.getByText(/36-month installment plan/)).toBeVisible();
    await press(app, "Got it");
    // No link may have been opened, which shows that the press on the small print did not reach
    // the card around it.
    expect(app.links()).toEqual([]);

    await app.getByTestId("PromoCard_ShopLanderV2PromoCarousel").first().click();
    // The site's page, which the app has itself.
    await expect.poll(() => lastLink(app)).toMatchObject({ url: NativeUrl.CATALOG, requiresAuth: false });
  });

  it("reports each offer once, however often it is scrolled to", async () => {
    const impressions = watch("sendRNImpression", "WAYS_TO_SAVE_CARD");
    const app = await shop();
    const pages = app.getByRole("group", { name: /of 3/ });
    // Page 2 is visited twice and page 1 is returned to, so a report tied to each visit would show
    // up as an extra entry.
    for (const page of [2, 3, 2, 1]) {
      const scroller = pages.element();
      // Spreads three pages over the scrollable range. With a content width of 1200 and a view of
      // 400 the range is 800, so pages 1, 2 and 3 sit at 0, 400 and 800.
      scroller.scrollLeft = ((scroller.scrollWidth - scroller.clientWidth) * (page - 1)) / 2;
      // Waits until the page has really been reached; the next jump could otherwise pass over it
      // unseen.
      await expect.element(pages).toHaveAccessibleName(new RegExp(`${page} of 3`));
    }
    await untilQuiet();
    // The array has to match in length too, so a fourth report fails the test.
    expect(impressions()).toMatchObject([{ slotOrder: 1 }, { slotOrder: 2 }, { slotOrder: 3 }]);
  });

  it("shows benefits once their member has signed in, and an icon for a broken picture", async () => {
    const app = await shop({ faults: [{ route: "GET /content/shop/addOns.svg", status: 404 }] });
    const broken = app.getByRole("button", { name: "Add-ons" });
    await expect.element(broken).toBeInTheDocument();
    // Polled because the picture is first tried and only gives way once its request has failed.
    await expect.poll(() => broken.element().querySelectorAll('[data-testid^="image_"]').length).toBe(0);
    expect(broken.element().querySelector("svg")).not.toBeNull();
    // Checked while still a guest, so that the benefits found below can only come from the
    // sign-in.
    expect(app.getByText("Your benefits").elements()).toEqual([]);

    await app.signIn("jane");
    await expect.element(app.getByText("Your benefits")).toBeInTheDocument();
  });
});

describe.each(["new", "legacy"] as const)("the %s pages", (flagSet) => {
  it("show today's offers to whoever comes back", async () => {
    const app = await shop({ flagSet });
    const asked = async () =>
      (await app.journal("/cards")).filter(({ query }) => query.cardNames === "SHOP_LANDING_CARD");
    // One request for the first showing is the baseline; the second, expected below, must come
    // from the return to the app.
    expect(await asked()).toHaveLength(1);
    comeBackAfter(20);
    await expect.poll(asked).toHaveLength(2);
  });

  it("ask again for each address, and show what is offered there", async () => {
    const checks = watch("sendRNFormResponse", "myQuarvel_Check_Avail_Submit");
    const app = await shop({ flagSet, customer: "ravi" });
    await press(app, "Internet");
    await press(app, "Check availability");
    // Three digits are too few, so the form has to answer with its message instead of checking the
    // address.
    await typeAddress(app, "310 Mesa Drive", "741");
    await expect.element(app.getByText("Enter the 5 digits of your ZIP code.")).toBeVisible();
    await typeAddress(app, "310 Mesa Drive", "74105");
    await expect.element(app.getByText("Velora is available")).toBeVisible();
    // Exactly one report: the attempt with the ZIP code 741 must not have counted as a submission.
    await expect.poll(checks).toMatchObject([{ statusCode: "0", successFlag: 1 }]);

    await press(app, "Price details");
    await expect.element(app.getByText(/No annual contract\.$/)).toBeVisible();
    await press(app, "Got it");

    // The button that names the checked address opens the form again, so a second address can be
    // tried from the result of the first.
    await press(app, "Your service address: 310 Mesa Drive");
    await typeAddress(app, "240 Maple Terrace", "75201");
    await press(app, "See plans");
    expect(lastLink(app)).toMatchObject({
      url: `${location.origin}/internet/quellon-fiber`,
      redirectionType: "MFE",
    });
  });

  it("offer no fiber any more where it was just ordered", async () => {
    const app = await shop({ flagSet, customer: "nell" });
    await press(app, "Internet");
    await press(app, "Check availability");
    await typeAddress(app, "88 Maple Row", "27608");
    await expect.element(app.getByText("Fiber is available")).toBeVisible();
    const headers = { "content-type": "application/json" };
    const body = JSON.stringify({ forWhom: "GL4100" });
    // Puts the fiber into the cart by a plain request, so the open page has no part in the order.
    await fetch("/buy/cart/items/fiber-500", { method: "POST", headers, body });
    await app.control("order");
    // The order was made outside the page, so this trigger is what tells it to look again.
    await realTimeUpdateService.invokeRefresh(UpdateTriggers.ORDER_OCCURRED);
    await expect.element(app.getByText("Your fiber is on its way there")).toBeVisible();
  });

  it("keep a guest's cart through the sign-in, and leave none of it to the next", async () => {
    // No customer is given, so the cart with its one item belongs to a guest.
    const app = await shop({ flagSet, prepare: (world) => world.control("cart", { itemsCount: 1 }) });
    await press(app, "Wireless");
    await expect.element(app.getByRole("button", { name: "Go to cart" })).toBeInTheDocument();
    // Goes back to the shop's start and in again, so the wireless page is looked at afresh after
    // the account has changed.
    const comeAgain = async () => {
      rootNavigation.navigate("ShopMakeover");
      await untilQuiet();
      rootNavigation.navigate("ShopMakeoverWireless");
    };
    await app.signIn("jane");
    await comeAgain();
    await expect.element(app.getByRole("button", { name: "Go to cart" })).toBeInTheDocument();
    await app.signOut();
    await comeAgain();
    // The offer to buy stands for an empty cart here: nothing of the previous customer's items may
    // remain.
    await expect.element(app.getByRole("button", { name: "Buy now" })).toBeInTheDocument();
  });

  it("never leave one address's offer standing for another that failed", async () => {
    const app = await shop({ flagSet, customer: "ravi" });
    await press(app, "Internet");
    await press(app, "Check availability");
    await typeAddress(app, "88 Maple Row", "27608");
    await press(app, "Enter new address");
    // Set only after the first address has succeeded, so there is an old offer on hand that could
    // wrongly be shown.
    await app.haveFaults({ route: "GET /msapi/*/cards-v2", status: 503 });
    await typeAddress(app, "9 Canyon Pass", "78676");
    const retry = app.getByRole("button", { name: /Try again|Refresh/ });
    await expect.element(retry).toBeVisible();
    // Checked once the retry button is visible, when the failure has already replaced the result.
    expect(app.getByText("Fiber is available").elements()).toEqual([]);

    // Called without arguments, it lifts the fault, so the retry gets a real answer for the second
    // address.
    await app.haveFaults();
    await retry.click();
    await expect.element(app.getByText("We're not at this address yet")).toBeVisible();
  });
});

it("asks for the wireless page in the name of the account that is on trial", async () => {
  // The app registers its own when it starts, which it does with a file's first test.
  const app = await shop({ flagSet: "new", customer: "ravi" });
  const headers = { "tryquarvel-ban": "004499001" };
  const usual = trial();
  // Replaces only the trial data and keeps the rest of the registered object.
  registerTrial({ ...usual, getTrialData: async () => ({ inTrial: true, headers }) });
  // Registered before the first check, so the usual trial comes back even if this test fails.
  onTestFinished(() => registerTrial(usual));
  await press(app, "Wireless");
  const asked = async () =>
    (await app.journal()).filter(({ query }) => /SHOP_DEVICE|WirelessNew/.test(JSON.stringify(query)));
  // Both requests of the wireless page, the page and then its cards, have to carry the header of
  // the trial account.
  await expect.poll(asked).toMatchObject([
    { path: expect.stringMatching(/page$/), headers },
    { path: expect.stringMatching(/cards/), headers },
  ]);
});

it("drops a suggestion that comes after a newer one", async () => {
  const app = await shop();
  rootNavigation.navigate("ShopMakeoverInternet", { checkAvailability: true });
  const street = app.getByRole("textbox", { name: "Street address" });
  const route = "POST /msapi/*/auto-complete";
  const sent = vi.spyOn(globalThis, "fetch");

  // Holds for one request only: the first suggestion comes 2.5 seconds late with an address of its
  // own, while the second is answered normally.
  await app.haveFaults({ route, delayMs: 2500, times: 1, body: { hits: [{ address: "1 Late Street" }] } });
  await street.fill("Map");
  // The slow request must have left before more is typed, or the second text could use up the
  // one-time fault.
  await expect.poll(() => sent.mock.calls.join()).toContain("auto-complete");
  await street.fill("Mesa");
  await expect.element(app.getByText("310 Mesa Drive, Tulsa, OK 74105")).toBeVisible();
  // That the late address is missing means something only once its answer has had time to arrive.
  await untilQuiet();
  expect(app.getByText("1 Late Street").elements()).toEqual([]);
});

it("dials the number behind the internet page's call button", async () => {
  const app = await shop();
  rootNavigation.navigate("ShopMakeoverInternet");
  // Keeps this one call from really dialling, since the spied module would otherwise run its own
  // code.
  vi.mocked(open).mockResolvedValueOnce();
  await press(app, "Call us");
  expect(open).toHaveBeenLastCalledWith("tel:8005550100");
});

it("offers another try when the feed comes back hollow", async () => {
  // The request succeeds but its body is empty, so the page has to judge the content and not just
  // the status.
  const feed = { route: `GET /msapi/*/${SHOP_MAKEOVER.slimFeed}`, body: {} };
  const app = await shop({ flagSet: "legacy", customer: "ravi", faults: [feed] });
  rootNavigation.navigate("ShopMakeoverInternet");
  await expect.element(app.getByRole("button", { name: /Try again|Refresh/ }).last()).toBeVisible();
});

it("checks an address with words of its own, and fails only without an answer", async () => {
  const check = `GET /msapi/*/${CHECK_AVAILABILITY_MODAL.checkAvailability}`;
  const app = await shop({ customer: "ravi", faults: [{ route: check, status: 503 }] });
  rootNavigation.navigate("ShopMakeoverInternet", { checkAvailability: true });
  const retry = app.getByRole("button", { name: "Try again" });
  await expect.element(retry).toBeVisible();
  // Now the server does answer, but with nothing except a legal line, and that has to be enough
  // for the form to work.
  await app.haveFaults({ route: check, body: { legal: "We keep no address." } });
  await retry.click();
  await typeAddress(app, "88 Maple Row", "27608");
  await expect.element(app.getByText("Fiber is available")).toBeVisible();
});

// The screen beneath has to follow the same flag that chooses the navigator's first route, even
// when the app is entered by a deeper path.
it.each([
  { flags: { SVC_ENABLE_SHOP_LANDER_V2: true }, beneath: { name: "ShopLanderV2Landing" } },
  {
    flags: { SVC_ENABLE_SHOP_LANDER_V2: false },
    beneath: { name: "ShopMakeoverLanding", params: { isGuest: false } },
  },
])("opens the internet page by its path, with $beneath.name to go back to", async ({ flags, beneath }) => {
  const app = await renderScreen("MainPage", { customer: "ravi", flagSet: "new", flags });
  await untilQuiet();
  appLinkingHub.openLinkingUrl("ShopMakeoverInternet");
  await expect.element(app.getByRole("button", { name: "Check availability" })).toBeVisible();
  await untilQuiet();
  rootNavigation.goBack();
  // Matches only the listed fields, so other route details may differ; polled because going back
  // takes a moment.
  await expect.poll(app.route).toMatchObject(beneath);
});

it.each(["new", "legacy"] as const)("has the cart on the %s home page too", async (flagSet) => {
  const app = await renderScreen("MainPage", { customer: "ravi", flagSet });
  // Matches the whole name, so a button such as "Go to cart" does not pass for it.
  await expect.element(app.getByRole("button", { name: "Cart", exact: true })).toBeVisible();
});
