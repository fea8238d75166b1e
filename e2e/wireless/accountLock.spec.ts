/*
 * The account lock is tried from two sides: the lander reached from the account page, and the
 * options of a single line in the other tab set. openLockOfLine serves the second way and needs a
 * signed-in app with its Services tab in reach. The last two tests are about who gets past the
 * intro: a phone with the line's own number, or a customer who signs in again.
 */
import { type App, expect, test } from "../app";

const button = ({ page }: App, name: string | RegExp) => page.getByRole("button", { name, exact: true });

const lockRow = ({ page }: App) => page.getByTestId("optionsAndSettings_accountLock_displayName");

/** Over the options and settings of a line's page, whose cards are drawn as they come near. */
async function openLockOfLine(app: App, lineNumber: string) {
  const { page } = app;
  await page.getByRole("tab", { name: "Services" }).click();
  await page.getByText(lineNumber).filter({ visible: true }).last().click();
  // Each try scrolls 600 pixels further and looks for the row for half a second. The short limit
  // matters: with the usual one, a try would wait long for a card that is drawn only after more
  // scrolling.
  await expect(async () => {
    await page.mouse.wheel(0, 600);
    await expect(lockRow(app)).toBeVisible({ timeout: 500 });
  }).toPass();
  await lockRow(app).click();
}

test("a swipe on the lander locks the account, and the account page shows it without a reload", async ({
  app,
  page,
}) => {
  await app.openAs("jane");
  await app.openAccount();
  await button(app, /^Wireless account lock/).click();

  await page.getByRole("link", { name: "terms and conditions" }).click();
  await expect(page.getByText("The lock covers every line")).toBeVisible();
  await button(app, "Got it").click();
  await expect(page.getByText("The lock covers every line")).toBeHidden();
  await button(app, /^Swipe to lock/).press("Enter");
  await expect(button(app, /^Swipe to unlock/)).toBeVisible();

  // The pattern ignores case and may match a part of the name, so a longer label with "back" in it
  // is found as well.
  await button(app, /back/i).click();
  await expect(button(app, /^Wireless account lock Locked/)).toBeVisible();
});

test("the older tabs lock the second of three accounts, after its terms", async ({ app, page }) => {
  await app.openAs("cole", { flagSet: "new" });
  await openLockOfLine(app, "010-0191");
  await button(app, "Continue").click();
  await button(app, /004436729/).click();
  await page.getByRole("link", { name: "terms and conditions" }).click();
  // The search is limited to the terms' own screen, so that a Back button on another screen is not
  // pressed.
  await page
    .getByTestId(/TermsAndConditionsScreen/)
    .getByRole("button", { name: "Back" })
    .click();
  await page.getByRole("checkbox").click();
  await button(app, "Lock account").click();

  await expect(button(app, /004436729 Locked/)).toBeVisible();
  // The neighboring account must stay as it was, which shows that the lock went to the chosen one
  // alone.
  await expect(button(app, /004436712 Unlocked/)).toBeVisible();
  await button(app, "Cancel").last().click();
  await expect(lockRow(app)).toBeVisible();
});

test("a customer who is behind with her bill gets past the intro only on a line of her own", async ({
  app,
  page,
}) => {
  await app.openAs("dana", { flagSet: "new" });
  await openLockOfLine(app, "010-0127");
  await expect(page.getByText("We couldn't confirm it's you")).toBeVisible();
  await expect(button(app, "Continue")).toBeDisabled();

  // The phone now reports the number of the line that is opened, 010-0127. The load after it
  // starts the app anew with that number, and the greeting is awaited before going on.
  await app.havePhone({ ownNumber: "5550100127" });
  await page.goto("/");
  await expect(page.getByText(/, Dana/)).toBeVisible();
  await openLockOfLine(app, "010-0127");
  await expect(button(app, "Continue")).toBeEnabled();
});

test("without the check of the phone's number she is asked for her password again", async ({ app }) => {
  await app.openAs("dana", { flagSet: "new", flags: { SVC_ENABLE_WAL_KOBRIX_AUTH: false } });
  await openLockOfLine(app, "010-0127");
  // With the flag off, the sign-in form comes up on the way to the lock, and filling it in is
  // enough to enable Continue.
  await app.fillSignIn("dana");
  await expect(button(app, "Continue")).toBeEnabled();
});
