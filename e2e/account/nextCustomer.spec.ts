/*
 * Jane signs in, loads her services and signs out, then ravi signs in on the same page, where none
 * of her texts may appear.
 */
import { expect, test } from "../app";

test("the next customer finds nothing of the last one's services and account", async ({ app, page }) => {
  const ofJane = page.getByText(/Alder Lane|010-014\d|004417285|318820417|Theo/);
  const services = page.getByRole("tab", { name: "Services" });
  await app.openAs("jane");
  await services.click();
  await page.getByRole("button", { name: /devices connected/ }).waitFor();
  await app.signOut();

  await app.signIn("ravi");
  await services.click();
  await expect(page.getByRole("button", { name: "Explore phones and plans" })).toBeVisible();
  await app.openAccount();
  await expect(page.getByText("Account 318845902").last()).toBeVisible();
  // A count of zero proves something only now that ravi's own account number is showing.
  await expect(ofJane).toHaveCount(0);
});
