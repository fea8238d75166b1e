/*
 * Drives the hub's pages and cards in a running app and checks what they show, where their links
 * lead and what they report to analytics. Tests use `renderScreen` for whole pages, `renderCard`
 * for a card by its name with served data, or `renderOnPage` for components given props by hand.
 * Links are caught by `holdLinks`, which has to be called before the press it is meant to catch.
 * Spies are restored after each test, while the app's store and navigation are imported singletons
 * that some tests read directly.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { QUERY_API_ROUTES } from "@quarvel/core/config/routes";
import { store } from "@quarvel/core/store";
import { nativeFlowNavigationHandler } from "@quarvel/frame/navigation/native-flow";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { SkeletonPageProvider } from "@quarvel/frame/pages/skeleton-page/context";
import { open } from "@quarvel/platform/links";
import { renderCard, renderInApp, renderScreen } from "@quarvel/testing/screens";
import { carouselCardsListTestId } from "@quarvel/ui/library/test-ids";
import type { ReactNode } from "react";
import { afterEach, describe, expect, it, vi } from "vitest";
import DevicesCarouselCard from "./carousel/DevicesCarouselCard";
import DeviceUpgradeCard from "./entries/DeviceUpgradeCard";
import InstallmentsCard from "./installments/InstallmentsCard";
import PlanSection from "./plan/PlanSection";
import { getMyPlanFeaturesSelector } from "./plan/state";
import ServiceCheckupCard from "./status/ServiceCheckupCard";
import SuspendedCard from "./status/SuspendedCard";

// With `spy: true` the module keeps its real functions but records their calls, so a test that
// must not really dial has to replace `open` itself.
vi.mock("@quarvel/platform/links", { spy: true });

// Without this, a held link or a faked browser language would reach into the next test.
afterEach(() => vi.restoreAllMocks());

const JANE = "5550100142";
const THEO = "5550100143";
const OMAR = "5550100155";

/**
 * The default customer is "jane"; a test that gives another customer's line without naming that
 * customer is asking for a line that isn't hers.
 */
const of = (lineNumber: string, customer = "jane") => ({
  customer,
  flagSet: "new" as const,
  params: { lineNumber },
});
/**
 * The cards read their line with `usePageSubject`, which belongs to the same context module as
 * this provider, so they are rendered inside it.
 */
const renderOnPage = (cards: ReactNode) =>
  renderInApp(<SkeletonPageProvider id="hub">{cards}</SkeletonPageProvider>);
/**
 * Replaces navigation with a function that does nothing and returns the spy, so a press is
 * recorded without leaving the screen.
 */
const holdLinks = () => vi.spyOn(nativeFlowNavigationHandler, "navigate").mockImplementation(() => {});

describe("the pages", () => {
  it("lead from Jane's device to Theo's plan and back to the services", async () => {
    const app = await renderScreen("MainPage", { customer: "jane", flagSet: "new" });
    await app.getByRole("tab", { name: "Services" }).click();
    await app.getByRole("button", { name: /^Jane.*010-0142/ }).click();
    await app.getByRole("button", { name: /^Hotspot/ }).click();
    await expect.element(app.getByText("60 GB in your plan")).toBeVisible();
    await app.getByRole("button", { name: "See plan for Theo" }).click();
    await app.getByRole("button", { name: "See cost details" }).click();
    await expect.element(app.getByText("Theo, (555) 010-0143")).toBeVisible();
    await expect.element(app.getByText("$44.12")).toBeVisible();
    await app.getByRole("button", { name: "Close" }).last().click();

    // The device page was opened for JANE, yet on return it must still stand at Theo's line, with
    // the button that was pressed in view.
    rootNavigation.goBack();
    await expect.poll(() => rootNavigation.getCurrentRouteName()).toBe("wirelessDeviceDetailsPage");
    await expect.element(app.getByRole("button", { name: "See plan for Theo" })).toBeInViewport();
    await expect.element(app.getByText("Usage for Theo")).toBeVisible();
    await app.getByRole("button", { name: /back/i }).last().click();
    // The pattern is case-sensitive: it refuses "wirelessDeviceDetailsPage" but lets
    // "WirelessDashboardMainPage" pass.
    await expect.poll(() => rootNavigation.getCurrentRouteName()).not.toMatch(/^wireless/);
  });

  it("tell of the line that the carousel shows", async () => {
    const app = await renderScreen("wirelessDeviceDetailsPage", of(JANE));
    await expect.element(app.getByText("This Lumo 12 is protected")).toBeVisible();
    // Held as the DOM node itself, not as a locator. A locator would look the list up again and
    // find a new one, while this node drops out of the document if the list is mounted anew.
    const carousel = app.getByTestId(carouselCardsListTestId).element();

    // Scrolling by one visible width moves one card on, from the first line to the second.
    carousel.scrollLeft = carousel.clientWidth;
    await expect.element(app.getByText("Usage for Theo")).toBeVisible();
    await expect.element(app.getByText("Not protected")).toBeVisible();
    expect(carousel, "not drawn anew under the finger").toBeInTheDocument();

    await app.getByRole("button", { name: "Previous line" }).click();
    await expect.element(app.getByText("Usage for Jane")).toBeVisible();
    // Polled, because the scroll back may take some time after the press.
    await expect.poll(() => carousel.scrollLeft).toBe(0);
  });

  it("keep a failed card's neighbours, and bring it at another try", async () => {
    // The fault names one card in its query, so the other cards of the page still load and can be
    // checked beside the failed one.
    const faults = [{ route: "GET */cards", query: { cardNames: "USAGE_CARD" }, status: 503 }];
    const app = await renderScreen("wirelessPlanDetailsPage", { ...of(JANE), faults });
    const retry = app.getByRole("button", { name: /Try again|Refresh/ });
    await expect.element(retry).toBeVisible();
    await expect.element(app.getByText("Unlimited Premium")).toBeVisible();
    await expect.element(app.getByText("Call Blocker Plus")).toBeVisible();

    // Called without faults before the retry, so that the second request for the card gets its
    // real answer.
    await app.haveFaults();
    await retry.click();
    await expect.element(app.getByText("Data usage")).toBeVisible();
  });

  it("leave no gap where the line's figures are missing", async () => {
    const faults = [{ route: "GET */cards*", without: ["figures"] }];
    const app = await renderCard("USAGE_DEVICE_DETAILS_CARD", { ...of(JANE), faults });
    const [period, note] = [app.getByText(/^\w{3}\s\d+ –/), app.getByText(/^Usage may be/)];
    await expect.element(note).toBeVisible();
    // Both texts are measured at their lower edges. The note may end less than 100 pixels below
    // the period, so space kept for the missing figures would fail the check.
    const bottomOf = (text: typeof note) => text.element().getBoundingClientRect().bottom;
    expect(bottomOf(note) - bottomOf(period)).toBeLessThan(100);
  });

  it("show the next customer nothing of the last one's plan", async () => {
    const app = await renderScreen("wirelessPlanDetailsPage", of(JANE));
    // Waits until the first customer's features are really in the store. Otherwise the null check
    // after the next sign-in could pass merely because nothing had been loaded yet.
    await expect.poll(() => getMyPlanFeaturesSelector(store.getState())).not.toBeNull();
    rootNavigation.goBack();
    await app.signIn("omar");
    // Read at once and without polling: the features have to be gone by the time the sign-in has
    // finished.
    expect(getMyPlanFeaturesSelector(store.getState())).toBeNull();
    // Asks for the former customer's line while another is signed in, which must end in the
    // message and not in a plan.
    rootNavigation.navigate("wirelessPlanDetailsPage", { lineNumber: JANE });
    await expect.element(app.getByText("We can’t show this line right now")).toBeVisible();
  });

  // The first row has no `leadsTo`. Clicking its message opens nothing, so `lastCall` is
  // undefined, the optional chain gives undefined, and that equals the missing `leadsTo`. The
  // second row proves that a null `adb_reporting` doesn't stop the link.
  it.each([
    { when: "is empty", body: {}, shown: "We can’t show your upgrade options right now" },
    {
      when: "has nulls",
      body: { device: {}, offers: [{ text: "Trade in", link: { url: "/deals", adb_reporting: null } }] },
      shown: "Trade in",
      leadsTo: "/deals",
    },
  ])("stand an offer feed that $when", async ({ body, shown, leadsTo }) => {
    const faults = [{ route: `GET */${QUERY_API_ROUTES.TREVANT_OFFERS.offerFeed}`, body }];
    const app = await renderScreen("DeviceTrevantOffersPage", { ...of(JANE), faults });
    const opened = holdLinks();
    await app.getByText(shown).click();
    expect(opened.mock.lastCall?.[0].url).toBe(leadsTo);
  });

  it.each([
    { page: "wirelessDeviceDetailsPage", line: OMAR },
    { page: "wirelessPlanDetailsPage", line: OMAR },
    { page: "DeviceTrevantOffersPage", line: OMAR },
    { page: "DeviceTrevantOffersPage", line: "" },
  ] as const)("$page shows Jane nothing of the line '$line'", async ({ page, line }) => {
    const app = await renderScreen(page, of(line));
    // The message is awaited first because the check after it looks just once; on a page still
    // loading, it would find no device name and prove nothing.
    await expect.element(app.getByText(/^We can’t show/)).toBeVisible();
    expect(app.getByText(/Lumo/).query()).toBeNull();
  });

  it("open the offers from the dashboard's installments, and return there", async () => {
    const app = await renderScreen("MainPage", { customer: "jane" });
    await app.getByRole("tab", { name: "Services" }).click();
    await app.getByText("(555) 010-0143").last().click();
    await app.getByRole("button", { name: /Installment details/ }).click();
    await expect.element(app.getByText("This Lumo 10 is all yours.")).toBeVisible();
    rootNavigation.goBack();
    // The offers were opened from the dashboard, so going back must lead there and not to a page
    // of the hub.
    await expect.poll(() => rootNavigation.getCurrentRouteName()).toBe("WirelessDashboardMainPage");
  });

  it("show a line's progress toward an upgrade, then another's paid-off device", async () => {
    const app = await renderScreen("DeviceTrevantOffersPage", of(JANE));
    await expect.element(app.getByText("26 of 36 payments left")).toBeVisible();
    // Both spies are set before the press, since one press has to open the link and report the
    // click.
    const [opened, clicks] = [holdLinks(), vi.spyOn(AnalyticsManager, "sendRNLinkClick")];
    await app.getByRole("button", { name: "Upgrade device" }).click();
    expect(opened.mock.lastCall?.[0].url).toBe(`${location.origin}/buy/upgrade/${JANE}`);
    expect(clicks.mock.lastCall?.[0]).toMatchObject({ optionalData: { items: [{ itemSku: "6712A" }] } });

    // Navigates to the page that is already open, with THEO's number written with dots. The page
    // has to recognise 5550100143 in it and replace the first line's progress with the paid-off
    // message.
    rootNavigation.navigate("DeviceTrevantOffersPage", { lineNumber: "555.010.0143" });
    await expect.element(app.getByText("This Lumo 10 is all yours.")).toBeVisible();
    expect(app.getByText(/payments left/).query()).toBeNull();
  });
});

// Each row renders one card for a line, presses one button and names the part of the navigation
// target that matters. The suspended card appears three times because its button differs with the
// line's state: reactivate, activate or pay.
it.each([
  {
    name: "DEVICE_PROTECTION_CARD",
    at: of(JANE),
    press: "Track replacement",
    to: { url: "/acctmgmt/wireless/device-protection/track-replacement" },
  },
  {
    name: "DEVICE_HUB_ADDONS_CARD",
    at: of(JANE),
    press: /^Call Blocker Plus.*\$3\.99\/mo\./,
    to: { url: "/wireless/add-ons/call-blocker" },
  },
  {
    name: "DEVICE_HUB_INSTALLMENTS_CARD",
    at: of(THEO),
    press: "See upgrade options",
    to: { nativeFlowId: "earlyUpgradeStatus", lineNumber: THEO },
  },
  {
    name: "OPTIONS_AND_SETTINGS_CARD",
    at: of("5550100193", "cole"),
    press: /account lock/,
    to: { url: "native://accountLock", pageParams: { accountNumber: "004436729" } },
  },
  {
    name: "SUSPENDED_CARD",
    at: of("5550100184", "studio"),
    press: "Reactivate line",
    to: { url: "/acctmgmt/wireless/reactivate" },
  },
  {
    name: "SUSPENDED_CARD",
    at: of("5550100166", "nell"),
    press: "Activate this line",
    to: { url: "/acctmgmt/wireless/activate" },
  },
  { name: "SUSPENDED_CARD", at: of(OMAR, "omar"), press: "Make a payment", to: { url: "native://payment" } },
  { name: "MY_PLAN_CARD", at: of(JANE), press: "Change plan", to: { url: "/acctmgmt/planconfigurator" } },
])("$name follows $press", async ({ name, at, press, to }) => {
  const app = await renderCard(name, at);
  const opened = holdLinks();
  await app.getByRole("button", { name: press }).click();
  // Matching the whole list of calls requires exactly one. `{ 0: to }` compares the first argument
  // alone, and loosely, so further arguments and fields don't matter.
  expect(opened.mock.calls).toMatchObject([{ 0: to }]);
});

// The first card has nothing but a title and must vanish. The second has an empty `paidOff`, which
// still counts as being told that the device is paid off. Waiting for the second makes the check
// on the first meaningful.
it("installments of which nothing is told have no card", async () => {
  const app = await renderOnPage(
    <>
      <InstallmentsCard title="Installments" />
      <InstallmentsCard title="Paid off" paidOff={{}} />
    </>,
  );
  await expect.element(app.getByText("Paid off")).toBeVisible();
  expect(app.getByText("Installments").query()).toBeNull();
});

describe("the plan card", () => {
  it("discloses a feature and reports the link in it", async () => {
    // The title holds an HTML entity and the description has tags and a line break right after the
    // address. The screen must show them decoded, while the reported link name keeps the raw title
    // and the reported address ends before the break.
    const roaming = { title: "Talk &amp; text", description: "<p>See https://example.com/rates\r\n</p>" };
    const app = await renderOnPage(
      <PlanSection
        planFeaturesDictionary={{ roaming, speed: { title: "5G", description: "<empty />" } }}
        planDetails={{ featureKeys: ["unknown", "speed", "roaming"] }}
      />,
    );
    await app.getByRole("button", { name: "See plan details" }).click();
    const clicks = vi.spyOn(AnalyticsManager, "sendRNLinkClick");
    await app.getByRole("button", { name: "Talk & text" }).click();
    await expect.element(app.getByText("See https://example.com/rates")).toBeVisible();
    expect(clicks.mock.lastCall?.[0]).toMatchObject({
      linkName: "Expand_Talk &amp; text",
      linkDestinationUrl: "https://example.com/rates",
    });

    // A description made up of an empty tag leaves nothing to unfold, so the row is no button, but
    // a press on it is still reported.
    expect(app.getByRole("button", { name: "5G" }).query(), "nothing to disclose").toBeNull();
    await app.getByText("5G").click();
    expect(clicks.mock.lastCall?.[0]).toMatchObject({ linkName: "Expand_5G", linkDestinationUrl: "" });
  });

  // Each button must report one click with its own name and destination. Rows leave out
  // `pageLoads` and `dials` when they expect none, and the defaults of 0 and an empty list apply.
  it.each([
    {
      press: "See plan details",
      linkName: "see plan details",
      to: /virtual\/devicehub\/plandetails\/modal$/,
    },
    {
      press: "See cost details",
      linkName: "see cost details",
      to: /devicehub\/costdetails\/modal$/,
      pageLoads: 1,
    },
    { press: "Change plan", linkName: "change Plan", to: /^http.*\/acctmgmt\/planconfigurator$/ },
    {
      press: "Call customer service",
      linkName: "call customer service",
      to: /devicehub$/,
      dials: ["tel:8005550100"],
    },
  ])("reports $press", async ({ press, linkName, to, pageLoads = 0, dials = [] }) => {
    const app = await renderCard("MY_PLAN_CARD", of(JANE));
    // The plan has to be on screen before the spies are set, so that reports made while loading
    // aren't counted with those of the press.
    await expect.element(app.getByText("Unlimited Premium")).toBeVisible();
    holdLinks();
    // `mockClear` drops calls recorded by earlier tests, as this spy belongs to the mocked module.
    // The resolved value keeps the press from really dialling.
    const dialled = vi.mocked(open).mockClear().mockResolvedValue();
    const clicks = vi.spyOn(AnalyticsManager, "sendRNLinkClick");
    const loads = vi.spyOn(AnalyticsManager, "sendRNPageLoad");
    await app.getByRole("button", { name: press }).click();
    expect(clicks.mock.calls).toMatchObject([[{ linkName, linkDestinationUrl: expect.stringMatching(to) }]]);
    await expect.poll(() => loads.mock.calls).toHaveLength(pageLoads);
    // Flattening turns a list of calls into a list of their arguments, so one call with one number
    // compares equal to a list of that number.
    expect(dialled.mock.calls.flat()).toEqual(dials);
  });

  it("says so when the costs are missing", async () => {
    // An empty error object is enough to count as missing costs; it needs no code or message.
    const app = await renderOnPage(<PlanSection costDetails={{ error: {} }} />);
    await app.getByRole("button", { name: "See cost details" }).click();
    await expect.element(app.getByText("We can’t show your costs right now")).toBeVisible();
  });
});

it("prices an add-on by the month in Spanish", async () => {
  // Set before the card is rendered, so that its texts are already chosen by the faked language.
  vi.spyOn(navigator, "languages", "get").mockReturnValue(["es-US"]);
  const app = await renderCard("DEVICE_HUB_ADDONS_CARD", of(JANE));
  await expect.element(app.getByText("$3.99/mes")).toBeVisible();
});

// The button keeps its title and link on a locked account; what changes is the press, which shows
// a toast and leaves the link alone.
it("offers to unlock a locked account instead of upgrading", async () => {
  const app = await renderOnPage(
    <DeviceUpgradeCard button={{ title: "Upgrade", url: "/buy" }} walStatus="LOCKED" />,
  );
  const opened = holdLinks();
  await app.getByRole("button", { name: "Upgrade" }).click();
  await expect.element(app.getByText("Account lock is on")).toBeVisible();
  expect(opened).not.toHaveBeenCalled();
});

it("marks nothing as fine that the check-up doesn't call so", async () => {
  // The first outage lacks `hasError` and the second has it as false. Just the explicit false may
  // earn the "Fine" picture, hence one picture for two entries.
  const outages = [{ message: "An outage near you" }, { message: "No delays", hasError: false }];
  const app = await renderOnPage(<ServiceCheckupCard outageLabels={{}} outages={outages} />);
  await expect.element(app.getByText("An outage near you")).toBeVisible();
  expect(app.getByRole("img", { name: "Fine" }).elements()).toHaveLength(1);
});

// Gives each card a record with gaps. The zero payments left must appear as "0" and not be dropped
// as falsy, and the outage stays hidden because no `outageLabels` are given, unlike in the test
// above, where an empty object is enough.
it("leaves out what a record lacks, and stands in for a broken picture", async () => {
  const app = await renderOnPage(
    <>
      <DevicesCarouselCard devices={[{ subscriberNumber: JANE, imageUrl: "/content/devices/none.svg" }]} />
      <SuspendedCard title="On hold" isEligibleToReactivate />
      <ServiceCheckupCard diagnosticLabels={{ title: "Diagnostics" }} outages={[{ message: "Unlabelled" }]} />
      <InstallmentsCard paymentsLeft={{ paymentsLeftAmount: 0 }} />
    </>,
  );
  await expect.element(app.getByTestId("devicePicturePlaceholder")).toBeVisible();
  // Matched exactly, since "0" would otherwise also match any text that contains a zero.
  for (const words of ["On hold", "Diagnostics", "0"]) {
    await expect.element(app.getByText(words, { exact: true })).toBeVisible();
  }
  expect(app.getByText("Unlabelled").query()).toBeNull();
});
