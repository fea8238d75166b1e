import { getBeforeAndAfterTime } from "@quarvel/features/call-assistant/common";
import { ContactsEntryPoint } from "@quarvel/features/call-assistant/contacts";
import type { ScreeningParams } from "@quarvel/features/call-assistant/names";
import { type Bench, renderInApp, renderScreen } from "@quarvel/testing/screens";
import { showToast } from "@quarvel/ui/library/toast";
import { expect, it } from "vitest";

const press = (app: Bench, name: string | RegExp) =>
  app.getByRole("button", { name, exact: typeof name === "string" }).click();

async function pressAll(app: Bench, ...names: (string | RegExp)[]) {
  for (const name of names) await press(app, name);
  return app;
}

const customer = "jane";
const preferences = () => renderScreen("PERSONAL_ASSISTANT_PREFERENCES", { customer });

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
  open: () => Promise<Bench>;
  /** What the customer presses, and presses again. */
  presses: (string | RegExp)[];
  told?: string;
  done: string;
}

const CHANGES: Change[] = [
  {
    change: "turning the assistant on",
    path: "activate",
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
    open: () => renderScreen("PersonalAssistant", { customer }),
    presses: ["Pause assistant"],
    done: "Paused: calls ring as usual",
  },
  {
    change: "saving its voice",
    path: "update-preferences",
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
    open: () => renderScreen("PersonalAssistantCallHistory", { customer, params: getBeforeAndAfterTime(1) }),
    presses: [/^Filed wrongly/, "Rejected"],
    done: "Moved to “Rejected”",
  },
  {
    change: "allowing a topic",
    path: "update-blocked-intents",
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
    for (const body of ["<html>", { status: "ERROR" }]) {
      await app.haveFaults({ route: `/*/${path}`, body });
      await pressAll(app, ...presses);
      await expect.element(app.getByText(told)).toBeVisible();
      expect(app.getByText(done, { exact: true }).query()).toBeNull();
      showToast({ show: false });
    }
    await app.haveFaults({ route: `/*/${path}`, body: "", arrives: true });
    await pressAll(app, ...presses);
    await expect.element(app.getByText(done, { exact: true })).toBeVisible();
  },
);
