/*
 * Takes customers through the internet dashboard and the pages behind it: renaming a device,
 * restarting the network, outages, backup, returning equipment and blocking an address. The
 * dashboard is reached by its deep link or, for the second home, through the Services tab; both
 * ways wait for words on the page, so that later steps don't start too early. Outages are set in
 * the sandbox, and two clocks matter: the sandbox's own and that of the browser page.
 */
import { type App, expect, test } from "../app";

const DASHBOARD = "/acctmgmt/deeplink?action=internetDashboard";

const button = ({ page }: App, name: string | RegExp) => page.getByRole("button", { name });
/**
 * Hidden matches are left out before the first is taken, so text of a page that isn't on show
 * can't be picked.
 */
const words = ({ page }: App, text: string | RegExp) =>
  page.getByText(text).filter({ visible: true }).first();
const back = (app: App) => app.page.getByRole("button", { name: "Back", exact: true }).last().click();

async function followLink(app: App) {
  await app.page.goto(DASHBOARD);
  await expect(words(app, "Your internet is online")).toBeVisible();
}

async function openByLink(app: App) {
  await app.openAs("jane");
  await followLink(app);
}

async function openSecondHome(app: App) {
  await app.openAs("noor");
  await app.page.getByRole("tab", { name: /Services/ }).click();
  await button(app, /23 Heron Point Road/)
    .first()
    .press("Enter");
  await expect(words(app, /· 23 Heron Point Road/)).toBeVisible();
}

/** Cards far down are drawn as they come near. */
async function scrollTo(app: App, name: string | RegExp) {
  await app.page.mouse.move(200, 400);
  await expect(async () => {
    await app.page.mouse.wheel(0, 800);
    // A miss here throws, which makes `toPass` scroll another 800 pixels and look again.
    await expect(button(app, name)).toBeVisible({ timeout: 500 });
  }).toPass();
  return button(app, name);
}

/** A browser draws its first page while it asks for the phone's number. When busy, it can miss the answer. */
const untilNumberIsRead = (activateAnew: () => Promise<void>) => expect(activateAnew).toPass();

test("a device of the second home is renamed under that home, and Controls shows the name", async ({
  app,
  page,
}) => {
  await openSecondHome(app);
  await button(app, /^Online.*Gateway/).click();
  await expect(words(app, "Serial number")).toBeVisible();
  await back(app);

  await button(app, /of total usage/)
    .first()
    .click();
  await button(app, /^Edit/).click();
  await page.getByRole("textbox", { name: /Device name/ }).fill("Boathouse screen");
  await button(app, "Save").click();
  await expect(words(app, "Your changes are saved")).toBeVisible();
  // The whole journal is searched as text, so the number may stand anywhere in the request.
  expect(JSON.stringify(await app.journal("update-device-name-and-type"))).toContain("318851157");
  await back(app);
  await expect(button(app, /Boathouse screen.*of total usage/)).toBeVisible();

  await page.getByRole("tab", { name: "Controls" }).click();
  // Controls opens on another home and has to be switched before it can list the renamed device.
  await button(app, /^907 Larkspur Avenue.*Account/)
    .first()
    .click();
  await page.getByRole("radio", { name: /^23 Heron Point Road/ }).click();
  // The dashboard's button has the same name followed by "of total usage". The lookahead turns
  // that one down, so that the match has to come from Controls.
  await expect(await scrollTo(app, /^Boathouse screen(?!.*total usage)/)).toBeVisible();
});

test("a restart passes over the second home's dashboard", async ({ app, page }) => {
  await openSecondHome(app);
  await button(app, "Restart network").click();
  // The browser's clock is replaced before the restart begins, so that the timers the app sets
  // from then on can be moved forward.
  await page.clock.install();
  await button(app, "Restart now").click();
  await expect(words(app, "Your network is restarting")).toBeVisible();
  await expect(button(app, /^Restarting.*Gateway/)).toBeVisible();
  await expect(words(app, "Your devices will be right back")).toBeVisible();

  // The gateway is back by the sandbox's clock; the app waits for it by its own.
  await app.moveClock(60_000);
  await expect(async () => {
    await page.clock.fastForward(20_000);
    await expect(words(app, "Your internet is online")).toBeVisible({ timeout: 1000 });
  }).toPass();
  await expect(button(app, /^Online.*Gateway/)).toBeVisible();
  await expect(button(app, /of total usage/).first()).toBeVisible();
});

test("the dashboard leads to the home's usage and to its outage", async ({ app, page }) => {
  await openByLink(app);
  await words(app, "Data in the last 24 hours").click();
  await expect(page.getByRole("heading", { name: "Internet usage" })).toBeVisible();

  await page.request.post("/sandbox/household", { data: { outage: "area" } });
  await page.goto(DASHBOARD);
  await expect(button(app, "Stay online with backup")).toBeVisible();
  await button(app, "Outage details").click();
  await expect(words(app, "Learn about backup")).toBeVisible();
});

test("backup is enabled, switched off and on, and carries the home through an outage", async ({
  app,
  page,
}) => {
  // The number has to be set before the app starts, as it is asked for while the first page is
  // drawn.
  await app.havePhone({ ownNumber: "5550100142" });
  await app.openAs("jane");
  await untilNumberIsRead(async () => {
    await followLink(app);
    await (await scrollTo(app, "Set up backup")).click();
    await button(app, "Enable backup").click();
    await expect(words(app, "You're covered in an outage")).toBeVisible({ timeout: 10_000 });
  });
  await expect(page.getByRole("tab", { name: "Home" })).toBeHidden();
  await back(app);
  await button(app, "Manage backup").click();

  // Backup is on at first, so the first turn switches it off and the second on again. The switch
  // is gone after each turn, so the settings are opened anew.
  for (const status of ["Switched off", "Backup on"]) {
    await button(app, "Settings for this phone").click();
    await page.getByRole("switch").click();
    await expect(page.getByText(status, { exact: true })).toBeVisible();
    await expect(page.getByRole("switch")).toBeHidden();
  }

  await page.context().grantPermissions(["clipboard-read", "clipboard-write"]);
  await button(app, "Invite another phone").click();
  // The dot doesn't match a line break, so the link has to follow on the next line and end the
  // text.
  await expect
    .poll(() => page.evaluate(() => navigator.clipboard.readText()))
    .toMatch(/backup device:\n.*action=internetBackup$/);

  await page.request.post("/sandbox/household", { data: { outage: "area" } });
  await expect(words(app, "Trying to connect")).toBeVisible();
  // The clock moves once the first state was seen; moved earlier, that state could be skipped.
  await app.moveClock(5000);
  await expect(words(app, "Gateway connected")).toBeVisible();
});

test("the older pages activate backup from the outage map, and its link then opens their settings", async ({
  app,
  page,
}) => {
  await app.havePhone({ ownNumber: "5550100142" });
  await app.openAs("jane", { flagSet: "legacy", flags: { SVC_MAS_SHOW_IB_OFFER_HOME_CARD: false } });
  await page.request.post("/sandbox/household", { data: { outage: "area" } });
  await untilNumberIsRead(async () => {
    // The reload lets the app meet the outage set above as well as ask for the number again.
    await page.reload();
    await page.getByRole("tab", { name: /Devices/ }).click();
    await button(app, "Gateway Offline").last().click();
    await button(app, "See the outage map").click();
    await words(app, /^Learn about backup$/).click();
    await button(app, "Get started").click();
    await page.getByRole("checkbox").click();
    await button(app, /^Swipe to activate/).press("Enter");
    await button(app, "Done").click({ timeout: 10_000 });
  });

  await page.goto("/acctmgmt/deeplink?action=internetBackup");
  await expect(words(app, "Manage internet backup")).toBeVisible();
});

test("a returned extender leaves the dashboard, and the extender service is canceled", async ({
  app,
  page,
}) => {
  await openByLink(app);
  await (await scrollTo(app, "Return equipment")).click();
  await button(app, /Return an extender/).click();
  await button(app, "Continue").click();
  await page.getByRole("checkbox", { name: "Garage extender" }).click();
  await button(app, /^Swipe to submit/).press("Enter");
  // The wait starts before the press, or the request might be over by then. It listens on the
  // whole context, so a map that opens in a new tab counts too.
  const mapOpens = page.context().waitForEvent("request", (request) => request.url().includes("/maps/"));
  await button(app, /Directions to the nearest store/).click();
  // In the address "200 Market Street #4" the sign # has to become %23, or it would start the
  // fragment and cut the 4 from the query.
  expect((await mapOpens).url()).toContain("query=200%20Market%20Street%20%234");
  await button(app, "Done").click();
  // The remaining extender shows that the list is drawn, which gives the absence of the other its
  // meaning.
  await expect(button(app, /Upstairs extender/)).toBeVisible();
  await expect(button(app, /Garage extender/)).toBeHidden();

  await button(app, "Return equipment").click();
  await button(app, /Cancel extender service/).click();
  await button(app, /^Swipe to cancel/).press("Enter");
  await expect(words(app, "Your extender service is canceled")).toBeVisible();
});

test("a blocked address is gone on the next visit", async ({ app }) => {
  await openByLink(app);
  await (await scrollTo(app, "Security exceptions")).click();
  await button(app, /doorcam/).click();
  await button(app, "Block address").click();
  await expect(words(app, "Address blocked")).toBeVisible();
  await back(app);

  await button(app, "Security exceptions").click();
  await expect(button(app, /tunebox/)).toBeVisible();
  await expect(button(app, /doorcam/)).toBeHidden();
});
