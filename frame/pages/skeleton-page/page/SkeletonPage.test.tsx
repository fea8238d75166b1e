/*
 * Renders whole pages in a browser against a fetch that answers from one mutable server object,
 * and checks what a customer sees and which requests leave. A test fills `server.page` and
 * `server.cards`, renders, then changes the server and presses a retry, announces a change or
 * opens the page again. `server.asked` records the requests for counts and parameters, and
 * `server.instead` replaces or delays an answer. The tests share one store: beforeEach resets its
 * API state, the request log and `server.instead`, while the page and the cards stay until a test
 * sets them anew.
 */
import { AnalyticsManager, useReportOnFocus } from "@quarvel/core/analytics";
import { refreshOnReturn, reloadPages, store } from "@quarvel/core/store";
import type { PageSkeleton, SkeletonCardEntry } from "@quarvel/core/types";
import { loginModule } from "@quarvel/frame/login/module";
import { cardFactory } from "@quarvel/frame/pages/card-factory/factory";
import type { CmsCard } from "@quarvel/frame/pages/card-factory/names";
import realTimeUpdateService from "@quarvel/frame/pages/real-time-updates";
import {
  refetchSkeletonPageCards,
  SkeletonPageApi,
  SkeletonPageModule,
} from "@quarvel/frame/pages/skeleton-page/api";
import { useSkeletonSelector } from "@quarvel/frame/pages/skeleton-page/context";
import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { Pressable, Text, View } from "react-native";
import { SafeAreaInsetsContext } from "react-native-safe-area-context";
import { Provider } from "react-redux";
import { afterEach, beforeEach, expect, it, onTestFinished, vi } from "vitest";
import { render } from "vitest-browser-react";
import { SkeletonPage, type SkeletonPageProps } from ".";

SkeletonPageModule.init();

/** What the server says: a page, and each card's fields or the status with which it fails. */
const server = {
  page: { sections: [] } as PageSkeleton | number,
  cards: {} as Record<string, object | number>,
  asked: [] as URL[],
  /** Says something else, or the same later. */
  instead: undefined as ((url: URL) => Promise<Response> | Response | undefined) | undefined,
};

vi.spyOn(window, "fetch").mockImplementation(async (input) => {
  const url = new URL(String(input instanceof Request ? input.url : input), location.origin);
  // Recorded before any answer is chosen, so requests that fail or stay pending count as well.
  server.asked.push(url);
  // An `instead` that returns undefined lets the request through to the usual answer, so a test
  // can single out one request and leave the others alone.
  const other = server.instead?.(url);
  if (other) return other;
  const names = url.searchParams.get("cardNames")?.split(",");
  const cards = names?.map((name) => server.cards[name] ?? {});
  // One card with a status fails the whole answer: were BILL and an OFFER of 503 asked for
  // together, both would fail. A card without an entry is no failure and comes back with its name
  // alone.
  const failure = cards ? cards.find((card) => typeof card === "number") : server.page;
  if (typeof failure === "number") return new Response("{}", { status: failure });
  return Response.json(
    names ? { cards: names.map((name) => ({ name, ...(server.cards[name] as object) })) } : server.page,
  );
});

/**
 * The list of names is split so that only whole names match. A request for a group counts once for
 * each card in it.
 */
const requestsFor = (cardName: string) =>
  server.asked.filter(({ searchParams }) => searchParams.get("cardNames")?.split(",").includes(cardName));

/**
 * Pressing a card shares its title under `chosen`, and each card compares that with its own. Two
 * cards with the same title would both read as chosen.
 */
function NoteCard({ title, updateContextWithCardData }: CmsCard) {
  const chosen = useSkeletonSelector((state) => state.chosen);
  return (
    <Pressable onPress={() => updateContextWithCardData?.({ chosen: title })}>
      <Text>{chosen === title ? `${title}, chosen` : title}</Text>
    </Pressable>
  );
}
// The second is a card's own name: its place is held from the start, as those of cards with priority are.
for (const name of ["NOTE", "ORDER"]) {
  cardFactory.registerCardGenerator(name, {
    generateCard: NoteCard,
    generateSkeleton: () => <Text>Loading</Text>,
  });
}
// These words set the held place of USAGE apart from the "Loading" of the cards above, so a test
// can tell whose place is on show.
cardFactory.addCardTemplateToSkeletonTemplate("USAGE", () => <Text>Usage is coming</Text>);

/**
 * The template leads to NoteCard, whatever the card is called; that is how BILL or OFFER can be
 * drawn without a generator under their own names.
 */
const note = (title: string) => ({ template: "NOTE", title });
const page = (...cards: SkeletonCardEntry[]): PageSkeleton => ({ sections: [{ id: "", title: "", cards }] });

/**
 * Kept apart from `renderPage` because a rerender needs the element itself. The given props come
 * last and win over the defaults. The fixed height bounds the list's view, on which the scroll
 * positions further down depend.
 */
const pageWith = (props: Partial<SkeletonPageProps>) => (
  <Provider store={store}>
    <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
      <View style={{ height: 800 }}>
        <SkeletonPage skeletonId="home-skeleton" redirectToMainPage={() => {}} {...props} />
      </View>
    </SafeAreaInsetsContext>
  </Provider>
);
const renderPage = (props: Partial<SkeletonPageProps> = {}) => render(pageWith(props));

beforeEach(() => {
  // The store outlives each test. Answers left in it would let a page open without asking, and the
  // counts of requests would be wrong.
  store.dispatch(SkeletonPageApi.util.resetApiState());
  server.asked = [];
  server.instead = undefined;
});
// Done here so that a test with a faked clock does not pass it on to the next one, even when it
// fails halfway.
afterEach(() => {
  vi.useRealTimers();
});

it("draws a page's cards, and a failed one leaves its neighbours alone until it comes back", async () => {
  server.page = page({ name: "BILL" }, { name: "OFFER" }, { name: "USAGE" });
  // A status fails everything in its request, so the bill and the usage can only appear beside the
  // failed offer if they were asked for apart from it.
  server.cards = { BILL: note("Your bill"), OFFER: 503, USAGE: note("Your usage") };
  const screen = await renderPage();
  await expect.element(screen.getByText("Your bill")).toBeVisible();
  await expect.element(screen.getByText("Your usage")).toBeVisible();
  const retry = screen.getByText("Try again");
  await expect.element(retry).toBeVisible();

  // The server changes before the click, since the click is what sends the next request.
  server.cards.OFFER = note("An offer");
  await retry.click();
  await expect.element(screen.getByText("An offer")).toBeVisible();
  // Still the request from the opening: the retry of one card does not ask for its neighbour.
  expect(requestsFor("BILL")).toHaveLength(1);
});

it("says once that none of the cards has come, and fetches them all again", async () => {
  // OFFER would hide when it fails, yet it has to count among the failed cards here, or the page
  // would not be seen as failing as a whole.
  server.page = page({ name: "BILL" }, { name: "OFFER", hideOnError: true }, { name: "USAGE" });
  server.cards = { BILL: 503, OFFER: 404, USAGE: 503 };
  const screen = await renderPage();
  const retry = screen.getByRole("button", { name: "Try again" });
  await expect
    .element(screen.getByRole("heading", { name: "We can’t load this page right now" }))
    .toBeVisible();
  // One button for the page, and not one for each failed card.
  expect(retry.elements()).toHaveLength(1);

  server.cards = { BILL: note("Your bill"), OFFER: note("An offer"), USAGE: note("Your usage") };
  await retry.click();
  for (const words of ["Your bill", "An offer", "Your usage"])
    await expect.element(screen.getByText(words)).toBeVisible();
  await expect.element(retry).not.toBeInTheDocument();
});

it("asks once for each card after a return to a page that has failed", async () => {
  // What `refreshOnReturn` gives back is called once the test is over.
  onTestFinished(refreshOnReturn(async () => true));
  server.page = page({ name: "BILL" }, { name: "USAGE" });
  server.cards = { BILL: 503, USAGE: 503 };
  const screen = await renderPage();
  await expect.element(screen.getByRole("button", { name: "Try again" })).toBeVisible();
  // Emptied after the failure has been drawn, so the counts below cover only what the return sets
  // off.
  server.asked = [];
  server.cards = { BILL: note("Your bill"), USAGE: note("Your usage") };
  reloadPages();
  await expect.element(screen.getByText("Your usage")).toBeVisible();
  // A second request could leave after the first answer has been drawn; the pause gives it time to
  // show up in the count.
  await new Promise((resolve) => setTimeout(resolve, 100));
  for (const name of ["BILL", "USAGE"]) expect(requestsFor(name)).toHaveLength(1);
});

it("leaves another try to each card where the page can do without all of them", async () => {
  server.page = page({ name: "OFFER", hideOnError: true }, { name: "ADVICE", hideOnError: true });
  server.cards = { OFFER: 404, ADVICE: 503 };
  const screen = await renderPage({ errorPage: <View /> });
  // Clicking needs a locator that matches a single element, so the test also relies on only one
  // "Try again" being on show although both cards have failed. After it, OFFER goes on answering
  // 404 and only ADVICE comes.
  const retry = screen.getByText("Try again");
  await expect.element(retry).toBeVisible();
  server.cards.ADVICE = note("Some advice");
  await retry.click();
  await expect.element(screen.getByText("Some advice")).toBeVisible();
});

it.each([
  {
    until: "that has come",
    answer: () => Response.json({ cards: [{ name: "ORDER", ...note("An order") }] }),
  },
  { until: "that has failed", answer: () => new Response("{}", { status: 404 }) },
  { until: "that has taken too long", answer: undefined },
])("shows what stands below a card with priority once $until", async ({ answer }) => {
  // Only these two are faked, so `Date` goes on by the real clock while the page's waiting is
  // moved by hand.
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"] });
  const impression = vi.spyOn(AnalyticsManager, "sendRNImpression").mockReset().mockReturnValue();
  // The answer for ORDER stays open until the test resolves it. In the row without an answer it
  // never settles.
  const order = Promise.withResolvers<Response>();
  server.page = page({ name: "BILL" }, { name: "ORDER", preference: "PRIORITY" }, { name: "USAGE" });
  server.cards = {
    BILL: note("Your bill"),
    USAGE: { ...note("Your usage"), analytics: { impressionView: { componentName: "USAGE" } } },
  };
  // Only a request for ORDER and nothing else is held back. Any other gets undefined here and is
  // answered at once, so USAGE has its data long before it may be shown.
  server.instead = (url) => (url.searchParams.get("cardNames") === "ORDER" ? order.promise : undefined);
  const screen = await renderPage({ ListFooterComponent: <Text>Sign out</Text> });
  // A transparent element counts as unseen and gives false, whereas one that is not in the
  // document gives undefined.
  const isSeen = (words: string) =>
    screen.getByText(words).query()?.checkVisibility({ opacityProperty: true });
  // Each look moves the clock a little; together they stay within the page's patience.
  const seen = (words: string) => expect.poll(() => isSeen(words), { interval: 10 });
  await seen("Your bill").toBe(true);
  // False, and not just falsy: the card must already be in the document, drawn but transparent,
  // while its placeholder is the one in sight.
  await seen("Your usage").toBe(false);
  expect(isSeen("Usage is coming")).toBe(true);
  expect(isSeen("Sign out")).toBe(false);
  // A second passes with the card ready but hidden, which must not count as having been viewed.
  await vi.advanceTimersByTimeAsync(1000);
  expect(impression).not.toHaveBeenCalled();

  // Without an answer the clock goes on by 4000 ms, which with the 1000 above makes at least 5000;
  // by then the page has stopped waiting for the card.
  if (answer) order.resolve(answer());
  else await vi.advanceTimersByTimeAsync(4000);
  await seen("Your usage").toBe(true);
  // Either outcome will do for the placeholder, gone from the document or transparent, hence the
  // looser check than for the card.
  expect(isSeen("Usage is coming")).toBeFalsy();
  expect(isSeen("Sign out")).toBe(true);
  // USAGE is the only card with analytics, so a single call means that it was reported once it
  // came into sight.
  await expect.poll(() => impression.mock.calls.length, { interval: 10 }).toBe(1);
});

it("keeps a card that cannot be drawn from taking its neighbours along, and draws it once it can be", async () => {
  // The error thrown while drawing is expected here, and the spy keeps it out of the test's
  // output.
  vi.spyOn(console, "error").mockReturnValue();
  cardFactory.registerCardGenerator("PLAN", {
    generateCard: ({ data }: CmsCard) => <Text>{data.lines.join(" and ")}</Text>,
  });
  server.page = page({ name: "PLAN" }, { name: "USAGE" });
  // An empty answer leaves no lines to join, so the generator throws while drawing, although the
  // request itself went well.
  server.cards = { PLAN: {}, USAGE: note("Your usage") };
  const screen = await renderPage();
  await expect.element(screen.getByText("We can’t load this right now")).toBeVisible();
  await expect.element(screen.getByText("Your usage")).toBeVisible();

  server.cards.PLAN = { data: { lines: ["Jane", "Theo"] } };
  // The new data arrives by a refresh from outside, without a press on the error card, and has to
  // clear the error that the earlier drawing left.
  await refetchSkeletonPageCards(["PLAN"]);
  await expect.element(screen.getByText("Jane and Theo")).toBeVisible();
});

it("fetches again the cards that a change elsewhere concerns, past the server's cache, and no others", async () => {
  const events = {
    consumedEvents: [
      {
        event: "Order_Occurred_Test",
        actions: [{ action: "refreshCard", options: { waitTime: "50", clearCache: true } }],
      },
    ],
  };
  server.page = page({ name: "BILL" }, { name: "ORDER", events }, { name: "CART", events });
  server.cards = { BILL: note("Your bill"), ORDER: note("No orders"), CART: note("An empty cart") };
  const screen = await renderPage();
  await expect.element(screen.getByText("An empty cart")).toBeVisible();

  server.cards.ORDER = note("One order");
  // The event is announced in capitals and with quotation marks around it, while the page names it
  // "Order_Occurred_Test"; neither difference may keep them from matching.
  realTimeUpdateService.invokeRefresh('"ORDER_OCCURRED_TEST"');
  await expect.element(screen.getByText("One order")).toBeVisible();
  // ORDER and CART listen for the event and are asked for a second time; BILL names no events and
  // stays at its first request.
  expect(["BILL", "ORDER", "CART"].map((name) => requestsFor(name).length)).toEqual([1, 2, 2]);
  expect(requestsFor("ORDER").at(-1)?.searchParams.get("clearCache")).toBe("true");
});

it("asks past the server's cache on a page that opens within ten minutes of a change", async () => {
  server.page = page({ name: "BILL" });
  server.cards = { BILL: note("Your bill") };
  // Opens the page, closes it again and gives the parameter of the latest request for the bill, or
  // null where the request has none. The second opening has to send a request of its own, since
  // otherwise the first one would be read again.
  const clearedCache = async () => {
    const screen = await renderPage();
    await expect.element(screen.getByText("Your bill")).toBeVisible();
    await screen.unmount();
    return requestsFor("BILL").at(-1)?.searchParams.get("clearCache");
  };
  // Twenty minutes ahead, a change noted by an earlier test lies outside the ten minutes, so the
  // first opening has nothing to get past. Only `Date` is faked, and timers run as usual.
  vi.useFakeTimers({ toFake: ["Date"], now: Date.now() + 20 * 60_000 });
  // By the real clock again: a change in the future would make every later answer too old.
  onTestFinished(realTimeUpdateService.noteChange);
  expect(await clearedCache()).toBeNull();
  // The faked date stands still by itself; the extra second puts the change after the first answer
  // and not at the same instant.
  vi.setSystemTime(Date.now() + 1000);
  realTimeUpdateService.noteChange();
  expect(await clearedCache()).toBe("true");
});

it("hears each of two changes that are announced together", async () => {
  const on = (event: string) => ({ consumedEvents: [{ event, actions: [{ action: "refreshCard" }] }] });
  server.page = page({ name: "BILL", events: on("PAID") }, { name: "AUTOPAY", events: on("AUTOPAY") });
  server.cards = { BILL: note("Due"), AUTOPAY: note("Autopay off") };
  const screen = await renderPage();
  await expect.element(screen.getByText("Autopay off")).toBeVisible();

  server.cards = { BILL: note("Paid"), AUTOPAY: note("Autopay on") };
  // Both are announced in one go with nothing awaited between them, so the second comes before the
  // first can have been answered. Each concerns a different card, and losing either would leave
  // its old words on the page.
  realTimeUpdateService.invokeRefresh("PAID");
  realTimeUpdateService.invokeRefresh("AUTOPAY");
  await expect.element(screen.getByText("Autopay on")).toBeVisible();
  await expect.element(screen.getByText("Paid")).toBeVisible();
});

it("does not lose a change that comes during a refresh, nor the card when a refresh fails", async () => {
  const events = { consumedEvents: [{ event: "PAID", actions: [{ action: "refreshCard" }] }] };
  // Both cards share a group and an event, so one change refreshes them together.
  server.page = page(...["BILL", "AUTOPAY"].map((name) => ({ name, groupName: "bill", events })));
  server.cards = { BILL: note("Due"), AUTOPAY: note("Autopay") };
  const screen = await renderPage();
  await expect.element(screen.getByText("Due")).toBeVisible();

  const slow = Promise.withResolvers<Response>();
  server.instead = () => slow.promise;
  realTimeUpdateService.invokeRefresh("PAID");
  // The held request must have left before `instead` is cleared, or it would get the ordinary
  // answer and there would be no slow refresh to overlap with.
  await vi.waitFor(() => expect(requestsFor("BILL")).toHaveLength(2));
  server.instead = undefined;
  server.cards.BILL = note("Paid");
  // Begins while the first refresh is still open, whose answer will already be out of date. It
  // must lead to a request of its own.
  const second = refetchSkeletonPageCards(["BILL"]);
  slow.resolve(Response.json({ cards: [{ name: "BILL", ...note("Partly settled") }] }));
  await second;
  await expect.element(screen.getByText("Paid")).toBeVisible();
  // One request at the opening, one held back and one for the change that came meanwhile. Had the
  // second refresh merely joined the first, there would be 2 and the page would read "Partly
  // settled".
  expect(requestsFor("BILL")).toHaveLength(3);

  // An answer without any cards counts as a failed refresh, after which the card keeps what it
  // showed before.
  server.instead = () => Response.json({});
  await refetchSkeletonPageCards(["BILL"]);
  await expect.element(screen.getByText("Paid")).toBeVisible();
});

it("shows what has changed elsewhere while the page was closed, and asks for nothing when nothing has", async () => {
  server.page = page({ name: "BILL" });
  server.cards = { BILL: note("Due") };
  const screen = await renderPage();
  await expect.element(screen.getByText("Due")).toBeVisible();
  // Rerendering with a bare view takes the page down but leaves the store as it is, so opening it
  // again finds the earlier answers.
  const close = () => screen.rerender(<View />);
  const open = () => screen.rerender(pageWith({}));
  await close();
  await open();
  await expect.element(screen.getByText("Due")).toBeVisible();
  expect(requestsFor("BILL")).toHaveLength(1);

  await close();
  server.cards.BILL = note("Paid");
  // The change is announced while no page is mounted, and BILL names no events at all. Opening the
  // page must still find its earlier answer too old.
  realTimeUpdateService.invokeRefresh("PAID");
  await open();
  await expect.element(screen.getByText("Paid")).toBeVisible();
  expect(requestsFor("BILL")).toHaveLength(2);
});

it("shows each line its own cards, whether the screen or a card chooses it", async () => {
  cardFactory.registerCardGenerator("CHOOSER", {
    generateCard: ({ updateContextWithCardData: share }: CmsCard) => (
      <Text onPress={() => share?.({ lineNumber: "0144" })}>Next line</Text>
    ),
  });
  server.page = page({ name: "LINE", preference: "MANDATORY" }, { name: "CHOOSER" });
  // The title is made from the request's own parameters, so the words on screen tell which account
  // and line were really asked for. CHOOSER falls through to the usual answer.
  server.instead = ({ searchParams: asked }) => {
    if (asked.get("cardNames") !== "LINE") return undefined;
    if (asked.get("lineNumber") === "0144") return new Response("{}", { status: 403 });
    const title = `Plan of ${asked.get("accountNumber")} ${asked.get("lineNumber")}`;
    return Response.json({ cards: [{ name: "LINE", ...note(title) }] });
  };
  const screen = await renderPage({ contextParams: { accountNumber: "100", lineNumber: "0142" } });
  await expect.element(screen.getByText("Plan of 100 0142")).toBeVisible();
  // Another `lineNumber` gives the page's provider a new key, so the page starts over with a fresh
  // shared state.
  await screen.rerender(pageWith({ contextParams: { accountNumber: "100", lineNumber: "0143" } }));
  await expect.element(screen.getByText("Plan of 100 0143")).toBeVisible();
  // Here the line changes through the shared state and not through the props. The server refuses
  // 0144 and LINE is mandatory, so the whole page gives way; the plan of 0143 must not stay on
  // under another line.
  await screen.getByText("Next line").click();
  await expect.element(screen.getByText("We can’t load this page right now")).toBeVisible();
});

it.each([
  { what: "page", body: "{}" },
  { what: "page", body: "null" },
  { what: "cards", body: '{"cards":null}' },
  { what: "cards", body: "<html>" },
])("offers to try again when $what comes as $body", async ({ what, body }) => {
  // The first section has null for its cards, so the page must also cope with that once the proper
  // answers come.
  server.page = { sections: [{ cards: null } as never, ...page({ name: "BILL" }).sections] };
  server.cards = { BILL: note("Your bill") };
  // The end of the path decides which of the two requests gets the broken body. The status is 200
  // each time, so the failure can only be noticed from the body.
  server.instead = ({ pathname }) => (pathname.endsWith(what) ? new Response(body) : undefined);
  const screen = await renderPage();
  const retry = screen.getByText("Try again");
  await expect.element(retry).toBeVisible();
  server.instead = undefined;
  await retry.click();
  await expect.element(screen.getByText("Your bill")).toBeVisible();
});

it("puts no heading over cards that this version of the app can't draw", async () => {
  server.page = {
    sections: [
      { id: "game", title: "Play and win", cards: [{ name: "GAME" }] },
      { id: "account", title: "Your account", cards: [{ name: "GAME" }, { name: "BILL" }] },
    ],
  };
  // GAME has neither a template nor a generator under its name, so there is nothing to draw it
  // with. "Play and win" is left with no cards and loses its heading, while "Your account" keeps
  // its own because of BILL.
  server.cards = { GAME: { rounds: 3 }, BILL: note("Your bill") };
  const screen = await renderPage();
  await expect.element(screen.getByText("Your bill")).toBeVisible();
  await expect.element(screen.getByText("Your account")).toBeVisible();
  await expect.element(screen.getByText("Play and win")).not.toBeInTheDocument();
});

it("asks once for the cards of a group and lets cards talk to each other", async () => {
  server.page = page({ name: "RED", groupName: "colours" }, { name: "BLUE", groupName: "colours" });
  server.cards = { RED: note("Red"), BLUE: note("Blue") };
  const screen = await renderPage();
  await screen.getByText("Blue").click();
  await expect.element(screen.getByText("Blue, chosen")).toBeVisible();
  // The match is exact because a looser one would also accept "Red, chosen"; the choice must mark
  // only the card that was pressed.
  await expect.element(screen.getByText("Red", { exact: true })).toBeVisible();
  expect(requestsFor("RED")).toHaveLength(1);
});

it("shows no page without its mandatory card, and the whole page after a retry", async () => {
  server.page = page({ name: "DEVICE", preference: "MANDATORY" }, { name: "OFFER" });
  server.cards = { DEVICE: 500, OFFER: note("An offer") };
  const screen = await renderPage();
  const retry = screen.getByRole("button", { name: "Try again" });
  await expect.element(retry).toBeVisible();
  // The offer has an answer that could be drawn, so its absence is due to the failed mandatory
  // card alone.
  expect(screen.getByText("An offer").query()).toBeNull();

  server.cards.DEVICE = note("Your phone");
  await retry.click();
  await expect.element(screen.getByText("Your phone")).toBeVisible();
  await expect.element(screen.getByText("An offer")).toBeVisible();
});

// A 503 is tried once more without the customer's doing, which makes 2 requests. A refusal is not
// tried again and leads away, except for a customer's 401, which leaves them on the page.
it.each([
  { who: "a guest", status: 503, requests: 2, redirects: 0 },
  { who: "a guest", status: 401, requests: 1, redirects: 1 },
  // Their session is renewed, and the page with it.
  { who: "a customer", status: 401, requests: 1, redirects: 0 },
  { who: "a customer", status: 403, requests: 1, redirects: 1 },
])("a page that answers $who $status is asked $requests times and left $redirects times", async (row) => {
  const { who, status, requests, redirects } = row;
  vi.spyOn(loginModule, "isLoggedIn").mockReturnValue(who === "a customer");
  server.page = status;
  const redirectToMainPage = vi.fn();
  const screen = await renderPage({ redirectToMainPage });
  await expect.element(screen.getByText("We can’t load this page right now")).toBeVisible();
  // Every request counts here, and all of them are for the page itself: without a page there are
  // no card names to ask for.
  expect(server.asked).toHaveLength(requests);
  expect(redirectToMainPage).toHaveBeenCalledTimes(redirects);
});

it("a skeleton that times out is asked for once", async () => {
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"] });
  // The failure comes by the faked clock, 31 seconds after the request, and so takes no real time.
  server.instead = () => new Promise((_, fail) => setTimeout(fail, 31_000));
  const screen = await renderPage();
  // The timer for the failure is set only when the request leaves. Moving the clock before that
  // would pass it by and the answer would stay open.
  await expect.poll(() => server.asked.length, { interval: 10 }).toBe(1);
  await vi.advanceTimersByTimeAsync(32_000);
  await expect.element(screen.getByRole("button", { name: "Try again" })).toBeVisible();
  // Unlike the 503 above, running out of time brings no second try, which would make the customer
  // wait as long again.
  expect(server.asked).toHaveLength(1);
});

it("a page refused beneath another leaves that one alone, and leads on when it is seen", async () => {
  server.page = 404;
  const redirectToMainPage = vi.fn();
  const Stack = createStackNavigator<ParamListBase>();
  const navigation = createNavigationContainerRef<ParamListBase>();
  const screen = await render(
    <View style={{ height: 800 }}>
      <NavigationContainer
        ref={navigation}
        initialState={{ index: 1, routes: [{ name: "Shop" }, { name: "Pay" }] }}
      >
        <Stack.Navigator>
          <Stack.Screen name="Shop">{() => pageWith({ redirectToMainPage })}</Stack.Screen>
          <Stack.Screen name="Pay">{() => <Text>Pay your bill</Text>}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </View>,
  );
  // Only its presence is checked, since the page lies beneath another one. It shows that the
  // refusal has arrived, without which the next check would prove nothing.
  await expect.element(screen.getByText("We can’t load this page right now")).toBeInTheDocument();
  expect(redirectToMainPage).not.toHaveBeenCalled();
  navigation.goBack();
  await vi.waitFor(() => expect(redirectToMainPage).toHaveBeenCalledOnce());
});

it("a page that was refused before is asked for when it is opened again, and stays once it comes", async () => {
  server.page = 404;
  const redirectToMainPage = vi.fn();
  const screen = await renderPage({ redirectToMainPage });
  await vi.waitFor(() => expect(redirectToMainPage).toHaveBeenCalledOnce());
  // Takes the page down while the refusal stays in the store, where the next opening will find it.
  await screen.rerender(<View />);

  server.page = page({ name: "BILL" });
  server.cards = { BILL: note("Your bill") };
  await screen.rerender(pageWith({ redirectToMainPage }));
  await expect.element(screen.getByText("Your bill")).toBeVisible();
  // The count stays at the one from the first visit: an old refusal must not lead the customer
  // away before the new answer is in.
  expect(redirectToMainPage).toHaveBeenCalledOnce();
});

it("reports each card once, when it has been in view for a while", async () => {
  const seen = vi.spyOn(AnalyticsManager, "sendRNImpression").mockReturnValue();
  const impressionView = { componentName: "BILL" };
  server.page = page({ name: "TOP" }, { name: "BILL" });
  server.cards = { TOP: note("Top"), BILL: { ...note("Your bill"), analytics: { impressionView } } };
  const screen = await renderPage();
  await expect.element(screen.getByText("Your bill")).toBeVisible();
  await vi.waitFor(() => expect(seen).toHaveBeenCalled());
  // The full list of calls is compared, so a second report of the bill would fail as well. TOP has
  // no analytics and leaves no call, yet it still counts in the order, where BILL stands second.
  expect(seen.mock.calls).toEqual([[{ ...impressionView, componentOrder: 2, slotOrder: 1 }]]);
});

it("reports itself before its cards, whose impressions belong to the last page reported", async () => {
  const reported: string[] = [];
  vi.spyOn(AnalyticsManager, "sendRNPageLoad").mockImplementation(() => void reported.push("page"));
  cardFactory.registerCardGenerator("EAGER", {
    generateCard() {
      // React runs a child's effects before its parent's, so a card drawn together with its page
      // would report first unless the page sees to the order.
      useReportOnFocus(() => void reported.push("card"), [], true);
      return <Text>Eager</Text>;
    },
  });
  server.page = { ...page({ name: "EAGER" }), analytics: { pageLoad: { friendlyPageName: "Account" } } };
  server.cards = { EAGER: { template: "EAGER" } };

  // On the second visit the page and the card can come straight from the store and be drawn at
  // once, without the wait for answers that would otherwise keep the two reports apart.
  for (const _visit of ["first", "with all that it needs in the store"]) {
    const screen = await renderPage();
    await expect.element(screen.getByText("Eager")).toBeVisible();
    await screen.unmount();
  }
  expect(reported).toEqual(["page", "card", "page", "card"]);
});

it.each([
  {
    names: "page and address",
    pageLoadOverride: { friendlyPageName: "Plans", locationUrl: "/plans" },
    times: 1,
  },
  { names: "a flow alone", pageLoadOverride: { flowCode: "AAL" }, times: 0 },
])("reports a page without words of the server where the screen names $names", async (row) => {
  const sent = vi.spyOn(AnalyticsManager, "sendRNPageLoad").mockReset().mockReturnValue();
  server.page = page({ name: "BILL" });
  server.cards = { BILL: note("Your bill") };
  const screen = await renderPage({ pageLoadOverride: row.pageLoadOverride });
  await expect.element(screen.getByText("Your bill")).toBeVisible();
  expect(sent).toHaveBeenCalledTimes(row.times);
  if (row.times) expect(sent).toHaveBeenCalledWith(expect.objectContaining(row.pageLoadOverride));
});

it("neither reports a card again nor brings a dismissed one back when the customer scrolls away and returns", async () => {
  cardFactory.registerCardGenerator("TALL", { generateCard: () => <View style={{ height: 600 }} /> });
  cardFactory.registerCardGenerator("OFFER", {
    // Declining dismisses the card and right after that changes the shared state, so the dismissal
    // has to outlast both that change and the later scrolling.
    generateCard: ({ onDismiss, updateContextWithCardData: share }: CmsCard) => {
      const decline = () => {
        onDismiss?.();
        share?.({ hasDeclined: true });
      };
      return <Text onPress={decline}>An offer</Text>;
    },
  });
  const seen = vi.spyOn(AnalyticsManager, "sendRNImpression").mockReset().mockReturnValue();
  const reported = () => seen.mock.calls.map(([impression]) => impression?.componentName);
  const tall = Array.from({ length: 15 }, (_, index) => `TALL_${index}`);
  // Twelve tall cards of 600 put BILL at about 7200, with OFFER next. TALL_12 then pushes END some
  // 600 further down, and two more tall cards leave room to scroll past it.
  const names = [...tall.slice(0, 12), "BILL", "OFFER", "TALL_12", "END", ...tall.slice(13)];
  const reportedNote = (title: string) => ({
    ...note(title),
    analytics: { impressionView: { componentName: title } },
  });
  server.page = page(...names.map((name) => ({ name })));
  server.cards = {
    ...Object.fromEntries(tall.map((name) => [name, { template: "TALL" }])),
    BILL: reportedNote("Your bill"),
    END: reportedNote("The end"),
  };
  const screen = await renderPage();
  // Further rows are drawn as the customer comes near them.
  const scrollTo = (top: number) =>
    vi.waitFor(() => {
      // The list is found by its computed style. A position beyond the rows laid out so far is cut
      // short by the browser, so the value read back differs and the attempt is repeated until
      // enough rows are there.
      const parts = [...screen.container.querySelectorAll("div")];
      const list = parts.find((part) => getComputedStyle(part).overflowY === "auto");
      if (list) list.scrollTop = top;
      expect(list?.scrollTop).toBe(top);
    });

  // In a view of 800 this shows about 6900 to 7700: the bill and the offer are in it, while END,
  // near 7800, is not.
  await scrollTo(6900);
  await screen.getByText("An offer").click();
  await vi.waitFor(() => expect(reported()).toEqual(["Your bill"]));
  await scrollTo(0);
  // Makes sure that the bill has really left the document; a card that had stayed mounted would
  // not put the return to the test.
  await expect.element(screen.getByText("Your bill")).not.toBeInTheDocument();

  await scrollTo(6900);
  await expect.element(screen.getByText("Your bill")).toBeVisible();
  // Now about 7400 to 8200 is in view, which takes in END. Waiting for its report gives a second
  // one for the bill time to turn up, and the exact list below would show it.
  await scrollTo(7400);
  await vi.waitFor(() => expect(reported()).toContain("The end"));
  expect(reported()).toEqual(["Your bill", "The end"]);
  expect(screen.getByText("An offer").query()).toBeNull();
});
