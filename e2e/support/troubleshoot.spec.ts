/*
 * Follows one device's troubleshooting to a booked visit, saves the visit as a calendar file, and
 * moves on to the chat. The time zone is fixed so that the eight o'clock slot has a known UTC
 * hour.
 */
import { readFile } from "node:fs/promises";
import { expect, test } from "../app";

test.use({ timezoneId: "America/Chicago" });

test("troubleshooting a device ends in a visit, its calendar file and the chat", async ({ app, page }) => {
  const press = (name: string | RegExp) => page.getByRole("button", { name }).first().click();
  await app.openAs("ravi", { flagSet: "new" });
  await page.getByRole("tab", { name: "Devices" }).click();
  await press(/^Laptop/);
  await press(/^Troubleshoot/);
  await expect(page.getByText("What's wrong with Laptop?")).toBeVisible();
  await press("It keeps dropping");
  await press("Not yet");
  await page.getByRole("textbox").fill("555");
  await page.getByRole("textbox").blur();
  await expect(page.getByText("Enter a number with ten digits.")).toBeVisible();
  await page.getByRole("textbox").fill("555 010 0177");
  await press("See available times");
  await press(/8:00\sAM/);
  await press("Book it");

  // The wait and the press start together, as the download could begin before a later wait. Eight
  // in Chicago is 13:00 UTC in daylight time and 14:00 in standard time.
  const [file] = await Promise.all([page.waitForEvent("download"), press("Export to calendar")]);
  // Eight in Chicago, in summer or in winter.
  expect(await readFile(await file.path(), "utf8")).toMatch(/DTSTART:\d{8}T1[34]0000Z/);

  await press("Chat with us");
  await expect(page.getByText("Your visit is booked")).toHaveCount(0);
  await expect(page.getByRole("textbox", { name: "Message" })).toBeVisible();
});
