/*
 * Drives home as a customer would: a test renders a single card or the whole main page, presses
 * what it finds by role and name, and checks what is visible. What leaves the page is read from
 * the app: links() has the addresses opened, journal() the requests to a route, route() the
 * current screen. Faults replace the answers of routes. Cards and navigation take their time, so
 * most checks wait through expect.element or expect.poll.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { API_ROUTES } from "@quarvel/core/config/routes";
import { Tempo } from "@quarvel/core/utils/pure";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { realTimeUpdateService, UpdateTriggers } from "@quarvel/frame/pages/real-time-updates";
import { holdRequests, renderBuilderCard, renderInApp, renderScreen } from "@quarvel/testing/screens";
import { View } from "react-native";
import { expect, it, vi } from "vitest";
import { ZIDARUDU_HOME_PAGE } from "./names";
import JustForYouCarouselCard from "./offers/JustForYouCarouselCard";
import { openWalkthrough } from "./walkthrough";

const DAY_MS = 24 * 60 * 60 * 1000;

/**
 * The customer decides which alerts come: jane's two begin as a stack, dana's single one is open
 * at once.
 */
const alertsOf = (customer: string) =>
  renderBuilderCard("ALERTS_CARD", { customer, page: ZIDARUDU_HOME_PAGE });

it("stacks several alerts, which unfold, lead on and collapse", async () => {
  const app = await alertsOf("jane");
  const second = app.getByRole("button", { name: /Your case needs a reply/ });
  // The stack's name joins the first alert's title and the label of the count, so one pattern
  // checks both.
  await app.getByRole("button", { name: /Technician visit tomorrow.*Show all 2 alerts/ }).click();
  await expect.element(second).toBeVisible();
  // The first press may only unfold. Had it followed the front alert's link as well, an address
  // would be here.
  expect(app.links()).toEqual([]);

  await app.getByRole("button", { name: "Show less" }).click();
  await expect.element(second).not.toBeInTheDocument();

  await app.getByRole("button", { name: /Show all/ }).click();
  await second.click();
  await expect.poll(() => app.links()[0]?.url).toBe("native://caseDetails?caseNumber=CM2048117");
});

it("opens a single alert at once: for a late bill the choice of a later day, which it names afterwards", async () => {
  const app = await alertsOf("dana");
  await app.getByRole("button", { name: /Need more time to pay/ }).click();
  // The same day is looked for in two forms: if today is March 3, the field has 03/17 with the
  // year, and the alert says Mar 17 afterwards.
  const lastDay = Tempo(Tempo.addDays(Tempo.today(), 14));
  await expect.element(app.getByRole("textbox")).toHaveValue(lastDay.format("MM/DD/YYYY"));
  await app.getByRole("button", { name: "Continue" }).click();
  await app.getByRole("button", { name: "Confirm date" }).click();
  // The element's own click() takes the place of the swipe and goes straight to the control.
  ((await app.getByRole("button", { name: /^Swipe to schedule/ }).findElement()) as HTMLElement).click();
  // There the payment can be taken back.
  await app.getByText(`Arranged for ${lastDay.format("MMM D")}`).click();
  await expect.poll(() => app.links().at(-1)?.url).toContain("mybillingcenter");
});

it("says which of several homes is suspended, and has that one paid", async () => {
  const app = await alertsOf("wes");
  const suspended = app.getByRole("button", { name: /Internet at 44 Orchard Bend is suspended/ });
  // Pressed twice: in the stack it unfolds the list, in the list it opens the payment. Waiting for
  // "Show less" in between makes sure that the second press meets the list.
  await suspended.click();
  await expect.element(app.getByRole("button", { name: "Show less" })).toBeVisible();
  await suspended.click();
  await expect.element(app.getByRole("button", { name: /^Swipe to/ })).toBeVisible();
  // Exactly one payment request, and for the account of the home that the alert names.
  expect(await app.journal(API_ROUTES.PAYMENTS.oneClickPayment)).toMatchObject([
    { query: { selectedAcct: "541210079" } },
  ]);
});

it("tells of an outage at home, and leads to that home", async () => {
  const app = await alertsOf("otto");
  // The label of the count is part of this pattern, so it means the stack; the shorter one below
  // then finds the alert in the list.
  await app.getByRole("button", { name: /Internet outage in your area.*Show all/ }).click();
  await app.getByRole("button", { name: /Internet outage in your area/ }).click();
  await expect.poll(() => app.links()[0]?.url).toBe("native://internetDashboardPage");
});

it("leads from a gateway that has arrived to its setup", async () => {
  const app = await renderScreen("MainPage", { customer: "noor" });
  await app.getByRole("button", { name: /Your gateway has arrived/ }).click();
  await app.getByRole("button", { name: "Set up my gateway" }).click();
  // The ban shows that the setup opens for the right account and not just on the right screen.
  await expect.poll(() => app.route()).toMatchObject({ name: "CSIPage", params: { ban: "318851163" } });
});

it("drops the last alert once its reason is gone", async () => {
  const app = await alertsOf("ravi");
  const visit = app.getByText("We’ll bury your wire today");
  await expect.element(visit).toBeVisible();
  // Two days on, a visit that was due today is over. The trigger below then has the card fetched
  // again.
  await app.moveClock(2 * DAY_MS);
  realTimeUpdateService.invokeRefresh(UpdateTriggers.TECH_APPOINTMENT_UPDATED);
  // The request has to be seen first: the absence of the text proves something only after the card
  // has asked again.
  await expect.poll(async () => (await app.journal("/pages/card")).length).toBe(1);
  await expect.element(visit).not.toBeInTheDocument();
});

it("reports each offer as it comes into view, and opens the one in view with its terms", async () => {
  // The spy listens and still lets the real method run.
  const sent = vi.spyOn(AnalyticsManager, "sendRNImpression");
  // Filters and maps in one go: impressions of other cards become an empty array and vanish, the
  // rest leave their offer's name in the order of sending.
  const reported = () =>
    sent.mock.calls.flatMap(([impression]) =>
      impression?.componentName === "JUST_FOR_YOU_CARD" ? [impression.contentFriendlyName] : [],
    );
  const app = await renderBuilderCard("JUST_FOR_YOU_CARD", { customer: "ravi" });
  // The second offer is already on the next page but mustn't be reported before it is seen.
  await expect.poll(reported).toEqual(["Bring your phone along"]);
  await expect.element(app.getByText("It has to be unlocked & work on our network.")).toBeVisible();

  const pages = app.getByRole("group", { name: "Page 1 of 2" }).element();
  // One width of the scroller is one page, so this does what a swipe to the second offer would.
  pages.scrollLeft = pages.clientWidth;
  await expect.poll(reported).toEqual(["Bring your phone along", "Strong in every room"]);

  // The title in the name tells this link from the same words on the other offer.
  await app.getByRole("button", { name: "See offer details: Strong in every room" }).click();
  await expect
    .poll(async () => (await app.journal("general-legal"))[0]?.query.legalPath)
    .toBe("offers/whole-home");
});

it("plays the tour forth and back to its end", async () => {
  const app = await renderScreen("MainPage", { customer: "jane" });
  await app.getByRole("button", { name: /Take the tour/ }).click();
  await expect.element(app.getByText("All your services")).toBeVisible();

  const next = app.getByTestId("next-button");
  await next.click();
  await app.getByTestId("back-button").click();
  await expect.element(app.getByText("All your services")).toBeVisible();

  // The number of steps is left open: it goes on until the last step's words are there, and one
  // more press ends the tour.
  while (!app.getByText("Bills and settings").query()) await next.click();
  await next.click();
  await expect.element(next).not.toBeInTheDocument();
});

// Two ways in which the steps fall short: no answer at all, or titles without words and with no
// target. The title comes from the answer where there is one; the description and the place are
// the app's own in both cases.
it.each([
  { when: "nobody sends any", fault: { status: 404 }, title: "All your services" },
  {
    when: "they name the steps alone",
    fault: { status: 200, body: { steps: [{ title: "Look here" }, { target: null }] } },
    title: "Look here",
  },
])("the tour has words of its own and points at the tabs when $when", async ({ fault, title }) => {
  const faults = [{ route: "GET /*/tool-tip-url", ...fault }];
  const app = await renderScreen("MainPage", { customer: "jane", faults });
  await app.getByRole("button", { name: /Take the tour/ }).click();
  await expect.element(app.getByRole("heading", { name: title })).toBeVisible();
  await expect.element(app.getByText(/^Your lines and your internet/)).toBeVisible();

  // The ring that the tour draws around the thing it speaks of.
  const spot = document.querySelector("circle[stroke-width='2']")!.getBoundingClientRect();
  // Role queries skip what is hidden from accessibility, as the tabs may be while the tour lies
  // over them.
  const tab = app
    .getByRole("tab", { name: "Services", includeHidden: true })
    .element()
    .getBoundingClientRect();
  // Half the difference of the sums is the distance between the two centers. A ring from 40 to 100
  // and a tab from 50 to 98 have theirs at 70 and 74: 4 apart, where a quarter of the tab's width
  // allows less than 12.
  expect(Math.abs(spot.left + spot.right - tab.left - tab.right) / 2).toBeLessThan(tab.width / 4);
});

it("does not call back for the tour who has gone on meanwhile", async () => {
  const app = await renderScreen("MainPage", { customer: "jane" });
  await expect.element(app.getByRole("button", { name: /Take the tour/ })).toBeVisible();
  // Holds the tour's request, so that openWalkthrough is still waiting while the customer moves to
  // the shop.
  const letThrough = holdRequests("tool-tip-url");
  const asked = openWalkthrough();
  await app.getByRole("tab", { name: "Shop" }).click();
  const { name } = app.route();
  letThrough();
  // Without waiting for the call to finish, the check below could pass merely because the tour
  // hadn't had time to open.
  await asked;
  expect(app.route().name).toBe(name);
});

it("offers another try when the page fails", async () => {
  const faults = [{ route: "GET /*/pages/page", status: 404 }];
  const app = await renderScreen("MainPage", { customer: "jane", faults });
  const retry = app.getByRole("button", { name: "Try again" });
  await expect.element(retry).toBeVisible();
  // Called with nothing, it takes the faults away, and the retry meets a page that works.
  await app.haveFaults();
  await retry.click();
  await expect.element(app.getByText("Technician visit tomorrow")).toBeVisible();
});

/**
 * Answers both page routes with a page that has no sections, so that home is empty in whichever
 * flag set a test runs.
 */
const NO_CARDS = ["GET /*/pages/page", "GET */feed/v2/page"].map((route) => ({
  route,
  body: { sections: [] },
}));

it("says on three pages that there is nothing yet to who has canceled, and leads from home to the shop", async () => {
  const accounts = [{ ban: "287301445", type: "wireless", status: "C" }];
  // The status of the account makes the difference: the same empty pages with an active account
  // are taken for a failure in a test further down.
  const faults = [{ route: "GET *user-accounts-info*", body: { accounts } }, ...NO_CARDS];
  const app = await renderScreen("MainPage", { customer: "jane", faults });
  const shows = (title: string) => expect.element(app.getByRole("heading", { name: title })).toBeVisible();
  await shows("You have no active service");
  await app.getByRole("tab", { name: "Services" }).click();
  await shows("No services to show yet");
  rootNavigation.navigate("accountLanderStackScreen");
  await shows("You have no active account");
  // Pages visited before can stay mounted below, so the name may match more than once; the last
  // one belongs to the page opened last.
  await app.getByRole("button", { name: "Go to Home" }).last().click();
  await app.getByRole("button", { name: "Visit the shop" }).click();
  await expect.element(app.getByRole("tab", { name: "Shop" })).toHaveAttribute("aria-selected", "true");
});

// Unlike the 404 above, a 403 has words of its own, with the same button.
it("says that a page isn't for this user, and still offers another look", async () => {
  const faults = [{ route: "GET /*/pages/page", status: 403 }];
  const app = await renderScreen("MainPage", { customer: "jane", faults });
  await expect.element(app.getByText(/^This isn't possible with your user ID/)).toBeVisible();
  await expect.element(app.getByRole("button", { name: "Try again" })).toBeVisible();
});

it.each([
  { flagSet: "newest", words: "Technician visit tomorrow" },
  { flagSet: "new", words: "Take a quick tour" },
  { flagSet: "legacy", words: "Bills and payments" },
] as const)(
  "takes an empty home for a failed one where there is an account: $flagSet",
  async ({ flagSet, words }) => {
    // The flag set chooses the home, and the words are a text from that home's cards. They must
    // appear once the retry gets real answers.
    const app = await renderScreen("MainPage", { customer: "jane", flagSet, faults: NO_CARDS });
    const retry = app.getByRole("button", { name: "Try again" });
    await expect.element(retry).toBeVisible();
    await app.haveFaults();
    await retry.click();
    await expect.element(app.getByText(words)).toBeVisible();
  },
);

it("an editor's slips cost no more than their own cards", async () => {
  const app = await renderScreen("MainPage", {
    customer: "jane",
    prepare: ({ control }) => control("editor", { isInHurry: true }),
  });
  // The same card comes twice on this page, and both have to be drawn.
  const twice = app.getByRole("button", { name: /Plan your trip/ });
  await expect.poll(() => twice.elements()).toHaveLength(2);
  await expect.element(app.getByRole("heading", { name: "For your travels" })).toBeVisible();
  await expect.element(app.getByText("Technician visit tomorrow")).toBeVisible();
  // Checked after the other cards are visible, because a missing title would prove nothing while
  // the page is loading.
  for (const title of ["Summer deals", "Play and win"]) {
    expect(app.getByRole("heading", { name: title }).query()).toBeNull();
  }
  // Further down the page has a picture of its own.
  await expect.element(twice.getByTestId(/ImageWithContentCard/).first()).not.toBeInTheDocument();
  await twice.first().click();
  // Its flow is newer than the app: the site's support page knows on.
  await expect.poll(() => app.route().name).toBe("InAppBrowser");
});

it("takes no room for offers where there are none", async () => {
  const app = await renderInApp(
    <View testID="place">
      <JustForYouCarouselCard offers={[]} />
    </View>,
  );
  // The wrapper has no height of its own, so 0 means that the card leaves neither a frame nor a
  // margin.
  expect(app.getByTestId("place").element().clientHeight).toBe(0);
});

it.each(["newest", "new", "legacy"] as const)("MainFeed leads home in the %s tab set", async (flagSet) => {
  const app = await renderScreen("MainPage", { customer: "jane", flagSet });
  const tab = (name: string) => app.getByRole("tab", { name });
  // Leaves home first; otherwise the Home tab would be selected even if MainFeed led nowhere.
  await tab("Shop").click();
  await expect.element(tab("Shop")).toHaveAttribute("aria-selected", "true");
  rootNavigation.navigate("MainFeed");
  await expect.element(tab("Home")).toHaveAttribute("aria-selected", "true");
});
