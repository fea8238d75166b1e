/*
 * Takes two customers through one browser page in turn, so that anything the first leaves behind
 * would meet the second. Between signing in and out, the first goes into an embedded site and
 * returns from it.
 */
import { expect, test } from "./app";

test("one customer signs in, follows a card to the web and back, signs out; the next sees nothing of them", async ({
  app,
  page,
}) => {
  await app.open();
  await expect(page.getByText("Welcome to myQuarvel")).toBeVisible();

  await app.signIn("jane");
  await expect(page.getByText("Welcome, Jane")).toBeVisible();

  await page.getByRole("button", { name: "See bill details" }).click();
  const site = page.frameLocator("iframe").last();
  await expect(site.getByText("Signed in as Jane")).toBeVisible();
  await site.getByRole("button", { name: "Back to the app" }).click();
  await expect(page.getByText("Welcome, Jane")).toBeVisible();
  // Coming back has to remove the frame, not just cover it.
  await expect(page.locator("iframe")).toHaveCount(0);

  await app.openAccount();
  await expect(page.getByText("Account 004417285").last()).toBeVisible();
  await app.signOut();
  await expect(page.getByText("Welcome to myQuarvel")).toBeVisible();

  await app.signIn("ravi");
  await expect(page.getByText("Welcome, Ravi")).toBeVisible();
  // A count of zero takes in hidden elements too, so a covered screen that still names Jane fails
  // here.
  await expect(page.getByText("Jane")).toHaveCount(0);
  await expect(page.getByText("004417285")).toHaveCount(0);
});
