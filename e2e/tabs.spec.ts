/*
 * Checks the tab bar: which tabs a flag set shows, how a guest is sent to sign in, and which tab
 * is selected after signing in, cancelling or failing. The sign-in form sits in an iframe, so its
 * buttons are reached through signInForm and not through the page. Flags are set before the app
 * opens, as the tab set depends on them.
 */
import { type App, expect, test } from "./app";

const tab = ({ page }: App, name: string) => page.getByRole("tab", { name });
const signInForm = ({ page }: App) => page.frameLocator('iframe[src*="/signin"]');

for (const { flagSet, tabs } of [
  { flagSet: "newest", tabs: ["Home", "Services", "Controls", "Shop", "Chat"] },
  { flagSet: "new", tabs: ["Devices", "Services", "Home", "Shop", "More"] },
  { flagSet: "legacy", tabs: ["Home", "Services", "Devices", "Shop", "More"] },
] as const) {
  test(`the ${flagSet} tab set shows its tabs, and a badge while the cart holds something`, async ({
    app,
    page,
  }) => {
    await app.haveFlags({
      flagSet,
      flags: { SVC_DISPLAY_SHOP_TAB_BADGE_DOT_INDICATOR: true, SVC_UNAUTHENTICATED_HOME_TAB: true },
    });
    await app.open();
    // Compares order as well as names, and doesn't wait: the tabs must be there once the app has
    // opened.
    expect(await page.getByRole("tab").allInnerTexts()).toEqual(tabs);
    await app.signIn("jane");
    await expect(page.getByText("184.37").first()).toBeVisible();
    // Changes the cart behind the app's back, so the badge is expected only after the Shop tab is
    // opened.
    await page.request.post("/sandbox/cart", { data: { itemsCount: 2 } });

    // Either an element marked as a badge or the bare text 1 counts, and exactly one may match.
    const badge = tab(app, "Shop").locator('[data-testid*="badge"], :text-is("1")');
    await expect(badge).toHaveCount(0);
    await tab(app, "Shop").click();
    await expect(badge).toHaveCount(1);
    await tab(app, "Home").click();
    await expect(page.getByText("184.37").first()).toBeVisible();
  });
}

test("a tab with a customer's own things asks a guest to sign in, and opens after that alone", async ({
  app,
  page,
}) => {
  test.slow();
  await app.open();
  await tab(app, "Shop").click();
  await page.getByRole("button", { name: "Profile" }).click();
  await page.getByRole("button", { name: "Sign in" }).click();
  await signInForm(app).getByRole("button", { name: "Cancel" }).click();
  // Cancelling here ends on Home, as the sign-in came from the profile; further down, one begun by
  // a tab goes back to Shop, the tab before it.
  await expect(tab(app, "Home")).toHaveAttribute("aria-selected", "true");

  await tab(app, "Shop").click();
  await tab(app, "Services").click();
  await signInForm(app).getByRole("button", { name: "Cancel" }).click();
  await expect(tab(app, "Shop")).toHaveAttribute("aria-selected", "true");

  await tab(app, "Home").click();
  await app.signIn("jane");
  await expect(page.getByText("Welcome, Jane")).toBeVisible();
  await app.signOut();

  await tab(app, "Services").click();
  // Choosing Services has already brought up the form, so only the filling is left.
  await app.fillSignIn("jane");
  await expect(tab(app, "Services")).toHaveAttribute("aria-selected", "true");
  await tab(app, "Home").click();
  await expect(page.getByText("Welcome, Jane")).toBeVisible();

  // The tab had kept the screens through its sign-in; the next sign-out closes them all the same.
  await app.openSettings();
  await app.pressSignOut();
  await expect(page.getByText("Welcome to myQuarvel")).toBeVisible();
});

test("a tab's sign-in that fails after the password closes the guest's screens", async ({ app, page }) => {
  await app.open();
  // Only the account request fails, so the password is accepted and the error comes after it.
  await app.haveFaults({ route: "GET *user-accounts-info*", status: 404 });
  await tab(app, "Shop").click();
  await tab(app, "Services").click();
  await app.fillSignIn("jane");
  await page.getByRole("dialog").getByRole("button", { name: "Close" }).click();
  await expect(tab(app, "Home")).toHaveAttribute("aria-selected", "true");
  await expect(page.getByText("Bring your world together")).toBeVisible();
});

test("a guest of the first tab set meets the sign-in alone", async ({ app, page }) => {
  await app.skipFirstRun();
  await app.haveFlags({ flagSet: "legacy" });
  await page.goto("/");
  await page.getByRole("button", { name: "Sign in" }).click();
  await app.fillSignIn("jane");
  await expect(tab(app, "More")).toBeVisible();
});

test("the navigation package leads through the same app", async ({ app, page }) => {
  await app.skipFirstRun();
  await app.haveFlags({ flags: { SVC_ENABLE_NAVIGATION_PACKAGE_SUPPORT: true } });
  await page.goto("/");
  await app.signIn("jane");
  await page.getByRole("button", { name: "See bill details" }).click();
  const site = page.frameLocator("iframe").last();
  await site.getByRole("button", { name: "Back to the app" }).click();
  // Tabs are picked by position, counted from zero, so this is the second and the later one the
  // fourth.
  await page.getByRole("tab").nth(1).click();
  await expect(page.getByText("(555) 010-0143")).toBeVisible();
  await page.getByRole("tab").nth(3).click();
  await expect(page.getByRole("button", { name: "Create a profile" })).toBeVisible();
  await page.getByRole("tab").first().click();
  await app.signOut();
  await expect(page.getByText("Welcome to myQuarvel")).toBeVisible();
});
