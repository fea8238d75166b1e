/*
 * Checks what becomes of a session that expires, is signed out of, loses the network or meets
 * another tab's. The server is made to refuse or fail through faults, the sandbox or intercepted
 * requests, and the outcome is read from the screen and the journal of requests. Tabs that must
 * affect each other are pages of one browser context, where cookies and storage are shared.
 */
import { LOGIN_ROUTES, PAGE_TREES_PATH } from "@quarvel/core/config/routes";
import { App, expect, test } from "./app";

/**
 * This refusal and the one below count for one time only, so the requests after a renewal or a new
 * sign-in are answered as usual.
 */
const SESSION_ENDED = {
  route: "GET *general/refresh",
  body: { content: { status: "SessionExpired" } },
  times: 1,
};
const SAVED_SIGN_IN_REFUSED = { route: "POST /signin/refresh", status: 401, times: 1 };

test.describe("a session that ended while the app lay in the background", () => {
  test.beforeEach(async ({ app, page }) => {
    await app.open();
    await app.signIn("jane");
    await expect(page.getByText("Welcome, Jane")).toBeVisible();
  });

  test("is renewed without a word", async ({ app, page }) => {
    await app.haveFaults(SESSION_ENDED);
    await app.comeBackAfter(20);
    // The sign-in in beforeEach accounts for the first token request, the renewal for the second.
    // The count is polled because the renewal may still be under way.
    await expect.poll(async () => (await app.journal(LOGIN_ROUTES.accessToken)).length).toBe(2);
    // Home shows the new day, for which it may not ask in the old session.
    const askedForHome = async () => {
      // With token requests at places 3 and 9 the search starts at 9, so page trees loaded after
      // the first sign-in don't count. The poll above has to come first: without a token request
      // the index would be -1, and slice would look at the last entry alone.
      const asked = await app.journal();
      const renewal = asked.findLastIndex(({ path }) => path.includes(LOGIN_ROUTES.accessToken));
      return asked.slice(renewal).some(({ path }) => path.includes(PAGE_TREES_PATH));
    };
    await expect.poll(askedForHome).toBe(true);
    await page.getByRole("button", { name: "See bill details" }).click();
    await expect(page.frameLocator("iframe").last().getByText("Signed in as Jane")).toBeVisible();
  });

  test("is told when the customer does not sign in again", async ({ app, page }) => {
    await app.haveFaults(SESSION_ENDED, SAVED_SIGN_IN_REFUSED);
    await app.comeBackAfter(20);
    await page.frameLocator('iframe[src*="/signin"]').getByRole("button", { name: "Cancel" }).click();
    const message = page.getByRole("dialog").filter({ hasText: "You've been signed out" });
    await expect(page.getByText("Jane")).toHaveCount(0);
    await message.getByRole("button", { name: "Sign in" }).click();
    await app.fillSignIn("jane");
    await expect(page.getByText("Welcome, Jane")).toBeVisible();
  });

  test("can be followed by somebody else's, who sees nothing of it", async ({ app, page }) => {
    await app.openAccount();
    await page.getByRole("button", { name: "Internet 1418 Alder Lane" }).click();
    await expect(page.getByText("Account 318820417").first()).toBeVisible();
    await app.haveFaults(SESSION_ENDED, SAVED_SIGN_IN_REFUSED);
    await app.comeBackAfter(20);
    await app.fillSignIn("luis");
    await expect(page.getByText("Welcome, Luis")).toBeVisible();
    // Both numbers are of Jane's accounts. A count of 0 also rules out text that is in the page
    // but hidden, which a check of visibility would let pass.
    await expect(page.getByText(/Jane|318820417|004417285/)).toHaveCount(0);
  });
});

test("who opens the app in an outage gets in afterwards without the password", async ({ app, page }) => {
  await app.openAs("jane");
  // Without a limit of times the outage lasts through the reload, until haveFaults is called with
  // nothing. From then on the saved sign-in is enough, and no password is typed.
  await app.haveFaults({ route: "POST /signin/refresh", status: 503 });
  await page.reload();
  const message = page.getByRole("dialog").filter({ hasText: "We can't reach Quarvel right now" });
  await expect(message.getByRole("button", { name: "Use your password" })).toBeVisible();
  await app.haveFaults();
  await message.getByRole("button", { name: "Sign in" }).click();
  await expect(page.getByText("Welcome, Jane")).toBeVisible();
});

test("a session that ends in front of the customer is renewed without a word", async ({ app, page }) => {
  await app.openAs("jane");
  await expect(page.getByText("Welcome, Jane")).toBeVisible();
  await page.request.post("/sandbox/session-end", { data: {} });
  // A tab may have been loaded ahead, and asks for nothing.
  await app.openAccount();
  await expect.poll(async () => (await app.journal(LOGIN_ROUTES.accessToken)).length).toBe(2);
  await expect(page.getByText("Account 004417285").filter({ visible: true }).first()).toBeVisible();
});

test("a phone without connection says so, and signs in when it is back", async ({ app, page, context }) => {
  // The windows over the app arrive after its first screen.
  const windows = page.waitForResponse(/Overlays/);
  await app.open();
  // Loads the module of the windows while there is still a connection, as offline it could not be
  // fetched and no message would appear. Its response is awaited from before the app opens, so an
  // early one isn't missed.
  await page.evaluate(`import("${(await windows).url()}")`);
  await context.setOffline(true);
  await page.getByRole("button", { name: "Sign in" }).click();
  const message = page.getByRole("dialog").filter({ hasText: "You're offline" });
  await expect(message).toBeVisible();
  await context.setOffline(false);
  await message.getByRole("button", { name: "Sign in" }).click();
  await app.fillSignIn("jane");
  await expect(page.getByText("Welcome, Jane")).toBeVisible();
});

test("a connection lost after the password is told as such", async ({ app, page, context }) => {
  await app.open();
  // The network goes at the moment the token is asked for, thus after the password was given. The
  // intercepted request stays pending until it is aborted here.
  await page.route(`**/${LOGIN_ROUTES.accessToken}`, async (route) => {
    await context.setOffline(true);
    await route.abort("internetdisconnected");
  });
  await app.signIn("jane");
  await expect(page.getByRole("dialog").filter({ hasText: "You're offline" })).toBeVisible();
  await context.setOffline(false);
});

test("a sign-out ends the session in the browser's other tabs too, before somebody else signs in", async ({
  app,
  page,
  context,
}) => {
  await app.openAs("jane");
  const other = new App(await context.newPage());
  await other.openAs("jane");
  await expect(other.page.getByText("Welcome, Jane")).toBeVisible();

  await app.signOut();
  // Has to be seen before Ravi signs in, or it would not be clear which of the two steps ended
  // Jane's session in this tab.
  await expect(other.page.getByRole("button", { name: "Sign in" })).toBeVisible();
  await app.signIn("ravi");
  await expect(page.getByText("Welcome, Ravi")).toBeVisible();
  await expect(other.page.getByText(/Jane|Ravi/)).toHaveCount(0);
});

test("a sign-in that another tab's has overtaken does not come in after all", async ({
  app,
  page,
  context,
}) => {
  const other = new App(await context.newPage());
  for (const tab of [app, other]) {
    await tab.open();
    await tab.page.getByRole("button", { name: "Sign in" }).click();
  }
  const ravisHome = other.page.getByText("Welcome, Ravi");
  // Jane's accounts are fetched at once but handed over only when Ravi's home is visible in the
  // other tab, so her sign-in is the one that finishes late.
  await page.route(/user-accounts-info/, async (route) => {
    const response = await route.fetch();
    await ravisHome.waitFor();
    await route.fulfill({ response });
  });
  const janesAccounts = page.waitForRequest(/user-accounts-info/);
  await app.fillSignIn("jane");
  // Ravi starts only once Jane's request is out, or there would be nothing to overtake. The load
  // event is listened for before he signs in, since it may come during that.
  await janesAccounts;
  const startsAnew = page.waitForEvent("load");
  await other.fillSignIn("ravi");

  await startsAnew;
  await expect(page.getByRole("button", { name: "Sign in" })).toBeVisible();
  await expect(page.getByText(/Jane|Ravi/)).toHaveCount(0);
  await expect(ravisHome).toBeVisible();
});

test("a guest's tab does not bring the last customer's session back over the next one's", async ({
  app,
  page,
  context,
}) => {
  await app.openAs("jane");
  const guest = new App(await context.newPage());
  const cards = () => guest.page.waitForResponse(/feed\/cards/);
  await Promise.all([cards(), guest.open()]);

  await app.signOut();
  await app.signIn("luis");
  await expect(page.getByText("Welcome, Luis")).toBeVisible();
  // The guest's tab dates from Jane's session and asks for cards again under Luis's. If that
  // brought her session back, the account opened next would be hers.
  await Promise.all([cards(), guest.page.getByRole("tab", { name: "Shop" }).click()]);
  await app.openAccount();
  await expect(page.getByText("Account 902114377").filter({ visible: true }).first()).toBeVisible();
  await expect(page.getByText(/Jane|004417285/)).toHaveCount(0);
});
