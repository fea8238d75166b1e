/*
 * Drives the services screens as a customer would, then checks what appears, where a press leads
 * and what is reported to analytics. Tests reach the screens through servicesTab, which opens the
 * whole main page, through a card rendered by its name, or by rendering a component directly with
 * hand-made data. The situation passed along picks the customer, the flag set and the faults, and
 * so decides what the screens have to show. Navigation holds and analytics spies go in after
 * rendering and before the press they observe, so the order of steps within a test matters.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { API_ROUTES } from "@quarvel/core/config/routes";
import { getAppDispatch } from "@quarvel/core/store";
import { initRouterReboot } from "@quarvel/features/home-network/gateway";
import {
  refreshInternetLanderData,
  setMultipleNetworkDevices,
} from "@quarvel/features/home-network/household";
import { IB_ENROLLMENT_STATUS } from "@quarvel/features/internet/backup-keys";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { realTimeUpdateService, UpdateTriggers } from "@quarvel/frame/pages/real-time-updates";
import { kv } from "@quarvel/platform/key-value";
import { open } from "@quarvel/platform/links";
import {
  holdNavigation,
  renderBuilderCard,
  renderCard,
  renderInApp,
  renderScreen,
  type Situation,
  untilQuiet,
} from "@quarvel/testing/screens";
import { afterEach, describe, expect, it, vi } from "vitest";
import ReactivateCard from "./classic/ReactivateCard";
import { MoreServicesCard } from "./more-cards";
import { WirelessDevicesCard } from "./wireless-cards";

// With spy, the module keeps its real behaviour while its exports become mocks. That lets the
// reactivation test replace one call of open and inspect its argument.
vi.mock("@quarvel/platform/links", { spy: true });
// Spies sit on shared objects such as urlNavigationHandler and AnalyticsManager, so one left in
// place would carry its calls or its stubbed result into the next test.
afterEach(() => vi.restoreAllMocks());

/**
 * The situation is spread last, so a test can override the default customer: passing { customer:
 * "omar" } replaces "jane" but keeps the skeleton page.
 */
const card = (name: string, situation?: Situation) =>
  renderBuilderCard(name, { page: "services-lander-skeleton", customer: "jane", ...situation });

/**
 * Answers the page feed with an empty list of sections. This is a successful but empty page,
 * unlike the 404 faults used elsewhere, so it leads to the empty message and not to the error.
 */
const NO_SECTIONS = { route: `GET ${API_ROUTES.SKELETON_PAGE.feed}/*page`, body: { sections: [] } };

/**
 * Goes through the tab as a user does, and hands back the app so that the test can continue on the
 * opened page. It doesn't wait for content; callers wait for the words they expect.
 */
async function servicesTab(situation: Situation) {
  const app = await renderScreen("MainPage", situation);
  await app.getByRole("tab", { name: "Services" }).click();
  return app;
}

describe("the services lander", () => {
  // The absent text differs per customer, because what one customer must not see is often what
  // another one should: "Quarvel Prepaid" is absent for jane but expected for luis.
  it.each([
    {
      customer: "jane",
      shown: ["(555) 010-0143", "Build a plan", "Quarvel Tessaly℠", "Quarvel Mail"],
      absent: "Quarvel Prepaid",
    },
    {
      customer: "studio",
      shown: ["Manage your business", "Suspended", "Reactivate this line"],
      absent: "Add a line",
    },
    { customer: "luis", shown: ["Quarvel Prepaid", "Explore home internet"], absent: "(555) 010-0119" },
  ])("shows $customer their own services", async ({ customer, shown, absent }) => {
    const app = await servicesTab({ customer });
    // The match is partial, and last() settles on one element when the same words occur more than
    // once on the page.
    for (const words of shown)
      await expect.element(app.getByText(words, { exact: false }).last()).toBeVisible();
    // query() looks once and doesn't wait, so this must come after the loop: by then the expected
    // texts are visible, and an absence means more than a page still loading.
    expect(app.getByText(absent, { exact: true }).query()).toBeNull();
  });

  it("leads on to the shop", async () => {
    const app = await servicesTab({ customer: "jane" });
    await app.getByRole("button", { name: "Explore more services" }).click();
    await expect.element(app.getByRole("tab", { name: "Shop", selected: true })).toBeVisible();
  });

  it.each([
    { customer: "luis", name: "PREPAID_ZIDARUDU_CARD" },
    { customer: "studio", name: "SMB_ZIDARUDU_CARD" },
  ])("leads from $name to a page that the site has", async ({ customer, name }) => {
    const app = await card(name, { customer });
    // The stub keeps the press from navigating and records the link instead.
    const follow = vi.spyOn(urlNavigationHandler, "navigateToURI").mockReturnValue();
    await app.getByRole("button").click();
    // If the press never called the handler, lastCall is undefined and the empty array leaves link
    // undefined, so the next expectation fails with a clear message instead of a destructuring
    // error.
    const [link] = follow.mock.lastCall ?? [];
    expect(link).toMatchObject({ alwaysUseFirstTimeUrl: true });
    // Fetches the address that the card handed over, so a card pointing to a page that doesn't
    // exist fails here even though the press itself worked.
    expect((await fetch((link as { url: string }).url)).status).toBe(200);
  });

  it("leads to the smart home in the app", async () => {
    const app = await servicesTab({ customer: "jane" });
    await app.getByRole("button", { name: /Your smart home/ }).click();
    await expect.element(app.getByRole("button", { name: "Motion history" })).toBeVisible();
  });

  it("opens the small print of an offer", async () => {
    const app = await card("SUPPORT_UPSELL_CARD");
    await expect.element(app.getByText(/Taxes & fees are extra/)).toBeVisible();
    await app.getByRole("button", { name: "See offer details" }).click();
    await expect.element(app.getByText(/Parts and visits are not included/)).toBeVisible();
  });

  it("does not repeat a tile's title as its plan", async () => {
    // Plan name and title differ only in case. The exact button name "Home phone" would no longer
    // match if the plan were added to it, as in "Home phone HOME PHONE".
    const app = await renderInApp(
      <MoreServicesCard
        services={[{ ban: "1", planName: "HOME PHONE", ctaData: { title: "Home phone" } }]}
      />,
    );
    await expect.element(app.getByRole("button", { name: "Home phone", exact: true })).toBeVisible();
  });
});

it.each(["newest", "legacy"] as const)(
  "a first line shows in the %s services tab as soon as it is ordered",
  async (flagSet) => {
    const app = await servicesTab({ customer: "ravi", flagSet });
    // Waits until the tab has loaded before ordering. Otherwise the line could arrive with the
    // first load, and the test would pass without any refresh.
    await expect.element(app.getByText(/Fiber/).first()).toBeVisible();
    // The cart has to hold an item before the order is placed; the refresh follows only then, so
    // that it can find the new line.
    await app.control("cart", { itemsCount: 1 });
    await app.control("order");
    await realTimeUpdateService.invokeRefresh(UpdateTriggers.ORDER_OCCURRED);
    await expect.element(app.getByText(/^Line \d{4}$/).last()).toBeVisible();
  },
);

it.each(["newest", "legacy"] as const)(
  "says in %s that the services are missing, and tries again",
  async (flagSet) => {
    const app = await renderScreen("MainPage", { customer: "jane", flagSet });
    // Set after the main page has rendered and before the tab opens, so that the failure meets the
    // loading of the services.
    await app.haveFaults({ route: "GET /msapi/*", status: 404 });
    await app.getByRole("tab", { name: "Services" }).click();
    await expect.element(app.getByText("We can’t load your services right now")).toBeVisible();

    // Called without arguments, this lifts the 404, so that trying again can succeed.
    await app.haveFaults();
    await app.getByRole("button", { name: "Try again" }).last().click();
    await expect.element(app.getByText(/010-0143/).last()).toBeVisible();
  },
);

describe("a line's card", () => {
  it("opens the dashboard of that line", async () => {
    const app = await card("WIRELESS_DEVICES_CARD");
    // Installed before the press, so that the navigation is caught and can be read through
    // opened().
    const opened = holdNavigation();
    await app.getByRole("button", { name: /Theo/ }).click();
    expect(opened()).toMatchObject({
      name: "WirelessDashboardMainPage",
      params: { accountNumber: "004417285", phoneNumber: "5550100143", firstName: "Theo" },
    });
  });

  it("leads from a suspended line to its account's page", async () => {
    const app = await card("WIRELESS_DEVICES_CARD", { customer: "omar" });
    await app.getByRole("button", { name: "Pay to restore service" }).click();
    // No hold is used here: the navigation really happens, and the test reads the route that the
    // app ends up on.
    expect(app.route()).toMatchObject({
      name: "accountLanderStackScreen",
      params: { pageParams: { accountNumber: "004420076" } },
    });
  });

  // These are the two flows that runQuickAction handles itself. Controls is a tab, so its step
  // shows up as MainPage with a nested screen, while the payment flow goes to the account's stack
  // screen.
  it.each([
    {
      flow: "activity_lander",
      screen: "Controls",
      step: { name: "MainPage", params: { screen: "Controls" } },
    },
    { flow: "oneClickPayment", screen: "the account", step: { name: "accountLanderStackScreen" } },
  ])("takes the quick action $flow to $screen, and reports it", async ({ flow, step }) => {
    const impressionLinkClick = { linkName: "Quick" };
    const action = {
      icon: "pause",
      cta: { title: "Do it", nativeFlowId: flow },
      analytics: { impressionLinkClick },
    };
    // An id and one action are enough for a row: the missing texts are left out of the card's
    // content.
    const app = await renderInApp(<WirelessDevicesCard devices={[{ id: "1", secondaryCta: [action] }]} />);
    const opened = holdNavigation();
    const report = vi.spyOn(AnalyticsManager, "sendRNImpressionClick");
    await app.getByRole("button", { name: "Do it" }).click();
    expect(opened()).toMatchObject(step);
    // Comparing the whole call list proves two things at once: there was exactly one report, and
    // it carried the action's own click data.
    expect(report.mock.calls).toEqual([[impressionLinkClick]]);
  });

  it("neither leads on nor reports when its way to the site is missing", async () => {
    // The empty object is truthy but holds no actions. openDevice therefore takes its early
    // return, which comes before the report and before the dashboard navigation. Leaving the field
    // out altogether would open the dashboard instead.
    const device = {
      id: "1",
      firstName: "Work",
      viewDeviceDetailsOnWebCta: {},
      analytics: { impressionLinkClick: { linkName: "Line" } },
    };
    const app = await renderInApp(<WirelessDevicesCard devices={[device]} />);
    const opened = holdNavigation();
    const report = vi.spyOn(AnalyticsManager, "sendRNImpressionClick");
    await app.getByRole("button", { name: "Work" }).click();
    expect(opened()).toBeUndefined();
    expect(report).not.toHaveBeenCalled();
  });

  it.each([
    { option: "Buy a new device", screen: "BuyANewDevice" },
    { option: "Bring your own device", screen: "ByodStackNavigator" },
  ])("is added by “$option”", async ({ option, screen }) => {
    const app = await card("WIRELESS_ADD_A_LINE_CARD");
    const opened = holdNavigation();
    await app.getByRole("button", { name: "Add a line" }).click();
    await app.getByRole("button", { name: option }).click();
    // Polls because the flow opens only when the sheet has finished hiding, some time after the
    // press has returned.
    await expect.poll(opened).toMatchObject({ name: screen });
  });
});

describe("a home's card", () => {
  it("lists the connected devices by kind, reports their number once, and opens one", async () => {
    const app = await card("INTERNET_SERVICE_CARD");
    const report = vi.spyOn(AnalyticsManager, "sendRNLinkClick");
    const opened = holdNavigation();
    const row = app.getByRole("button", { name: /devices connected/ });
    await expect.element(row).toBeVisible();
    // The row's text is kept for two later checks: its leading number must equal the count in the
    // list, and the whole text must be the reported link name.
    const label = row.element().textContent;
    // Spied on only once the row is visible, so that page loads reported while the card was
    // rendering aren't counted.
    const pageLoad = vi.spyOn(AnalyticsManager, "sendRNPageLoad");
    await row.click();
    // parseInt stops at the first character that isn't a digit, so a label like "7 devices
    // connected" gives 7 and the list must say "Devices: 7".
    await expect.element(app.getByText(`Devices: ${Number.parseInt(label, 10)}`)).toBeVisible();

    await app.getByText("Phones", { exact: true }).click();
    await expect.element(app.getByRole("button", { name: /laptop/i })).not.toBeInTheDocument();
    await app.getByRole("button", { name: /Jane.s/ }).click();
    await expect.poll(opened).toMatchObject({ name: "DeviceDetailsPage", params: { ban: "318820417" } });
    // An array in toMatchObject must match in length too, so a second page load would fail the
    // test.
    expect(pageLoad.mock.calls).toMatchObject([[{ friendlyPageName: "Services" }]]);
    // Order counts here: first the row that opened the list, then the device chosen in it. The
    // filter press in between must not add a link click.
    expect(report.mock.calls.map(([click]) => click?.linkName)).toEqual([
      label,
      expect.stringMatching(/^ConnectedDevices_\d$/),
    ]);
  });

  it("lists them also where the carrier has no words for the list", async () => {
    // Strips the modal part from the answers, so the heading and the group name expected below
    // have to come from the app's own words.
    const app = await card("INTERNET_SERVICE_CARD", { faults: [{ route: "*", without: ["modal"] }] });
    await app.getByRole("button", { name: /devices connected/ }).click();
    await expect.element(app.getByRole("heading", { name: "Connected devices" })).toBeVisible();
    await expect.element(app.getByText("Previous", { exact: true })).toBeVisible();
  });

  it("does not bring a device's old name back when it could not be refreshed", async () => {
    const app = await card("INTERNET_SERVICE_CARD");
    const row = app.getByRole("button", { name: /devices connected/ });
    await expect.element(row).toBeVisible();
    // Set after the first load, so the card has data to keep and only the later refresh fails.
    await app.haveFaults({ route: "GET */pages/card", status: 404 });
    const macIds = ["02:c9:e9:92:20:02"];
    // Changes the name in the store alone, as a rename on the device would, before the refresh is
    // started.
    getAppDispatch()(setMultipleNetworkDevices({ macIds, updates: { name: "Drawing board" } }));
    refreshInternetLanderData();
    // First waits for the refresh to be requested, then for the app to settle. Opening the list
    // earlier could show the new name before the failed answer had any chance to undo it.
    await expect.poll(() => app.journal("/pages/card")).toHaveLength(1);
    await untilQuiet();
    await row.click();
    await expect.element(app.getByRole("button", { name: /^Drawing board/ })).toBeVisible();
  });

  it("shows an outage on a map, and hands its area on", async () => {
    const app = await card("INTERNET_SERVICE_CARD", {
      customer: "ravi",
      prepare: (world) => world.control("household", { outage: "point" }),
    });
    await expect.element(app.getByTestId("internet-service-outage-map")).toBeVisible();
    const opened = holdNavigation();
    await app.getByRole("button", { name: "See outage details" }).click();
    // Only the type of the latitude is checked: the test is about the area being passed on, not
    // about where it lies.
    const outageArea = { locationDetails: { latitude: expect.any(Number) } };
    expect(opened()).toMatchObject({
      name: "OutageDetails",
      params: { accountNumber: "318845902", outageArea },
    });
  });

  it("offers the backup's settings to the phone that is enrolled", async () => {
    const app = await card("INTERNET_SERVICE_CARD", {
      customer: "ravi",
      prepare: (world) => world.control("household", { outage: "area", onBackup: true }),
    });
    await expect.element(app.getByRole("button", { name: "About internet backup" })).toBeVisible();
    // Written while the card is on screen and without rendering it again, so the changed button
    // shows that the card follows the stored value.
    kv.set(IB_ENROLLMENT_STATUS, true);
    await expect.element(app.getByRole("button", { name: "Manage internet backup" })).toBeVisible();
  });

  it("finds out in the app why a gateway is offline", async () => {
    const app = await card("INTERNET_SERVICE_CARD", {
      customer: "ravi",
      prepare: (world) => world.control("household", { gatewayOnline: false }),
    });
    await app.getByRole("button", { name: "Find the problem" }).click();
    // Polls because the route may change only some time after the press.
    await expect.poll(app.route).toMatchObject({
      name: "supportTroubleshoot",
      params: { ban: "318845902", flowIdentifier: "TROUBLESHOOT_WIFI" },
    });
  });

  it("says that a gateway restarts, also to who has closed the app, and when it is back", async () => {
    const app = await renderScreen("MainPage", { customer: "jane" });
    // The restart begins before the services tab is opened, so the card has to learn of it from
    // kept state and not from an event it saw itself.
    await initRouterReboot("318820417");
    await app.getByRole("tab", { name: "Services" }).click();
    await expect.element(app.getByText("Restarting", { exact: true })).toBeVisible();
    // A restarting gateway must not be presented as a fault to look into.
    expect(app.getByText("Find the problem").query()).toBeNull();
    await app.getByRole("tab", { name: "Home" }).click();
    // Moves the clock by 600,000 ms, ten minutes, while another tab is in front. On return the
    // card must have left the restarting state.
    await app.moveClock(10 * 60_000);
    await app.getByRole("tab", { name: "Services" }).click();
    await expect.element(app.getByRole("button", { name: /devices connected/ })).toBeVisible();
  });

  it("asks once for the bill of the home that is suspended", async () => {
    const app = await card("INTERNET_SERVICE_CARD", { customer: "wes" });
    // The delay holds the first request open for half a second, so the second click of the double
    // click falls while it is still pending.
    await app.haveFaults({ route: `GET ${API_ROUTES.PAYMENTS.oneClickPayment}`, delayMs: 500 });
    await app.getByRole("button", { name: "Make a payment" }).dblClick();
    await expect.element(app.getByRole("button", { name: /^Swipe to/ })).toBeVisible();
    // One entry in the expected array means one request in the journal. A second one from the
    // double click would fail, as would a bill asked for another account.
    expect(await app.journal(API_ROUTES.PAYMENTS.oneClickPayment)).toMatchObject([
      { query: { selectedAcct: "541210079" } },
    ]);
  });
});

describe("the classic services page", () => {
  // One customer for each state of the page, such as a suspended line, a prepaid line or a line
  // that isn't active yet.
  it.each([
    { customer: "jane", words: "(555) 010-0143" },
    { customer: "wes", words: "44 Orchard Bend" },
    { customer: "luis", words: "Prepaid" },
    { customer: "studio", words: "Business" },
    { customer: "omar", words: "Call to reactivate" },
    { customer: "nell", words: "Not active yet" },
  ])("shows $customer “$words”", async ({ customer, words }) => {
    const app = await servicesTab({ customer, flagSet: "legacy" });
    await expect.element(app.getByText(words, { exact: false }).last()).toBeVisible();
  });

  it("says so when there is no service", async () => {
    const app = await servicesTab({ customer: "jane", flagSet: "legacy", faults: [NO_SECTIONS] });
    await expect.element(app.getByText("No services to show yet")).toBeVisible();
  });

  it("calls the number that the server names for reactivating", async () => {
    const app = await renderCard("REACTIVATE_CARD", { customer: "omar", flagSet: "legacy" });
    // Replaces the next call only, so that the press doesn't start a real phone call.
    vi.mocked(open).mockResolvedValueOnce();
    await app.getByRole("button", { name: /Call to reactivate/ }).click();
    // The link carries bare digits after "tel:", without separators.
    expect(open).toHaveBeenLastCalledWith("tel:8005550100");
  });

  it("has a button for the call also when the server gives it no words", async () => {
    // With only the number given, the button has to take its name from the app's own texts.
    const app = await renderInApp(<ReactivateCard reactivateCustomerServiceNumber="800.555.0100" />);
    await expect.element(app.getByRole("button", { name: "Call to reactivate" })).toBeVisible();
  });
});
