import { AxeBuilder } from "@axe-core/playwright";
import { type App, expect, test } from "./app";

/** What keeps somebody from using the page, by its rule and the first element that breaks it. */
async function barriersOn({ page }: App) {
  const { violations } = await new AxeBuilder({ page }).exclude("iframe").analyze();
  return violations
    .filter(({ impact }) => impact === "serious" || impact === "critical")
    .map(({ id, nodes }) => `${id}: ${nodes[0]?.html}`);
}

for (const colorScheme of ["light", "dark"] as const) {
  test(`the way from the first launch to the account has no barriers in the ${colorScheme} scheme`, async ({
    app,
    page,
  }) => {
    test.slow();
    await page.emulateMedia({ colorScheme, reducedMotion: "reduce" });
    await page.goto("/");
    await expect(page.getByText("By continuing, you agree")).toBeVisible();
    expect.soft(await barriersOn(app), "welcome panels").toEqual([]);

    await page.getByRole("button", { name: "Skip" }).click();
    await expect(page.getByText("Bring your world together")).toBeVisible();
    expect.soft(await barriersOn(app), "page for visitors").toEqual([]);

    await page.getByRole("tab", { name: "Shop" }).click();
    await expect(page.getByText("Trade in, trade up")).toBeVisible();
    expect.soft(await barriersOn(app), "shop").toEqual([]);

    await page.getByRole("tab", { name: "Home" }).click();
    await app.signIn("jane");
    await expect(page.getByText("AutoPay pays this bill")).toBeVisible();
    expect.soft(await barriersOn(app), "home page").toEqual([]);

    await page.getByRole("button", { name: /^Messages/ }).click();
    await expect(page.getByRole("heading", { name: "Yesterday" })).toBeVisible();
    expect.soft(await barriersOn(app), "inbox").toEqual([]);
    await page.getByRole("button", { name: /back/i }).last().click();

    await app.openAccount();
    await expect(page.getByText("Wireless account lock")).toBeVisible();
    expect.soft(await barriersOn(app), "account").toEqual([]);

    await app.openSettings();
    await expect(page.getByRole("button", { name: "Privacy notice" })).toBeVisible();
    expect.soft(await barriersOn(app), "settings").toEqual([]);
  });
}

test("the keyboard stays within the tab that shows", async ({ app, page }) => {
  await app.open();
  await page.getByRole("tab", { name: "Shop" }).click();
  await expect(page.getByRole("button", { name: "Offer details" }).first()).toBeVisible();
  const reached = new Set<string | null | undefined>();
  for (let press = 0; press < 30; press++) {
    await page.keyboard.press("Tab");
    reached.add(await page.evaluate(() => document.activeElement?.textContent));
  }
  expect(reached).toContain("Offer details");
  expect(reached).not.toContain("Sign in");
});

test("a page that slides away gives the keyboard back to the button that opened it", async ({
  app,
  page,
}) => {
  await app.openAs("jane", { flagSet: "legacy" });
  const benefits = page.getByRole("button", { name: "Your benefits" });
  await benefits.press("Enter");
  await page.getByRole("button", { name: "Close" }).press("Enter");
  await expect(benefits).toBeFocused();
});
