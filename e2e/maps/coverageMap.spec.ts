/*
 * Walks through the coverage map, once with a known position and once without. Permissions,
 * position, connection and tile address are set before the app opens, so that the first map
 * already uses them. Both tests reach the map through openMap, which scrolls the home until the
 * card exists. Trays lie over the map as dialogs and are closed before the map is used again.
 */
import type { Page } from "@playwright/test";
import { expect, test } from "../app";

const button = (page: Page, name: string | RegExp) => page.getByRole("button", { name });

async function closeTray(page: Page) {
  await page.getByRole("dialog").getByRole("button", { name: "Close" }).click();
  await expect(page.getByRole("dialog")).toHaveCount(0);
}

async function openMap(page: Page) {
  const card = button(page, /^Coverage map/);
  // The home draws its cards as they come near.
  await expect(async () => {
    // The wheel scrolls what lies under the pointer, so the pointer is first put over the page.
    await page.mouse.move(200, 400);
    await page.mouse.wheel(0, 600);
    // The short timeout ends a try after a second, so that toPass can scroll another 600 pixels
    // and look again.
    await expect(card).toBeAttached({ timeout: 1000 });
  }).toPass();
  await card.click();
}

test("on cellular the map shows the tower in use, another area and the way back", async ({
  app,
  page,
  context,
}) => {
  await context.grantPermissions(["geolocation"]);
  await context.setGeolocation({ latitude: 30.245, longitude: -97.765 });
  await page.request.post("/sandbox/phone", { data: { connection: "cellular" } });
  await page.request.post("/sandbox/mobile-config", { data: { mapTilesUrl: "/content/tiles/{z}/{x}/{y}" } });
  // The home's quick test would change the advice, if it ended first.
  await app.openAs("jane", { flagSet: "new", flags: { SVC_QUICK_SPEED_TEST_SNOWFLAKE: false } });
  await openMap(page);

  // The pattern also fixes the order: the network's name has to come before the question.
  await expect(page.getByRole("dialog")).toContainText(/Quarvel 5G.*How fast is it here\?/);
  await closeTray(page);
  // One tile answered with 200 is enough; other entries in the journal may have ended differently.
  expect(await app.journal("/content/tiles/")).toContainEqual(expect.objectContaining({ status: 200 }));
  const towerInUse = button(page, "Cell tower that you are connected to");
  await towerInUse.click();
  await expect(page.getByText("You’re connected to this tower")).toBeVisible();
  await closeTray(page);

  // Drags the map 350 pixels to the left and 320 down, far enough to take the tower in use out of
  // the area. The steps produce moves in between, as a hand would.
  await page.mouse.move(370, 200);
  await page.mouse.down();
  await page.mouse.move(20, 520, { steps: 8 });
  await page.mouse.up();
  await button(page, "Search this area").click();
  await expect(button(page, "Cell tower").first()).toBeAttached();
  // Other towers are drawn by now, so the absence of this one is a result of the new search and
  // not of an empty map.
  await expect(towerInUse).toHaveCount(0);
  await expect(page.getByRole("dialog")).toHaveCount(0);

  await button(page, "Show my position").click();
  // Being attached would not do here: the tower has to be back inside the visible part of the map.
  await expect(towerInUse).toBeInViewport();
  await expect(button(page, "Search this area")).toHaveCount(0);
});

test("without the position an address is searched, and is recent after a restart", async ({ app, page }) => {
  const address = "310 Mesa Drive, Tulsa, OK 74105";
  await app.openAs("jane", { flagSet: "new" });
  await openMap(page);
  await expect(page.getByText("Location is off")).toBeVisible();
  await button(page, "Search a new area").click();
  // Two fragments of the address, from the street and the city, must be enough to find it.
  await page.getByRole("textbox").fill("mesa tul");
  await button(page, address).click();
  await expect(page.getByRole("dialog", { name: "Your Search" })).toContainText(address);
  await closeTray(page);
  await expect(page.getByRole("img", { name: "Your Searched Location" })).toBeInViewport();
  await expect(button(page, "Cell tower").first()).toBeInViewport();

  // Loading the app anew clears its memory, so the address can be offered for removal only if it
  // was stored.
  await page.goto("/");
  await openMap(page);
  await button(page, "Search a new area").click();
  await button(page, `Remove ${address}`).click();
  await expect(page.getByText(address)).toHaveCount(0);
});
