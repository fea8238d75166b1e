/*
 * Drives the sign-in in a real browser, partly through the shared app helper and partly through
 * the page and its sign-in frames. The app is opened first, and a fault is set before the sign-in
 * that is to meet it. Success shows as a welcome text or a landing page, and its opposite as a
 * Sign in button that can be used. Checks that something is absent follow a wait for something
 * present, since an empty page would pass them as well.
 */
import { customerPassword } from "@quarvel/sandbox/data/customers";
import { expect, test } from "./app";

/**
 * Method and path of the request that opens a session. The star stands for the rest of the path,
 * so the fault does not depend on the kind of login.
 */
const SESSION = "POST /msapi/login/*";

test("one customer after another signs in, and each finds only their own account", async ({ app, page }) => {
  await app.open();
  await app.signIn("jane");
  await expect(page.getByText("Welcome, Jane")).toBeVisible();
  await app.openAccount();
  await page.getByRole("button", { name: "Internet 1418 Alder Lane" }).click();
  await expect(page.getByText("Account 318820417").first()).toBeVisible();
  await app.signOut();

  // Luis is prepaid: his session is a weaker one, which must not leave Jane's in force.
  await app.signIn("luis");
  await expect(page.getByText("Welcome, Luis")).toBeVisible();
  await app.openAccount();
  await expect(page.getByText("Account 902114377").last()).toBeVisible();
  // A count of zero also holds on a page that has drawn nothing, so these two checks mean
  // something only after Luis's own account has appeared.
  await expect(page.getByText("Jane")).toHaveCount(0);
  await expect(page.getByText("004417285")).toHaveCount(0);
});

test("a customer stays signed in when the app is opened again, until they sign out", async ({
  app,
  page,
}) => {
  await app.open();
  await app.signIn("jane");
  await expect(page.getByText("Welcome, Jane")).toBeVisible();
  // A reload throws away what the page held in memory, so this second welcome can come only from a
  // sign-in that was stored.
  await page.reload();
  await expect(page.getByText("Welcome, Jane")).toBeVisible();

  await app.signOut();
  await expect(page.getByRole("button", { name: "Sign in" })).toBeEnabled();
  // Signing out must remove the stored sign-in too. Without this reload, a sign-out that only
  // changed the screen would pass.
  await page.reload();
  await expect(page.getByRole("button", { name: "Sign in" })).toBeEnabled();
  await expect(page.getByText("Jane")).toHaveCount(0);
});

test("a refused session is told, and the next try works", async ({ app, page }) => {
  await app.open();
  // One refusal is set: the first session request gets the 401, and the second try goes through.
  await app.haveFaults({ route: SESSION, status: 401, times: 1 });
  await app.signIn("jane");
  // The page has a Sign in button of its own, so the search is narrowed to the dialog with this
  // message.
  const message = page.getByRole("dialog").filter({ hasText: "We couldn't sign you in" });
  await message.getByRole("button", { name: "Sign in" }).click();
  // The dialog's button has already opened the form, so it is only filled in here.
  await app.fillSignIn("jane");
  await expect(page.getByText("Welcome, Jane")).toBeVisible();
});

test("a sign-in that is cancelled half-way leaves the app as it was", async ({ app, page }) => {
  await app.open();
  await page.getByRole("button", { name: "Sign in" }).click();
  const form = page.frameLocator('iframe[src*="/signin"]');
  await form.getByLabel("User ID").fill("jane");
  await form.getByRole("button", { name: "Cancel" }).click();
  await expect(page.getByRole("button", { name: "Sign in" })).toBeEnabled();
  // An empty journal shows that the typed user ID led to no login request at all.
  expect(await app.journal("/msapi/login")).toEqual([]);
});

test("an account with a passcode opens after the passcode", async ({ app, page }) => {
  await app.open();
  await app.signIn("pia");
  const form = page.frameLocator('iframe[src*="passcode"]');
  await form.getByLabel("Passcode").fill("0000");
  await form.getByRole("button", { name: "Continue" }).click();
  // A wrong passcode leaves the form open. The frame locator is resolved anew at each action, so
  // it serves the second try and the later session too.
  await expect(form.getByText("That passcode isn't right")).toBeVisible();
  await form.getByLabel("Passcode").fill("4321");
  await form.getByRole("button", { name: "Continue" }).click();
  await expect(page.getByText("Welcome, Pia")).toBeVisible();

  // The saved sign-in opens a new session, which is asked for the passcode too, whatever link has started the app.
  const link =
    "myquarvel://acctmgmt/deeplink?action=vozidi&requiresAuth=false&searchTerm=Explain%20my%20bill";
  // Encoding keeps the link's own "?" and "&" from being read as part of the outer address. Its
  // "%20" travels as "%2520" and is "%20" again after one decoding.
  await page.goto(`/?link=${encodeURIComponent(link)}`);
  await expect(form.getByLabel("Passcode")).toBeVisible();
  await expect(page.getByTestId(/LoginAnimationLoader/)).toHaveCount(0);
  await form.getByLabel("Passcode").fill("4321");
  await form.getByRole("button", { name: "Continue" }).click();
  await expect(page.getByText("Explain my bill")).toBeVisible();
  await expect(page.getByText("Here is your latest bill.")).toBeVisible();
});

test("who leaves the passcode page is not signed in", async ({ app, page }) => {
  await app.open();
  await app.signIn("pia");
  // Waiting for the passcode field first gives the next check its meaning: the tabs are missing
  // because the customer is not in yet, not because the page is still loading.
  await expect(page.frameLocator('iframe[src*="passcode"]').getByLabel("Passcode")).toBeVisible();
  await expect(page.getByRole("tab")).toHaveCount(0);
  await page.getByRole("button", { name: "Close" }).click();
  await expect(page.getByRole("button", { name: "Sign in" })).toBeEnabled();
  // Names alone are compared, so even a cookie with an empty value would fail this.
  expect((await page.context().cookies()).map(({ name }) => name)).not.toContain("brenlowmgw");
});

test("an account record that comes signed and with empty fields leads home", async ({ app, page }) => {
  const account = { ban: "004417285", type: "wireless", status: "A", isPrimary: null, subscribers: null };
  const record = {
    accounts: [account],
    firstName: null,
    primaryAccountId: null,
    serviceTypes: null,
    userType: null,
  };
  // Builds the three dotted base64url parts of a JWT: header, record, and an encoded {} in the
  // place of the signature. The record in the middle is what the app has to read despite its
  // nulls.
  const token = [{ alg: "HS256", typ: "JWT" }, record, {}]
    .map((part) => Buffer.from(JSON.stringify(part)).toString("base64url"))
    .join(".");
  await app.open();
  // A fault with a body and no status replaces the content of the answer, here with the token in
  // place of a plain record.
  await app.haveFaults({ route: "GET *user-accounts-info*", body: { token } });
  await app.signIn("jane");
  await expect(page.getByText("Welcome, Jane")).toBeVisible();
});

test("a partner's customer is led to the partner", async ({ app, page }) => {
  await app.open();
  await app.signIn("rita");
  await expect(page.getByText("Your service is with Rivevur")).toBeVisible();
  // The reload checks that a stored sign-in leads to the partner page as well, not just a fresh
  // one.
  await page.reload();
  await expect(page.getByText("Your service is with Rivevur")).toBeVisible();
  await app.signOut();
  await expect(page.getByRole("button", { name: "Sign in" })).toBeVisible();
});

test("a customer signs in with the keyboard alone", async ({ app, page }) => {
  await app.open();
  await page.getByRole("button", { name: "Sign in" }).press("Enter");
  // Typed keys go to whatever has the focus, so the form must have put it in the user ID field by
  // itself. Tab then has to reach the password, and Enter has to submit.
  await expect(page.frameLocator('iframe[src*="/signin"]').getByLabel("User ID")).toBeFocused();
  await page.keyboard.type("jane");
  await page.keyboard.press("Tab");
  await page.keyboard.type(customerPassword());
  await page.keyboard.press("Enter");
  await expect(page.getByText("Welcome, Jane")).toBeVisible();
});
