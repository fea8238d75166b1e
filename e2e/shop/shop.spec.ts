/*
 * Goes through the shop tab as a guest and as a customer: its lander, the address check, the cart,
 * the stores and a link from outside. Pages of the shop are partly the app's own and partly the
 * embedded site, so the helpers keep the two apart, with press for the app and site for the frame.
 * Changes made in the site's cart are read from the app once the site is left.
 */
import { type App, expect, test } from "../app";

const shopTab = ({ page }: App) => page.getByRole("tab", { name: "Shop" });
const site = ({ page }: App) => page.frameLocator("iframe").last();
/**
 * A string matches any part of a name here, regardless of case, and the first match is pressed.
 * Where a longer name would match too, the callers pass an anchored expression such as
 * /^Internet$/.
 */
const press = ({ page }: App, name: string | RegExp) => page.getByRole("button", { name }).first().click();
const leaveSite = (app: App) => site(app).getByRole("button", { name: "Back to the app" }).click();
const goBack = (app: App) => press(app, /^(Go )?back$/i);

/**
 * Types only a part, such as "88 map", and picks the full address from the suggestions. The check
 * is pressed after that, so it runs on the picked address.
 */
async function pickAddress(app: App, typed: string, suggestion: string) {
  await app.page.getByRole("textbox", { name: "Street address" }).fill(typed);
  await press(app, suggestion);
  await press(app, "Check address");
}

test("a guest looks around the lander and finds the way to the stores", async ({ app, page }) => {
  await app.open();
  await shopTab(app).click();
  await expect(page.getByRole("heading", { name: "Find the phone you will love" })).toBeVisible();
  await press(app, "Bring your device");
  await expect(page.getByRole("heading", { name: "What device are you bringing?" })).toBeVisible();
  await goBack(app);
  await press(app, "Find a store");
  await expect(page.getByText("Where should we look?")).toBeVisible();
});

test("an address brings its offer, and another one none", async ({ app, page }) => {
  await app.openAs("ravi");
  await shopTab(app).click();
  await press(app, "Internet plans");
  await press(app, "Check availability");
  await pickAddress(app, "88 map", "88 Maple Row, Raleigh, NC 27608");
  await expect(page.getByText("Fiber is available")).toBeVisible();

  await press(app, "Your service address: 88 Maple Row");
  // The second address replaces the first in the same session, so neither the old offer nor the
  // old address may stay.
  await pickAddress(app, "canyon", "9 Canyon Pass, Wimberley, TX 78676");
  await expect(page.getByText("We're not at this address yet")).toBeVisible();
  await expect(page.getByText("Your service address: 9 Canyon Pass")).toBeVisible();
});

test("badge and dot follow what is put into the site's cart and taken out", async ({ app, page }) => {
  // The comma means "or": an element with "badge" in its test id, or one whose whole text is 1.
  const dot = shopTab(app).locator('[data-testid*="badge"], :text-is("1")');
  await app.openAs("jane");
  await shopTab(app).click();
  await press(app, "Accessories");
  await site(app).getByRole("button", { name: "Add to cart: Wireless earbuds" }).click();
  await expect(site(app).getByText("Added to your cart.")).toBeVisible();
  await leaveSite(app);
  await expect(page.getByRole("button", { name: "Cart, 1 item" })).toBeVisible();

  // Before the shop was visited.
  await page.reload();
  // The dot has to be there from the start of the app, without the shop tab having been opened to
  // load the cart.
  await expect(dot).toHaveCount(1);

  await shopTab(app).click();
  await press(app, "Cart, 1 item");
  await site(app).getByRole("button", { name: "Remove: Wireless earbuds" }).click();
  await expect(site(app).getByText("Your cart is empty.")).toBeVisible();
  await leaveSite(app);
  await expect(page.getByRole("button", { name: "Cart", exact: true })).toHaveText("");
  await expect(dot).toHaveCount(0);
});

for (const { flagSet, who } of [
  { flagSet: "new", who: "jane" },
  { flagSet: "legacy", who: "jane" },
  { flagSet: "legacy", who: "a guest" },
] as const) {
  test(`${who} walks through the ${flagSet} shop`, async ({ app, page }) => {
    test.slow();
    if (who === "jane") {
      await app.openAs(who, { flagSet });
      await shopTab(app).click();
    } else {
      // Flags and first run are settled before the page is opened, as the app starts with them.
      // The guest comes in by "Become a customer" instead of the shop tab.
      await app.haveFlags({ flagSet });
      await app.skipFirstRun();
      await page.goto("/");
      await press(app, "Become a customer");
    }

    await press(app, /^Wireless$/);
    await press(app, "Buy now");
    await expect(page.getByRole("heading", { name: "Phones", exact: true })).toBeVisible();
    // Two steps, one from the list of phones and one from the Wireless page, lead back to the
    // lander for the next round.
    await goBack(app);
    await goBack(app);

    await press(app, /^Internet$/);
    await press(app, "See deals");
    await expect(site(app).getByRole("heading", { name: "Deals" })).toBeVisible();
    await leaveSite(app);
    await goBack(app);

    await press(app, "Find a store");
    await expect(page.getByText("Where should we look?")).toBeVisible();
  });
}

test("a link for adding a line waits its turn, and goes on once", async ({ app, page }) => {
  await app.openAs("jane");
  await page.request.post("/sandbox/waiting-room", { data: { isOpen: true } });
  await page.goto("/acctmgmt/deeplink?action=addALine");
  await expect(site(app).getByRole("heading", { name: "You're in line" })).toBeVisible();
  // The app's own page takes over from the queue by itself; nothing is pressed in between.
  await expect(page.getByRole("heading", { name: "What would you like?" })).toBeVisible();
  // A single step back must reach the home page. Had the link gone on twice, or the queue stayed
  // in the history, another page would show up here.
  await goBack(app);
  await expect(page.getByText("Welcome, Jane")).toBeVisible();
});
