/*
 * Sets a simulated line to known rates, runs the speed test from the places that offer it, and
 * compares the shown download with those rates. The result of a gateway's test alone must match
 * exactly, while the other runs go through expectDownloadNear, which waits for the results and
 * allows a margin. Several tests then leave the results and check that the page beneath shows the
 * same figure. The rates must be set before the run starts, as the measurement depends on them.
 */
import type { Page } from "@playwright/test";
import { expect, test } from "../app";

const setLine = (page: Page, line: object) =>
  page.request.post("/sandbox/line", { data: { gatewayTestMs: 300, ...line } });
const button = (page: Page, name: string) => page.getByRole("button", { name, exact: true });
const results = (page: Page) => page.getByRole("heading", { name: "Your results" });

/**
 * Reads the number out of the label, so "Download, 432 Mbps" gives 432. The last group is taken
 * because a screen beneath may hold one too. Without a number the result is NaN, which no margin
 * accepts.
 */
async function shownDownload(page: Page) {
  const label = await page
    .getByRole("group", { name: /^Download/ })
    .last()
    .getAttribute("aria-label");
  return Number(/[\d.]+/.exec(label ?? "")?.[0]);
}

/**
 * The label is read once, without retries, so the results heading has to be there first. For 20
 * Mbps the figure must lie between 15 and 25.
 */
async function expectDownloadNear(page: Page, mbps: number) {
  await expect(results(page)).toBeVisible();
  expect(Math.abs((await shownDownload(page)) / mbps - 1)).toBeLessThan(0.25);
}

test("a gateway's result shows on the dashboard and on Services", async ({ app, page }) => {
  await app.openAs("jane");
  await setLine(page, { downMbps: 432, upMbps: 123 });
  await page.getByRole("tab", { name: "Services" }).click();
  await page.getByText("Fiber 1000").first().click();
  await button(page, "Run a speed test").click();
  await button(page, "Done").click();

  const result = page.getByRole("group", { name: "Download, 432 Mbps" });
  const today = new Date().toLocaleDateString("en-US", { month: "short", day: "numeric" });
  // Until the test's screen is gone, its own result could satisfy the next check in place of the
  // dashboard's.
  await expect(button(page, "Done")).toHaveCount(0);
  await expect(result).toBeVisible();
  await expect(page.getByText(`Tested ${today}`).last()).toBeVisible();
  await page.getByRole("tab", { name: "Services" }).click();
  await expect(button(page, "Run a speed test")).toHaveCount(0);
  await expect(result).toBeVisible();
});

test("a line's test asks for the location, and its figure follows the line", async ({
  app,
  page,
  context,
}) => {
  await app.openAs("jane");
  await setLine(page, { downMbps: 20, upMbps: 8 });
  await page.getByRole("tab", { name: "Services" }).click();
  await page.getByText(/0142/).first().click();
  await button(page, "Run a speed test").click();
  await expect(button(page, "Allow location")).toBeVisible();
  await context.grantPermissions(["geolocation"]);
  await context.setGeolocation({ latitude: 30.245, longitude: -97.765 });
  await button(page, "Allow location").click();
  await expectDownloadNear(page, 20);

  await setLine(page, { downMbps: 5 });
  await button(page, "Run a new test").click();
  await expect(page.getByText("Your download speed")).toBeVisible();
  // The network drops only after the download stage is showing, so a running test is cut off and
  // not one yet to begin.
  await context.setOffline(true);
  await expect(button(page, "Try again")).toBeVisible();
  await context.setOffline(false);
  await button(page, "Try again").click();
  await expectDownloadNear(page, 5);

  // Kept before the results close, since the line's page must show this very number and not just
  // one near 5.
  const measured = await shownDownload(page);
  await button(page, "Done").click();
  await expect(button(page, "Done")).toHaveCount(0);
  await expect.poll(() => shownDownload(page)).toBe(measured);
  // The rest of the line's page stays where it was.
  await expect(page.getByRole("group", { name: /^Download/ }).last()).toBeInViewport();
  const saved = await app.journal("save-device-test");
  // Two entries, no more and no fewer: the runs at 20 and at 5 Mbps are saved, the one cut off is
  // not. The latitude travels as base64 text.
  expect(saved.map(({ body }) => body)).toMatchObject(
    Array(2).fill({ ctn: "5550100142", latitude: btoa("30.245") }),
  );
});

for (const isPlain of [false, true]) {
  test(`the relay runs through both legs${isPlain ? " without the gateway module or motion" : ""}`, async ({
    app,
    page,
  }) => {
    await page.emulateMedia({ reducedMotion: isPlain ? "reduce" : "no-preference" });
    // The second round turns the module off and asks for reduced motion together, so both plain
    // paths share one run.
    await app.openAs("ravi", { flagSet: "new", flags: { SVC_SPEED_TEST_GATEWAY_MODULE: !isPlain } });
    await setLine(page, { downMbps: 40, upMbps: 10 });
    await page.getByRole("tab", { name: "Devices" }).click();
    await button(page, "Gateway Online").click();
    await button(page, "Run a speed test").click();
    await button(page, "About this test").click();
    await expect(page.getByText(/You’re on your home network/)).toBeVisible();
    await button(page, "Close").click();
    await button(page, "Go").click();

    await expectDownloadNear(page, 40);
    const home = page.getByRole("region", { name: "Speed to your home" });
    await expect(home.getByRole("group", { name: "Upload, 10 Mbps" })).toBeVisible();
    await expect(page.getByRole("region", { name: "Speed to this device" })).toBeVisible();
    await button(page, "Back").last().click();
    await expect(results(page)).toHaveCount(0);
    await expect(page.getByRole("group", { name: "Download, 40 Mbps" })).toBeVisible();
  });
}

test("the oldest look tests from a line's plan details, and shows the result there", async ({
  app,
  page,
}) => {
  await app.openAs("jane", { flagSet: "legacy" });
  await setLine(page, { downMbps: 9, upMbps: 3 });
  await page.getByRole("tab", { name: "Services" }).click();
  await page.getByRole("button", { name: /0142/ }).first().click();
  await page
    .getByRole("button", { name: /^See plan for/ })
    .first()
    .click();
  await button(page, "Run a speed test").click();
  await button(page, "Go").click();
  await expectDownloadNear(page, 9);

  const measured = await shownDownload(page);
  await button(page, "Back").last().click();
  await expect(results(page)).toHaveCount(0);
  await expect.poll(() => shownDownload(page)).toBe(measured);
});

test("a guest tests by a link from outside, and comes back", async ({ app, page }) => {
  await app.open();
  await setLine(page, { downMbps: 30, upMbps: 10 });
  await page.goto("/acctmgmt/deeplink?action=speedTest");
  await button(page, "Go").click();
  await expectDownloadNear(page, 30);
  await button(page, "Back").last().click();
  await expect(page.getByRole("tab", { name: "Home" })).toBeVisible();
  // A guest's finished run must leave no save request behind.
  expect(await app.journal("save-device-test")).toEqual([]);
});
