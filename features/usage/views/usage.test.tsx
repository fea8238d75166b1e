/*
 * Drives the usage screens and the home widget as a customer would, by role, text and test id, and
 * replaces server answers through faults that are tied to one route. The helpers open a screen or
 * press through the time range sheet, and the tests assert on what is then shown, reported or
 * requested. Waiting is left to expect.element and expect.poll, which retry until they hold. A
 * plain expect looks once, so it has to follow something that has already settled.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { API_EXPERIENCE, API_ROUTES } from "@quarvel/core/config/routes";
import { getAppDispatch } from "@quarvel/core/store";
import { Tempo } from "@quarvel/core/utils/pure";
import { setSelectedAccount } from "@quarvel/features/home-network/household";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import {
  type Bench,
  renderBuilderCard,
  renderInApp,
  renderScreen,
  type Situation,
} from "@quarvel/testing/screens";
import { expect, it, vi } from "vitest";

/**
 * A fault finds its call by method and path: wireless usage is a POST, home usage a GET.
 */
const WIRELESS = `POST ${API_EXPERIENCE}${API_ROUTES.USAGE.wirelessUsage}`;
const INTERNET = `GET ${API_EXPERIENCE}${API_ROUTES.USAGE.internetUsage}`;

const lander = (usageType: "wireless" | "internet", situation?: Situation) =>
  renderScreen("DataUsageLander", { customer: "jane", params: { landerProps: { usageType } }, ...situation });
const account = (situation?: Situation) =>
  renderScreen("AccountUsageLander", { customer: "jane", ...situation });

const button = (app: Bench, name: string | RegExp) => app.getByRole("button", { name });
const total = (app: Bench) => app.getByTestId("dataUsageTotal");

async function choose(app: Bench, ...options: (string | RegExp)[]) {
  await button(app, /^Time range/).click();
  for (const name of options) await app.getByRole("radio", { name }).click();
  await button(app, "Save").click();
  // Waits until the sheet is gone, so that a later query can't match a button inside it.
  await expect.element(button(app, "Save")).not.toBeInTheDocument();
}

// The allowance has to follow the range as well as the line: 60 GB at first, and 180 GB, three
// times as much, for previous bills.
it("shows a hotspot only for a line that has one, and leads to the site with that line in focus", async () => {
  const clicks = vi.spyOn(AnalyticsManager, "sendRNLinkClick");
  const app = await lander("wireless");
  await app.getByRole("radio", { name: "Jane" }).click();
  await expect.element(button(app, /^Hotspot.* of 60 GB/)).toBeVisible();
  await choose(app, "Previous bills");
  await expect.element(button(app, /^Hotspot.* of 180 GB/)).toBeVisible();

  await app.getByRole("radio", { name: "Theo" }).click();
  await expect.element(button(app, /^Hotspot/)).not.toBeInTheDocument();
  await button(app, /Calls$/).click();
  // Looked at once, without polling, so the click has to be reported by the time the press
  // returns.
  expect(clicks).toHaveBeenCalledWith(
    expect.objectContaining({ linkName: "Calls", linkDestinationUrl: "/wireless/usage/calls" }),
  );
  await expect.poll(() => JSON.stringify(app.links())).toContain("/acctmgmt/usage");
  // The link itself is checked above; the number of the line in focus is looked for in the bodies
  // of the journalled requests.
  await expect
    .poll(async () => JSON.stringify((await app.journal("")).map(({ body }) => body)))
    .toContain('"5550100143"');
});

// Covers both ways to have no figures, an error status and an empty body, since an empty answer
// must not pass for a total of zero.
it.each([
  { usageType: "wireless", how: "fails", fault: { route: WIRELESS, status: 503, times: 2 } },
  { usageType: "wireless", how: "is empty", fault: { route: WIRELESS, body: {} } },
  { usageType: "internet", how: "fails", fault: { route: INTERNET, status: 404 } },
  { usageType: "internet", how: "is empty", fault: { route: INTERNET, body: {} } },
] as const)(
  "claims no total when the $usageType answer $how, and tries again",
  async ({ usageType, fault }) => {
    // A fault applies once unless its row says otherwise, because the row is spread after the
    // default. Once it is used up the usual answer returns, and Try again can succeed.
    const app = await lander(usageType, { faults: [{ times: 1, ...fault }] });
    await expect.element(app.getByText("We couldn’t load your usage")).toBeVisible();
    await expect.element(total(app)).not.toBeInTheDocument();
    await button(app, "Try again").click();
    await expect.element(total(app)).toBeVisible();
  },
);

// The week in view leaves out today: yesterday's 4 against the 2 of eight days ago is 100% more,
// whereas 3 + 4 against 2 would be 250%. For today, 3 against yesterday's 4 is 25% less.
it("reads an answer whose absent parts are null, and tells today's trend against yesterday", async () => {
  const used = (daysAgo: number, adjustedValue: number) => ({
    dateString: Tempo.addDays(Tempo.today(), -daysAgo),
    adjustedValue,
    unit: "GB",
  });
  // Null stands here where a fuller answer has an object or a string, so a reader that expects
  // only undefined for absent parts would break.
  const body = {
    carousel: [{ id: "5550100142", lineNumber: null, hotspot: null }],
    graph: { byDevice: { "5550100142": [used(0, 3), used(1, 4), used(8, 2)] } },
    lastBillRangeString: null,
    usageDetail: null,
    analytics: null,
  };
  const app = await lander("wireless", { faults: [{ route: WIRELESS, body }] });
  await expect.element(app.getByText("100% more than the week before")).toBeVisible();
  await choose(app, "Today");
  await expect.element(app.getByText("25% less than yesterday")).toBeVisible();
});

// The lander is opened before the group exists and returned to with goBack, so it has to pick up
// the change without being opened anew. The 1 in brackets is the single device ticked in the form.
it("lists a new group at once", async () => {
  const app = await lander("internet");
  await expect.element(button(app, /^Living room/)).toBeVisible();
  rootNavigation.navigate("ManageDeviceGroups");
  await button(app, "Create Device Group").click();
  await app.getByRole("textbox", { name: "Group name" }).fill("Homework");
  await app.getByRole("checkbox", { name: "Work laptop" }).click();
  await button(app, "Create group").click();
  await expect.element(app.getByRole("tab", { name: "Homework" })).toBeVisible();
  rootNavigation.goBack();
  await expect.element(button(app, /^Homework \(1\)/)).toBeVisible();
});

it("lists a renamed device at once", async () => {
  const app = await lander("internet");
  await expect.element(app.getByText("Work laptop").last()).toBeVisible();
  rootNavigation.navigate("EditDeviceDetailsPage", { macId: "02:c9:e9:92:20:02" });
  await app.getByRole("textbox").fill("Office laptop");
  await button(app, "Save").click();
  // Saving leaves the edit page by itself; the route is awaited first, so that the new name is
  // looked for on the lander and not in the form.
  await expect.poll(() => app.route().name).toBe("DataUsageLander");
  await expect.element(app.getByText("Office laptop").last()).toBeVisible();
});

it("tells a new customer that nothing was used yet", async () => {
  const app = await lander("wireless", { customer: "nell" });
  await expect.element(app.getByText("No data to show")).toBeVisible();
});

// Today is picked but the sheet is closed unsaved. When another home is then saved, the range must
// still read Last 7 days, which shows that the abandoned pick did not linger in the sheet.
it("changes the home in the sheet, forgets a choice that was not saved, and follows a later one made elsewhere", async () => {
  const app = await lander("internet", { customer: "noor" });
  await button(app, /^Time range/).click();
  await app.getByRole("radio", { name: "Today" }).click();
  await button(app, "Close").click();
  await expect.element(button(app, "Save")).not.toBeInTheDocument();

  await choose(app, /^23 Heron Point Road/);
  await expect.element(button(app, "23 Heron Point Road")).toBeVisible();
  await expect.element(button(app, "Time range: Last 7 days")).toBeVisible();

  // Dispatched straight to the store, as a choice made on another screen would be; it must win
  // over the home saved in the sheet.
  getAppDispatch()(setSelectedAccount({ ban: "318851140", address: "" }));
  await expect.element(button(app, "907 Larkspur Avenue")).toBeVisible();
});

it("shows the home that the customer has chosen, and chooses none by itself", async () => {
  const [first, second] = ["318851140", "318851157"] as const;
  const app = await renderInApp(null, { customer: "noor" });
  // Gathers the accounts that home usage was requested for; the set folds repeated requests into
  // one.
  const asked = async () =>
    new Set((await app.journal(API_ROUTES.USAGE.internetUsage)).map(({ query }) => query.ban));
  getAppDispatch()(setSelectedAccount({ ban: second, address: "" }));
  rootNavigation.navigate("AccountUsageLander", {});
  await app.getByText("Internet", { exact: true }).click();
  await choose(app, "Current bill");
  // Exact equality matters: a single request for the first home, even a passing one at the start,
  // would fail here.
  expect(await asked()).toEqual(new Set([second]));

  // The range saved above must not pin the home, or this later selection would go unseen.
  getAppDispatch()(setSelectedAccount({ ban: first, address: "" }));
  await expect.poll(asked).toEqual(new Set([second, first]));
});

it("reports tabs and accordions once, and a saved range only when it changes", async () => {
  // The spy is set before the screen is rendered, so that reports made while it opens are caught
  // too.
  const clicks = vi.spyOn(AnalyticsManager, "sendRNLinkClick");
  const app = await account();
  await button(app, /^Calls/).click();
  await expect.element(app.getByText("(555) 010-0107").first()).toBeVisible();
  await button(app, /^Texts/).click();
  for (const tab of ["Internet", "Wireless", "Internet"]) await app.getByText(tab, { exact: true }).click();
  await choose(app, "Last 7 days");
  await choose(app, "Previous bills");
  await expect.element(app.getByText(/^Usage by device is kept for 31 days/)).toBeVisible();

  // Two accordions give one "Data activity", and the second visit to the Internet tab adds
  // nothing. Opening the sheet is reported both times, but only the second save changes the range.
  // Clicks without a link name are dropped by the empty array.
  expect(clicks.mock.calls.flatMap(([click]) => click?.linkName ?? [])).toEqual([
    "Data activity",
    "Internet tab",
    "Wireless tab",
    "Time range",
    "Time range",
    "Save_Previous bills",
  ]);
});

// Only the home's call fails, so the card for calls and texts must still show its figures while
// the home's labels are absent.
it("lets a card of the widget fail alone", async () => {
  const app = await renderBuilderCard("HOME_USAGE_WIDGET", {
    customer: "jane",
    faults: [{ route: INTERNET, status: 404, times: 1 }],
  });
  await expect.element(app.getByText("Calls made")).toBeInTheDocument();
  await expect.element(app.getByText("Download", { exact: true })).not.toBeInTheDocument();
  // The first of possibly several such buttons, since a card that sets lines against home depends
  // on the same failed call.
  await button(app, "Try again").first().click();
  await expect.element(app.getByText(/^[\d.]+ GB in the last 7 days/).first()).toBeVisible();
  await expect.element(app.getByRole("img", { name: "Page 1 of 4" })).toBeVisible();

  await button(app, /^Tue, Download/).click();
  await expect.element(app.getByText(/^Download [\d.]+ GB/)).toBeVisible();
});

// One card leaves nothing to page through, so the carousel gets no page control.
it("has no dots under a single card of the widget", async () => {
  const app = await renderBuilderCard("HOME_USAGE_WIDGET", { customer: "ravi" });
  await expect.element(app.getByText("Download", { exact: true })).toBeVisible();
  await expect.element(app.getByRole("img", { name: /^Page/ })).not.toBeInTheDocument();
});

// The first customer's answer is held back for a second and signing out overtakes it. The fault
// applies once, so the next customer's own request isn't slowed.
it("shows the next customer nothing of the one before, whose answer came late", async () => {
  const app = await account({ faults: [{ route: WIRELESS, delayMs: 1000, times: 1 }] });
  await app.signOut();
  await app.signIn("nell");
  rootNavigation.navigate("AccountUsageLander", {});
  await expect.element(total(app)).toHaveTextContent("0 B");
  await button(app, /^Calls/).click();
  await expect.element(app.getByText("There were no calls in this time range.")).toBeVisible();
});

it("names the account whose lines it adds up, where there are several", async () => {
  const app = await renderScreen("DataUsageLander", {
    customer: "cole",
    params: { landerProps: { usageType: "wireless" } },
  });
  await app.getByRole("radio", { name: "All" }).click();
  await expect.element(app.getByText("Account 004436712")).toBeVisible();
});
