/*
 * Runs the history screens in a browser against a test back end, and checks both what the customer
 * sees and which requests were sent. Most tests open today's calls, then file a call through the
 * sheet or praise it, some of them with faults or held requests set up first. The request journal
 * shows what the screen alone cannot, such as a topic being rejected and allowed again.
 */
import { getBeforeAndAfterTime } from "@quarvel/features/call-assistant/common";
import { type Bench, holdRequests, renderScreen, untilQuiet } from "@quarvel/testing/screens";
import { expect, it } from "vitest";
import { userEvent } from "vitest/browser";

const aMonth = getBeforeAndAfterTime(30);

/**
 * Goes through the list of days instead of opening the day directly, so that "Back" has a page to
 * return to.
 */
const openToday = async () => {
  const app = await renderScreen("PersonalAssistantAllCallsHistory", { customer: "jane", params: aMonth });
  await app.getByRole("button", { name: /^Today/ }).click();
  return app;
};
const group = (app: Bench, name: string) => app.getByRole("radio", { name });

/**
 * Reduces the journal to the order of actions, so ["block", "allow"] means that a topic was
 * rejected and then taken back.
 */
const topicChanges = async (app: Bench) =>
  (await app.journal("/update-blocked-intents")).map(({ body }) => (body as { action: string }).action);

// Follows one call from IMPORTANT to BLOCKED and back, with the undo pressed on another page than
// the report. The rejected group shows 2 after the move.
it("rejects a call with its topic, and takes both back after the day has been left", async () => {
  const app = await openToday();
  await expect.element(group(app, "Important 1")).toBeChecked();
  await app.getByRole("button", { name: /^Filed wrongly/ }).click();
  await app.getByRole("button", { name: "Rejected", exact: true }).click();
  await expect.element(app.getByText("Moved to “Rejected”")).toBeVisible();
  await expect.element(app.getByText("Later calls on this topic are rejected.")).toBeVisible();
  await expect.element(group(app, "Rejected 2")).toBeVisible();

  await app.getByRole("button", { name: "Back" }).click();
  await expect.element(app.getByRole("button", { name: /^Today 2 rejected/ })).toBeVisible();
  // Holds back the undo's report, so that a reading of the history asked for too early would show
  // up in the count below.
  const release = holdRequests("/feedback-report");
  // Counted before the undo: with n readings here, exactly n + 1 are expected afterwards.
  const readings = await app.journal("/history");
  await app.getByText("Undo").click();
  await untilQuiet();
  release();
  await expect.element(app.getByRole("button", { name: /^Today 1 important/ })).toBeVisible();
  // One that is asked for before the call has moved may come later and be old.
  expect(await app.journal("/history")).toHaveLength(readings.length + 1);
  // The second report sends back what the call had before the first: no opinion, and its old
  // group.
  expect((await app.journal("/feedback-report")).map(({ body }) => body)).toEqual([
    { sessionId: expect.any(String), sentiment: "NEGATIVE", desiredValue: "BLOCKED" },
    { sessionId: expect.any(String), sentiment: "NEUTRAL", desiredValue: "IMPORTANT" },
  ]);
  expect(await topicChanges(app)).toEqual(["block", "allow"]);
});

// A refused report has to leave everything as it was, on the screen and in the list of topics.
it("moves nothing, rejects no topic and shows no success when the report is refused", async () => {
  const app = await openToday();
  await app.haveFaults({ route: "/*/feedback-report", status: 503 });
  await app.getByRole("button", { name: /^Filed wrongly/ }).click();
  await app.getByRole("button", { name: "Rejected", exact: true }).click();
  await expect.element(app.getByText("That didn’t work")).toBeVisible();
  expect(app.getByText(/^Moved to/).query()).toBeNull();
  await expect.element(group(app, "Important 1")).toBeVisible();
  // The topic is rejected although the report fails, and is then allowed again. Polling is needed
  // because that second request may still be under way when the error is already visible.
  await expect.poll(() => topicChanges(app)).toEqual(["block", "allow"]);
});

it("keeps the sheet with its call until the report is answered", async () => {
  const app = await openToday();
  await app.getByRole("button", { name: /^Filed wrongly/ }).click();
  // Keeps the report unanswered while Escape is pressed, so the dialog is tested in its waiting
  // state.
  const release = holdRequests("/feedback-report");
  await app.getByRole("button", { name: "Rejected", exact: true }).click();
  await userEvent.keyboard("{Escape}");
  // Gives a wrongly accepted Escape time to close the dialog; without this wait the next check
  // could pass too early.
  await untilQuiet();
  await expect.element(app.getByRole("dialog")).toBeVisible();
  release();
  await expect.element(app.getByRole("dialog")).not.toBeInTheDocument();
});

// Praise whose answer is lost is neither confirmed nor refused, and until that is settled a press
// on the other button must not replace it.
it("takes no other opinion before it has seen what became of praise", async () => {
  const app = await openToday();
  const praise = await app.getByRole("button", { name: /^Filed correctly/ }).findElement();
  // The report ends in a 504 although it is marked as arriving, and the first three attempts to
  // look at the day fail as well, so the outcome stays open.
  await app.haveFaults(
    { route: "/*/feedback-report", status: 504, arrives: true },
    { route: "/*/history-details", status: 503, times: 3 },
  );
  // A direct DOM click returns at once, so the next press follows while the praise is still
  // unsettled.
  (praise as HTMLElement).click();
  await app.getByRole("button", { name: /^Filed wrongly/ }).click();
  expect(praise.getAttribute("aria-pressed")).toBe("true");
});

// Taking back a failed move must not allow a topic that the customer had rejected earlier.
it("goes on rejecting a topic that was rejected before a call on it could not be moved", async () => {
  const app = await openToday();
  // Holds both topics, one of which the call at hand is expected to have; the last step of the
  // praise test accepts either text too.
  const rejectedIntents = ["Parcel that needs a signature", "Your appointment moves"];
  await app.haveFaults(
    { route: "/*/feedback-report", status: 503 },
    { route: "/*/get-blocked-intents", body: { rejectedIntents } },
  );
  await app.getByRole("button", { name: /^Filed wrongly/ }).click();
  await app.getByRole("button", { name: "Rejected", exact: true }).click();
  await expect.element(app.getByText("That didn’t work")).toBeVisible();
  // The journal is read only when no request is left, so that a late "allow" would be noticed.
  await untilQuiet();
  expect(await topicChanges(app)).toEqual(["block"]);
});

// Same rule as in the test before, but for a move that succeeds and is then undone: the call
// returns to its group, while the topic gets no "allow".
it("leaves a topic rejected at an undo that was so before the call moved", async () => {
  const app = await openToday();
  const rejectedIntents = ["Parcel that needs a signature", "Your appointment moves"];
  await app.haveFaults({ route: "/*/get-blocked-intents", body: { rejectedIntents } });
  await app.getByRole("button", { name: /^Filed wrongly/ }).click();
  await app.getByRole("button", { name: "Rejected", exact: true }).click();
  await app.getByText("Undo").click();
  await expect.element(group(app, "Important 1")).toBeVisible();
  await untilQuiet();
  expect(await topicChanges(app)).toEqual(["block"]);
});

// The pressed state has to appear after the praise, and the same call must still open its
// conversation.
it("remembers praise, and opens a call with what was said", async () => {
  const app = await openToday();
  const praise = app.getByRole("button", { name: /^Filed correctly/ });
  await praise.click();
  await expect.element(praise).toHaveAttribute("aria-pressed", "true");
  await app.getByText(/Parcel that needs|Your appointment moves/).click();
  await expect.element(app.getByText("Call ended")).toBeVisible();
});

// Covers a day without groups and a group with nothing but its type. The second takes its title
// from the app's own words and counts null calls as 0.
it.each([
  { has: "no groups", groups: [], says: "No calls yet" },
  {
    has: "a group that says only what it is",
    groups: [{ type: "BLOCKED", calls: null }],
    says: "Rejected 0",
  },
])("a day with $has says so", async ({ groups, says }) => {
  const faults = [{ route: "/*/history-details", body: { groups } }];
  const app = await renderScreen("PersonalAssistantCallHistory", {
    customer: "jane",
    params: aMonth,
    faults,
  });
  await expect.element(app.getByText(says)).toBeVisible();
  // Repeats the first row's check, but for the second row it proves that the group also gets its
  // own sentence for having no calls.
  await expect.element(app.getByText("No calls yet")).toBeVisible();
});

// An answer without `summaryRecords` must end in the error text, not in the one for an empty
// month. The second customer, rendered without faults, shows the latter.
it("tells a malformed answer from a month without calls", async () => {
  const faults = [{ route: "/*/history", body: { title: "Last 30 days" }, times: 2 }];
  const params = aMonth;
  const app = await renderScreen("PersonalAssistantAllCallsHistory", { customer: "jane", params, faults });
  await expect.element(app.getByText("We can’t load your calls right now")).toBeVisible();
  const quiet = await renderScreen("PersonalAssistantAllCallsHistory", { customer: "noor", params });
  await expect.element(quiet.getByText("No calls yet")).toBeVisible();
});
