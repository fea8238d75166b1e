/*
 * Measures how many frames come while the mouse drags a map, or the sheet over it, for three
 * seconds. Each measure opens its own page, leads it to a map with a set number of stores, devices
 * or markers, and hands the page to one of two gesture functions that press the button, keep
 * moving and return the frames. The crowd is arranged before the map is opened: through the
 * sandbox, through the fillers of the opening, or by answering the map's request right here.
 */
import type { Page } from "playwright";
import type { MapDataAnswer } from "../../../features/coverage-map";
import { type Measures, smooth } from "../figures.mts";
import { framesDuring, middleOfBox } from "../stopwatch.mts";
import { app, button, openApp, rest, signIn, VIEWPORT } from "../visits.mts";

/**
 * Serves both as the time in which frames are counted and as the length of the gesture. If the
 * gesture were shorter, frames of a map at rest would count too.
 */
const DRAGGING_MS = 3000;
/**
 * Sets the number of lines asked from the sandbox and the number of switches pressed afterwards,
 * so the two stay equal.
 */
const FAMILY_SIZE = 10;
const MARKERS_IN_LAYER = 100;
const MANY_STORES = 200;
/**
 * The browser's pretended position and the middle of the marker grid, so that the markers lie
 * around the customer.
 */
const AUSTIN = { latitude: 30.245, longitude: -97.765 };

/** Round and round, from the free strip beside the controls. */
async function framesWhileDragging(page: Page): Promise<number> {
  const start = { x: 8, y: 280 };
  const map = page.getByRole("application").filter({ visible: true }).last();
  const marker = map.getByRole("button").first();
  await marker.waitFor();
  await rest(page);
  // Taken only after the rest, so that a marker still settling into place is not mistaken for a
  // dragged one.
  const before = await marker.boundingBox();

  await page.mouse.move(start.x, start.y);
  await page.mouse.down();
  const frames = await framesDuring(page, DRAGGING_MS, async () => {
    // The circle has its centre 120 pixels right of the start and a radius of 80, so x runs from
    // 48 to 208 and y from 200 to 360. At 0.1 radians a step, 63 steps make one round.
    for (let turn = 0, end = Date.now() + DRAGGING_MS; Date.now() < end; turn += 0.1) {
      await page.mouse.move(start.x + 120 + 80 * Math.cos(turn), start.y + 80 * Math.sin(turn));
      await page.waitForTimeout(10);
    }
  });
  // A gesture that misses the map would still yield a fine number of frames, so the marker must
  // have changed its x. If it had no box either before or after, the two compare as equal and this
  // throws as well.
  if ((await marker.boundingBox())?.x === before?.x) throw new Error("The map did not move");
  return frames;
}

/** All of them within the first view. */
const crowdedLayer = (type: "cellTower" | "wifi"): MapDataAnswer => ({
  networkInfo: Array.from({ length: MARKERS_IN_LAYER }, (_, index) => {
    // Ten rows of ten. Index 37 is row 3, column 7: a cell tower lands at 30.2375, -97.7575 and a
    // hotspot at 30.24, -97.7575. The half row between the types keeps the two layers from
    // covering each other.
    const coordinate = {
      latitude: AUSTIN.latitude + (Math.floor(index / 10) - (type === "wifi" ? 4 : 4.5)) * 0.005,
      longitude: AUSTIN.longitude + ((index % 10) - 4.5) * 0.003,
    };
    return { itemType: "Marker", type, geometry: [{ coordinate, image: type }] };
  }),
});

/** The finder's map, with all stores around the customer. */
async function openStores(): Promise<Page> {
  const page = await openApp();
  // The number of stores must be set before the finder searches below.
  await page.request.post(`${app}/sandbox/stores`, { data: { count: MANY_STORES } });
  await page.getByRole("tab", { name: "Shop" }).click();
  await button(page, "Find a store").first().click();
  await page.getByRole("textbox").fill("78704");
  await page.getByText("Market Street").first().waitFor();
  return page;
}

async function framesWhilePulling(page: Page): Promise<number> {
  await rest(page);
  const { x, y } = await middleOfBox(button(page, "Make the sheet higher or lower"));
  await page.mouse.move(x, y);
  await page.mouse.down();
  return framesDuring(page, DRAGGING_MS, async () => {
    for (let turn = 0, end = Date.now() + DRAGGING_MS; Date.now() < end; turn += 0.1) {
      // The cosine starts at 1, so the first move stays at the handle and nothing jumps. From
      // there the mouse goes up 300 pixels and comes back.
      await page.mouse.move(x, y - 150 + 150 * Math.cos(turn));
      await page.waitForTimeout(10);
    }
  });
}

export const maps: Measures = {
  stores: smooth(`Dragging the store finder's map with ${MANY_STORES} stores`, async () =>
    framesWhileDragging(await openStores()),
  ),

  "stores-sheet": smooth("Pulling the sheet over that map up and down", async () =>
    framesWhilePulling(await openStores()),
  ),

  family: smooth(`Dragging the map of ${FAMILY_SIZE} devices`, async () => {
    const page = await openApp({ fillers: { lines: FAMILY_SIZE } });
    await signIn(page);
    await page.getByRole("tab", { name: "Controls" }).click();
    await button(page, "Enable location sharing").click();
    await button(page, "Get started").click();
    const switches = page.getByRole("dialog").getByRole("switch");
    for (let index = 0; index < FAMILY_SIZE; index++) await switches.nth(index).click();
    await button(page, "Share locations").click();
    await button(page, "Open the map").click();
    return framesWhileDragging(page);
  }),

  coverage: smooth(`Dragging the coverage map with ${2 * MARKERS_IN_LAYER} markers`, async () => {
    const page = await openApp({ flagSet: "new" });
    await page.context().grantPermissions(["geolocation"]);
    await page.context().setGeolocation(AUSTIN);
    // Must be in place before the sign-in, so that no map request gets past it. A request without
    // "layer=wifi" in its address gets the cell towers.
    await page.route(/\/map-data\?/, (route) =>
      route.fulfill({
        json: crowdedLayer(route.request().url().includes("layer=wifi") ? "wifi" : "cellTower"),
      }),
    );
    await signIn(page);
    await page.getByRole("tab").first().waitFor();
    const card = button(page, /^Coverage map/);
    // The wheel turns at the mouse's position, so the mouse has to be over the page first.
    await page.mouse.move(VIEWPORT.width / 2, VIEWPORT.height / 2);
    // The page draws its cards as they come into sight.
    for (let turns = 0; turns < 20 && !(await card.isVisible()); turns++) {
      await page.mouse.wheel(0, 600);
      await rest(page);
    }
    await card.click();
    await page.getByRole("dialog").getByRole("button", { name: "Close" }).click();
    return framesWhileDragging(page);
  }),
};
