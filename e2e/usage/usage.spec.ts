/*
 * These tests compare usage figures wherever they appear, and check which home, tab and week they
 * belong to. Totals are read from the screen and compared with one another instead of with fixed
 * numbers. The last group moves both the server's clock and the browser's before signing in,
 * because the week depends on the day at which the app starts.
 */
import type { Page } from "@playwright/test";
import { expect, test } from "../app";

const shown = (page: Page, testId: string) => page.getByTestId(testId).filter({ visible: true }).last();
const press = (page: Page, name: string | RegExp) => page.getByRole("button", { name }).first().click();
const openTab = (page: Page, name: string) => page.getByRole("tab", { name }).click();

/**
 * Reading the text does not wait for a value, so the pattern is awaited first: a total must end in
 * GB or TB before it is returned.
 */
async function totalInFront(page: Page) {
  const total = shown(page, "dataUsageTotal");
  await expect(total).toHaveText(/ [GT]B$/);
  return total.innerText();
}

test("a week has the same total on the home page, the landers and the account page", async ({
  app,
  page,
}) => {
  await app.openAs("jane");
  const summaries = page.getByText(/ [GT]B in the last 7 days$/);
  // Both summaries must be there before they are read, since allTextContents takes what it finds
  // at that moment.
  await expect(summaries).toHaveCount(2);
  // The internet summary comes first on the page. From "12.5 GB in the last 7 days" the pattern
  // keeps "12.5 GB"; without a match the value is empty and the comparison below fails.
  const [internet = "", wireless = ""] = (await summaries.allTextContents()).map(
    (words) => /[\d.]+ [GT]B/.exec(words)?.[0],
  );

  await press(page, "Home internet");
  await expect(page.getByRole("heading", { name: "Internet usage" })).toBeVisible();
  expect(await totalInFront(page)).toBe(internet);

  await openTab(page, "Controls");
  await expect(page.getByRole("button", { name: /^Internet/ })).toContainText(`${internet} in 7 days`);
  await press(page, /^Wireless/);
  await expect(page.getByRole("heading", { name: "Wireless usage" })).toBeVisible();
  expect(await totalInFront(page)).toBe(wireless);
  await press(page, "All lines");
  await expect(page.getByRole("heading", { name: "Account usage" })).toBeVisible();
  expect(await totalInFront(page)).toBe(wireless);
  await page.getByText("Internet", { exact: true }).filter({ visible: true }).last().click();
  // The wireless total already has the awaited form, so a single read could still return it.
  // Polling reads again until the internet total has taken its place.
  await expect.poll(() => totalInFront(page)).toBe(internet);
});

test("the switcher changes the page to the second home, and the choice survives a tab change", async ({
  app,
  page,
}) => {
  await app.openAs("noor");
  await openTab(page, "Controls");
  const usage = page.getByRole("button", { name: /^Internet.* in 7 days/ });
  const firstHome = await usage.innerText();

  await press(page, /^907 Larkspur Avenue.*Account/);
  await page.getByRole("radio", { name: /^23 Heron Point Road/ }).click();
  // firstHome was read as inner text, so the comparison uses it too. Otherwise a mere difference
  // in how the text is joined could pass for a change.
  await expect(usage).not.toHaveText(firstHome, { useInnerText: true });
  // The card's name and the number may come in either order, but with no closing brace between
  // them, so two separate objects do not count as a match.
  await expect
    .poll(async () => JSON.stringify(await app.journal()))
    .toMatch(/ACTIVITY_DEVICE_GROUPS_CARD[^}]*318851157|318851157[^}]*ACTIVITY_DEVICE_GROUPS_CARD/);

  await openTab(page, "Home");
  await openTab(page, "Controls");
  await usage.click();
  await expect(page.getByRole("button", { name: "23 Heron Point Road", exact: true })).toBeVisible();
});

for (const { flagSet, place } of [
  { flagSet: "new", place: 0 },
  { flagSet: "legacy", place: 2 },
] as const) {
  test(`the ${flagSet} tab set has the activity tab in place ${place + 1}`, async ({ app, page }) => {
    await app.openAs("noor", { flagSet, flags: { SVC_ENABLE_ACTIVITY_LANDER: true } });
    // nth counts from 0 while the title counts from 1: place 2 is the third tab.
    const tab = page.getByRole("tablist").last().getByRole("tab").nth(place);
    await expect(tab).toContainText("Activity");
    await tab.click();
    await press(page, "See account usage");
    await expect(page.getByRole("heading", { name: "Account usage" })).toBeVisible();
  });
}

// At these hours the customer's day is not the day in UTC.
for (const { timezoneId, time } of [
  { timezoneId: "America/Los_Angeles", time: "23:30:00-08:00" },
  { timezoneId: "Asia/Tokyo", time: "00:30:00+09:00" },
]) {
  test.describe(timezoneId, () => {
    test.use({ timezoneId });

    test("the week ends with the customer's yesterday", async ({ app, page }) => {
      // Half past eleven at night on Jan 12 in Los Angeles is already Jan 13 in UTC, and half past
      // midnight in Tokyo is still Jan 11. Counting in UTC would give Jan 6 - Jan 12 and Jan 4 -
      // Jan 10; the customer's own day gives Jan 5 - Jan 11 in both.
      const to = `${new Date().getFullYear() + 1}-01-12T${time}`;
      await page.request.post("/sandbox/clock", { data: { to } });
      await page.clock.setSystemTime(to);
      await app.openAs("jane");
      await press(page, "Home internet");
      await expect(page.getByText("Jan 5 - Jan 11")).toBeVisible();
    });
  });
}
