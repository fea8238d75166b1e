/*
 * Checks how the assistant's changes behave when the back end's answer is bad, empty or lost. Each
 * row of CHANGES says how to open a screen, what to press, which route carries the change and what
 * shows that it was made. Two tests run over the rows: one tells errors from an empty answer, the
 * other makes sure that an unknown outcome doesn't lead to a second request. In both, the same
 * presses are repeated on the same screen, so they must still be possible after a failure.
 */
import { getBeforeAndAfterTime } from "@quarvel/features/call-assistant/common";
import { ContactsEntryPoint } from "@quarvel/features/call-assistant/contacts";
import type { ScreeningParams } from "@quarvel/features/call-assistant/names";
import {
  type Bench,
  hurryUntil,
  renderInApp,
  renderScreen,
  takeOverTimers,
  untilQuiet,
} from "@quarvel/testing/screens";
import { showToast } from "@quarvel/ui/library/toast";
import { expect, it } from "vitest";

/**
 * A string has to match the whole name, so "Reject" doesn't also find "Reject topic". A pattern
 * such as /^Remove Carpet/ matches by how the name begins.
 */
const press = (app: Bench, name: string | RegExp) =>
  app.getByRole("button", { name, exact: typeof name === "string" }).click();

async function pressAll(app: Bench, ...names: (string | RegExp)[]) {
  for (const name of names) await press(app, name);
  return app;
}

const customer = "jane";
const preferences = () => renderScreen("PERSONAL_ASSISTANT_PREFERENCES", { customer });

/**
 * Starts a call and moves the clock on before the screen is drawn. The id is written into the
 * object that was passed as `params`, so both have to stay the same object.
 */
async function call() {
  const params: ScreeningParams = { sessionId: "" };
  return renderScreen("PersonalAssistantCallScreening", {
    customer,
    params,
    async prepare(world) {
      params.sessionId = (await world.control<{ id: string }>("calls", { script: "offer" })).id;
      await world.moveClock(12_000);
    },
  });
}

interface Change {
  change: string;
  path: string;
  /** Where it shows whether it was made. */
  look?: string;
  /**
   * Brings the app to where `presses` can begin. No faults are set yet, so changes made on the way
   * go through.
   */
  open: () => Promise<Bench>;
  /** What the customer presses, and presses again. */
  presses: (string | RegExp)[];
  /**
   * The words shown for a failure, where they aren't "That didn’t work".
   */
  told?: string;
  /**
   * Is matched exactly, must be absent after a failure and visible after a success, so it can't be
   * a text that the opened screen shows already.
   */
  done: string;
}

const CHANGES: Change[] = [
  {
    change: "turning the assistant on",
    path: "activate",
    look: "lander-page-data",
    open: async () =>
      pressAll(
        await renderScreen("PersonalAssistantOnBoardingNavigator", { customer: "noor" }),
        "Continue",
        "Next",
        "Next",
        "Next",
      ),
    presses: ["Turn on"],
    done: "Not now",
  },
  {
    change: "pausing it",
    path: "update-assistant-enabled",
    look: "lander-page-data",
    open: () => renderScreen("PersonalAssistant", { customer }),
    presses: ["Pause assistant"],
    done: "Paused: calls ring as usual",
  },
  {
    change: "saving its voice",
    path: "update-preferences",
    look: "preferences",
    async open() {
      const app = await pressAll(await preferences(), "Start");
      await app.getByRole("radio", { name: "Male", exact: true }).click();
      return pressAll(app, "Next");
    },
    presses: ["Save"],
    done: "What should it call you?",
  },
  {
    change: "saving a name",
    path: "update-preferences",
    async open() {
      const app = await pressAll(await preferences(), "Start", "Next", "Save", "Change name");
      await app.getByRole("textbox", { name: "Name" }).fill("Janie");
      return app;
    },
    presses: ["Save"],
    done: "Import",
  },
  {
    change: "handing contacts over",
    path: "upload-contacts",
    look: "get-blocked-callers",
    // Renders the entry point by itself with an empty `onDone`, and chooses one contact, which is
    // why the header counts 1 at the end.
    async open() {
      const app = await renderInApp(<ContactsEntryPoint onDone={() => {}} />, { customer });
      await press(app, "Import");
      await app.getByRole("checkbox", { name: /Ann Lee/ }).click();
      return app;
    },
    presses: ["Done"],
    done: "Contacts: 1",
  },
  {
    change: "rejecting a call of the history",
    path: "feedback-report",
    look: "history-details",
    open: () => renderScreen("PersonalAssistantCallHistory", { customer, params: getBeforeAndAfterTime(1) }),
    presses: [/^Filed wrongly/, "Rejected"],
    done: "Moved to “Rejected”",
  },
  {
    change: "allowing a topic",
    path: "update-blocked-intents",
    look: "get-blocked-intents",
    // Allows two topics beforehand, so that the one left is the last and allowing it brings up the
    // empty list's words.
    open: async () =>
      pressAll(
        await renderScreen("PersonalAssistant", { customer }),
        "Rejected topics",
        /^Remove final notice/,
        "Allow",
        /^Remove Carpet/,
        "Allow",
        /^Remove Free solar/,
      ),
    presses: ["Allow"],
    done: "No rejected topics",
  },
  {
    change: "taking a call",
    path: "takeover",
    open: call,
    presses: ["Accept"],
    told: "We hit a snag",
    done: "Connecting you",
  },
  {
    change: "rejecting a call",
    path: "reject",
    open: call,
    presses: ["Reject"],
    told: "We hit a snag",
    done: "You rejected the call",
  },
  {
    change: "rejecting its topic",
    path: "update-blocked-intents",
    // The first "Reject" rejects the call itself and goes through; the change under test is the
    // press on "Reject topic" after it.
    open: async () => pressAll(await call(), "Reject"),
    presses: ["Reject topic"],
    told: "We hit a snag",
    done: "Topic rejected from now on",
  },
];

it.each(CHANGES)(
  "$change takes an error for a failure, and silence for a success at the next press",
  async (row) => {
    const { path, open, presses, told = "That didn’t work", done } = row;
    const app = await open();
    // Taken over once the screen is open, so that opening runs on real timers and the waits below
    // can be hurried.
    takeOverTimers();
    // Two kinds of error: an answer that is a page instead of a record, and a record that says
    // ERROR.
    for (const body of ["<html>", { status: "ERROR" }]) {
      await app.haveFaults({ route: `/*/${path}`, body });
      await pressAll(app, ...presses);
      await hurryUntil(() => app.getByText(told).query());
      // The failure's words alone wouldn't do: the screen must not claim success beside them.
      expect(app.getByText(done, { exact: true }).query()).toBeNull();
      showToast({ show: false });
      // The next press is judged by its own words.
      await hurryUntil(() => !app.getByText(told).query());
    }
    // The same presses now get an empty answer to a request that arrives, and that has to count as
    // success.
    await app.haveFaults({ route: `/*/${path}`, body: "", arrives: true });
    await pressAll(app, ...presses);
    await expect.element(app.getByText(done, { exact: true })).toBeVisible();
  },
);

// Rows without `look` are left out, as they name no route where the outcome could be looked up:
// saving a name, for instance.
it.each(CHANGES.filter(({ look }) => look))(
  "$change is made once, although nobody heard or saw what became of the first press",
  async ({ path, look, open, presses, done }) => {
    const app = await open();
    takeOverTimers();
    // The change arrives but its answer is a 504, and the look that should settle the matter gets
    // a 503. So the app can tell neither success nor failure.
    await app.haveFaults(
      { route: `/*/${path}`, status: 504, arrives: true },
      { route: `/*/${look}`, status: 503 },
    );
    await pressAll(app, ...presses);
    await hurryUntil(() => app.getByText("We don't know if that worked").query());
    showToast({ show: false });
    // Noted before the second press, to be compared with the journal afterwards.
    const sent = await app.journal(`/${path}`);
    // A look that is still open would be answered after all.
    await untilQuiet();
    // Called with nothing, it lifts the faults, so the next look gets a real answer.
    await app.haveFaults();
    await pressAll(app, ...presses);
    await expect.element(app.getByText(done, { exact: true })).toBeVisible();
    // The same number as before means that the second press found the change already made by
    // looking, and sent it no second time.
    expect(await app.journal(`/${path}`)).toHaveLength(sent.length);
  },
);
