import { expect, test } from "./app";

const setVersions = (page: import("@playwright/test").Page, appVersions: object) =>
  page.request.post("/sandbox/mobile-config", { data: { appVersions } });

test("a version that no longer works leads to the update and nowhere else", async ({ app, page }) => {
  await app.skipFirstRun();
  await page.goto("/signin");
  await setVersions(page, { required: "99.0" });
  await page.goto("/");
  await expect(page.getByText("It's time to update")).toBeVisible();

  await app.haveFaults({ route: "GET *skeleton-page*", status: 503 });
  await page.goto("/");
  await expect(page.getByText("App update required")).toBeVisible();
});

test("the update stays when the last customer cannot be signed in again", async ({ app, page }) => {
  await app.openAs("jane");
  await setVersions(page, { required: "99.0" });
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
  await app.open();
  await expect(page.getByText("A new myQuarvel is here")).toHaveCount(0);
});
