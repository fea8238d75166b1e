/*
 * Two tests look at the welcome page and its search panel. The first goes from a search to the
 * website and back, then starts the app again to find the result remembered. The second checks how
 * the two layers lie: the welcome page has to be seen through the panel, but not be reached by
 * focus.
 */
import { expect, test } from "./app";

test("a visitor searches the website, comes back, and finds the result again after a restart", async ({
  app,
  page,
}) => {
  await app.open();
  await page.getByRole("button", { name: "Search" }).click();
  await page.getByRole("textbox", { name: "Search Quarvel" }).fill("roam");
  await page.getByRole("link", { name: /International roaming/ }).click();
  const site = page.frameLocator("iframe").last();
  await expect(site.getByRole("heading", { name: "International roaming" })).toBeVisible();
  await page.getByRole("button", { name: "Close" }).click();
  await page.getByRole("button", { name: "Cancel" }).click();
  // With no text field left in the page, the search panel is really closed and not just covered.
  await expect(page.getByRole("textbox")).toHaveCount(0);
  await expect(page.getByText("Welcome to myQuarvel")).toBeVisible();
  // An empty journal for this path shows that the search went through without a login request.
  expect(await app.journal("/msapi/login")).toEqual([]);

  await page.goto("/");
  await page.getByRole("button", { name: "Search" }).click();
  await expect(page.getByRole("button", { name: "Remove International roaming" })).toBeVisible();
});

test("the welcome page shows above the search panel, out of the keyboard's reach", async ({ app, page }) => {
  await app.open();
  await page.getByRole("button", { name: "Search" }).click();
  await expect(page.getByText("Quick links")).toBeVisible();
  // Takes the layers at one point near the top and drops those that contain the welcome text.
  // Computed colors that are see-through begin with "rgba" and opaque ones with "rgb(", so what
  // remains are solid grounds that could cover the text.
  const groundsOverIt = await page.getByText("Welcome to myQuarvel").evaluate((welcome) =>
    document
      .elementsFromPoint(100, 20)
      .filter((layer) => !layer.contains(welcome))
      .map((layer) => getComputedStyle(layer).backgroundColor)
      .filter((color) => !color.startsWith("rgba")),
  );
  expect(groundsOverIt).toEqual([]);
  // By default a role lookup passes over elements hidden from screen readers, so includeHidden is
  // needed to reach this button at all.
  const signIn = page.getByRole("button", { name: "Sign in", includeHidden: true });
  await signIn.focus();
  await expect(signIn).not.toBeFocused();
});
