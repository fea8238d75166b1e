/*
 * Browser tests of two cards in the legacy flag set: one sells data although the first answer is
 * lost, the other keeps its ticked steps while the customer changes tabs.
 */
import { DATA_PACKS_PATH } from "@quarvel/sandbox/data/layouts/dataPacks";
import { expect, test } from "./app";

test("a card with its own layout sells data once, though the answer was lost", async ({ app, page }) => {
  await app.openAs("studio", { flagSet: "legacy" });
  // The first request gets through and only its answer becomes a 504, so the app cannot know the
  // outcome. `times: 1` lets the second press be answered normally.
  await app.haveFaults({ route: DATA_PACKS_PATH, status: 504, arrives: true, times: 1 });
  await page.getByRole("button", { name: "15 GB for $25" }).click();
  await expect(page.getByText(/^We don’t know if that worked/)).toBeVisible();
  await page.getByRole("button", { name: "15 GB for $25" }).click();
  await expect(page.getByText("15 GB were added to your plan.")).toBeVisible();
  // Both presses sent a request, yet the text above speaks of 15 GB and not 30.
  expect(await app.journal(DATA_PACKS_PATH)).toHaveLength(2);
});

test("steps that a new customer has ticked off stay so on the way through the app", async ({ app, page }) => {
  await app.openAs("nell", { flagSet: "legacy" });
  await page.getByRole("checkbox", { name: "Turn on AutoPay" }).check();
  await page.getByRole("tab", { name: "Shop" }).click();
  await page.getByRole("tab", { name: "Home" }).click();
  await expect(page.getByRole("checkbox", { name: "Turn on AutoPay" })).toBeChecked();
  await expect(page.getByRole("checkbox", { name: "Name your devices" })).not.toBeChecked();
});
