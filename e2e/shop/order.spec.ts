/*
 * Follows a guest's cart through sign-in, order and delivery. The cart is filled and checked out
 * in the embedded site, while its count, the state of the order and the messages are read in the
 * app around it. The same reading is done twice, once after ordering and once with the clock moved
 * on, so the texts of both stages can be compared.
 */
import { type App, expect, test } from "../app";

const DAY_MS = 24 * 60 * 60 * 1000;

const site = ({ page }: App) => page.frameLocator("iframe").last();
const tab = ({ page }: App, name: string) => page.getByRole("tab", { name });
const leaveSite = (app: App) => site(app).getByRole("button", { name: "Back to the app" }).click();

async function fillCart(app: App) {
  await tab(app, "Shop").click();
  // The exact name "Cart" is that of an empty cart. From the second thing on the cart is reached
  // inside the site, and only after leaving it does the app's button read "Cart, 3 items".
  await app.page.getByRole("button", { name: "Cart", exact: true }).first().click();
  for (const [shelf, thing] of [
    ["Phones", "Lumo 11"],
    ["Accessories", "Clear case"],
    ["Fiber", "Fiber 500"],
  ] as const) {
    // By the keyboard: the app's bar slides back over the foot of each new page, and may take a press there.
    await site(app).getByRole("link", { name: shelf }).press("Enter");
    await site(app)
      .getByRole("button", { name: `Add to cart: ${thing}` })
      .click();
    // Waits for the confirmation before going on to the cart, so that the page isn't left while
    // the thing is still being added.
    await expect(site(app).getByText("Added to your cart.")).toBeVisible();
    await site(app).getByRole("link", { name: "Go to cart" }).click();
  }
  await expect(site(app).getByRole("button", { name: /^Remove/ })).toHaveCount(3);
  await leaveSite(app);
  await expect(app.page.getByRole("button", { name: "Cart, 3 items" })).toBeVisible();
}

/** What the customer reads of the order, in each place that tells of it. */
async function expectToRead(
  app: App,
  { home, services, letter }: Record<"home" | "services" | "letter", string[]>,
) {
  const { page } = app;
  // Looks at visible matches only, as tabs visited earlier may keep their text in the page.
  const seen = (text: string) => expect(page.getByText(text).filter({ visible: true }).first()).toBeVisible();
  await tab(app, "Home").click();
  for (const text of home) await seen(text);
  await tab(app, "Services").click();
  for (const text of services) await seen(text);
  await page
    .getByRole("button", { name: /^Messages/ })
    .first()
    .click();
  for (const text of letter) await seen(text);
  // Closes the messages again, so that the tabs can be reached by whatever comes next.
  await page.getByRole("button", { name: /back/i }).last().click();
}

test("a guest's cart comes along at the checkout, is ordered once, and comes true on its day", async ({
  app,
  page,
}) => {
  test.slow();
  await app.open();
  await fillCart(app);

  await page.getByRole("button", { name: "Cart, 3 items" }).click();
  await site(app).getByRole("link", { name: "Check out" }).click();
  // Taken out while still a guest: of 3 things 2 are left, and those are what the sign-in must
  // bring along.
  await site(app).getByRole("button", { name: "Remove: Clear case" }).click();
  await expect(site(app).getByRole("button", { name: /^Remove/ })).toHaveCount(2);
  await site(app).getByRole("button", { name: "Sign in" }).click();
  await app.fillSignIn("jane");
  // A double click presses the button twice. The phone may still be listed only once in the
  // confirmation.
  await site(app).getByRole("button", { name: "Place order" }).dblclick();
  await expect(site(app).getByText("Thanks, Jane. Your order is placed.")).toBeVisible();
  await expect(site(app).getByText("Lumo 11")).toHaveCount(1);
  await leaveSite(app);
  await expect(page.getByRole("button", { name: "Cart", exact: true }).first()).toBeVisible();

  await expectToRead(app, {
    home: ["Order on its way", "Lumo 11"],
    services: ["Not active yet", "88 Maple Row", "Your gateway arrives on"],
    letter: ["Thanks for your order"],
  });
  // Three days are 259,200,000 ms. After the reload the order counts as delivered, and the line
  // and the home are no longer waiting.
  await app.moveClock(3 * DAY_MS);
  await page.reload();
  await expectToRead(app, {
    home: ["Order delivered", "Lumo 11"],
    services: ["Lumo 11", "88 Maple Row", "Ready to set up"],
    letter: ["Your order has arrived"],
  });
  await tab(app, "Services").click();
  await expect(page.getByText("Not active yet")).toBeHidden();
});
