/*
 * Runs the assistant's home as a customer would, on rendered screens whose service the tests can
 * steer. "jane" starts with a working assistant, "noor" without one, so she lands in the
 * onboarding. Faults are given at the start or through `haveFaults`, which lets requests succeed
 * again when called with none; `journal` then tells which requests were made.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { assistantIconTestID } from "@quarvel/features/call-assistant/names";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import {
  holdRequests,
  hurryUntil,
  renderCard,
  renderScreen,
  takeOverTimers,
  untilQuiet,
} from "@quarvel/testing/screens";
import { expect, it, onTestFinished, vi } from "vitest";

it("pauses and resumes with one press each, and calls ring through meanwhile", async () => {
  const app = await renderScreen("PersonalAssistant", { customer: "jane" });
  // Holding the request keeps the change under way long enough to see the button disabled.
  const release = holdRequests("/update-assistant-enabled");
  const pause = app.getByRole("button", { name: "Pause assistant" });
  await pause.click();
  await expect.element(pause).toBeDisabled();
  release();
  await expect.element(app.getByText("Paused: calls ring as usual")).toBeVisible();
  // `toEqual` compares the whole reply, so one that carried an `id`, as in the test of the allowed
  // topic, would fail here.
  expect(await app.control("calls", { script: "doctor" })).toEqual({ links: {} });

  await app.getByRole("button", { name: "Resume assistant" }).click();
  await expect.element(app.getByRole("button", { name: "Pause assistant" })).toBeVisible();
  // One request to pause and one to resume; a press that was sent twice would make three.
  expect(await app.journal("/update-assistant-enabled")).toHaveLength(2);
});

it("shows each state that was confirmed, though the service still tells the one before", async () => {
  const app = await renderScreen("PersonalAssistant", { customer: "jane" });
  // For these 60 seconds the service goes on telling the former state, so the right texts and
  // buttons can only come from the confirmed state that `inState` lays over the older lander.
  await app.control("lag", { seconds: 60 });
  const pause = app.getByRole("button", { name: "Pause assistant" });
  const resume = app.getByRole("button", { name: "Resume assistant" });
  await pause.click();
  await expect.element(app.getByText("Your call assistant is paused")).toBeVisible();
  // The way back must replace the pressed button, not join it.
  await expect.element(pause).not.toBeInTheDocument();
  await resume.click();
  await expect.element(pause).toBeVisible();
  await expect.element(resume).not.toBeInTheDocument();
  await app.getByRole("button", { name: "Turn off assistant" }).click();
  await expect.element(app.getByText("Your call assistant is off")).toBeVisible();
  await untilQuiet();

  await app.getByRole("button", { name: "Set it up" }).click();
  for (const name of ["Continue", "Next", "Next", "Next", "Turn on"])
    await app.getByRole("button", { name, exact: true }).click();
  await expect.poll(() => app.journal("/activate")).toHaveLength(1);
  await untilQuiet();
  rootNavigation.navigate("PersonalAssistant");
  // The older lander was that of an assistant that is off, so `inState` can show only a notice
  // that it is on, without reports or buttons.
  await expect.element(app.getByText("Your call assistant is on")).toBeVisible();
});

it("shows the assistant's figure at work", async () => {
  const app = await renderScreen("PersonalAssistant", { customer: "jane" });
  // Reads the markup afresh at each call, which lets `poll` see the drawing change.
  const drawn = () => app.getByTestId(assistantIconTestID.lottie).element().innerHTML;
  // The first path must be there before `before` is taken, or the mere loading of the figure would
  // pass for movement.
  await expect.poll(drawn).toContain("<path");
  const before = drawn();
  await expect.poll(drawn).not.toBe(before);
});

it("stays on, and says so, when it cannot be turned off", async () => {
  const faults = [{ route: "/*/update-assistant-enabled", status: 503 }];
  const app = await renderScreen("PersonalAssistant", { customer: "jane", faults });
  await app.getByRole("button", { name: "Turn off assistant" }).click();
  await expect.element(app.getByText("That didn’t work")).toBeVisible();
  await expect.element(app.getByRole("button", { name: "Turn off assistant" })).toBeEnabled();
  await app.haveFaults();
  // A real click would wait until the toast above it has gone by itself.
  (app.getByRole("button", { name: "Turn off assistant" }).element() as HTMLElement).click();
  // The limit is short so that the failure toast has to go because of the new press, not because
  // its own time has run out.
  await expect.element(app.getByText("That didn’t work"), { timeout: 2500 }).not.toBeInTheDocument();
  await expect.element(app.getByText("Your call assistant is off")).toBeVisible();
  // Whoever has just turned it off is not asked to set it up.
  expect(app.route().name).toBe("PersonalAssistantLander");
});

it("says why it cannot be turned off by this customer, and asks for no other try", async () => {
  const app = await renderScreen("PersonalAssistant", {
    customer: "jane",
    faults: [{ route: "/*/update-assistant-enabled", status: 403, body: { message: "NO_ENTITLEMENT" } }],
  });
  await app.getByRole("button", { name: "Turn off assistant" }).click();
  await expect.element(app.getByText(/^This isn't possible with your user ID/)).toBeVisible();
  // `elements()` looks once and does not wait, so this check has to follow the one that waits for
  // the message.
  expect(app.getByText(/try again/i).elements()).toEqual([]);
});

it("calls no assistant off that may have been switched on", async () => {
  const app = await renderScreen("PersonalAssistant", { customer: "noor" });
  for (const name of ["Continue", "Next", "Next", "Next"])
    await app.getByRole("button", { name, exact: true }).click();
  // The onboarding is clicked through first; from here `hurryUntil` can shorten the wait for the
  // lost answer.
  takeOverTimers();
  // The switch-on reaches the service but its answer is a 504, and the lander that could settle
  // the matter fails too. Nobody can then tell whether the assistant is on.
  await app.haveFaults(
    { route: "/*/activate", status: 504, arrives: true },
    { route: "/*/lander-page-data", status: 503 },
  );
  await app.getByRole("button", { name: "Turn on" }).click();
  await hurryUntil(() => app.getByText("We don't know if that worked").query());
  await app.getByRole("button", { name: "Close" }).last().click();
  const again = app.getByRole("button", { name: "Try again" });
  await expect.element(again).toBeVisible();
  // The reading from before still says "off", but the page drops such a notice when the latest
  // read has failed, and offers another try instead.
  expect(app.getByText("Your call assistant is off").query()).toBeNull();
  await app.haveFaults();
  await again.click();
  // The switch-on had arrived after all, so the first lander that loads shows a running assistant.
  await expect.element(app.getByRole("button", { name: "Pause assistant" })).toBeVisible();
});

it("lets a topic go after a question, as it was written", async () => {
  const app = await renderScreen("PersonalAssistant", { customer: "jane" });
  await app.getByRole("button", { name: "Rejected topics" }).click();
  const remove = app.getByRole("button", { name: /Remove final notice/ });
  await remove.click();
  await app.getByRole("button", { name: "Allow", exact: true }).click();
  await expect.element(remove).not.toBeInTheDocument();
  const [change] = await app.journal("/update-blocked-intents");
  // Two spaces and the capitals must reach the service as they were written, even though the
  // button is found by a looser pattern.
  expect(change?.body).toEqual({ intent: "final notice:  car WARRANTY", action: "allow" });
  await app.getByRole("button", { name: "Close" }).click();
  expect(await app.control("calls", { script: "warranty" })).toHaveProperty("id");
});

it("reports its sheets each time that they open", async () => {
  const pages = vi.spyOn(AnalyticsManager, "sendRNPageLoad");
  // Registered before anything can fail, so the spy is taken off even when the test breaks midway.
  onTestFinished(() => pages.mockRestore());
  // Gives back a poll that is still waiting for its matcher, so each `.toBe(n)` below retries
  // until the count of matching page loads is reached.
  const reports = (name: string) =>
    expect.poll(() => pages.mock.calls.filter(([page]) => page?.friendlyPageName?.includes(name)).length);
  const app = await renderScreen("PersonalAssistant", { customer: "jane" });
  const topics = app.getByRole("button", { name: "Rejected topics" });
  await topics.click();
  await reports("Rejected Topics").toBe(1);
  await app.getByRole("button", { name: /Remove Free solar/ }).click();
  await reports("Allow Topic").toBe(1);
  await app.getByRole("button", { name: "Keep rejecting" }).click();
  await app.getByRole("button", { name: "Close" }).click();
  await topics.click();
  // The sheet was closed and opened once more, so its count goes from 1 to 2.
  await reports("Rejected Topics").toBe(2);
});

it("keeps a topic whose question cannot be asked", async () => {
  const faults = [{ route: "/*/get-screen-labels", status: 503 }];
  const app = await renderScreen("PersonalAssistant", { customer: "jane", faults });
  await app.getByRole("button", { name: "Rejected topics" }).click();
  await app.getByRole("button", { name: /Remove Free solar/ }).click();
  const question = app.getByRole("progressbar", { name: "Loading" });
  // The question has to be seen loading first; otherwise its absence on the next line would hold
  // before it had even opened.
  await expect.element(question).toBeVisible();
  await expect.element(question).not.toBeInTheDocument();
  await expect.element(app.getByRole("button", { name: /Remove Free solar/ })).toBeVisible();
});

it("asks whether a topic may leave the list with the least that the carrier sends", async () => {
  const faults = [
    { route: "/*/get-blocked-intents", body: { rejectedIntents: ["Free solar"] } },
    { route: "/*/get-screen-labels", body: {} },
  ];
  const app = await renderScreen("PersonalAssistant", { customer: "jane", faults });
  await app.getByRole("button", { name: "Rejected topics" }).click();
  await app.getByRole("button", { name: "Remove Free solar" }).click();
  await expect.element(app.getByText(/later calls on “Free solar”/)).toBeVisible();
  // With no labels from the service the sheet falls back on its own words: this button reads
  // "Allow" in the earlier test, where labels arrive.
  await app.getByRole("button", { name: "Yes, allow them" }).click();
  await expect.poll(() => app.journal("/update-blocked-intents")).toHaveLength(1);
});

it("offers another try when it does not load", async () => {
  const faults = [{ route: "/*/lander-page-data", status: 500 }];
  const app = await renderScreen("PersonalAssistant", { customer: "jane", faults });
  await expect.element(app.getByText("We can’t load your call assistant right now")).toBeVisible();
  await app.haveFaults();
  await app.getByRole("button", { name: "Try again" }).click();
  // The pattern fits "1 call screened today" as well as "12 calls screened today".
  await expect.element(app.getByText(/calls? screened today$/)).toBeVisible();
});

it("the card leads a customer without the assistant to its introduction, and one without a phone nowhere", async () => {
  const app = await renderCard("PERSONAL_ASSISTANT_CARD_ENTRY_POINT", { customer: "noor" });
  await app.getByRole("button", { name: /Call assistant/ }).click();
  // "Continue" is the first button of the onboarding, so seeing it shows where the card has led.
  await expect.element(app.getByRole("button", { name: "Continue" })).toBeVisible();
  const other = await renderCard("PERSONAL_ASSISTANT_CARD_ENTRY_POINT", { customer: "ravi" });
  expect(other.getByRole("button", { name: /Call assistant/ }).query()).toBeNull();
});
