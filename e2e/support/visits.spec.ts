/*
 * Tests visits and outages as a customer meets them: moving or cancelling a visit, putting it into
 * the calendar, and finding the backup offer. The helpers take the last visible match, since a
 * screen beneath can hold the same words. Where a calendar file is expected, watchDownloads has to
 * be called before the button is pressed, and the array it returns grows as files arrive.
 */
import { readFile } from "node:fs/promises";
import type { Download } from "@playwright/test";
import { type App, expect, test } from "../app";

// Two hours behind Chicago, whose time the moved visit keeps, so a file written with the device's
// zone would show the wrong hour.
test.use({ timezoneId: "America/Los_Angeles" });

const button = ({ page }: App, name: string | RegExp) =>
  page.getByRole("button", { name }).filter({ visible: true }).last();
const words = ({ page }: App, text: string | RegExp) => page.getByText(text).filter({ visible: true }).last();
/**
 * The whole text must match, so longer texts with the same words don't count. The name goes in as
 * a pattern, so a period or bracket would need escaping.
 */
const link = (app: App, name: string) => words(app, new RegExp(`^${name}$`));

function watchDownloads({ page }: App) {
  const files: Download[] = [];
  page.on("download", (file) => files.push(file));
  return files;
}

test("a visit is moved to another day, and goes into the calendar once with its true time", async ({
  app,
  page,
}) => {
  const files = watchDownloads(app);
  await app.openAs("jane");
  await button(app, /Show all \d alerts/).click();
  await button(app, /Technician visit tomorrow/).click();
  await button(app, "Reschedule").click();
  await button(app, "Choose a day").click();
  // Counting below doesn't wait, so the calendar must be on the screen first.
  await button(app, "Show times").waitFor();
  const days = page.getByRole("dialog").getByRole("button", { name: /day, \w+ \d+/, disabled: false });
  // Late in a month fewer than two days may be free. The locator is looked up anew, so after this
  // step it finds the next month's days.
  if ((await days.count()) < 2) await button(app, "Next month").click();
  await days.last().click();
  await button(app, "Show times").click();
  await page.getByRole("radio", { name: /10 AM – 12 PM/ }).click();
  await button(app, "Book this time").click();
  await page.getByTestId("addToCalendarBtn").click();

  await expect(words(app, "Your repair visit")).toBeVisible();
  await expect(words(app, "10 AM – 12 PM")).toBeVisible();
  await button(app, /^Back$/).click();
  await expect(words(app, "Between 10 AM and 12 PM")).toBeVisible();

  await expect.poll(() => files.length).toBe(1);
  const calendar = await readFile((await files[0]?.path()) ?? "", "utf8");
  // The whole file is replaced by its start time: DTSTART:20250610T150000Z becomes
  // 2025-06-10T15:00Z, which is 10:00 in Chicago. Without a match the date is invalid and the
  // comparison fails.
  const start = calendar.replace(/.*DTSTART:(\d{4})(\d\d)(\d\d)T(\d\d)(\d\d).*/s, "$1-$2-$3T$4:$5Z");
  const [{ body }] = (await app.journal("make-appointments")) as unknown as [
    { body: { slot: { date: string } } },
  ];
  // Swedish formatting gives 2025-06-10 10:00:00, the same shape as the request's date followed by
  // a time.
  expect(new Date(start).toLocaleString("sv-SE", { timeZone: "America/Chicago" })).toBe(
    `${body.slot.date} 10:00:00`,
  );
  expect(files).toHaveLength(1);
});

test("a cancelled visit leaves the classic home", async ({ app, page }) => {
  await app.openAs("jane", {
    flagSet: "legacy",
    flags: { SVC_SUPPORT_SHOW_TECH_APPOINTMENT_REDESIGN: false },
  });
  await link(app, "See visit").click();
  await expect(page.getByRole("heading", { name: "Your visit", exact: true })).toBeVisible();
  await button(app, "Cancel visit").click();
  await button(app, "Yes, cancel it").click();
  await button(app, "Done").click();
  // Another of the home's texts is awaited first, since the visit's absence would also hold while
  // the home is still loading.
  await expect(words(app, /can be upgraded/)).toBeVisible();
  await expect(page.getByText(/Your technician comes/)).toHaveCount(0);
});

test("the wire crew's visit has its reminder, a calendar entry and a page to read", async ({ app, page }) => {
  const files = watchDownloads(app);
  await app.openAs("ravi");
  const all = page.getByRole("button", { name: /Show all \d alerts/ });
  await words(app, "We’ll bury your wire today").waitFor();
  // Few alerts may need no button to show them all, so it is pressed only if present.
  if (await all.count()) await all.click();
  await button(app, /We’ll bury your wire today/).click();
  await expect(words(app, "Reminder for today")).toBeVisible();
  await button(app, "Add to calendar").click();
  await expect.poll(() => files.length).toBe(1);
  await button(app, "What to expect").click();
  await expect(page.frameLocator("iframe").last().getByText("We cut a narrow slit")).toBeVisible();
});

test("an outage's details offer backup, and say so once it is on", async ({ app, page }) => {
  await app.havePhone({ ownNumber: "5550100137" });
  await app.openAs("otto");
  await page.getByRole("tab", { name: /Services/ }).click();
  await button(app, /^See outage details/).click();
  await link(app, "Learn about backup").click();
  await button(app, "Enable backup").click();
  await expect(link(app, "Backup data")).toBeVisible();
  await button(app, /^Back$/).click();
  await expect(link(app, "Backup is on")).toBeVisible();

  // The activation's toast would lie over the lowered sheet.
  const closeButtons = page.getByRole("button", { name: "Close", exact: true });
  // A lone Close belongs to the sheet and must stay for the end of the test.
  if ((await closeButtons.count()) > 1) await closeButtons.last().click();
  await button(app, "Show the map").click();
  await expect(page.getByTestId("outage-details-map")).toBeVisible();
  await page.getByTestId("outage-details-map").click({ position: { x: 60, y: 200 } });
  await closeButtons.first().click();
  await expect(page.getByRole("tab", { name: /Services/ })).toBeVisible();
});

for (const flagSet of ["new", "legacy"] as const) {
  test(`${flagSet}: the internet lander leads to the outage map, and that to the visit and the backup offer`, async ({
    app,
    page,
  }) => {
    await app.openAs("otto", { flagSet });
    await page.getByRole("tab", { name: /Devices/ }).click();
    await button(app, "Gateway Offline").click();
    await button(app, "See the outage map").click();
    // The classic home, which lies beneath, has the same words.
    await expect(words(app, "There's an outage in your area")).toBeVisible();
    await page.getByRole("link", { name: "See visit" }).click();
    await expect(words(app, "Your repair visit")).toBeVisible();
    await button(app, /^Back$/).click();
    await link(app, "Learn about backup").click();
    await expect(button(app, "Get started")).toBeVisible();
    // The offer may close by either name, so both flag sets share this step.
    await button(app, /^(Back|Close)$/).click();
    await link(app, "How to turn it on").click();
    await expect(words(app, /look for Personal Hotspot/)).toBeVisible();
  });
}
