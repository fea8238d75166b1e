/*
 * Restarts the gateway, an extender or the whole network from different screens, and checks both
 * what the customer sees and which requests were sent. The page's clock is faked before each test,
 * so a reboot that takes minutes is passed by moving time forward in waitOut. The request journal
 * tells a restart that was merely shown from one that was sent, and catches a second sending. One
 * further test pulls a device list down by touch to load it again.
 */
import type { Locator, Page } from "@playwright/test";
import { API_ROUTES } from "@quarvel/core/config/routes";
import { type App, expect, test } from "../app";

const { connectedDevices, routerReboot, restartExtender, restartNetwork } = API_ROUTES.DOMIVO;

const button = (page: Page, name: string | RegExp) => page.getByRole("button", { name });
const tab = (page: Page, name: string) => page.getByRole("tab", { name });

/** Lets the units finish their reboot, and the app's waits pass, until something shows. */
async function waitOut(app: App, outcome: Locator) {
  // One large step comes first, then ten more seconds of page time per attempt. Fast-forwarding
  // fires a due timer at most once, so a timer that is set again after an answer needs a further
  // attempt; three attempts add 30 seconds. The short timeout is in real time and keeps a failed
  // attempt brief.
  await app.moveClock(60_000);
  await expect(async () => {
    await app.page.clock.fastForward(10_000);
    await expect(outcome).toBeVisible({ timeout: 1500 });
  }).toPass();
}

async function pullDown(page: Page) {
  // A trial click waits until the button could be clicked but does not click it, so the list is
  // ready and no refresh starts from here.
  await button(page, "Refresh").click({ trial: true });
  // The drag is sent through the DevTools protocol, which ties this helper to Chromium.
  const browser = await page.context().newCDPSession(page);
  const touch = (type: "touchStart" | "touchMove" | "touchEnd", ...heights: number[]) =>
    browser.send("Input.dispatchTouchEvent", { type, touchPoints: heights.map((y) => ({ x: 200, y })) });
  await touch("touchStart", 250);
  // The finger goes from 250 down to 520 in steps, each awaited so that the moves arrive in order.
  for (const y of [280, 350, 450, 520]) await touch("touchMove", y);
  await expect(page.getByText("Release to refresh")).toBeVisible();
  // No heights are given, which leaves the list of touch points empty, as the protocol demands for
  // the end of a touch. It must come after the release hint, or the pull would be too short to
  // count.
  await touch("touchEnd");
}

// The clock has to be in place before the app opens, so that the app's timers are made on it and
// fastForward can move them.
test.beforeEach(({ page }) => page.clock.install());

for (const { name, flagSet, flags } of [
  { name: "Devices", flagSet: "new", flags: {} },
  { name: "Controls", flagSet: "newest", flags: { SVC_ENABLE_ACTIVITY_LANDER: false } },
] as const) {
  test(`an extender restarts from the ${name} tab, and its row spins until it is back`, async ({
    app,
    page,
  }) => {
    await app.openAs("jane", { flagSet, flags });
    await tab(page, name).click();
    await button(page, /Upstairs extender/).click();
    await button(page, /Restart extender/).click();
    await button(page, "Restart now").click();
    // The click returns before the request is noted, hence the polling. Leaving the page earlier
    // could hide a restart that was never sent.
    await expect.poll(() => app.journal(restartExtender)).toHaveLength(1);
    await button(page, /back/i).click();
    // Going through Home shows that the restarting state outlives the page on which it was begun.
    await tab(page, "Home").click();
    await tab(page, name).click();

    await expect(button(page, "Upstairs extender Restarting")).toBeVisible();
    await waitOut(app, button(page, "Upstairs extender Online"));
  });
}

test("the lander's restart goes on when it is closed, and is not sent twice", async ({ app, page }) => {
  await app.openAs("jane", { flagSet: "new" });
  await tab(page, "Devices").click();
  await button(page, "Gateway Online").click();
  await button(page, "Restart gateway").click();
  await button(page, "Restart now").click();
  await expect(page.getByText("Restarting your gateway")).toBeVisible();
  await button(page, "Close").last().click();
  await expect(page.getByText("Restarting your gateway")).toHaveCount(0);
  await expect(page.getByRole("img", { name: "Restarting" }).first()).toBeVisible();

  // The page opens with the restart that runs.
  await button(page, "Restart gateway").click();
  await expect(page.getByText("Restarting your gateway")).toBeVisible();
  await waitOut(app, page.getByText("You're back online"));
  await button(page, "Done").click();
  await expect(button(page, "Upstairs extender Online")).toBeVisible();
  // Restart gateway was pressed twice, yet the second press just reopened the running restart, so
  // the journal holds a single request.
  expect(await app.journal(routerReboot)).toHaveLength(1);
});

test("a customer with several homes chooses one, pulls its devices anew and gives one priority", async ({
  app,
  page,
}) => {
  await app.openAs("noor", { flagSet: "legacy" });
  await tab(page, "Devices").click();
  await button(page, "Gateway Online").click();
  await button(page, /Larkspur Avenue, Austin/).click();
  await page.getByRole("radio", { name: /Heron Point/ }).click();
  await button(page, /My devices/).click();
  await expect(button(page, /Den TV/)).toBeVisible();
  // Opening the list has already caused loads, so the pull is measured against this count: with 2
  // before, 3 or more passes.
  const loads = (await app.journal(connectedDevices)).length;
  await pullDown(page);
  await expect.poll(async () => (await app.journal(connectedDevices)).length).toBeGreaterThan(loads);

  await button(page, /Den TV/).click();
  await button(page, /Priorit/).click();
  await button(page, "Done").click();
  await button(page, /back/i).last().click();
  await expect(button(page, /Den TV Prioritized/)).toBeVisible();
});

test("the whole network restarts from the dashboard at the second try, and both tabs say so", async ({
  app,
  page,
}) => {
  await app.openAs("jane");
  // The fault is used up by the first POST, so Try again gets through.
  await app.haveFaults({ route: `POST *${restartNetwork}`, status: 500, times: 1 });
  await tab(page, "Services").click();
  await page.getByText("1418 Alder Lane", { exact: true }).click();
  await button(page, "Restart network").click();
  await button(page, "Restart now").click();
  await button(page, "Try again").click();
  await expect(page.getByRole("heading", { name: "Your network is restarting" }).first()).toBeVisible();

  await tab(page, "Controls").click();
  // Matches elements with no aria-hidden ancestor. The other tab's screen may still be in the
  // document with the same message, and this leaves the one in front.
  const inFront = page.locator(':not([aria-hidden="true"] *)');
  await expect(page.getByText("Your network is restarting").and(inFront)).toHaveCount(1);
  await tab(page, "Services").click();
  await page.getByText("1418 Alder Lane", { exact: true }).first().click();
  // While the restart runs the button stays disabled, which keeps a second one from being started
  // here.
  await expect(button(page, "Restart network")).toBeDisabled();
  await waitOut(app, page.getByText("Your network is back online"));
  await expect(button(page, "Restart network")).toBeEnabled();
  // The refused request is journalled as well: one failure and one success make two.
  expect(await app.journal(restartNetwork)).toHaveLength(2);
});

test("an extender's page on the dashboard restarts it alone", async ({ app, page }) => {
  await app.openAs("jane");
  await tab(page, "Services").click();
  await page.getByText("1418 Alder Lane", { exact: true }).click();
  await button(page, /Upstairs extender/).click();
  // The lookahead skips "Restart network", which would restart everything, and takes the
  // extender's own button.
  await button(page, /^Restart (?!network)/).click();
  await button(page, "Restart now").click();
  await expect.poll(() => app.journal(restartExtender)).toHaveLength(1);
  await waitOut(app, page.getByText("Your network is back online"));
  expect([...(await app.journal(restartNetwork)), ...(await app.journal(routerReboot))]).toEqual([]);
});
