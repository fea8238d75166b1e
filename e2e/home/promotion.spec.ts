/*
 * Follows a promotion for the profile button through repeated loads of the home page, once with
 * words and once without. The first test uses the sandbox's own promotion and counts how often the
 * app asks for it, while the second replaces the answer itself.
 */
import { expect, test } from "../app";

test("a promotion rings the profile button, and stays away once it was shown often enough", async ({
  app,
  page,
}) => {
  const promotion = page.getByText("Your account, one tap away");
  await page.request.post("/sandbox/promotion", { data: { isRunning: true } });
  await app.openAs("jane");
  await page.getByRole("button", { name: "Not now" }).click();
  await expect(promotion).toHaveCount(0);

  await page.reload();
  const ring = page.getByRole("button", { name: "Open your account" });
  const middleOf = async (box: typeof ring) => {
    // A box that isn't drawn gives null and would count as the point 0, 0, so the ring has to be
    // visible before it is measured.
    const { x = 0, y = 0, width = 0, height = 0 } = (await box.boundingBox()) ?? {};
    return [Math.round(x + width / 2), Math.round(y + height / 2)];
  };
  await expect(ring).toBeVisible();
  expect(await middleOf(ring)).toEqual(await middleOf(page.getByLabel("Profile", { exact: true })));
  await ring.click();
  await expect(page.getByText("Wireless account lock")).toBeVisible();

  await page.goto("/");
  await expect(page.getByText("Technician visit tomorrow")).toBeVisible();
  // Three loads make three requests: the sign-in, the reload and the visit to "/". Before the
  // third, the promotion's absence would mean nothing.
  await expect.poll(async () => (await app.journal("promotion-info")).length).toBe(3);
  // Nothing tells that a promotion has decided to stay away: it would be there by now.
  await page.waitForTimeout(3000);
  await expect(promotion).toHaveCount(0);
});

test("a promotion without words rings the button alone, until it is pressed", async ({ app, page }) => {
  const highlightedHeaderButtonInfo = { key: "profile", ruduText: "New here" };
  await app.haveFaults({ route: "GET */promotion-info", body: { highlightedHeaderButtonInfo } });
  await app.openAs("jane");
  await page.getByRole("button", { name: "New here" }).click();
  await expect(page.getByRole("button", { name: "New here" })).toHaveCount(0);
  await app.openAccount();
  await expect(page.getByText("Wireless account lock")).toBeVisible();
});
