/*
 * Sets the required or recommended app version in the sandbox's mobile configuration and checks
 * what the app shows for it. A required version above the running one blocks the app, while a
 * recommended one only makes an offer that can be declined. A new setting is noticed when the page
 * is loaded or when the app returns from the background.
 */
import { expect, test } from "./app";

const setVersions = (page: import("@playwright/test").Page, appVersions: object) =>
  page.request.post("/sandbox/mobile-config", { data: { appVersions } });

test("a version that no longer works leads to the update and nowhere else", async ({ app, page }) => {
  await app.skipFirstRun();
  await page.goto("/signin");
  await setVersions(page, { required: "99.0" });
  await page.goto("/");
  await expect(page.getByText("It's time to update")).toBeVisible();

  // The update must show even when the skeleton page can't be loaded, here with another heading.
  await app.haveFaults({ route: "GET *skeleton-page*", status: 503 });
  await page.goto("/");
  await expect(page.getByText("App update required")).toBeVisible();
});

test("a version that was raised by mistake lets everybody in again once that is mended", async ({
  app,
  page,
}) => {
  await app.openAs("jane");
  await setVersions(page, { required: "99.0" });
  await page.goto("/");
  await expect(page.getByText("It's time to update")).toBeVisible();

  // A failed check must not lift the block: only a configuration that allows this version may do
  // that.
  await app.haveFaults({ route: "GET *mobile-config*", status: 503 });
  await app.comeBackAfter(1);
  // Waits until the 503 is the latest journal entry. Without this, the next line could pass before
  // the check was answered.
  await expect.poll(async () => (await app.journal("mobile-config")).at(-1)).toMatchObject({ status: 503 });
  await expect(page.getByText("It's time to update")).toBeVisible();

  // Called with nothing, it posts an empty list, so the configuration is answered again.
  await app.haveFaults();
  await setVersions(page, { required: "1.0" });
  await app.comeBackAfter(1);
  await expect(page.getByRole("tab", { name: "Home" })).toBeVisible();
  await page.getByRole("tab", { name: "Shop" }).click();
  await expect(page.getByRole("heading", { name: "Shop" }).first()).toBeVisible();
});

test("the update stays when the last customer cannot be signed in again", async ({ app, page }) => {
  await app.openAs("jane");
  await setVersions(page, { required: "99.0" });
  // The refusal comes after two seconds, so the sign-in form opens late, over a start that is
  // already under way.
  await app.haveFaults({ route: "POST /signin/refresh", status: 401, delayMs: 2000 });
  await page.goto("/");
  await page.frameLocator('iframe[src*="/signin"]').getByRole("button", { name: "Cancel" }).click();
  await expect(page.getByRole("button", { name: "Update now" })).toBeVisible();
  await expect(page.getByRole("tab", { name: "Home" })).toHaveCount(0);
});

test("a newer version is offered once", async ({ app, page }) => {
  await app.skipFirstRun();
  await page.goto("/signin");
  await setVersions(page, { recommended: "99.0" });
  await page.goto("/");
  await expect(page.getByText("A new myQuarvel is here")).toBeVisible();
  await page.getByRole("button", { name: "Not now" }).click();
  await expect(page.getByText("A new myQuarvel is here")).toHaveCount(0);
  // open loads the page anew, so this also checks that "Not now" outlasts a reload.
  await app.open();
  await expect(page.getByText("A new myQuarvel is here")).toHaveCount(0);
});

test("a newer version is offered at home, and over nothing that was opened meanwhile", async ({
  app,
  page,
}) => {
  const offer = page.getByText("A new myQuarvel is here");
  await app.openAs("jane");
  await setVersions(page, { recommended: "99.0" });
  // Holds the configuration back until the Shop is open, which fixes an order that would otherwise
  // depend on timing.
  const isNeeded = Promise.withResolvers<void>();
  await page.route(/v1\/mobile-config/, async (request) => {
    await isNeeded.promise;
    await request.continue();
  });
  await page.goto("/");
  await page.getByRole("tab", { name: "Shop" }).click();
  // The wait is set up before the request is let go, or the response could be missed.
  const configuration = page.waitForResponse(/v1\/mobile-config/);
  isNeeded.resolve();
  await (await configuration).finished();
  await expect(page.getByRole("heading", { name: "Shop" }).first()).toBeVisible();
  await expect(offer).toHaveCount(0);
  await page.getByRole("tab", { name: "Home" }).click();
  // The offer was only put off: it appears once the customer is back at home.
  await expect(offer).toBeVisible();
});

test("guests without a home are offered a newer version at the sign-in", async ({ app, page }) => {
  // app.open can't be used here, as it waits for a Home tab that guests of this flag set don't
  // have.
  await app.haveFlags({ flagSet: "legacy" });
  await app.skipFirstRun();
  await page.goto("/signin");
  await setVersions(page, { recommended: "99.0" });
  await page.goto("/");
  await expect(page.getByText("A new myQuarvel is here")).toBeVisible();
});
