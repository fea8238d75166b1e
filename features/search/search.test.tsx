/*
 * Runs the search as a customer or guest would, through rendered screens, with faults and flags
 * set for each case. The cases cover the history and its owners, failed and late answers, the
 * encoding of queries, and where a result leads. Checks that something is absent come after a wait
 * for something visible, because on a screen still loading they would pass too early.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { LEGACY_SEARCH_PATH, SEARCH_SUGGESTIONS_PATH } from "@quarvel/core/config/routes";
import { network } from "@quarvel/core/network";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import {
  type Bench,
  holdNavigation,
  renderScreen,
  type Situation,
  untilQuiet,
} from "@quarvel/testing/screens";
import { expect, it, onTestFinished, vi } from "vitest";

const SUGGEST = `GET ${SEARCH_SUGGESTIONS_PATH}`;

/**
 * The flags are merged after the situation is spread, so a test that sets one flag keeps the
 * assistant off unless it turns it on itself.
 */
const openSearch = (situation?: Situation) =>
  renderScreen("SEARCH_STACK_NAME", {
    customer: "jane",
    flagSet: "new",
    ...situation,
    flags: { SVC_SEARCH_SUPPORT_OPENS_ASSISTANT: false, ...situation?.flags },
  });
const field = (app: Bench) => app.getByRole("textbox", { name: "Search Quarvel" });
const result = (app: Bench, name: string | RegExp) => app.getByRole("link", { name });
const remove = (app: Bench, label: string) => app.getByRole("button", { name: `Remove ${label}` });

/**
 * Opens a suggestion and comes back, which puts it in the history. The last wait makes sure that
 * the search is on the screen again with its term emptied before a caller types the next word.
 */
async function visit(app: Bench, label: string) {
  await field(app).fill(label);
  // A suggestion's name goes on with "in" and its category, which tells it from a direct link with
  // the same label.
  await result(app, new RegExp(`^${label} ?in`)).click();
  await expect.poll(() => app.route().name).toBe("InAppBrowser");
  rootNavigation.goBack();
  await expect.element(field(app)).toHaveValue("");
}

it("a suggestion is reported and remembered, for that customer alone, until it is removed or cleared", async () => {
  const reports = vi.spyOn(AnalyticsManager, "sendRNFormResponse");
  const app = await openSearch();
  // Stored newest first, these become Paperless billing, Internet outages, Data usage. Removing
  // the middle one below leaves the two rows that jane is expected to have.
  for (const label of ["Data usage", "Internet outages", "Paperless billing"]) await visit(app, label);
  expect(reports.mock.lastCall?.[0]).toMatchObject({
    linkName: "Paperless billing",
    optionalData: {
      searchTerm: "Paperless billing",
      searchResultsType: "Suggestions",
      searchResultPosition: "1",
    },
  });
  await remove(app, "Internet outages").click();
  await expect.element(remove(app, "Internet outages")).not.toBeInTheDocument();

  // Another customer comes first and must see none of the rows; jane's own must then still be
  // there after the change of user.
  for (const { userId, rows } of [
    { userId: "ravi", rows: 0 },
    { userId: "jane", rows: 2 },
  ]) {
    await app.signOut();
    await app.signIn(userId);
    rootNavigation.navigate("SEARCH_STACK_NAME");
    // The quick links come with the answer, while the history needs none. Once they show, a count
    // of zero means an empty history and not an unfinished screen.
    await expect.element(app.getByText("Quick links")).toBeVisible();
    expect(app.getByRole("button", { name: /^Remove/ }).all()).toHaveLength(rows);
  }
  await app.getByRole("button", { name: "Clear recently viewed" }).click();
  await expect.element(app.getByText("Recently viewed")).not.toBeInTheDocument();
});

it("a guest removes from the guests' history, not from a customer's", async () => {
  const app = await openSearch();
  await visit(app, "Data usage");
  await app.signOut();
  rootNavigation.navigate("SEARCH_STACK_NAME");
  await visit(app, "International roaming");
  // Both histories now hold one item, at index 0. A removal that wrote to the wrong key would
  // therefore empty jane's list, and the last check would find no Data usage.
  expect(remove(app, "Data usage").all()).toHaveLength(0);
  await remove(app, "International roaming").click();
  await app.signIn("jane");
  rootNavigation.navigate("SEARCH_STACK_NAME");
  await expect.element(remove(app, "Data usage")).toBeVisible();
});

it("an answer that names no keyword does not pass the history off as results", async () => {
  const app = await openSearch();
  await visit(app, "Data usage");
  // The empty body has no originalKeyword, so useSuggestions fills in "wifi". Without that,
  // flyoutSections would take the answer for that of an empty query and show Data usage from the
  // history.
  await app.haveFaults({ route: SUGGEST, body: {} });
  await field(app).fill("wifi");
  await expect.element(app.getByText("No results for “wifi”")).toBeVisible();
});

it("a direct link opens the app's own screen for its page", async () => {
  const app = await openSearch();
  // A part of a word is enough here, and the link found opens a screen of the app in place of the
  // browser.
  await field(app).fill("notif");
  await result(app, "Notification settings").click();
  await expect.poll(() => app.route().name).toBe("NotificationPreferencesScreen");
});

it("offers the chat to customers for whom it has found nothing, and not to guests", async () => {
  const app = await openSearch();
  await field(app).fill("zeppelin");
  await app.getByRole("button", { name: "Chat with us" }).click();
  await expect.poll(() => app.route().name).toMatch(/chat/i);
  // Spreading a situation whose customer is undefined still overrides the default "jane", which
  // makes this a guest.
  const guests = await openSearch({ customer: undefined });
  await field(guests).fill("zeppelin");
  // Guests get advice that does not mention asking. Waiting for it proves that the search has
  // ended before the button is looked for.
  await expect.element(guests.getByText("Check the spelling or try fewer words.")).toBeVisible();
  await expect.element(guests.getByRole("button", { name: "Chat with us" })).not.toBeInTheDocument();
});

it("a failed search keeps the typed text and can be tried again", async () => {
  const app = await openSearch();
  // Waits for the answer to the opening, empty query. The fault below strikes once, and that
  // earlier request could otherwise use it up.
  await expect.element(result(app, "Pay my bill")).toBeVisible();
  await app.haveFaults({ route: SUGGEST, status: 404, times: 1 });
  await field(app).fill("wifi");
  // Trying again raises the attempt count, which sends "wifi" anew though the query has not
  // changed. The fault is spent by then, so this request succeeds.
  await app.getByRole("button", { name: "Try again" }).click();
  await expect.element(result(app, /Wi-Fi extenders/)).toBeVisible();
  await expect.element(field(app)).toHaveValue("wifi");
});

it("a late answer does not replace a newer one", async () => {
  const app = await openSearch();
  await expect.element(result(app, "Pay my bill")).toBeVisible();
  // Taken before the spy is set, so that it reaches the real method; calling network.sendRequest
  // inside the mock would call the mock again.
  const send = network.sendRequest.bind(network);
  let answerLate: (() => Promise<unknown>) | undefined;
  const held = vi.spyOn(network, "sendRequest").mockImplementation((base, path, options) => {
    if (!path.endsWith("q=voicemail")) return send(base, path, options);
    // Stays pending until the test calls answerLate. The options are left out of that call, and
    // with them the abort signal, so the old answer does arrive and the hook itself has to drop
    // it.
    return new Promise((arrive) => {
      answerLate = () => send(base, path).then(arrive);
    });
  });
  onTestFinished(() => held.mockRestore());
  await field(app).fill("voicemail");
  // The request goes out only after the typing pause. Typing "roaming" sooner would cancel the
  // timer, and there would be no late answer to test.
  await expect.poll(() => answerLate).toBeDefined();
  await field(app).fill("roaming");
  await expect.element(result(app, /International roaming/)).toBeVisible();
  await answerLate?.();
  // Gives a wrongly accepted answer the time to reach the screen before the count.
  await untilQuiet();
  expect(result(app, /International roaming/).all()).toHaveLength(1);
});

it.each([
  { isNew: true, path: SEARCH_SUGGESTIONS_PATH, crosses: 1 },
  { isNew: false, path: LEGACY_SEARCH_PATH, crosses: 0 },
])(
  "$path gets a query with signs in one piece, and its history has $crosses cross",
  async ({ isNew, path, crosses }) => {
    const app = await openSearch({ flags: { SVC_ENABLE_NEW_SEARCH: isNew } });
    // Unencoded, the "&" would end the value after "a" and the "#" would cut off the rest. The
    // journal's last entry is read because the empty query was sent before it.
    await field(app).fill("a&b=c #d");
    await expect.element(app.getByText("No results for “a&b=c #d”")).toBeVisible();
    expect((await app.journal(path)).at(-1)?.query).toMatchObject({ q: "a&b=c #d" });
    await visit(app, "Data usage");
    await expect.element(result(app, "Data usage")).toBeVisible();
    expect(remove(app, "Data usage").all()).toHaveLength(crosses);
  },
);

// The same support result is tapped in both cases. The flag is on for both, so being signed in
// alone decides between chat and browser.
it.each([
  { customer: "jane", opens: "ZELVO_CHAT_STACK" },
  { customer: undefined, opens: "InAppBrowser" },
])("with the assistant on, a support result of $customer opens $opens", async ({ customer, opens }) => {
  const app = await openSearch({ customer, flags: { SVC_SEARCH_SUPPORT_OPENS_ASSISTANT: true } });
  await field(app).fill("roaming");
  const opened = holdNavigation();
  await result(app, /International roaming/).click();
  // Takes the held navigation when there is one, and the current route otherwise.
  await expect.poll(() => opened()?.name ?? app.route().name).toBe(opens);
});

// The button is gone only when the flag is on and the customer is wes; changing either one brings
// it back.
it.each([
  { customer: "wes", isHidden: true, buttons: 0 },
  { customer: "wes", isHidden: false, buttons: 1 },
  { customer: "jane", isHidden: true, buttons: 1 },
])(
  "$customer has $buttons search button while hiding is $isHidden",
  async ({ customer, isHidden, buttons }) => {
    const app = await renderScreen("MoreTabScreen", {
      customer,
      flagSet: "new",
      flags: { SVC_HIDE_SEARCH_FOR_DRAVIEL: isHidden },
    });
    // Shows that the tab has loaded, since zero buttons would also be found on an empty screen.
    await expect.element(app.getByRole("link", { name: "Manage profile" })).toBeVisible();
    await expect.poll(() => app.getByRole("button", { name: "Search" }).all()).toHaveLength(buttons);
  },
);
