/*
 * Browser tests of the debugging tools: changing the environment, and overriding a feature flag.
 * In both, a choice is made in the panel and the page is reloaded before its effect is checked,
 * which also proves that the choice was kept.
 */
import { type App, expect, test } from "../app";

/**
 * The flag hides the panel, so false is what brings the tools up.
 */
const TOOLS_ON = { SVC_ACCR_ZIDARUDU_HIDE_DEBUG_PANEL: false };

const button = ({ page }: App, name: string | RegExp) => page.getByRole("button", { name, exact: true });

/**
 * `from` has to be the environment now in force, as the button carries its name. The new name is
 * awaited at the end, so that a caller does not reload before the choice has registered.
 */
async function chooseEnvironment(app: App, from: string, to: string) {
  await button(app, "Configuration").click();
  await button(app, `Environment: ${from}`).click();
  await button(app, to).click();
  await expect(button(app, `Environment: ${to}`)).toBeVisible();
}

test("an environment that cannot be reached is kept, and the panel leads back from it", async ({
  app,
  page,
}) => {
  await app.haveFlags({ flags: TOOLS_ON });
  await app.open();
  await chooseEnvironment(app, "PROD", "STAGE");
  await page.reload();
  await expect(page.getByText("Environment: STAGE")).toBeVisible();
  await expect(page.getByText("Phones, plans and home internet")).toHaveCount(0);

  await chooseEnvironment(app, "STAGE", "PROD");
  await page.reload();
  await expect(page.getByText("Environment: PROD")).toBeVisible();
  await expect(page.getByText("Phones, plans and home internet")).toBeVisible();
});

test("a flag overridden from any page's title chooses the other store finder, until it is cleared", async ({
  app,
  page,
}) => {
  // Waits for the finder's question, so that a missing map button afterwards is no mere sign of a
  // page still loading.
  const openFinder = async () => {
    await page.getByRole("tab", { name: "Shop" }).click();
    await button(app, "Find a store").first().click();
    await expect(page.getByText("Where should we look?")).toBeVisible();
  };
  const openFlag = async () => {
    await button(app, "Feature flags").click();
    await page.getByRole("textbox", { name: "Filter" }).fill("find_store");
  };
  // A locator is looked up at each use, so this one serves before and after the reload.
  const toMap = button(app, "Show stores near me");

  await app.haveFlags({ flags: TOOLS_ON });
  await app.open();
  await button(app, "Configuration").click();
  await page.getByRole("switch", { name: "Runtime debugging" }).click();
  // With runtime debugging on, pressing a page's title leads to the tools; the finder's title
  // serves the same way below.
  await page.getByRole("heading", { name: "Configuration" }).first().click();
  await openFlag();
  await page.getByRole("switch", { name: "SVC_ENABLE_FIND_STORE_FS" }).click();

  await page.reload();
  await openFinder();
  await expect(toMap).toHaveCount(0);
  await page.getByRole("heading", { name: "Find a store" }).first().click();
  await openFlag();
  await button(app, "Clear").click();

  await page.reload();
  await openFinder();
  await expect(toMap).toBeVisible();
});
