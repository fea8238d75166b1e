/*
 * Drives the internet accounts page through a simulated backend, and checks `switchesOf` directly
 * where a table is enough. A test opens the page for a sample customer, presses what a customer
 * would press, and then looks at the screen, the route, the journal of requests or the analytics
 * calls. Faults can be set at opening or changed midway, which is how the retry tests move from
 * failure to another answer.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { API_ROUTES } from "@quarvel/core/config/routes";
import { withConfirmed } from "@quarvel/core/sending";
import { loadGatewayStatus, readingOfHomeTitle } from "@quarvel/features/home-network/gateway";
import { DomivoStack } from "@quarvel/features/home-network/names";
import { restartRouter } from "@quarvel/features/home-network/restart";
import { type Bench, renderScreen, type Situation } from "@quarvel/testing/screens";
import { expect, it, vi } from "vitest";
import { type InternetLander, switchesOf } from "./lander";

const { internetLander, internetServiceCheckup, connectedDevices, passphraseUpdate } = API_ROUTES.DOMIVO;

/**
 * The situation is spread last, so a test can override the customer or the flag set as well as add
 * faults or preparation.
 */
const open = (customer: string, situation?: Situation) =>
  renderScreen("supportInternetAccounts", { customer, flagSet: "legacy", ...situation });

/**
 * Exact matching keeps a heading that merely contains the name from passing.
 */
const heading = (app: Bench, name: string) => app.getByRole("heading", { name, exact: true });

/**
 * The picker's button is found by the home now in view, so `from` must match the current home and
 * not just any of them.
 */
async function moveTo(app: Bench, from: RegExp, to: RegExp) {
  await app.getByRole("button", { name: from }).click();
  await app.getByRole("radio", { name: to }).click();
}

it("every card follows the chosen home, and one that awaits installation offers only that", async () => {
  const app = await open("noor");
  await expect.element(heading(app, "NoorHome140")).toBeVisible();
  await expect.element(app.getByText("5 connected")).toBeVisible();

  await moveTo(app, /Larkspur/, /Heron Point/);
  await expect.element(heading(app, "NoorHome157")).toBeVisible();
  await expect.element(app.getByText("3 connected")).toBeVisible();
  // Polled, since the title can change before the request is recorded; the newest entry must carry
  // the ban of the home just chosen.
  for (const route of [internetServiceCheckup, connectedDevices])
    await expect.poll(async () => (await app.journal(route)).at(-1)?.query.ban).toBe("318851157");

  await moveTo(app, /Heron Point/, /Quarry/);
  await expect.element(app.getByRole("button", { name: "Set up my gateway" })).toBeVisible();
  // Waiting for the footer first makes the absences below mean something: the new home's cards are
  // drawn by then, not still loading.
  await expect.element(heading(app, "Need more help?")).toBeVisible();
  for (const name of ["Control center", "Speed test", "Service checkup", "Support tools"])
    await expect.element(heading(app, name)).not.toBeInTheDocument();
});

// The first two rows differ from the declared spellings in case alone and must still match. An
// unfamiliar word such as "open", or no status, counts as in service.
it.each([
  { accountStatus: "Suspended", hides: true },
  { accountStatus: "PREINSTALL", hides: true },
  { accountStatus: "Active", hides: false },
  { accountStatus: "open", hides: false },
  { accountStatus: undefined, hides: false },
])("a home whose account is $accountStatus hides its service cards: $hides", ({ accountStatus, hides }) => {
  // The cast lets in spellings that the type does not list; the `false` for the usage preview has
  // no bearing on `hideServiceCards`.
  const { hideServiceCards } = switchesOf({ accountStatus } as InternetLander, false);
  expect(hideServiceCards).toBe(hides);
});

it("calls a home by its Wi-Fi's new name while the carrier still tells the old one, and the gateway tells of a new password", async () => {
  const app = await open("jane");
  // Takes the last match in document order, as more than one button may fit the name.
  const press = (name: string | RegExp) => app.getByRole("button", { name }).last().click();
  await expect.element(heading(app, "JaneHome417")).toBeVisible();
  // While the lag lasts the carrier's card keeps the old title, so "Juniper" on the page has to
  // come from the confirmed rename.
  await app.control("lag", { seconds: 60 });
  await press(/^Manage Wi-Fi/);
  await press(/^Edit JaneHome/);
  await app.getByRole("dialog").getByLabelText("Wi-Fi name", { exact: true }).fill("Juniper");
  await press("Save");
  await expect.element(app.getByRole("dialog")).not.toBeInTheDocument();
  await press(/back$/i);
  await expect.element(heading(app, "Juniper")).toBeVisible();

  await app.control("lag", { seconds: 0 });
  await loadGatewayStatus("318820417");
  // The change arrives although its answer is a 504, so the success message below cannot rest on
  // that response alone.
  await app.haveFaults({ route: `GET *${passphraseUpdate}`, status: 504, arrives: true });
  await press(/^Manage Wi-Fi/);
  await press(/^Edit Juniper/);
  await app.getByRole("dialog").getByLabelText("Wi-Fi password", { exact: true }).fill("blue-heron");
  await press("Save");
  await expect.element(app.getByText("Your new Wi-Fi password is saved").first()).toBeVisible();
  // Given the old title, the lookup must still answer "Juniper": the password change has not
  // undone the confirmed name.
  expect(withConfirmed(readingOfHomeTitle("318820417"), "JaneHome417")).toBe("Juniper");
});

it("keeps the tools of a home that is offline, but not what needs its gateway", async () => {
  const app = await open("jane", {
    prepare: (world) => world.control("household", { gatewayOnline: false }),
  });
  // Seeing the offline notice first proves that the page has loaded before the missing cards are
  // looked for.
  await expect.element(app.getByText("Gateway is offline")).toBeVisible();
  await expect.element(heading(app, "Wi-Fi equipment")).not.toBeInTheDocument();
  await expect.element(heading(app, "Speed test")).not.toBeInTheDocument();
  // Support tools depend on the account's status and not on the gateway's, so the restart stays
  // within reach here.
  await app.getByRole("button", { name: "Restart gateway" }).click();
  await expect.poll(() => app.route()).toEqual({ name: "domivoRebootRouter", params: { ban: "318820417" } });
});

it("offers a failed checkup again only after a 500", async () => {
  const app = await open("jane", { faults: [{ route: `GET *${internetServiceCheckup}`, status: 500 }] });
  await expect.element(app.getByText("Something went wrong on our end.")).toBeVisible();
  // A failed checkup stays inside its own card; the rest of the page still shows the home's
  // equipment.
  await expect.element(app.getByRole("button", { name: /Upstairs extender/ })).toBeVisible();
  // Swaps the 500 for a 404 before the retry, so the same card must change its message and lose
  // its button.
  await app.haveFaults({ route: `GET *${internetServiceCheckup}`, status: 404 });
  await app.getByRole("button", { name: "Try again" }).click();
  await expect.element(app.getByText("The checkup isn't available for this account.")).toBeVisible();
  await expect.element(app.getByRole("button", { name: "Try again" })).not.toBeInTheDocument();
});

it("loads again after a failure", async () => {
  const app = await open("jane", { faults: [{ route: `GET *${internetLander}`, status: 503 }] });
  await expect.element(app.getByText("We couldn't load your internet service")).toBeVisible();
  // Called without a fault it leaves none in force, so the retry gets a proper answer.
  await app.haveFaults();
  await app.getByRole("button", { name: "Try again" }).click();
  await expect.element(heading(app, "Support tools")).toBeVisible();
});

it("lives through cards that it does not know or that hold nothing", async () => {
  // The null is dropped by `entriesOf`, the unknown name ends in the default branch of
  // `mapToComponent`, and `[null]` becomes an empty carousel that draws nothing. The plan card
  // comes last to show that drawing went on past the others.
  const cards = [
    null,
    { name: "HOLOGRAM_CARD" },
    { name: "CONTROL_CENTER_CARD", data: { items: null } },
    { name: "SUPPORT_TOOLS_CARD", data: null },
    { name: "INTERNET_FOR_YOU", data: { cards: [null] } },
    { name: "SERVICE_CHECKUP_CARD" },
    { name: "ASSOCIATED_PLAN_CARD", data: { title: "Fiber 1000" } },
  ];
  // Findings that are a string test the array check in `checkUp`, and the label left out makes the
  // error heading fall back to the app's own text.
  const app = await open("jane", {
    faults: [
      { route: `GET *${internetLander}`, status: 200, body: JSON.stringify({ cards }) },
      { route: `GET *${internetServiceCheckup}`, status: 200, body: JSON.stringify({ findings: "none" }) },
      { route: "GET */support/labels*", without: ["serviceCheckupErrorHeader"] },
    ],
  });
  await expect.element(app.getByText("Fiber 1000")).toBeVisible();
  // What holds no findings is not a clean bill of health.
  await expect.element(app.getByText("We couldn't check your service")).toBeVisible();
  // Looked for again after the checkup has failed, to show that the late error did not take the
  // page down.
  await expect.element(app.getByText("Fiber 1000")).toBeVisible();
});

it("shows a restarting home its own equipment, after another home was in view", async () => {
  const app = await open("noor");
  await expect.element(heading(app, "NoorHome140")).toBeVisible();
  await moveTo(app, /Larkspur/, /Heron Point/);
  await expect.element(heading(app, "NoorHome157")).toBeVisible();
  // The restart begins for the first home while the second is in view, so the way back leads to a
  // home already restarting.
  restartRouter("318851140");
  await moveTo(app, /Heron Point/, /Larkspur/);
  // A last request that still named 318851157 would mean that the equipment belongs to the home
  // left behind.
  await expect.poll(async () => (await app.journal(connectedDevices)).at(-1)?.query.ban).toBe("318851140");
});

it.each([
  { tool: /Manage Wi-Fi/, screen: "internetManageWifi" },
  { tool: /My devices/, screen: "internetMyDevices" },
  { tool: "Troubleshoot Wi-Fi", screen: "supportTroubleshoot" },
  { tool: "Find a store", screen: "ShopMakeoverFindStore" },
])("$tool opens $screen", async ({ tool, screen }) => {
  const app = await open("jane");
  await app.getByRole("button", { name: tool }).click();
  await expect.poll(() => app.route().name).toBe(screen);
});

it.each([
  { tool: "Restart gateway", screen: DomivoStack.REBOOT_ROUTER },
  { tool: "Test your speed", screen: DomivoStack.START_SPEED_TEST },
  { tool: "Your support cases", screen: "supportCaseList" },
  { tool: "Create a case", screen: "CaseCreation" },
])("$tool opens $screen, whose page its click names", async ({ tool, screen }) => {
  // Both spies are set before the page opens and still call through, so they record events without
  // replacing them.
  const clicks = vi.spyOn(AnalyticsManager, "sendRNLinkClick");
  const pages = vi.spyOn(AnalyticsManager, "sendRNPageLoad");
  const app = await open("jane");
  await app.getByRole("button", { name: tool }).click();
  await expect.poll(() => app.route().name).toBe(screen);
  // Read after the route has changed, when the last click is the tool's; its destination must then
  // be part of the address that the opened page reports.
  const named = clicks.mock.lastCall?.[0]?.linkDestinationUrl;
  await expect.poll(() => pages.mock.lastCall?.[0]?.locationUrl).toContain(named);
});
