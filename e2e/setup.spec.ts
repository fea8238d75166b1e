/*
 * Walks a new customer through the first run, from the welcome panels to the home page. The tests
 * go to the start page directly instead of through the app helper's own way of opening, so that
 * the first run is not passed over. They cover both ways out of the last step, an account with a
 * passcode, and the plain screens that stand in when the panels can't be loaded.
 */
import { expect, test } from "./app";

for (const wayOut of ["Skip", "Take a tour"]) {
  test(`a new customer is welcomed once, can sign in on the way and leaves by “${wayOut}”`, async ({
    app,
    page,
  }) => {
    await page.goto("/");
    await expect(page.getByText("By continuing, you agree")).toBeVisible();
    await page.getByRole("button", { name: "Continue" }).click();
    await expect(page.getByRole("button", { name: "Share location" })).toBeInViewport({ ratio: 1 });

    // The invitation to sign in is the last panel.
    await page
      .getByTestId("carousel")
      .locator("div")
      .first()
      .evaluate((pages) => {
        // The browser clamps scrollLeft to its largest possible value, so the full width always
        // lands on the last panel, however many there are.
        pages.scrollLeft = pages.scrollWidth;
      });
    await page.getByRole("button", { name: "Sign in" }).click();
    await app.fillSignIn("jane");
    await expect(page.getByText("You're all set")).toBeVisible();
    await page.getByRole("button", { name: wayOut }).click();
    await expect(page.getByText("Welcome, Jane")).toBeVisible();
    const tour = page.getByText("All your services");
    // toBeHidden also passes when the tour isn't in the page at all, which is enough for “Skip”.
    await (wayOut === "Skip" ? expect(tour).toBeHidden() : expect(tour).toBeVisible());

    // The second half of "welcomed once": after a reload the home page has to come up directly,
    // still signed in.
    await page.reload();
    await expect(page.getByText("Welcome, Jane")).toBeVisible();
  });
}

test("a new customer whose account has a passcode types it on the way", async ({ app, page }) => {
  await page.goto("/");
  await expect(page.getByText("By continuing, you agree")).toBeVisible();
  await page
    .getByTestId("carousel")
    .locator("div")
    .first()
    .evaluate((pages) => {
      pages.scrollLeft = pages.scrollWidth;
    });
  await page.getByRole("button", { name: "Sign in" }).click();
  await app.fillSignIn("pia");
  const form = page.frameLocator('iframe[src*="passcode"]');
  await form.getByLabel("Passcode").fill("4321");
  await form.getByRole("button", { name: "Continue" }).click();
  await expect(page.getByText("You're all set")).toBeVisible();
});

test("without panels the licence has to be agreed to before anything else", async ({ app, page }) => {
  // With the address of the panels refused, the app falls back to its own steps, in this order:
  // licence, location, notices, start.
  await app.haveFaults({ route: "GET *onboarding-flow/url", status: 503 });
  await page.goto("/");
  await expect(page.getByRole("heading", { name: "License agreement" })).toBeVisible();
  await page.getByRole("button", { name: "Agree and continue" }).click();
  await expect(page.getByText("Find stores and coverage near you")).toBeVisible();
  await page.getByRole("button", { name: "Not now" }).click();
  await expect(page.getByText("Stay up to date")).toBeVisible();
  await page.getByRole("button", { name: "Not now" }).click();
  await page.getByRole("button", { name: "Get started" }).click();
  await expect(page.getByRole("tab", { name: "Home" })).toBeVisible();
});
