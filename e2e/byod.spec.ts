/*
 * Browser tests of bringing one's own phone, once for a signed-in customer who keeps a number and
 * takes an eSIM, once for a guest who has a SIM mailed. Both go through `bringPhone`,
 * `chooseSimAndAdd` and `choosePlanAndExtras` in this order, since each starts on the page where
 * the one before it ended. The last leads into the embedded site, where the order is placed, and
 * the Services tab then tells whether the line is active.
 */
import { type App, expect, test } from "./app";

const IMEI = "004402110000019";
const EID = "89001000000000000000000000000177";
const KEPT_NUMBER = "(512) 555-0123";

/**
 * Lookups on `page` do not reach into an iframe, so everything from the cart to the placed order
 * goes through this.
 */
const site = ({ page }: App) => page.frameLocator("iframe").last();
const tab = ({ page }: App, name: string) => page.getByRole("tab", { name });
const press = ({ page }: App, name: string | RegExp) =>
  page.getByRole("button", { name, exact: true }).last().click();

/** From the kinds of devices to the phone's own page. */
async function bringPhone(app: App) {
  await press(app, "Phone");
  await app.page.getByRole("textbox", { name: "IMEI, 15 digits" }).fill(IMEI);
  await app.page.getByRole("textbox", { name: "EID, 32 digits" }).fill(EID);
  // The name in three places shows that the phone was recognised, before Next is pressed. The
  // count is exact: a fourth mention on the page would fail it.
  await expect(app.page.getByText("Lumo 11", { exact: true })).toHaveCount(3);
  await press(app, "Next");
}

async function chooseSimAndAdd(app: App, sim: string) {
  await press(app, /^Choose your SIM/);
  await app.page.getByText(sim).click();
  await press(app, "Add to cart");
}

/** Over the plan and the add-ons to the site's cart. */
async function choosePlanAndExtras(app: App, ...extras: string[]) {
  await app.page.getByText("Unlimited Extra").click();
  await press(app, "Continue");
  await expect(app.page.getByRole("heading", { name: "Add accessories" })).toBeVisible();
  // With no extras the loop does nothing, and Continue alone passes the page.
  for (const extra of extras) await app.page.getByText(extra, { exact: true }).last().click();
  await press(app, "Continue");
  await expect(site(app).getByRole("link", { name: "Check out" })).toBeVisible();
}

test("a customer's own phone comes with its number, and works at once with an eSIM", async ({
  app,
  page,
}) => {
  // Triples the timeout, as the way from the tab to the placed order is long.
  test.slow();
  await app.openAs("jane");
  await tab(app, "Services").click();
  await press(app, "Add a line");
  await press(app, "Bring your own device");
  await bringPhone(app);
  await page.getByText("Keep my number").click();
  await page.getByRole("textbox", { name: "Phone number" }).fill(KEPT_NUMBER);
  await press(app, "Save");
  await chooseSimAndAdd(app, "Activated in your phone, free");
  await choosePlanAndExtras(app, "Device Protection", "Wireless earbuds", "Clear case");

  await site(app).getByRole("link", { name: "Check out" }).click();
  await site(app).getByRole("button", { name: "Place order" }).click();
  await expect(site(app).getByText("Thanks, Jane. Your order is placed.")).toBeVisible();
  await site(app).getByRole("button", { name: "Back to the app" }).click();
  // After a reload, nothing that the page merely held in memory can satisfy the checks.
  await page.reload();
  await tab(app, "Services").click();
  await expect(page.getByText(KEPT_NUMBER)).toBeVisible();
  // `toBeHidden` also passes when the text does not exist at all, so the number is awaited first
  // to be sure that the lines are there.
  await expect(page.getByText("Not active yet")).toBeHidden();
});

test("a guest's own phone waits in the cart for a sign-in, and begins a wireless account", async ({
  app,
  page,
}) => {
  test.slow();
  await app.haveFlags({ flagSet: "new" });
  await app.open();
  await tab(app, "Shop").click();
  await press(app, "Wireless");
  await press(app, /^Bring your phone/);
  await bringPhone(app);
  await chooseSimAndAdd(app, "Sent by mail in three days, free");
  await choosePlanAndExtras(app);

  await site(app).getByRole("link", { name: "Check out" }).click();
  await site(app).getByRole("button", { name: "Sign in" }).click();
  // Nothing is added to the cart again after this, so the order can only be placed if the cart
  // outlives the sign-in.
  await app.fillSignIn("ravi");
  await site(app).getByRole("checkbox", { name: "AutoPay" }).uncheck();
  await site(app).getByRole("button", { name: "Place order" }).click();
  await expect(site(app).getByText("Thanks, Ravi. Your order is placed.")).toBeVisible();
  await site(app).getByRole("button", { name: "Back to the app" }).click();
  await tab(app, "Services").click();
  await expect(page.getByText("Not active yet")).toBeVisible();
});
