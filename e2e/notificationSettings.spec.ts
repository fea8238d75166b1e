/*
 * Switches off offers for one of Jane's two accounts and checks that the other keeps its setting.
 * After a change the screen is loaded anew through its deep link, so what it shows must come from
 * the server or from storage. The new and the legacy screens do the same through different
 * services.
 */
import { type App, expect, test } from "./app";

const DEEP_LINK = "/acctmgmt/deeplink?action=notificationSettings";

/**
 * Both accounts have an Offers switch, so the search is confined to the wrapper that carries the
 * account's number.
 */
const offersOf = ({ page }: App, ban: string) =>
  page.getByTestId(`accountPreferencesWrapper-${ban}`).getByRole("switch", { name: /^Offers/ });

const [WIRELESS, INTERNET] = ["004417285", "318820417"];

test("offers that are switched off for the internet account stay off, and e-mails are chosen on the site", async ({
  app,
  page,
}) => {
  await app.openAs("jane");
  await app.openSettings();
  await page.getByRole("button", { name: "Notifications" }).click();
  await page.getByRole("radio", { name: "Internet" }).click();
  await offersOf(app, INTERNET).click();
  // Waits until the switch can be used again, so that the page load below does not cut off the
  // saving.
  await expect(offersOf(app, INTERNET)).toBeEnabled();

  await page.goto(DEEP_LINK);
  await expect(offersOf(app, WIRELESS)).toBeChecked();
  await page.getByRole("radio", { name: "Internet" }).click();
  await expect(offersOf(app, INTERNET)).not.toBeChecked();

  await page.getByRole("button", { name: "Email and text settings" }).click();
  await expect(page.frameLocator("iframe").getByRole("heading", { name: "Email and text" })).toBeVisible();
});

// Pairs each flag set with the path its screen must save to. The same steps then also prove which
// service was called.
for (const { flagSet, service } of [
  { flagSet: "new", service: "/push/" },
  { flagSet: "legacy", service: "/deviceNotificationSettings/" },
] as const) {
  test(`the ${flagSet} screen keeps a change through a reload`, async ({ app, page }) => {
    await app.openAs("jane", { flagSet });
    await app.openSettings();
    await page.getByRole("button", { name: /^Notification/ }).click();
    await offersOf(app, INTERNET).click();
    await expect(offersOf(app, INTERNET)).toBeEnabled();

    await page.goto(DEEP_LINK);
    await expect(offersOf(app, INTERNET)).not.toBeChecked();
    await expect(offersOf(app, WIRELESS)).toBeChecked();
    // Searches the journal as text, so the account number is found whether it was sent in the
    // address or in the body.
    expect(JSON.stringify(await app.journal(service))).toContain(INTERNET);
  });
}
