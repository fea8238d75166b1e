/*
 * Signs Jane out from the More tab and Ravi in, under both flag sets. The form is filled without
 * pressing Sign in first, so signing out has to open it by itself.
 */
import { expect, test } from "./app";

for (const flagSet of ["new", "legacy"] as const) {
  test(`signing out on the More tab leads straight to the sign-in in ${flagSet}`, async ({ app, page }) => {
    await app.openAs("jane", { flagSet });
    await page.getByRole("tab", { name: "More" }).click();
    await expect(page.getByRole("heading", { name: "Jane", exact: true })).toBeVisible();
    await page.getByRole("button", { name: "Settings", exact: true }).first().click();
    await expect(page.getByRole("button", { name: /^Notification settings/ })).toBeVisible();
    await page.getByRole("button", { name: "Back" }).click();

    await page.getByRole("button", { name: "Sign out" }).click();
    await app.fillSignIn("ravi");
    await page.getByRole("tab", { name: "More" }).click();
    await expect(page.getByRole("heading", { name: "Ravi", exact: true })).toBeVisible();
    // Ravi's heading is awaited first, so this looks for traces of Jane on a finished page.
    await expect(page.getByText(/Jane|Kindrel|004417285/)).toHaveCount(0);
  });
}
