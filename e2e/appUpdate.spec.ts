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
