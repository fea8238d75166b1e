/*
 * These tests follow the ways into an upgrade: the Services tab, links from outside, a line's
 * installment details and a locked account. Where an order is placed, the app hands over to the
 * shop's site in an iframe, and placeOrder finishes there and returns to the app. What happens
 * after an order depends on time, so the clock is moved and the page loaded again before the line
 * is looked at.
 */
import { type App, expect, test } from "../app";

const DAY_MS = 24 * 60 * 60 * 1000;

/**
 * The last iframe is the one opened most recently if several stand in the document. The locator is
 * looked up anew at each use.
 */
const site = ({ page }: App) => page.frameLocator("iframe").last();

/**
 * The site must already show its "Place order" button. Waiting for the thanks before going back
 * makes sure that the order exists when the app is in front again.
 */
async function placeOrder(app: App, customer: string) {
  await site(app).getByRole("button", { name: "Place order" }).click();
  await expect(site(app).getByText(`Thanks, ${customer}. Your order is placed.`)).toBeVisible();
  await site(app).getByRole("button", { name: "Back to the app" }).click();
}

test("a line gets a new phone for its old one: in the order, on the line and on the bill", async ({
  app,
  page,
}) => {
  test.slow();
  await app.openAs("jane");
  // The same words may also stand in elements that are not visible, so those are filtered out
  // before the first match is taken.
  const seen = (text: string | RegExp) => page.getByText(text).filter({ visible: true }).first();
  await page.getByRole("tab", { name: "Services" }).click();
  await page.getByText("Ready for an upgrade").click();
  await page.getByRole("radio", { name: /^Theo,/ }).click();

  await page.getByRole("radio", { name: "Graphite" }).click();
  await page.getByRole("radio", { name: /^512 GB/ }).click();
  await expect(seen("$38.10")).toBeVisible();
  await page.getByRole("radio", { name: /Trade in a Lumo 10/ }).click();
  await page.getByText("Yes, all of it").click();
  // $480 for the old phone, in 36 parts.
  await expect(seen("$24.77")).toBeVisible();
  // The price checked just before follows from the trade-in: 480 / 36 = 13.33 a month, and 38.10 -
  // 13.33 = 24.77.
  await page.getByRole("button", { name: "Continue" }).click();

  await expect(seen("Protect your phone")).toBeVisible();
  await page.getByRole("button", { name: "Continue" }).last().click();
  await expect(site(app).getByText("For Theo, (555) 010-0143")).toBeVisible();
  await site(app).getByRole("link", { name: "Check out" }).click();
  await placeOrder(app, "Jane");

  await page.getByRole("tab", { name: "Home" }).click();
  await expect(seen("Order on its way")).toBeVisible();
  await expect(page.getByRole("button", { name: /^Cart, / })).toHaveCount(0);
  // Three days are 259,200,000 ms. The reload after it makes the app fetch the line's state at the
  // new time.
  await app.moveClock(3 * DAY_MS);
  await page.reload();
  await page.getByRole("tab", { name: "Services" }).click();
  await page.getByText("Ready for an upgrade").click();
  // One accessible name has to hold both the new phone and the payments, so the two are known to
  // belong to Theo's line.
  await expect(page.getByRole("radio", { name: /^Theo, Lumo 12, .*Payments to go: 24/ })).toBeVisible();
});

test("a phone's page on the site, opened from outside, sells that phone to the customer's line", async ({
  app,
  page,
}) => {
  test.slow();
  await app.openAs("noor", { flagSet: "legacy" });
  const phone = `${test.info().project.use.baseURL}/buy/phones/lumo-12.html`;
  // The address is encoded because it is a value inside another address; its own special
  // characters would otherwise be read as part of the outer one.
  await page.goto(`/?link=${encodeURIComponent(phone)}`);
  await expect(page.getByText("Noor’s upgrade")).toBeVisible();
  await expect(page.getByRole("radio", { name: "Lumo 12" })).toBeChecked();

  await page.getByRole("button", { name: "View device details" }).click();
  await expect(page.getByText("Noor’s upgrade")).toBeHidden();
  // Going back in the browser's history must return to the upgrade, which the details had covered.
  await page.goBack();
  await page.getByRole("button", { name: /^512 GB/ }).click();
  await page.getByTestId(/^noThanks_TradeInOption/).click();
  await page.getByRole("button", { name: "Continue" }).click();
  await expect(site(app).getByText("For Noor, (555) 010-0131")).toBeVisible();
  await placeOrder(app, "Noor");
  await expect(page.getByText("Order on its way").first()).toBeVisible();
  await app.moveClock(3 * DAY_MS);
});

// The loop registers two tests. For undefined the title says "a guest" and the app is opened
// without signing in.
for (const customer of ["ravi", undefined]) {
  test(`a link to an upgrade brings ${customer ?? "a guest"}, who has no line, to new phones`, async ({
    app,
    page,
  }) => {
    if (customer) await app.openAs(customer);
    else await app.open();
    await page.goto("/acctmgmt/deeplink?action=deviceUpgrade&requiresAuth=False");
    await expect(page.getByRole("heading", { name: "What would you like?" })).toBeVisible();
  });
}

test("who takes the upgrade programme among a line's options finds it chosen on the next phone's page", async ({
  app,
  page,
}) => {
  await app.openAs("jane");
  // Exact matching keeps "Jane" from also finding longer texts that contain the name.
  const inFront = (text: string) => page.getByText(text, { exact: true }).filter({ visible: true }).last();
  await page.getByRole("tab", { name: "Services" }).click();
  await inFront("Jane").click();
  await inFront("Installment details").click();
  await page.getByRole("radio", { name: /^With Trevant/ }).click();
  await page.getByRole("button", { name: "Upgrade device" }).click();
  await page.getByRole("radio", { name: /^Jane,/ }).click();
  // The programme was chosen on the installment page, not here. The pattern also asks for a dollar
  // sign after the name, so the option must show an amount.
  await expect(page.getByRole("radio", { name: /^With Trevant.*\$/ })).toBeChecked();
});

test("a locked account's lines lead to its lock, and are free on the way back", async ({ app, page }) => {
  await app.openAs("cole");
  // A pattern is matched as it is written; exact has an effect only when the name is a string.
  const button = (name: string | RegExp) => page.getByRole("button", { name, exact: true });
  await app.openAccount();
  await button(/^Wireless account lock/).click();
  // The key press does the work of the swipe, so no dragging has to be imitated.
  await button(/^Swipe to lock/).press("Enter");
  await expect(button(/^Swipe to unlock/)).toBeVisible();

  const upgrade = `${test.info().project.use.baseURL}/buy/upgrade/5550100192`;
  await page.goto(`/?link=${encodeURIComponent(upgrade)}`);
  // The locator is tied to the start of the name alone. It therefore finds the same line before
  // and after the unlocking, while the rest of the name changes.
  const robin = page.getByRole("radio", { name: /^Robin,/ });
  await expect(robin).toHaveAccessibleName(/Account lock is on/);
  await robin.click();
  await button("Unlock").click();
  await button("Continue").click();
  await button(/004436712 Locked/).click();
  await page.getByRole("checkbox").click();
  await button("Unlock account").click();
  // Leaving the lock's pages leads back to the choice of lines, where Robin's entry must have
  // changed without a reload.
  await button("Cancel").last().click();
  await expect(robin).toHaveAccessibleName(/Upgrade ready/);
});
