/*
 * Follows one customer from the home page's offer to the plan, on to its details, and back out by
 * two presses of a back button.
 */
import { expect, test } from "../app";

test("an offer on the home page opens the plan before Services was ever shown, and back leads home", async ({
  app,
  page,
}) => {
  const button = (name: string | RegExp) => page.getByRole("button", { name });
  await app.openAs("jane");
  // Scroll and click are retried as a pair: a click that misses its one-second limit fails the
  // attempt, and the next one centres the title again.
  await expect(async () => {
    await page
      .getByText("Know what you pay for")
      .evaluate((title) => title.scrollIntoView({ inline: "center", block: "center" }));
    await button("See my plan").click({ timeout: 1000 });
  }).toPass();
  await expect(page.getByText("Jane · Lumo 12")).toBeVisible();
  await button("View plan details").click();
  await expect(page.getByText("Included with Unlimited Premium")).toBeVisible();

  await button(/back/i).last().click();
  await expect(page.getByText("Included with Unlimited Premium")).toBeHidden();
  await button(/back/i).last().click();
  await expect(page.getByRole("heading", { name: "Welcome, Jane" })).toBeVisible();
});
