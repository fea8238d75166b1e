/*
 * Two journeys on a phone's product page: one trades in a phone and orders another, the other sets
 * a reminder for a phone's first day. The first changes the phone after the trade-in questions and
 * watches the price follow. The second opens the same link twice, so that the reminder has to
 * outlast a fresh start of the app.
 */
import { expect, test } from "../app";

test("in its older look, the shared product page trades in the old phone and orders the new one", async ({
  app,
  page,
}) => {
  test.slow();
  await app.openAs("jane", { flagSet: "new" });
  await page.getByText("You’re ready for an upgrade").click();
  await page.getByRole("radio", { name: /^Theo,/ }).click();
  await expect(page.getByText("Theo’s upgrade")).toBeVisible();

  await page.getByRole("radio", { name: "Graphite" }).click();
  await page.getByRole("button", { name: /^512 GB/ }).click();
  await page.getByRole("radio", { name: /Trade in a Lumo 10/ }).click();
  await page.getByRole("button", { name: "Yes, all of it" }).click();
  await expect(page.getByTestId("price_AgnosticPdpPriceSummaryCard")).toHaveText("$24.77");
  // Another phone is no reason to say it all again.
  await page.getByRole("radio", { name: "Lumo 11" }).click();
  // The trade-in questions are not answered again, yet the price goes from 24.77 to 9.67 for the
  // other phone. The order below must still carry the trade-in.
  await expect(page.getByTestId("price_AgnosticPdpPriceSummaryCard")).toHaveText("$9.67");
  await page.getByRole("button", { name: "Continue" }).click();

  await expect(page.getByText("Protect your phone").last()).toBeVisible();
  await page.getByRole("button", { name: "Continue" }).last().click();
  const site = page.frameLocator("iframe").last();
  await expect(site.getByText("Trade-in: Lumo 10")).toBeVisible();
  await site.getByRole("link", { name: "Check out" }).click();
  await site.getByRole("button", { name: "Place order" }).click();
  await expect(site.getByText(/^Send us your Lumo 10 by/)).toBeVisible();
  await site.getByRole("button", { name: "Back to the app" }).click();
  // Not the page of a phone that is ordered.
  await expect(page.getByRole("tab", { name: "Home" })).toBeVisible();
});

test("who has put a phone's first day into the calendar is told so, also when the app starts anew", async ({
  app,
  page,
}) => {
  await app.openAs("jane");
  const phone = `${test.info().project.use.baseURL}/buy/phones/lumo-fold.html`;
  // Loads the app anew through the link, so nothing held in the page's memory is left from an
  // earlier call. The line has to be picked again after each load.
  async function openPhone() {
    await page.goto(`/?link=${encodeURIComponent(phone)}`);
    await page.getByRole("radio", { name: /^Theo,/ }).click();
    await expect(page.getByRole("heading", { name: "Lumo Fold" })).toBeVisible();
  }
  await openPhone();
  await page.getByRole("button", { name: "Remind me" }).click();
  await expect(page.getByText("The day is in your calendar")).toBeVisible();
  // The button is not pressed this time; the note must come from what was kept across the load.
  await openPhone();
  await expect(page.getByText("The day is in your calendar")).toBeVisible();
});
