/*
 * Checks that a store set as the customer's own is remembered across reloads, a change of account
 * and a change of flag set. One test finds the store by the position of the device, the other by
 * ZIP code, and both look for it again in a finder opened anew.
 */
import { type App, expect, test } from "../app";

const austin = { latitude: 30.245, longitude: -97.765 };

const shopTab = ({ page }: App) => page.getByRole("tab", { name: "Shop" });
const button = ({ page }: App, name: string | RegExp) => page.getByRole("button", { name, exact: true });

async function openFinder(app: App) {
  await shopTab(app).click();
  await button(app, "Find a store").first().click();
}

test("a guest's own store outlives the app, their sign-in and their sign-out", async ({
  app,
  page,
  context,
}) => {
  await context.setGeolocation(austin);
  await app.open();
  await openFinder(app);
  await expect(page.getByText("Where should we look?")).toBeVisible();
  // The position is set at the start but allowed only now, so the finder first has to ask where to
  // look.
  await context.grantPermissions(["geolocation"]);
  await button(app, "Show stores near me").click();

  const handle = button(app, "Make the sheet higher or lower");
  // Measured from the top of the window, so a smaller number is a higher sheet. If it starts at
  // 600, the drag must bring it below 300.
  const top = async () => (await handle.boundingBox())?.y ?? 0;
  const lowest = await top();
  await handle.hover();
  await page.mouse.down();
  // Moves in 8 steps, which gives the sheet a series of pointer events to follow instead of one
  // jump.
  await page.mouse.move(195, 150, { steps: 8 });
  await page.mouse.up();
  await expect.poll(top).toBeLessThan(lowest / 2);

  await button(app, /^Market Street.+ mi$/).click();
  await button(app, /^Store hours/).click();
  await expect(page.getByText("11:00 a.m. – 5:00 p.m.")).toBeVisible();
  await button(app, "Set as my store").click();
  await expect(button(app, "My store")).toBeVisible();

  await page.reload();
  await app.signIn("jane");
  await expect(page.getByText("Welcome, Jane")).toBeVisible();
  await app.signOut();
  await openFinder(app);
  // The name of the store now includes "My store", though the customer who signed in meanwhile has
  // signed out again.
  await expect(button(app, /^Market Street My store.+ mi$/)).toBeVisible();
});

test("the store chosen on the map tops the list of the older generation", async ({ app, page }) => {
  await app.openAs("jane", { flagSet: "new" });
  await openFinder(app);
  await page.getByRole("textbox", { name: "City or ZIP code" }).fill("75201");
  await button(app, /^Lakeview/)
    .last()
    .click();
  await button(app, "Set as my store").click();
  await button(app, "Close store details").click();
  await button(app, "Back").click();
  await expect(button(app, "Find a store").first()).toBeVisible();

  // The new flags take effect with the reload, so the store must have been kept outside the
  // running page.
  await app.haveFlags({ flagSet: "legacy" });
  await page.reload();
  await openFinder(app);
  await expect(page.getByText("My store")).toBeVisible();
  await button(app, /^Lakeview/)
    .first()
    .click();
  await expect(page.getByText("61 Lakeview Drive")).toBeVisible();
});
