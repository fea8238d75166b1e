/*
 * Covers the home page of the "new" flag set after a restart, and the membership button on the
 * Services tab. The restart is done by opening the address anew in the same browser page, so
 * whatever the app has stored there is kept.
 */
import { expect, test } from "../app";

test("the greetings and a dismissed card do not come back after a restart", async ({ app, page }) => {
  await app.openAs("jane", { flagSet: "new" });
  await expect(page.getByRole("heading", { name: "Welcome, Jane" })).toBeVisible();
  await app.haveFaults({ route: "POST */dismiss-card", status: 404 });
  await page.getByRole("button", { name: "Dismiss Take a quick tour" }).click();
  await page.getByRole("button", { name: /^Dismiss Technician visit/ }).click();
  await expect(page.getByText("You won’t see that card again.")).toBeVisible();
  await page.getByText("Notification settings").click();
  await expect(page.getByRole("tab", { name: "More", selected: true })).toBeVisible();

  await page.goto("/");
  await expect(page.getByRole("heading", { name: /^Good \w+, Jane$/ })).toBeVisible();
  // Other cards must be drawn first, or the count of zero below would hold on a page still empty.
  await expect(page.getByRole("button", { name: /^Dismiss/ }).first()).toBeVisible();
  await expect(page.getByText(/Take a quick tour|Technician visit/)).toHaveCount(0);
});

for (const { userId, buttons } of [
  { userId: "jane", buttons: 1 },
  { userId: "ravi", buttons: 0 },
]) {
  test(`${userId} has ${buttons} membership button on Services`, async ({ app, page }) => {
    await app.openAs(userId, { flagSet: "new" });
    await page.getByRole("tab", { name: /Services/ }).click();
    // Where no button is expected, a count of zero would hold at once, so the tab's heading is
    // awaited first.
    await expect(page.getByRole("heading", { name: "Services", exact: true }).first()).toBeVisible();
    const button = page.getByTestId(/^kindrel_button/).filter({ visible: true });
    await expect(button).toHaveCount(buttons);
    if (!buttons) return;
    await button.click();
    await expect(page.getByText("Through Harborview Health")).toBeVisible();
    await page.getByRole("button", { name: "Close" }).click();
    await expect(button).toBeVisible();
  });
}
