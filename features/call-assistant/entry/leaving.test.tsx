import { getBeforeAndAfterTime } from "@quarvel/features/call-assistant/common";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { type Bench, holdRequests, renderInApp, renderScreen, untilQuiet } from "@quarvel/testing/screens";
import { expect, it, vi } from "vitest";

async function press(app: Bench, ...names: string[]) {
  for (const name of names) await app.getByRole("button", { name, exact: true }).click();
}

interface Errand {
  /** What is under way when the customer follows a notification. */
  errand: string;
  path: string;
  open: () => Promise<Bench>;
  begin: (app: Bench) => unknown;
  /** Where they are once they come back. */
  next: string;
}

const ERRANDS: Errand[] = [
  {
    errand: "a voice is saved",
    path: "/update-preferences",
    async open() {
      const app = await renderScreen("PERSONAL_ASSISTANT_PREFERENCES", { customer: "jane" });
      await press(app, "Start", "Next");
      return app;
    },
    begin: (app) => press(app, "Save"),
    next: "NAME_ENTRY_POINT",
  },
  {
    errand: "the assistant, which is off, is asked for",
    path: "/lander-page-data",
    open: () => renderInApp(null, { customer: "noor" }),
    begin: () => rootNavigation.navigate("PersonalAssistant"),
    next: "OnBoardingPageIntro",
  },
];

it.each(ERRANDS)(
  "who leaves while $errand stays where they are, and goes on when they come back",
  async (row) => {
    const { path, open, begin, next } = row;
    const app = await open();
    const release = holdRequests(path);
    const asked = vi.mocked(fetch).mock.calls;
    await begin(app);
    await expect.poll(() => asked.some(([url]) => String(url).includes(path))).toBe(true);

    rootNavigation.navigate("PersonalAssistantAllCallsHistory", getBeforeAndAfterTime(30));
    const calls = app.getByText(/^(Last 30 days|No calls yet)$/);
    await expect.element(calls).toBeVisible();
    release();
    await untilQuiet();
    expect(app.route().name).toBe("PersonalAssistantAllCallsHistory");

    rootNavigation.goBack();
    await expect.poll(() => app.route().name).toBe(next);
  },
);
