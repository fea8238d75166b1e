/*
 * Drives the refresh dialog of a line twice, with a page load in between, to see what survives
 * closing the window and what survives the load.
 */
import { type App, expect, test } from "../app";

async function openLine({ page }: App, number: string) {
  await page.getByRole("tab", { name: "Services" }).click();
  // The number may stand in several places at once, so hidden matches are dropped and the last
  // visible one is taken.
  await page.getByText(number, { exact: true }).filter({ visible: true }).last().click();
}

test("a refresh goes on behind its closed window, and is remembered for the day", async ({ app, page }) => {
  const press = (name: string | RegExp) => page.getByRole("button", { name }).click();
  await app.openAs("jane");
  await openLine(app, "(555) 010-0142");
  await expect(page.getByRole("heading", { name: "Jane", exact: true })).toBeVisible();
  await press(/Refresh connection/);
  await press("Refresh now");
  await press("Close");
  await press(/Refresh connection/);
  await press("Got it");

  // Loading the page anew drops what it held in memory, yet another line's dialog then opens on
  // the repeat offer.
  await page.goto("/");
  await openLine(app, "(555) 010-0144");
  await press(/Refresh connection/);
  await expect(page.getByText("Still having trouble?")).toBeVisible();
  await press("Refresh again");
  await press("Try again");
  await expect(page.getByText(/can’t reach the device/)).toBeVisible();
});
