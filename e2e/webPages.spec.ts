/*
 * These tests cover web pages shown in an iframe within the app: how links open them, how sign-in
 * comes in between, and how they talk to the app and close. A link that needs a customer is kept
 * through the sign-in, even a cancelled one. The first test also follows the sign-in token through
 * the journal of requests and the console. The last one cuts the connection to reach the offer of
 * another try.
 */
import type { Page } from "@playwright/test";
import { LOGIN_ROUTES } from "@quarvel/core/config/routes";
import { expect, test } from "./app";

/** The page inside the app's own browser. */
const webPage = (page: Page) => page.frameLocator('iframe[title="Web page"]');

test("a link from a message asks for the sign-in, opens its page and leads back", async ({ app, page }) => {
  const lines: string[] = [];
  // Attached before the app opens, so that lines written during the start and the sign-in are
  // collected too.
  page.on("console", (line) => lines.push(line.text()));

  await app.open();
  await page.goto("/acctmgmt/deeplink?action=BillDetails&cid=mail");
  await app.fillSignIn("jane");
  await expect(webPage(page).getByRole("heading", { name: "Bill details" })).toBeVisible();
  await expect(webPage(page).getByText("Signed in as Jane")).toBeVisible();

  const frame = page.frames().find((candidate) => candidate.url().includes("/acctmgmt/"));
  // The link's action and cid must not be left in the frame's address. If no frame is found, the
  // empty address makes new URL throw, and the test fails.
  expect(new URL(frame?.url() ?? "").search).toBe("");
  await webPage(page).getByRole("button", { name: "Back to the app" }).click();
  await expect(page.getByRole("tab", { name: "Home" })).toBeVisible();

  // The hand-off's token opened the session and the web site, and stands nowhere else.
  const journal = await app.journal();
  const signIn = journal.find(({ path }) => path === `/${LOGIN_ROUTES.accessToken}`);
  // With no token in the answer the search text becomes "no token". That should match no entry, so
  // the comparison of paths fails instead of passing unnoticed.
  const { token = "no token" } = (signIn?.body ?? {}) as { token?: string };
  // Whole entries are searched as text, so a token counts wherever it stands in them. The sets
  // below leave out order and repeats.
  const readers = journal.filter((entry) => JSON.stringify(entry).includes(token)).map(({ path }) => path);
  expect(new Set(readers)).toEqual(new Set([`/${LOGIN_ROUTES.accessToken}`, "/orvane/redirect"]));
  expect(lines.join("\n")).not.toContain(token);
});

test("a link whose sign-in is cancelled leaves the app usable, and opens after the next sign-in", async ({
  app,
  page,
}) => {
  await app.open();
  await page.goto("/acctmgmt/deeplink?action=BillDetails");
  await page.frameLocator('iframe[src*="/signin"]').getByRole("button", { name: "Cancel" }).click();
  await expect(page.getByText("Welcome to myQuarvel")).toBeVisible();
  // The link is not opened a second time; the sign-in alone must bring up its page.
  await app.signIn("jane");
  await expect(webPage(page).getByText("Signed in as Jane")).toBeVisible();
});

test("a page's messages reach the app, and links into the app leave the page", async ({ app, page }) => {
  const site = test.info().project.use.baseURL;
  // The inner address is encoded here, and the whole is encoded once more as the link. A slash in
  // it becomes %2F and then %252F, so it survives the first decoding as part of the url value.
  const banner = `${site}/myquarvel/native/smartBanner.html?url=${encodeURIComponent(`${site}/web-test`)}`;
  await app.open();
  await page.goto(`/?link=${encodeURIComponent(banner)}`);
  await expect(webPage(page).getByRole("heading", { name: "Messages to the app" })).toBeVisible();

  await webPage(page).getByRole("button", { name: "nobodyServesThis" }).click();
  // The page must get an answer to its message, which it shows in its status.
  await expect(webPage(page).getByRole("status")).toContainText('"statusCode":3');
  await webPage(page).getByRole("link", { name: "Deep link that nobody knows" }).click();
  await expect(webPage(page).getByRole("heading", { name: "SomethingElse" })).toBeVisible();

  await page.getByRole("button", { name: "Back", exact: true }).click();

  await webPage(page).getByRole("link", { name: "Bill payment deep link" }).click();
  // Long enough for the home page to be ready when the sign-in is: it then follows the guest's at once.
  await app.haveFaults({ route: "GET *user-accounts-info*", delayMs: 2000 });
  await app.fillSignIn("dana");
  await expect(webPage(page).getByRole("heading", { name: "Pay your bill" })).toBeVisible();
  await expect(webPage(page).getByText("Signed in as Dana")).toBeVisible();
  // The guest's home tab, with the page that stood in it, has given way to the customer's.
  await webPage(page).getByRole("button", { name: "Back to the app" }).click();
  await expect(page.getByText("Welcome, Dana")).toBeVisible();
  // Counting iframes in the whole document also finds one left behind in a tab that is out of
  // sight.
  await expect(page.locator("iframe")).toHaveCount(0);
});

test("what was typed on a page is still there once the window that it has opened is closed", async ({
  app,
  page,
}) => {
  const site = test.info().project.use.baseURL;
  const banner = `${site}/myquarvel/native/smartBanner.html?url=${encodeURIComponent(`${site}/web-test`)}`;
  await app.open();
  await page.goto(`/?link=${encodeURIComponent(banner)}`);
  const note = webPage(page).getByLabel("A note");
  await note.fill("Ring twice");
  await webPage(page).getByRole("link", { name: "Terms in a window" }).click();
  // Two iframes now have the same title, so webPage would match both and its strict lookup would
  // fail. The second one is the new window.
  const terms = page.locator('iframe[title="Web page"]').nth(1).contentFrame();
  await expect(terms.getByRole("heading", { name: "Terms of use" })).toBeVisible();
  await page.getByRole("button", { name: "Close" }).click();
  // Filled before the window opened and not since: a page that had been loaded again would have
  // lost the text.
  await expect(note).toHaveValue("Ring twice");
});

test("a page opened without a connection offers another try", async ({ app, page }) => {
  await app.openAs("jane");
  // The home's own cards have come.
  await page.waitForLoadState("networkidle");
  await page.context().setOffline(true);
  await page.getByRole("button", { name: "See bill details" }).click();
  const tryAgain = page.getByRole("button", { name: "Try again" });
  await expect(tryAgain).toBeVisible();
  // The connection is back before the button is pressed, so the second try can succeed without
  // leaving the page.
  await page.context().setOffline(false);
  await tryAgain.click();
  await expect(webPage(page).getByText("Signed in as Jane")).toBeVisible();
});
