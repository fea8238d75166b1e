/*
 * Follows one customer's three account locks through a second sign-in, the switches, the terms and
 * the pages that count the locks. Switches are only edits until Save goes through, and the first
 * Save does so only once the terms are accepted.
 */
import { type App, expect, test } from "../app";

const button = ({ page }: App, name: string | RegExp) => page.getByRole("button", { name, exact: true });
const lockOf = ({ page }: App, ban: string) => page.getByRole("switch", { name: new RegExp(ban) });

test("two of three accounts are locked in one go, every page says so, and the terms come once", async ({
  app,
  page,
}) => {
  await app.openAs("cole");
  await app.openAccount();
  await page.getByText("Mobile security", { exact: true }).click();
  await button(app, /^Account lock/).click();
  await button(app, "Continue").click();
  await app.fillSignIn("cole");
  await lockOf(app, "004436712").click();
  await lockOf(app, "004436729").click();
  await page.getByText("What the lock covers", { exact: true }).click();
  await button(app, "Back").last().click();
  await button(app, "Save").click();
  // This Back leaves the terms that the first Save brought up; both edits must outlive it, or the
  // next Save would have nothing to lock.
  await button(app, "Back").last().click();
  await expect(lockOf(app, "004436712"), "edited before the terms").toBeChecked();
  await button(app, "Save").click();
  await button(app, "Accept and save").click();

  await expect(button(app, /^Account lock.*2 of 3/)).toBeVisible();
  await button(app, /^Account lock/).click();
  await lockOf(app, "004436729").click();
  // No terms to accept this time: the count falls from 2 to 1 straight after Save.
  await button(app, "Save").click();
  await expect(button(app, /^Account lock.*1 of 3/)).toBeVisible();
  await button(app, "Back").last().click();
  await expect(button(app, /^Wireless account lock 1 of 3 locked/)).toBeVisible();
});
