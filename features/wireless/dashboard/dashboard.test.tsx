/*
 * Drives the dashboard, the plan pages and the connection refresh through a rendered app, finding
 * things by role and visible words as a user would. Faults replace the answers of chosen routes,
 * held requests wait until a test lets them go, and the journal tells what was sent. The refresh
 * tests move between lines and pages inside one app, because they check state that outlives a
 * single screen.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { PAGE_TREES_PATH } from "@quarvel/core/config/routes";
import { NativeUrl } from "@quarvel/core/types";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import {
  type Bench,
  holdRequests,
  renderInApp,
  renderScreen,
  type Situation,
} from "@quarvel/testing/screens";
import { describe, expect, it, vi } from "vitest";
import { WarrantyCard } from "./device/WarrantyCard";

const [JANE, THEO, TABLET, STRANGER] = ["5550100142", "5550100143", "5550100144", "5550100155"];
const REFRESH = "POST /msapi/*/refresh-connection";
const PAGE = `GET ${PAGE_TREES_PATH}/page`;

/**
 * The situation is spread last, so a test can replace the customer or the params as well as add
 * faults.
 */
const dashboard = (phoneNumber: string, situation?: Situation) =>
  renderScreen("WirelessDashboardMainPage", { customer: "jane", params: { phoneNumber }, ...situation });
/**
 * Moves to another line inside the running app. A second render would start afresh and lose the
 * refresh state that some tests follow.
 */
const showLine = (phoneNumber: string) =>
  rootNavigation.navigate("WirelessDashboardMainPage", { phoneNumber });
const button = (app: Bench, name: string | RegExp) => app.getByRole("button", { name });
/**
 * Takes the last match because the same words can stand in several places, and a locator that
 * matches more than one element is an error here.
 */
const shows = (app: Bench, words: string | RegExp) =>
  expect.element(app.getByText(words).last()).toBeVisible();
/**
 * Passes at once if the words haven't come yet, so call it after a wait that proves the screen has
 * loaded.
 */
const lacks = (app: Bench, words: string | RegExp) =>
  expect.element(app.getByText(words)).not.toBeInTheDocument();

describe("the dashboard", () => {
  it("shows each line its own, and keeps a closed tab out of reach", async () => {
    // The same digits as JANE, written with dots: the page has to find her line in this form, too.
    const app = await dashboard("555.010.0142");
    for (const words of ["Upgrade ready", "Unlimited Premium", "10 of 36 paid", "$3.99/mo."])
      await shows(app, words);
    // A query by role skips what is hidden from accessibility, so this holds although the closed
    // tab's page is mounted.
    await expect.element(button(app, "Activate replacement")).not.toBeInTheDocument();
    await app.getByRole("tab", { name: "Device" }).click();
    await expect.element(button(app, "Activate replacement")).toBeVisible();

    showLine(THEO);
    await shows(app, "Your Lumo 10 is paid off");
    // These words belong to Jane's line and must be gone once Theo's is shown.
    await lacks(app, /Upgrade ready|Unlimited Premium|Call Blocker/);
    await app.getByRole("tab", { name: "Device" }).click();
    await shows(app, /warranty ended on/);
  });

  it("promises no cover where it does not know the warranty's status", async () => {
    // The labels do include a text on cover, so its absence below comes from the status and not
    // from missing data.
    const labels = { warrantyStatusIneligible: "Not eligible", coveredUntil: "Covers defects until May 1" };
    const app = await renderInApp(<WarrantyCard status="pending" labels={labels} />);
    await shows(app, "Not eligible");
    await lacks(app, /Covers defects/);
  });

  // One number that isn't among the customer's lines and one empty number must both end in the
  // error, with no plan shown.
  it.each([STRANGER, ""])("shows the page's error for the line '%s'", async (line) => {
    const app = await dashboard(line);
    await expect.element(button(app, /Try again/i)).toBeVisible();
    await lacks(app, /Unlimited/);
  });

  it("opens an add-on's web page and reports its position", async () => {
    const clicks = vi.spyOn(AnalyticsManager, "sendRNImpressionClick");
    const app = await dashboard(JANE);
    await button(app, /Call Blocker Plus/).click();
    await expect.poll(() => JSON.stringify(app.links())).toContain("/wireless/add-ons/call-blocker");
    // The position counts from zero and is sent as a string, so the first add-on reports "0".
    expect(clicks.mock.lastCall?.[0]).toMatchObject({ linkName: "Call Blocker Plus", slotOrder: "0" });
  });

  it("leads to the device's speed test, whose page is reported and not the press", async () => {
    const clicks = vi.spyOn(AnalyticsManager, "sendRNLinkClick");
    const pages = vi.spyOn(AnalyticsManager, "sendRNPageLoad");
    const app = await dashboard(JANE);
    await button(app, "Run a speed test").click();
    // Waiting for the page report first gives a wrongly sent click report time to turn up before
    // the next check.
    await expect.poll(() => pages.mock.lastCall?.[0]?.locationUrl).toContain("/speedtest/");
    expect(clicks).not.toHaveBeenCalled();
  });

  it("leaves the neighbours of a broken card standing", async () => {
    // The first card gets a string where add-ons belong, and the second a null for its labels,
    // which a default parameter would not replace. "Starter" must show all the same.
    const cards = [
      { id: 1, name: "WIRELESS_DASHBOARD_ADDONS_CARD", data: { addons: "none" } },
      { id: 2, name: "WIRELESS_DASHBOARD_PLAN_DETAILS_CARD", data: { planName: "Starter", labels: null } },
    ];
    const body = { sections: [{ id: 1, subSections: [{ id: 1, cards }] }] };
    await shows(await dashboard(JANE, { faults: [{ route: PAGE, body }] }), "Starter");
  });

  it("fetches its tabs anew when it is pulled down", async () => {
    const app = await dashboard(JANE);
    await shows(app, "10 of 36 paid");
    const target = app.getByText("Upgrade ready").element();
    // Builds one finger's event by hand. On touchend `touches` is empty, as the finger has left
    // the screen, while `changedTouches` still names it.
    const touch = (type: string, clientY: number) => {
      const changedTouches = [new Touch({ identifier: 1, target, clientY, pageY: clientY })];
      const touches = type === "touchend" ? [] : changedTouches;
      target.dispatchEvent(new TouchEvent(type, { touches, changedTouches, bubbles: true }));
    };
    // The finger goes from 100 to 300, a pull of 200 pixels, which must be enough to bring up the
    // words about releasing.
    touch("touchstart", 100);
    touch("touchmove", 300);
    await expect.element(app.getByText("Release to refresh")).toBeInTheDocument();
    touch("touchend", 0);
    // Counts requests for the tabs' pages alone and leaves out the one for the dashboard around
    // them.
    const asked = async () =>
      (await app.journal(PAGE_TREES_PATH)).filter(({ query }) => query.pageName?.endsWith("-tab"));
    // Two tabs fetched on opening and the same two after the pull make four.
    await expect.poll(asked).toHaveLength(4);
  });

  it("shows the placeholder for a broken picture", async () => {
    // Only the pictures fail; the page's data still loads, so the placeholder stands in an
    // otherwise normal card.
    const app = await dashboard(TABLET, { faults: [{ route: "GET /content/devices/*", status: 404 }] });
    await expect.element(app.getByTestId("deviceImagePlaceholder").first()).toBeVisible();
  });

  it("leads to the specifications with the device's own codes, and back", async () => {
    const app = await dashboard(JANE);
    await app.getByRole("tab", { name: "Device" }).click();
    await button(app, /^Details$/).click();
    await shows(app, "eSIM compatible");
    await button(app, "View all specs").click();
    await shows(app, /^400012067125$/);
    await shows(app, /^6712A$/);
    // More than one back button may be in the document, hence the last one.
    await button(app, /back/i).last().click();
    await button(app, "Close").click();
    // Checks the route itself, since words of the dashboard could also be found while another page
    // lies over it.
    await expect.poll(() => app.route()?.name).toBe("WirelessDashboardMainPage");
  });
});

describe("the plan pages", () => {
  it("follow from the plan card, for its line", async () => {
    const app = await dashboard(THEO);
    await button(app, /Your plan/).click();
    await shows(app, "-$10.00");
    await shows(app, "$44.12");
    await button(app, "View plan details").click();
    await shows(app, "May be slower for a while when the network is busy.");
  });

  it("say so when the plan does not load, and try again", async () => {
    const app = await dashboard(THEO);
    // Waits for the dashboard to load before the fault is set, so that the failure hits the plan
    // page and not this one.
    await shows(app, "Your Lumo 10 is paid off");
    await app.haveFaults({ route: PAGE, status: 500 });
    await button(app, /Your plan/).click();
    await shows(app, "We can’t show this plan");
    // Called with nothing, this clears the faults, so the next try gets a real answer.
    await app.haveFaults();
    await button(app, /Try again/i)
      .last()
      .click();
    await shows(app, "$44.12");
  });

  it("open from links on the home page, each for the line that it names", async () => {
    const app = await renderScreen("MainPage", { customer: "jane" });
    // Goes straight to the handler that opens such links, with the line given as a page parameter.
    const follow = (urlToNavTo: string, pageParams?: { lineNumber: string }) =>
      urlNavigationHandler.navigateToURL({ urlToNavTo, pageParams });
    await shows(app, /Welcome, Jane/);
    follow(NativeUrl.DEVICE_PLAN_DETAILS_PAGE, { lineNumber: JANE });
    await shows(app, "Included with Unlimited Premium");
    follow(NativeUrl.DEVICE_PLAN_OVERVIEW_PAGE, { lineNumber: THEO });
    await shows(app, "Theo · Lumo 10");
    await button(app, "View plan details").click();
    await shows(app, "May be slower for a while when the network is busy.");
    // No line is named this time. The page must ask for one and not keep Theo's from the visit
    // before.
    follow(NativeUrl.DEVICE_PLAN_OVERVIEW_PAGE);
    await shows(app, "Which line?");
    await lacks(app, "Theo · Lumo 10");
  });
});

// A refresh belongs to a line and a signed-in customer, not to the sheet that started it. The
// tests below check who may start one, who sees its outcome and when that outcome is forgotten.
describe("a refresh", () => {
  const open = (app: Bench) => button(app, /Refresh connection/).click();
  // The button's label depends on what went before, so either wording counts.
  const start = (app: Bench) => button(app, /^Refresh (now|again)$/);

  // Three kinds of failure: an answer that says so in its body, a refusal and a server error.
  it.each([{ body: { status: "Failure" } }, { status: 403 }, { status: 503 }])(
    "that fails with %j may be tried once more",
    async (fault) => {
      // The fault has no limit on its uses, so the second try fails like the first.
      const app = await dashboard(JANE, { faults: [{ route: REFRESH, ...fault }] });
      await open(app);
      await start(app).click();
      await expect.element(button(app, "Try again")).toBeVisible();
      // This text is kept for the second failure; after the first, the customer is offered another
      // try.
      await lacks(app, /can’t reach the device/);
      await button(app, "Try again").click();
      await shows(app, /can’t reach the device/);
      await lacks(app, "Try again");

      // Closing drops the failure, so opening again starts from the question.
      await button(app, "Close").click();
      await open(app);
      await shows(app, "Refresh your connection?");
    },
  );

  it("that lost its answer, as it cuts the line itself, has probably worked", async () => {
    // The request arrives, but its answer is a 504. That can happen when the refresh cuts the very
    // connection it was asked over, so it must not read as a plain failure.
    const app = await dashboard(JANE, { faults: [{ route: REFRESH, status: 504, arrives: true }] });
    await open(app);
    await start(app).click();
    await shows(app, /Make a call or open a web page/);
    await lacks(app, "We couldn’t refresh this line");
    await expect.element(button(app, "Try again")).toBeVisible();
  });

  it("that failed leads on to the assistant", async () => {
    const app = await dashboard(JANE, { faults: [{ route: REFRESH, status: 403 }] });
    await open(app);
    await start(app).click();
    await button(app, "Chat with us").click();
    await expect.poll(() => app.route().name).toBe("VOZIDI_DOORWAY");
    await lacks(app, "We couldn’t refresh this line");
  });

  it("holds up another line's, and shows its outcome for its own line alone", async () => {
    const app = await dashboard(JANE);
    // The hold has to be in place before the press, or the request would be through already.
    const letThrough = holdRequests("refresh-connection");
    await open(app);
    await start(app).click();
    // Closing the sheet doesn't stop the refresh, which is still held while Theo's line is opened.
    await button(app, "Close").click();
    showLine(THEO);
    await shows(app, "Your Lumo 10 is paid off");
    await open(app);
    // Jane's refresh is running, so Theo's can't be started.
    await expect.element(start(app)).toBeDisabled();
    letThrough();
    await shows(app, "Still having trouble?");
    await button(app, "Close").click();

    showLine(JANE);
    await shows(app, "10 of 36 paid");
    await open(app);
    // Jane's outcome was kept while another line was on screen, and is told when her sheet opens
    // again.
    await shows(app, "Your connection is refreshed");
    const sent = await app.journal("refresh-connection");
    // Opening the sheet three times sent one request, and it names Jane's line.
    expect(sent.map(({ body }) => body)).toEqual([{ serviceType: "wireless", subscriberinfocus: JANE }]);
  });

  it("that runs isn't sent again from the line's other page, which tells its outcome, too", async () => {
    const app = await dashboard(JANE);
    const letThrough = holdRequests("refresh-connection");
    await open(app);
    await start(app).click();
    await button(app, "Close").click();
    // Another page for the same line, which has its own button to start a refresh.
    rootNavigation.navigate("startWirelessRefresh", { ctn: JANE });
    await button(app, "Refresh now").click();
    // The press joins the refresh that is under way; the journal below confirms that no second
    // request went out.
    await shows(app, "Refreshing your connection");
    letThrough();
    await shows(app, "Your connection is refreshed");
    expect(await app.journal("refresh-connection")).toHaveLength(1);
  });

  it("that is answered after a sign-out is neither shown nor remembered", async () => {
    // The answer is a success, so if it were remembered, the sheet would show that outcome and not
    // the question.
    const app = await dashboard(JANE, { faults: [{ route: REFRESH, body: { status: "Success" } }] });
    const answer = holdRequests("refresh-connection");
    await open(app);
    await start(app).click();
    // Signs out while the request is still held, so its answer comes when nobody is signed in.
    await app.signOut();
    answer();
    await expect.poll(() => app.journal("refresh-connection")).toHaveLength(1);
    await app.signIn("jane");
    showLine(JANE);
    await open(app);
    await shows(app, "Refresh your connection?");
    // The mark of a running refresh must be gone as well, or the button would stay disabled.
    await expect.element(start(app)).toBeEnabled();
  });

  it("leaves no outcome behind a sign-out", async () => {
    const app = await dashboard(JANE, { faults: [{ route: REFRESH, status: 403 }] });
    await open(app);
    await start(app).click();
    await shows(app, "We couldn’t refresh this line");
    // The sheet is left open here, since closing it would clear the failure by itself and prove
    // nothing about signing out.
    await app.signOut();
    await app.signIn("jane");
    showLine(JANE);
    await open(app);
    await shows(app, "Refresh your connection?");
  });
});
