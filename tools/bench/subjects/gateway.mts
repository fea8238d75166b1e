/*
 * Signs in, opens the list of all devices and measures how smoothly it scrolls under a wheel held
 * over its Refresh button.
 */
import { type Measures, smooth } from "../figures.mts";
import { framesWhileScrolling, middleOfBox } from "../stopwatch.mts";
import { button, openApp, rest, signIn } from "../visits.mts";

export const gateway: Measures = {
  myDevices: smooth("Scrolling my devices with 250 rows", async () => {
    const page = await openApp({ flagSet: "new" });
    await signIn(page, "ines");
    // A guest has this tab too, and signing in leads home.
    await page.waitForFunction(() => localStorage.getItem("myquarvel/LOGIN_LAST_SUCCESS_TIME"));
    await rest(page);
    await page.getByRole("tab", { name: "Devices" }).click();
    // Matches only a count of three digits, so the click waits until at least 100 devices are
    // named.
    await button(page, /^See all \d{3} devices$/).click();
    await button(page, /^Refresh$/).waitFor();
    await rest(page);
    return framesWhileScrolling(page, { y: 100 }, await middleOfBox(button(page, /^Refresh$/)));
  }),
};
