/*
 * Buys phones from the catalogue up to the cart, including steps back, an invitation and a slow
 * cart. The helpers take the last match, since pages visited earlier can stay in the document
 * under the current one. choosePhone ends on the choice of a plan, and each test goes its own way
 * from there. The cart is a web page in a frame, so its contents are read through site.
 */
import { type App, expect, test } from "./app";

const site = ({ page }: App) => page.frameLocator("iframe").last();
const tab = ({ page }: App, name: string) => page.getByRole("tab", { name });
/**
 * Playwright ignores "exact" when the name is a pattern, so patterns need their own ^ and $ where
 * the whole name counts.
 */
const press = ({ page }: App, name: string | RegExp) =>
  page.getByRole("button", { name, exact: true }).last().click();
const inFront = ({ page }: App, text: string | RegExp) =>
  page.getByText(text, { exact: true }).filter({ visible: true }).last();

/** From the catalogue to the phone's plan, with a number from Wimberley. */
async function choosePhone(app: App, name: string, placeLabel: string) {
  await app.page.getByTestId("deviceSelection").getByText(name, { exact: true }).click();
  // Trevant can be declined in the same words.
  await app.page
    .getByTestId(/^noThanks_TradeInOption/)
    .filter({ visible: true })
    .last()
    .click();
  // The number's place is asked for after the trade-in has been declined. Its field has a
  // different label in the older shop, hence the parameter.
  await inFront(app, "Get a new number").click();
  await app.page.getByRole("textbox", { name: placeLabel }).fill("78676");
  await press(app, "Save");
  await press(app, "Continue");
  await expect(inFront(app, /^Choose a plan$/)).toBeVisible();
}

test("a phone changes its color after a step back, and a second one is a line of its own", async ({
  app,
  page,
}) => {
  // Triples the time limit, as the way through the shop has many pages.
  test.slow();
  await app.openAs("jane");
  await tab(app, "Services").click();
  await press(app, "Add a line");
  await press(app, "Buy a new device");
  await press(app, /^Phone/);
  await choosePhone(app, "Lumo 12", "ZIP code");

  // Goes back from the plans to the phone, which by then has been chosen in its first color.
  await press(app, /^(Go )?back$/i);
  await page.getByRole("radio", { name: "Coral" }).last().click();
  await press(app, "Continue");
  await expect(inFront(app, /^Choose a plan$/)).toBeVisible();

  // Starts a second purchase from a fresh load, so the first phone has to come from the stored
  // cart.
  await page.goto("/acctmgmt/deeplink?action=catalog");
  await choosePhone(app, "Trail 4", "ZIP code");
  await page.goto("/");
  await tab(app, "Shop").click();
  // Two items, not three: the phone in Coral has replaced the first choice instead of being added
  // to it.
  await press(app, "Cart, 2 items");
  await expect(site(app).getByText("Coral, 256 GB")).toBeVisible();
  await expect(site(app).getByText("Ochre, 128 GB")).toBeVisible();
});

test("the older shop sells a phone by invitation to whoever was invited", async ({ app, page }) => {
  test.slow();
  await app.openAs("jane", { flagSet: "legacy" });
  await tab(app, "Shop").click();
  await press(app, /^Wireless$/);
  await press(app, /^Phones/);
  await inFront(app, "Lumo Fold").click();
  // Without the invitation the phone can be seen but not bought, which gives the deep link below
  // something to change.
  await expect(inFront(app, "Coming soon")).toBeVisible();

  await page.goto("/acctmgmt/deeplink?action=ppoaal&ppo=fold");
  await press(app, /^Phone/);
  await choosePhone(app, "Lumo Fold", "City or ZIP code");
  await press(app, "Extra");
  await press(app, "Continue");
  await press(app, "Continue");
  await expect(site(app).getByText("Graphite, 256 GB")).toBeVisible();
  await site(app).getByRole("link", { name: "Check out" }).click();
  await site(app).getByRole("button", { name: "Place order" }).click();
  await site(app).getByRole("button", { name: "Back to the app" }).click();
  // Not the catalogue, which is what the steps had left open.
  await expect(tab(app, "Home")).toBeVisible();
});

test("the browser's Back waits for the cart, too, and loses no page on the way home", async ({
  app,
  page,
}) => {
  test.slow();
  await app.openAs("jane", { flagSet: "new" });
  await page.goto("/acctmgmt/deeplink?action=catalog");
  await choosePhone(app, "Trail 4", "ZIP code");
  await inFront(app, "Unlimited Extra").click();
  // Holds the answer back for six seconds, so that the browser's Back surely comes while the plan
  // is still on its way to the cart.
  await app.haveFaults({ route: "POST /msapi/*/wireless-plan-configuration/add-to-cart", delayMs: 6000 });
  await press(app, "Continue");
  await page.goBack();
  // Back must not leave the plans while the cart is pending. The accessories, with the clear case,
  // still follow once the answer is there.
  await expect(inFront(app, /^Choose a plan$/)).toBeVisible();
  await expect(inFront(app, "Clear case")).toBeVisible();
  await page.goBack();
  await expect(page.getByRole("heading", { name: "Choose a device" })).toBeVisible();
  // After the browser's own Back, the app's button still has to find its way from the catalogue to
  // the home.
  await press(app, "Back");
  await expect(tab(app, "Home")).toBeVisible();
});
