/*
 * Runs speed tests from the home widgets and from the gateway's page, and checks that the newest
 * row of a history is the run just made. The tests sign in first and set the simulated line's
 * rates before a measurement starts, so the figures in the rows can be compared with known ones.
 * The last test measures nothing and follows the location line to the coverage map.
 */
import type { Page } from "@playwright/test";
import { API_ROUTES } from "@quarvel/core/config/routes";
import { expect, test } from "../app";

/**
 * The spread comes last, so a caller can replace the 300 ms as well as add the rates.
 */
const setLine = (page: Page, line: object) =>
  page.request.post("/sandbox/line", { data: { gatewayTestMs: 300, ...line } });
/**
 * For a string, exact means whole and case-sensitive, so "history" and "History" are different
 * buttons below; a regular expression ignores the option.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole("button", { name, exact: true });
const newestRow = (page: Page) => page.getByRole("radio", { name: /Ping/ }).first();
/**
 * Rows write the day with two digits: March 5 is "Mar 05", which "numeric" would turn into "Mar
 * 5", and no row would match.
 */
const today = () => new Date().toLocaleDateString("en-US", { month: "short", day: "2-digit" });

test("the home's widgets lead to the health page, a full test and its history", async ({ app, page }) => {
  await app.openAs("jane", { flagSet: "new" });
  await setLine(page, { downMbps: 20, upMbps: 8 });
  await button(page, "See details").last().scrollIntoViewIfNeeded();
  await page.getByRole("img", { name: /^Score/ }).click();
  await expect(page.getByText("Get the most out of Wi-Fi")).toBeVisible();
  await expect(page.getByText("Quarvel Guarantee")).toBeVisible();
  await button(page, /back/i).last().click();

  await button(page, "Run a full test").scrollIntoViewIfNeeded();
  await expect(page.getByRole("group", { name: /^Download, [\d.]+ Mbps/ })).toBeVisible();
  await button(page, "Run a full test").click();
  await button(page, "Go").click();
  await expect(page.getByRole("heading", { name: "Your results" })).toBeVisible();
  await button(page, "history").last().click();
  await expect(newestRow(page)).toHaveAccessibleName(new RegExp(`^${today()}`));
  await button(page, /back/i).last().click();

  await expect(page.getByRole("heading", { name: "Test history" })).toHaveCount(0);
  await button(page, "History").click();
  await expect(newestRow(page)).toHaveAccessibleName(new RegExp(`^${today()}`));
});

test("the support tools' test measures with its hidden page, and heads both histories", async ({
  app,
  page,
}) => {
  await app.openAs("ravi", { flagSet: "new" });
  await setLine(page, { downMbps: 20, upMbps: 8 });
  await page.getByRole("tab", { name: "Devices" }).click();
  await button(page, "Gateway Online").click();
  await button(page, "Test your speed").click();
  await button(page, "Start").click();
  await button(page, "Close").last().click();
  await button(page, "Keep testing").click();
  await expect(page.getByText("Your device Internet speeds")).toBeVisible();
  await expect(page.getByText("Make video calls")).toBeVisible();
  await expect(button(page, "Restart your gateway")).toBeVisible();

  const saved = await app.journal(API_ROUTES.DOMIVO.saveSpeed);
  expect(saved).toHaveLength(1);
  // The saved value is in kbps, so 20 Mbps is 20,000, and anything between 14,000 and 26,000
  // passes. A missing value becomes NaN and fails.
  expect(Math.abs(Number(saved[0]?.query.downloadSpeed) / 20_000 - 1)).toBeLessThan(0.3);

  await button(page, "Done").click();
  await button(page, "Run a speed test").click();
  await button(page, "history").last().click();
  await expect(newestRow(page)).toHaveAccessibleName(/Download 20\.0 Mbps/);
  await page.getByRole("tab", { name: "Device", exact: true }).click();
  await expect(newestRow(page)).toHaveAccessibleName(new RegExp(`^${today()}`));
});

test("a run through both legs heads both histories", async ({ app, page }) => {
  await app.openAs("ravi", { flagSet: "new" });
  await setLine(page, { downMbps: 20, upMbps: 8 });
  await page.getByRole("tab", { name: "Devices" }).click();
  await button(page, "Gateway Online").click();
  await button(page, "Run a speed test").click();
  await button(page, "Go").click();
  await expect(page.getByRole("heading", { name: "Your results" })).toBeVisible();
  await button(page, "history").last().click();
  await expect(newestRow(page)).toHaveAccessibleName(/Gateway.*Download 20\.0 Mbps/);
  await page.getByRole("tab", { name: "Device", exact: true }).click();
  // The device's own figure is measured, so 10 to 29 Mbps will do, while the gateway's row must
  // say exactly 20.0.
  await expect(newestRow(page)).toHaveAccessibleName(new RegExp(`^${today()}.*Download [12]\\d\\.`));
});

test("the health widget's location line opens the coverage map", async ({ app, page, context }) => {
  // Permission and position are set before the app opens, so the widget can name the place without
  // a prompt.
  await context.grantPermissions(["geolocation"]);
  await context.setGeolocation({ latitude: 30.245, longitude: -97.765 });
  await app.openAs("jane", { flagSet: "new" });
  await setLine(page, { downMbps: 20, upMbps: 8 });
  await button(page, "See details").last().scrollIntoViewIfNeeded();
  await page.getByRole("img", { name: /^Score/ }).scrollIntoViewIfNeeded();
  await button(page, "Austin, TX").click();
  await expect(page.getByRole("dialog")).toContainText("How fast is it here?");
});
