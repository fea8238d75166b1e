/*
 * Unfolds a card of devices until 100 of them show, then measures how smoothly the page scrolls.
 */
import { type Measures, smooth } from "../figures.mts";
import { framesWhileScrolling } from "../stopwatch.mts";
import { button, openApp, rest, signIn, VIEWPORT, words } from "../visits.mts";

const DEVICE_COUNT = 100;

export const groups: Measures = {
  unfolded: smooth(`Scrolling Controls with ${DEVICE_COUNT} devices unfolded in one card`, async () => {
    const page = await openApp();
    await signIn(page, "ines");
    await page.getByRole("tab", { name: "Controls" }).click();
    const more = button(page, /^Show more devices/);
    // The wheel acts where the pointer is, so it has to be over the page first.
    await page.mouse.move(VIEWPORT.width / 2, VIEWPORT.height / 2);
    // The page draws its cards as they come into sight.
    for (let turns = 0; turns < 20 && !(await more.isVisible()); turns++) {
      await page.mouse.wheel(0, 200);
      await rest(page);
    }
    const devices = page.getByTestId("connectivityTypeText_device").filter({ visible: true });
    // Each press may add only some of the devices, so they are counted again before the next.
    while ((await devices.count()) < DEVICE_COUNT) await more.click();
    // Starts from this heading, since a page left at its end would lie still and make
    // framesWhileScrolling throw.
    await words(page, /^Device groups$/).scrollIntoViewIfNeeded();
    await rest(page);
    return framesWhileScrolling(page, { y: 60 });
  }),
};
