/*
 * Drives the message screens in a rendered app against a simulated service and checks what the
 * customer sees, what was requested and what the store holds. A test opens a screen, or the bare
 * app, for a named customer, sets faults by route, acts through buttons or navigation, and then
 * reads the page, the request journal or the unread dot. Tests that move the clock by polling
 * intervals take over the timers before they render anything.
 */
import { QUERY_API_ROUTES } from "@quarvel/core/config/routes";
import { getAppSelector } from "@quarvel/core/store";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { realTimeUpdateService, UpdateTriggers } from "@quarvel/frame/pages/real-time-updates";
import {
  type Bench,
  comeBackAfter,
  holdRequests,
  hurry,
  hurryUntil,
  loseConnection,
  renderInApp,
  renderScreen,
  type Situation,
  takeOverTimers,
  untilQuiet,
} from "@quarvel/testing/screens";
import { expect, it, onTestFinished } from "vitest";
import { selectHasUnreadMessages } from "./state";
import { testIds } from "./testIds";
import { pollingConfig } from "./unreadPolling";

const { baseUrl, messages, hasUnreadMessages, extendedData, updateStatus } = QUERY_API_ROUTES.MESSAGE_CENTER;
const LIST = `${baseUrl}/${messages}`;
const CHANGE = `POST ${baseUrl}/${updateStatus}`;
/**
 * Long enough for two polls and too short for a third: 2.2 intervals leave a slack of 0.2.
 */
const TWO_POLLS_MS = 2.2 * pollingConfig.INTERVAL_MS;

const openInbox = (situation?: Situation) =>
  renderScreen("MessageCenterMainScreen", { customer: "jane", ...situation });

/**
 * Read from the store and not from the page, so it also answers on screens that show no dot.
 */
const hasDot = () => getAppSelector(selectHasUnreadMessages);
/**
 * Counts from the beginning of the journal, so a test has to compare it with an earlier count.
 */
const polls = async (app: Bench) => (await app.journal(hasUnreadMessages)).length;
/** Apart from the actions behind it, which also have its name. */
const row = (app: Bench, name: RegExp) =>
  app.getByTestId("content_SwipeableWrapper").getByRole("button", { name });
const expectFilter = (app: Bench, name: string) => expect.element(app.getByText(name)).toBeVisible();

/** As the keyboard reaches the actions behind a row. */
async function act(app: Bench, label: string, index = 0) {
  // The colon belongs to the name of an action, so “Delete” does not match a button that merely
  // starts with that word.
  const action = app.getByRole("button", { name: new RegExp(`^${label}: `) }).nth(index);
  await expect.element(action).toBeInTheDocument();
  // Clicked through the DOM, which asks neither for visibility nor for a free spot under the
  // pointer; the line above has only made sure that the action is in the document.
  (action.element() as HTMLElement).click();
}

function showApp(state: DocumentVisibilityState) {
  // An own property shadows the getter that the document inherits. It has to be configurable, so
  // that a later call can redefine it and the cleanup can delete it, which brings the inherited
  // one back.
  Object.defineProperty(document, "visibilityState", { configurable: true, get: () => state });
  onTestFinished(() => void Reflect.deleteProperty(document, "visibilityState"));
  // Replacing the getter sends no event, so the listeners have to be told by hand.
  document.dispatchEvent(new Event("visibilitychange"));
}

it("shows the first messages while the rest comes, and an answer under way undoes no change", async () => {
  const app = await renderInApp(null, { customer: "jane" });
  await expect.poll(() => app.journal(LIST)).toMatchObject([{ query: { limit: "20" } }]);
  // Fetched before the deletion and then served as a fixed body, so the answer that is let through
  // later still holds the deleted message.
  const whole = await (await fetch(LIST)).json();
  await app.haveFaults({ route: `GET ${LIST}`, body: whole });
  const letThrough = holdRequests(LIST);
  rootNavigation.navigate("MessageCenterMainScreen");

  // The whole list is still held back, so these 20 are the prefetched ones.
  await expectFilter(app, "All (20)");
  await act(app, "Delete");
  letThrough();
  // The whole list has 27. Were the late answer taken as it stands, the deleted message would be
  // back and the count would say 27.
  await expectFilter(app, "All (26)");
  await expectFilter(app, "Unread (2)");
});

it("needs no request for a whole prefetched list, and lists what a later poll has told of", async () => {
  takeOverTimers();
  const app = await openInbox({ customer: "nell" });
  await expect.element(app.getByText("No messages yet")).toBeVisible();
  // The one request is the prefetch: an empty list is already whole, so opening the screen asks
  // for nothing more.
  expect(await app.journal(LIST)).toHaveLength(1);

  await app.signIn("ravi");
  await untilQuiet();
  // New messages come only after the requests of the sign-in have settled, so the dot can light up
  // only through a later poll.
  await app.control("messages");
  await hurryUntil(hasDot);
  rootNavigation.navigate("MessageCenterMainScreen");
  await expect.element(row(app, /^Unread Quarvel: We’re upgrading/)).toBeVisible();
  // Listing a message does not read it, so the dot stays lit.
  expect(hasDot()).toBe(true);
});

it("holds the confirmation of an order that was placed since the sign-in", async () => {
  const app = await renderInApp(null, { customer: "ravi" });
  await untilQuiet();
  await app.control("cart", { itemsCount: 1 });
  await app.control("order");
  // The list was fetched before the order and lacks its confirmation; this trigger is what makes
  // the app ask again.
  await realTimeUpdateService.invokeRefresh(UpdateTriggers.ORDER_OCCURRED);
  rootNavigation.navigate("MessageCenterMainScreen");
  await expect.element(row(app, /Thanks for your order/)).toBeVisible();
});

it("polls only for a customer who has the app, but no message screen, in front", async () => {
  takeOverTimers();
  const app = await openInbox();
  await row(app, /New sign-in/).click();
  await expect.element(app.getByText(/change your password/)).toBeVisible();
  const atFirst = await polls(app);
  // Coming back to the front must not start the polling while a message is open.
  showApp("hidden");
  showApp("visible");
  await hurry(TWO_POLLS_MS);
  expect(await polls(app), "on the message screens").toBe(atFirst);

  rootNavigation.navigate("NotificationSettings");
  await untilQuiet();
  await hurry(TWO_POLLS_MS);
  expect(await polls(app), "after leaving from the message").toBe(atFirst + 2);

  // Ends in the background after a brief return. Neither that return nor the time after it may add
  // a poll, so the count stays at two.
  for (const state of ["hidden", "visible", "hidden"] as const) {
    showApp(state);
    await untilQuiet();
  }
  await hurry(TWO_POLLS_MS);
  expect(await polls(app), "in the background").toBe(atFirst + 2);

  showApp("visible");
  // More than two intervals have passed in the background, and the return asks at once: the clock
  // is not moved on here.
  await expect.poll(() => polls(app)).toBe(atFirst + 3);
  await app.signOut();
  await hurry(TWO_POLLS_MS);
  expect(await polls(app), "after the sign-out").toBe(atFirst + 3);
  expect(hasDot()).toBe(false);
});

it("an open inbox shows what has come while the customer was away from the app", async () => {
  const app = await openInbox({ customer: "nell" });
  await expect.element(app.getByText("No messages yet")).toBeVisible();
  await app.control("messages");
  // No button is pressed and no screen is changed; the return to the app alone has to bring the
  // new list.
  comeBackAfter(20);
  await expectFilter(app, "Unread (1)");
});

it("gives the next customer their own inbox, though the last one's was never answered", async () => {
  // Holds back all that the first customer asks of the message center, so those requests are still
  // open when the next one signs in.
  const app = await openInbox({ faults: [{ route: `GET ${baseUrl}/*`, delayMs: 30_000 }] });
  // Called without arguments it leaves no fault in force, so the second customer gets prompt
  // answers.
  await app.haveFaults();
  await app.signIn("ravi");
  rootNavigation.navigate("MessageCenterMainScreen");
  await expectFilter(app, "All (2)");
  await app.getByRole("button", { name: "Refresh messages" }).click();
  // The button would stay busy if it still waited for the request of the customer before.
  await expect
    .element(app.getByRole("button", { name: "Refresh messages" }))
    .not.toHaveAttribute("aria-busy", "true");
});

it("marks every source of an opened message read, once", async () => {
  const app = await openInbox();
  await row(app, /New sign-in/).click();
  // One message came by push and by SMS, so opening it changes two contents.
  const sources = ["jane-2-push", "jane-2-sms"].map((contentId) => ({ contentId, status: "read" }));
  // An array has to match in length too, so this also says that both sources went out in a single
  // request.
  await expect.poll(() => app.journal(updateStatus)).toMatchObject([{ body: { messages: sources } }]);
  rootNavigation.goBack();
  await expectFilter(app, "Unread (2)");
});

// Each piece of advice stands for one attempt. A 503 invites another try twice and gives up at the
// third refusal; the refusals that come in a body advise to come back later from the first one on.
it.each([
  { action: "Mark read", fault: { status: 503 }, advice: ["try again", "try again", "come back later"] },
  { action: "Delete", fault: { body: { statusCode: 404 } }, advice: ["come back later", "come back later"] },
  { action: "Delete", fault: { body: { error: { errorId: "MSG_409" } } }, advice: ["come back later"] },
])(
  "a refused “$action” puts row, counts and dot back, and says so each time",
  async ({ action, fault, advice }) => {
    const app = await openInbox({
      customer: "nell",
      // Nell's inbox is empty at first. This gives her a single unread message, so either action
      // has to put out the dot.
      prepare: (world) => world.control("messages"),
      faults: [{ route: CHANGE, ...fault }],
    });
    const refresh = app.getByRole("button", { name: "Refresh messages" });
    await refresh.click();
    // Its success would count as one among the failures.
    await expect.element(refresh).not.toHaveAttribute("aria-busy", "true");
    for (const words of advice) {
      // The refusal is held until the dot was seen to go out; a quick one could put everything
      // back before the check.
      const letThrough = holdRequests(updateStatus);
      await act(app, action);
      await expect.poll(hasDot).toBe(false);
      letThrough();
      await expectFilter(app, "Unread (1)");
      await expect.element(app.getByText(`We couldn’t update that message. Please ${words}.`)).toBeVisible();
      expect(hasDot()).toBe(true);
    }
  },
);

it("a message whose deletion lost its answer stays away", async () => {
  // The change reaches the service, but the app gets a 504 for it and cannot tell from that alone
  // what became of the message.
  const app = await openInbox({
    customer: "nell",
    prepare: (world) => world.control("messages"),
    faults: [{ route: CHANGE, status: 504, arrives: true }],
  });
  await act(app, "Delete");
  const changes = () => getAppSelector((state) => state.messageCenterReducer.changes);
  // Confirmed, not withdrawn as a refused change would be. A list requested after the confirmation
  // would have moved the change on to its next stage.
  await expect.poll(changes).toMatchObject([{ status: "delete", stage: "confirmed" }]);
  await expect.element(app.getByText("No messages yet")).toBeVisible();
  // The change had arrived, so it must not be sent a second time.
  expect(await app.journal(updateStatus)).toHaveLength(1);
});

it("a deleted message stays away, though the service still lists it", async () => {
  const app = await openInbox({ customer: "nell", prepare: (world) => world.control("messages") });
  // For this long the service goes on listing the message as if nothing had happened to it.
  await app.control("lag", { seconds: 60 });
  await act(app, "Delete");
  await expect.element(app.getByText("No messages yet")).toBeVisible();
  // The change has to be on its way before the return, so that the list asked for then comes after
  // it.
  await expect.poll(() => app.journal(updateStatus)).toHaveLength(1);
  comeBackAfter(1);
  await untilQuiet();
  // The same text was there before the return, so it proves something only once the requests of
  // the return have settled.
  await expect.element(app.getByText("No messages yet")).toBeVisible();
});

it("says that nobody knows of a change when neither its answer nor the list came", async () => {
  const app = await openInbox({ customer: "nell", prepare: (world) => world.control("messages") });
  // The list must have come before the next line makes its route fail, or there would be no
  // message to delete.
  await expect.element(app.getByRole("button", { name: /^Delete: / }).first()).toBeInTheDocument();
  // With the answer lost and the list refused, the app has no source left that could tell whether
  // the deletion took place.
  await app.haveFaults({ route: CHANGE, status: 504, arrives: true }, { route: `GET ${LIST}`, status: 503 });
  await act(app, "Delete");
  await expect.element(app.getByText(/^We don’t know yet if that message was updated/)).toBeVisible();
});

it("warns twice of a server error, then gives up, and leaves the dot lit", async () => {
  const app = await openInbox({
    faults: [{ route: `GET ${LIST}`, status: 503 }],
    // Waits for the dot before the inbox opens; otherwise the last check could not tell a dot that
    // stayed lit from one that came late.
    prepare: () => expect.poll(hasDot).toBe(true),
  });
  // The first failure and the one after this click both offer the button; the third failure, after
  // the second click, takes it away.
  await app.getByRole("button", { name: "Try again" }).click();
  await app.getByRole("button", { name: "Try again" }).click();
  await expect.element(app.getByText("We can’t show your messages")).toBeVisible();
  await expect.element(app.getByRole("button", { name: "Try again" })).not.toBeInTheDocument();
  expect(hasDot()).toBe(true);
});

it("offers another try, however often, where it was opened without a connection", async () => {
  // The fault makes the prefetch fail as well, so the inbox opens with nothing to show.
  const app = await renderInApp(null, { customer: "jane", faults: [{ route: `GET ${LIST}`, status: 503 }] });
  await untilQuiet();
  const reconnect = loseConnection();
  rootNavigation.navigate("MessageCenterMainScreen");
  const tryAgain = app.getByRole("button", { name: "Try again" });
  // Three tries are one more than a server error allows, which shows that failures without a
  // connection do not use up the tries.
  for (let tries = 0; tries < 3; tries++) await tryAgain.click();
  await expect.element(tryAgain).toBeVisible();
  reconnect();
  await app.haveFaults();
  await tryAgain.click();
  await expectFilter(app, "All (27)");
});

it.each([{ status: 404 }, { body: {} }])("offers no retry after %o", async (fault) => {
  const app = await openInbox({ faults: [{ route: `GET ${LIST}`, ...fault }] });
  await expect.element(app.getByText("We can’t show your messages")).toBeVisible();
});

it("asks again for the texts alone when they failed, and keeps the list through a failed reload", async () => {
  const app = await openInbox({ faults: [{ route: `GET ${baseUrl}/${extendedData}`, status: 500 }] });
  await expect.element(app.getByText("That didn’t load")).toBeVisible();
  // From here on the list's route fails, so a retry that asked for the list along with the texts
  // could not end with all 27.
  await app.haveFaults({ route: `GET ${LIST}`, status: 503 });
  await app.getByRole("button", { name: "Try again" }).click();
  await expectFilter(app, "All (27)");

  await app.getByRole("button", { name: "Refresh messages" }).click();
  await expect.element(app.getByText(/We couldn’t refresh your messages/)).toBeVisible();
  await expectFilter(app, "All (27)");
});

// The second body is the trap: its empty list, taken at its word, would clear the inbox.
it.each([{ statusCode: 503 }, { statusCode: 503, messages: [] }, {}])(
  "keeps the list when a reload's 200 says %o",
  async (body) => {
    const app = await openInbox();
    await expectFilter(app, "All (27)");
    await app.haveFaults({ route: `GET ${LIST}`, body });
    await app.getByRole("button", { name: "Refresh messages" }).click();
    await expect.element(app.getByText(/We couldn’t refresh your messages/)).toBeVisible();
    await expectFilter(app, "All (27)");
  },
);

it("lists and opens a message whose absent fields are null, also without texts and status codes", async () => {
  const message = { id: "1", type: "sms", status: "read", body: "Hello", title: null, channels: null };
  // The list also holds a null in place of a message, and the texts come as an empty object, so
  // the row has to be made from the body alone.
  const app = await openInbox({
    faults: [
      { route: `GET ${LIST}`, body: { statusCode: null, messages: [null, message] } },
      { route: `GET ${baseUrl}/${extendedData}`, body: {} },
    ],
  });
  await row(app, /Hello/).click();
  await expect.element(app.getByRole("heading", { name: "Text message" })).toBeVisible();
});

it("does not call a message gone when only the list has failed", async () => {
  const app = await renderScreen("MessageCenterExpandedViewScreen", {
    customer: "jane",
    params: { messageId: "jane-2" },
    faults: [{ route: `GET ${LIST}`, status: 404 }],
  });
  // Without the list nobody can tell whether the message exists, so the screen has to offer a
  // retry.
  await expect.element(app.getByText("That didn’t load")).toBeVisible();
  await app.haveFaults();
  await app.getByRole("button", { name: "Try again" }).click();
  await expect.element(app.getByText(/change your password/)).toBeVisible();
});

it("loads a letter that was refused after a return", async () => {
  const app = await renderScreen("MessageCenterExpandedViewScreen", {
    customer: "jane",
    params: { messageId: "jane-3" },
    faults: [{ route: "GET /mail/v1/content/*", status: 401 }],
  });
  await expect.element(app.getByText("That didn’t load")).toBeVisible();
  await app.haveFaults();
  // The retry button is left alone: once the fault is lifted, the return by itself has to load the
  // letter.
  comeBackAfter(2);
  await expect.element(app.getByTestId(testIds.mailWebView)).toBeVisible();
});

it("keeps each filter's place, and fades the ends beyond which there is more", async () => {
  const app = await openInbox();
  await expectFilter(app, "All (27)");
  // Each filter has a list and a pair of fades of its own, found by position: 0 for all messages,
  // 1 for the unread ones.
  const list = (index: number) => app.getByTestId(testIds.list).nth(index).element();
  const fades = (index: number) =>
    [testIds.topFade, testIds.bottomFade].map(
      (id) => getComputedStyle(app.getByTestId(id).nth(index).element()).opacity,
    );
  // Top first, then bottom: at the start there is more below only.
  await expect.poll(() => fades(0)).toEqual(["0", "1"]);
  // Waits for enough rows, since a list that is still short would not scroll as far as 600.
  await expect.element(row(app, /bill is ready/).nth(8)).toBeInTheDocument();
  list(0).scrollTop = 600;
  await expect.poll(() => fades(0)).toEqual(["1", "1"]);

  await app.getByRole("radio", { name: /^Unread/ }).click();
  await expect.element(row(app, /Going abroad/)).toBeInViewport();
  // The list of all messages is still in the document, as position 1 below implies, but its rows
  // must not be reachable by their role.
  expect(row(app, /bill is ready/).elements()).toEqual([]);
  // The unread messages fit without scrolling, so neither end fades.
  await expect.poll(() => fades(1)).toEqual(["0", "0"]);

  await app.getByRole("radio", { name: /^All/ }).click();
  await expect.element(row(app, /bill is ready/).first()).toBeInViewport();
  expect(list(0).scrollTop).toBe(600);
});

it.each([{ customer: undefined }, { flags: { SVC_ENABLE_MESSAGE_CENTER: false } }])(
  "leaves at once and asks nothing with %o",
  async (situation) => {
    // In the first case the spread replaces jane with undefined, which makes a guest; the second
    // keeps her and turns the feature off.
    const app = await renderInApp(null, { customer: "jane", ...situation });
    rootNavigation.navigate("MessageCenterMainScreen");
    await untilQuiet();
    await expect.poll(() => app.route().name).toBe("Start");
    // Asked by the common base of the routes, so this rules out a prefetch and polls as well as
    // the list.
    expect(await app.journal(baseUrl)).toEqual([]);
  },
);
