/*
 * Measures how long a tab takes to show its first cards, leaving out the server's time. Each
 * measure signs in anew, so the tab has not been opened before in that page.
 */
import { type Measures, within } from "../figures.mts";
import { timeBeyondServer } from "../stopwatch.mts";
import { fillSignIn, openApp, openHome, rest, TABS, tab } from "../visits.mts";

/**
 * The home page is opened while the arguments are worked out, so the sign-in is over before the
 * timing starts. The name also picks the words to wait for, and its type admits only tabs that
 * have some.
 */
const firstOpening = (name: keyof typeof TABS) =>
  within(400, `The first opening of the ${name} tab, beyond the server's time`, async () =>
    timeBeyondServer(tab(await openHome(), name), TABS[name]),
  );

export const tabs: Measures = {
  home: within(400, 'From "Sign in" to the first cards, beyond the server\'s time', async () => {
    const page = await openApp();
    const send = await fillSignIn(page);
    // Nobody types faster than this.
    await rest(page);
    return timeBeyondServer(send, TABS.Home);
  }),
  services: firstOpening("Services"),
  controls: firstOpening("Controls"),
  shop: firstOpening("Shop"),
  chat: firstOpening("Chat"),
};
