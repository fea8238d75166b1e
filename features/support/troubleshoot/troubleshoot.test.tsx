import { API_ROUTES } from "@quarvel/core/config/routes";
import { getAppSelector } from "@quarvel/core/store";
import { selectSupportInternetLabelsData } from "@quarvel/features/support/state";
import { realTimeUpdateService, UpdateTriggers } from "@quarvel/frame/pages/real-time-updates";
import { presentEventDialog } from "@quarvel/platform/calendar";
import { open } from "@quarvel/platform/links";
import { renderScreen } from "@quarvel/testing/screens";
import { beforeEach, expect, it, vi } from "vitest";

vi.mock("@quarvel/platform/links", { spy: true });
vi.mock("@quarvel/platform/calendar", { spy: true });

const ROUTE = API_ROUTES.DOMIVO.troubleShoot;
const params = { flowIdentifier: "TROUBLESHOOT_WIFI", ban: "318845902" };

beforeEach(() => {
  vi.mocked(open).mockReset().mockResolvedValue();
  vi.mocked(presentEventDialog).mockReset().mockResolvedValue("saved");
});

/** With an answer, the service sends that one every time. */
async function troubleshoot(answer?: object) {
  const faults = answer && [{ route: `GET *${ROUTE}`, status: 200, body: answer }];
  const app = await renderScreen("supportTroubleshoot", { customer: "ravi", params, faults });
  return {
    app,
    press: (name: string) => app.getByRole("button", { name }).click(),
    sees: (words: string | RegExp) => expect.element(app.getByText(words)).toBeVisible(),
    queries: async () => (await app.journal(ROUTE)).map(({ query }) => query),
  };
}

it("says so when the first card does not load, and begins on the next try", async () => {
  const faults = [{ route: `GET *${ROUTE}`, status: 200, body: {}, times: 1 }];
  const app = await renderScreen("supportTroubleshoot", { customer: "ravi", params, faults });
  await expect.element(app.getByRole("heading", { name: /^We can't help you troubleshoot/ })).toBeVisible();
  await app.getByRole("button", { name: "Try again" }).click();
  await expect.element(app.getByText("What's wrong with your Wi\u2011Fi?")).toBeVisible();
});

const withButton = (data: unknown, more?: object) => ({
  body: [{ type: "ActionSet", actions: [{ title: "Go", data }] }],
  ...more,
});

it("sends no untouched or wrong input, keeps a right one through a failure, and tries again with the latest", async () => {
  const { app, press, sees, queries } = await troubleshoot();
  await press("It's slow");
  await press("Not yet");
  await press("See available times");
  await sees("Enter a number with ten digits.");
  expect(await queries()).toHaveLength(3);

  await app.getByRole("textbox").fill("555 010 0142");
  await app.haveFaults({ route: `GET *${ROUTE}`, status: 504 });
  await press("See available times");
  await sees("We couldn't load the next step.");
  expect(await queries()).toHaveLength(4);
  await expect.element(app.getByRole("textbox")).toHaveValue("555 010 0142");

  await app.haveFaults();
  await app.getByRole("textbox").fill("+1 555 010 0177");
  await app.getByText("Try again").click();
  await sees("Choose a time");
  expect((await queries()).at(-1)).toEqual({
    ban: params.ban,
    olSessionId: "ol-ravi-1",
    next: "dates",
    callbackNumber: "+1 555 010 0177",
  });
});

it("books a visit once, and shows it, though answer and look were lost", async () => {
  const { app, press, sees, queries } = await troubleshoot();
  await press("It's slow");
  await press("Not yet");
  await app.getByRole("textbox").fill("555 010 0142");
  await press("See available times");
  await app.getByRole("button", { name: /,/ }).first().click();
  await press("Choose another time");
  await app.getByRole("button", { name: /,/ }).nth(1).click();
  await sees("Book this visit?");
  await app.haveFaults(
    { route: `GET *${ROUTE}`, status: 504, arrives: true },
    { route: "GET */appt-summary", status: 503 },
  );
  await press("Book it");
  await sees("We couldn't load the next step.");
  const asked = (await queries()).length;
  await app.haveFaults();
  await app.getByText("Try again").click();
  await sees(/^A technician's visit is planned/);
  expect(app.getByText("We couldn't load the next step.").query()).toBeNull();
  expect(await queries()).toHaveLength(asked);
  await app.getByText("See your visit").click();
  await sees("Your repair visit");
});

it.each([
  {
    when: "has moved, and has home ask for it anew",
    arrives: true,
    says: /^A technician's visit is planned/,
  },
  { when: "has not moved", arrives: false, says: "We couldn't load the next step." },
  {
    when: "tells no time, and waits for none",
    faults: [{ route: "GET */appt-summary", without: ["calendarEvent"] }],
    arrives: false,
    says: "We couldn't load the next step.",
  },
])("sees after a lost answer that the home's visit $when", async ({ faults = [], arrives, says }) => {
  const app = await renderScreen("supportTroubleshoot", {
    customer: "jane",
    params: { ...params, ban: "318820417" },
    faults,
  });
  const press = (name: string | RegExp) => app.getByRole("button", { name }).first().click();
  for (const name of ["It's slow", "Not yet"]) await press(name);
  await app.getByRole("textbox").fill("555 010 0142");
  for (const name of ["See available times", /,/]) await press(name);
  await expect.element(app.getByRole("button", { name: "Book it" })).toBeVisible();
  await app.haveFaults(...faults, { route: `GET *${ROUTE}`, status: 503, arrives, times: 1 });
  const refresh = vi.spyOn(realTimeUpdateService, "invokeRefresh").mockClear();
  await press("Book it");
  await expect.element(app.getByText(says)).toBeVisible();
  expect(refresh.mock.calls).toEqual(arrives ? [[UpdateTriggers.TECH_APPOINTMENT_UPDATED]] : []);
  // At the start, and once after the lost answer.
  expect(await app.journal("appt-summary")).toHaveLength(2);
});

it.each([{ flowComplete: false }, {}, undefined])(
  "ends at the next action when the rules are %j",
  async (processingRules) => {
    const { app, press, queries } = await troubleshoot(withButton({ next: "advice" }, { processingRules }));
    await press("Go");
    await expect.poll(() => app.route().name).toBe("Start");
    expect(await queries()).toHaveLength(1);
  },
);

it("hands the calendar the true instant, once for two presses, and stays", async () => {
  const exportToCalendar = { startDate: "2027-03-10T13:00:00-06:00", endDate: "2027-03-10T15:00:00-06:00" };
  const { app, sees } = await troubleshoot(withButton("Export to calendar", { exportToCalendar }));
  await sees("Go");
  await expect.poll(() => getAppSelector(selectSupportInternetLabelsData)).toBeDefined();
  const button = app.getByRole("button", { name: "Go" }).element() as HTMLElement;
  button.click();
  button.click();
  await expect
    .poll(() => vi.mocked(presentEventDialog).mock.calls)
    .toEqual([
      [
        {
          title: "Quarvel technician visit",
          startDate: "2027-03-10T19:00:00.000Z",
          endDate: "2027-03-10T21:00:00.000Z",
        },
      ],
    ]);
  expect(app.route().name).toBe("supportTroubleshoot");
});

it("marks elements that are unknown or misplaced, and opens only harmless links", async () => {
  const links = [
    { title: "Text", url: "sms:611" },
    { title: "Help", url: "https://example.com/help" },
  ];
  const items = [
    null,
    { type: "Container" },
    { type: "Table" },
    { type: "ActionSet", style: "linkPreview", actions: links },
  ];
  const { app, sees } = await troubleshoot({ body: [{ type: "Container", items }] });
  await sees(/^Top level Element type should be/);
  await sees('"Table"" Element Type is not matching with any valid element type.');
  await app.getByRole("link", { name: "Text" }).click();
  await app.getByRole("link", { name: "Help" }).click();
  await expect.poll(() => vi.mocked(open).mock.calls).toEqual([["https://example.com/help"]]);
});
