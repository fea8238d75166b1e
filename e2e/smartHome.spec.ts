/*
 * Takes one signed-in user through the set-up of motion sensing, then opens the widget again to
 * see that the zone's new name and sensitivity were kept. Each press needs the screen the one
 * before it opened.
 */
import { expect, test } from "./app";

test("the widget leads through the set-up, and afterwards to the dashboard", async ({ app, page }) => {
  const press = (name: string | RegExp) => page.getByRole("button", { name }).last().click();
  await app.openAs("ravi", { flagSet: "new" });
  await press(/^Tessaly smart home/);
  await press("Get started");
  await press("Start setup");
  await expect(page.getByText("Preparing your gateway")).toBeVisible();
  await app.moveClock(4000);

  await expect(page.getByRole("button", { name: "Continue" })).toBeDisabled();
  await page.getByRole("checkbox", { name: /^Speaker/ }).click();
  await press("Continue");
  await press("Test zone");
  await expect(page.getByText("Counts as motion")).toBeVisible();
  await press("Edit Speaker");
  await page.getByRole("textbox", { name: "Zone name" }).fill("Den");
  await page.getByRole("radio", { name: "High" }).click();
  await press("Save");
  await expect(page.getByRole("textbox")).toBeHidden();
  await press("Done");
  // The next screen has a Done of its own, so the zone test must be gone before the second press,
  // or that could hit the same button twice.
  await expect(page.getByText("Counts as motion")).toBeHidden();
  await press("Done");
  await expect(page.getByRole("button", { name: "Motion history" })).toBeVisible();
  await press("Close");

  await press(/^Tessaly smart home Motion zones: 1/);
  await expect(page.getByRole("group", { name: "Den" })).toContainText("High sensitivity");
});
