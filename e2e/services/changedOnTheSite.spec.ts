/*
 * Follows one inactive line from the services tab into the embedded site, where it is activated,
 * and back into the app, which must then drop its invitation to activate without being reloaded.
 */
import { expect, test } from "../app";

test("a line that is activated on the site works in the app as soon as one is back", async ({
  app,
  page,
}) => {
  await app.openAs("nell");
  await page.getByRole("tab", { name: "Services" }).click();
  await page.getByText("Activate this line").click();
  const site = page.frameLocator('iframe[title="Web page"]');
  await site.getByRole("button", { name: "Activate: Nell" }).click();
  await expect(site.getByText("Your line is on.")).toBeVisible();
  await site.getByRole("button", { name: "Back to the app" }).click();
  await expect(page.getByText("Lumo 12").last()).toBeVisible();
  await expect(page.getByText("Activate this line")).toHaveCount(0);
});
