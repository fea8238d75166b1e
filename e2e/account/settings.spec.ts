/*
 * Signs a guest in from the settings, and signs a customer out from there under both tab sets.
 */
import { expect, test } from "../app";

test("a guest signs in from the settings behind the profile button", async ({ app, page }) => {
  await app.open();
  await page.getByRole("tab", { name: "Shop" }).click();
  await app.openAccount();
  await expect(page.getByRole("heading", { name: "Settings" })).toBeVisible();
  await app.signIn("jane");
  await expect(page.getByText("Welcome, Jane").or(page.getByText("Sign out")).last()).toBeVisible();
});

for (const flagSet of ["new", "legacy"] as const) {
  test(`a customer of the ${flagSet} tab set signs out from the settings`, async ({ app }) => {
    await app.openAs("jane", { flagSet });
    // signOut also checks that nothing of jane is left, so no expectation follows here.
    await app.signOut();
  });
}
