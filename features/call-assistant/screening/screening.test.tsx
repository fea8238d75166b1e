/*
 * Runs the call's page against a simulated back end and checks what the customer sees and which
 * requests were sent. Most tests begin with follow, which starts a scripted call and opens its
 * page. They then move the clock, press buttons or bring in faults, and look at the page first and
 * at the journal of requests after it. Faults and held requests have to be in place before the
 * press they are meant for. The last table needs no page and checks the choice of the analytics
 * page load alone.
 */
import type { CallHistoryCardType, ScreeningParams } from "@quarvel/features/call-assistant/names";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import {
  holdRequests,
  hurryUntil,
  loseConnection,
  renderScreen,
  takeOverTimers,
} from "@quarvel/testing/screens";
import { expect, it, onTestFinished, vi } from "vitest";
import { buildCallScreeningPageAnalytics } from "./callScreeningAnalytics";

const GREETING = "Hello, Jane can’t talk right now. May I ask who’s calling, and why?";

/** Somebody calls Jane, and has said what it is about. */
function follow(script: string, flow?: ScreeningParams["flow"]) {
  // The id is known only once the call has been made, so prepare writes it into this very object,
  // which renderScreen already holds. A copy made here would keep the first value.
  const params: ScreeningParams = { sessionId: "", flow };
  return renderScreen("PersonalAssistantCallScreening", {
    customer: "jane",
    params,
    async prepare(world) {
      const { id } = await world.control<{ id: string }>("calls", { script });
      params.sessionId = id;
      // Twelve seconds of the script pass before the page is looked at, so that there is already
      // something to read.
      await world.moveClock(12_000);
    },
  });
}

/** The back end does what it is asked, but the connection breaks before its answer and needs a moment to come back. */
function loseAnswersOf(path: string) {
  // Taken before the spy is set; otherwise the mock would call itself without end.
  const { fetch } = globalThis;
  let backAt = 0;
  const loss = vi.spyOn(globalThis, "fetch").mockImplementation(async (url, init) => {
    // The request really goes out, and only its answer is thrown away. An answer at 0 ms sets
    // backAt to 1500: another one arriving at 1000 ms fails as well, and one at 1500 ms gets
    // through. Requests to the sandbox are spared, since the test steers the world through them.
    const answer = await fetch(url, init);
    if (String(url).includes(path)) backAt = Date.now() + 1500;
    const isOfTest = String(url).includes("/sandbox/");
    if (Date.now() < backAt && !isOfTest) throw new TypeError("Failed to fetch");
    return answer;
  });
  // Without this, later tests would go on with the broken fetch.
  onTestFinished(() => loss.mockRestore());
}

it("writes down what is said, until the call has ended", async () => {
  const app = await follow("delivery");
  await expect.element(app.getByText(GREETING)).toBeVisible();
  await expect.element(app.getByText("Parcel that needs a signature")).toBeVisible();

  await app.moveClock(5000);
  await expect.element(app.getByText(/At the front door/)).toBeVisible();
  await app.moveClock(100_000);
  await expect.element(app.getByText("Call ended")).toBeVisible();
  // query() looks once and does not wait. That is enough here, because the line above has already
  // waited for the end of the call.
  expect(app.getByRole("button", { name: "Accept" }).query()).toBeNull();
  await expect.element(app.getByRole("button", { name: "View all reports" })).toBeVisible();
});

it("turns a call away once, and its topic from then on", async () => {
  const app = await follow("offer");
  // Keeps the first request open, so that the second click falls while it is still under way. The
  // journal below must then hold one request, not two.
  const release = holdRequests("/reject");
  const reject = app.getByRole("button", { name: "Reject" });
  await expect.element(reject).toBeVisible();
  const button = reject.element() as HTMLElement;
  button.click();
  button.click();
  release();
  await app.getByRole("button", { name: "Reject topic" }).click();
  await expect.element(app.getByText("Topic rejected from now on")).toBeVisible();
  await expect.element(app.getByText("You rejected the call")).toBeVisible();
  expect(await app.journal("/reject")).toHaveLength(1);
  // The same script again now yields no call id, only empty links: the topic is turned away before
  // a call comes about.
  expect(await app.control("calls", { script: "offer" })).toEqual({ links: {} });

  await app.getByRole("button", { name: "Rejected topics" }).click();
  await expect.element(app.getByRole("button", { name: "Remove Limited-time internet offer" })).toBeVisible();
});

// Both rows expect the same ending. In the second one the takeover has happened but its answer
// never arrives, so the page has to learn of it in another way, and without sending the request
// again.
it.each([
  { when: "answered", isLost: false },
  { when: "done, although its answer was lost", isLost: true },
])("puts the caller through when the request is $when, and then the window goes", async ({ isLost }) => {
  const app = await follow("doctor");
  if (isLost) loseAnswersOf("/takeover");
  await app.getByRole("button", { name: "Accept" }).click();
  await expect.element(app.getByText("Connecting you")).toBeVisible();
  await app.moveClock(4000);
  await expect.element(app.getByText("Connecting you")).not.toBeInTheDocument();
  await expect.element(app.getByText("You took the call")).toBeVisible();
  expect(await app.journal("/takeover")).toHaveLength(1);
});

it.each(["Accept", "Reject"])("tells also whoever has left the page that “%s” failed", async (name) => {
  const app = await follow("offer");
  // exact keeps “Reject” from matching longer names that contain it, such as “Rejected topics”.
  const button = app.getByRole("button", { name, exact: true });
  await expect.element(button).toBeVisible();
  // Both routes fail in both runs, which spares a choice by name; only the pressed one is held.
  await app.haveFaults({ route: "GET */takeover", status: 409 }, { route: "GET */reject", status: 409 });
  const letThrough = holdRequests(name === "Accept" ? "/takeover" : "/reject");
  await button.click();
  // The page is left while the request is still held. Only after the button is gone may the
  // failure come in, so the message cannot depend on the page being there.
  rootNavigation.goBack();
  await expect.element(button).not.toBeInTheDocument();
  letThrough();
  await expect.element(app.getByText("We hit a snag")).toBeVisible();
});

it("gives a transfer up that never rings, and shows the next one", async () => {
  const app = await follow("doctor");
  // The takeover succeeds with an answer that transfers nothing, so the call never changes to
  // transferring and only the passing of time can close the window.
  await app.haveFaults({ route: "/*/takeover", body: { analytics: {} } });
  takeOverTimers();
  const connecting = app.getByText("Connecting you");
  // The second round shows that giving up leaves nothing behind that would stop the window from
  // opening again.
  for (const _press of [1, 2]) {
    await app.getByRole("button", { name: "Accept" }).click();
    await expect.element(connecting).toBeVisible();
    await hurryUntil(() => !connecting.query());
    // The customer may be talking to the caller all the same.
    await expect.element(app.getByText("Didn’t your phone ring?")).toBeVisible();
  }
});

const action = { actionType: "SHOW_TOAST", data: { title: "Too late", message: "The caller hung up." } };

// What the customer is told, from the most to the least specific: a message sent along with the
// failure, whatever its status; else that nothing has changed; and if the session cannot be read
// either, the general advice to try again.
it.each([
  { fault: { status: 409, body: { actions: [action] } }, told: "The caller hung up." },
  { fault: { status: 503, body: { actions: [action] } }, told: "The caller hung up." },
  { fault: { status: 503 }, told: "Nothing has changed. Please try again." },
  {
    fault: { status: 503 },
    looks: [{ route: "/*/session", status: 404 }],
    told: "Please try again in a moment.",
  },
])(
  "a takeover that fails with $fault leaves the call to the assistant: $told",
  async ({ fault, looks = [], told }) => {
    const app = await follow("doctor");
    await app.haveFaults({ route: "/*/takeover", ...fault }, ...looks);
    await app.getByRole("button", { name: "Accept" }).click();
    await expect.element(app.getByText(told)).toBeVisible();
    await expect.element(app.getByText("Connecting you")).not.toBeInTheDocument();
    // The button has to be usable again, since the caller is still with the assistant.
    await expect.element(app.getByRole("button", { name: "Accept" })).toBeEnabled();
  },
);

it("does what was pressed outside of the app, and not again", async () => {
  const app = await follow("unknown", "REJECT");
  await expect.element(app.getByText("You rejected the call")).toBeVisible();
  // The order to reject has to leave the route once it is carried out, or it would still stand
  // there when the page is drawn anew.
  expect(app.route().params).not.toHaveProperty("flow", "REJECT");
  expect(await app.journal("/reject")).toHaveLength(1);
  // Nobody knows what this call was about.
  expect(app.getByRole("button", { name: "Reject topic" }).query()).toBeNull();
});

it("keeps the conversation without a connection, and goes on by itself", async () => {
  const app = await follow("delivery");
  await expect.element(app.getByText(GREETING)).toBeVisible();
  const reconnect = loseConnection();
  await expect.element(app.getByText("You seem to be offline")).toBeVisible();
  // Checked while the offline notice is visible: the lines already received must remain under it.
  expect(app.getByText(GREETING).query()).not.toBeNull();
  reconnect();
  // Nothing is pressed after the connection returns; the new line has to come from the page's own
  // asking.
  await app.moveClock(5000);
  await expect.element(app.getByText(/At the front door/)).toBeVisible();
  await expect.element(app.getByText("You seem to be offline")).not.toBeInTheDocument();
});

it("shows nobody another customer’s call", async () => {
  const app = await renderScreen("PersonalAssistantCallScreening", {
    customer: "noor",
    params: { sessionId: "jane-0-0" },
  });
  await expect.element(app.getByText("We can’t load this call right now")).toBeVisible();
});

const page = (friendlyPageName: string) => ({ friendlyPageName });
const pageLoads = {
  callScreeningPageLoad: page("live"),
  afterCallImportantPageLoad: page("important"),
  afterCallUncategorizedPageLoad: page("uncategorized"),
  afterCallRejectedPageLoad: page("rejected"),
};

// The first row pairs a running call with BLOCKED to show that the classification does not count
// before the end. The last one stands for a type the app does not know.
it.each([
  { hasEnded: false, type: "BLOCKED", reported: "live" },
  { hasEnded: true, type: "IMPORTANT", reported: "important" },
  { hasEnded: true, type: "UNCATEGORIZED", reported: "uncategorized" },
  { hasEnded: true, type: "BLOCKED", reported: "rejected" },
  { hasEnded: true, type: "SOMETHING_NEW", reported: undefined },
])("a call of type $type that has ended ($hasEnded) is reported as $reported", (row) => {
  // The cast lets the unknown type through, which the compiler would otherwise refuse.
  const pageLoad = buildCallScreeningPageAnalytics(row.hasEnded, pageLoads, row.type as CallHistoryCardType);
  expect(pageLoad?.friendlyPageName).toBe(row.reported);
});
