/*
 * Measures the security pages of an account with ten phones: the time to the overview's first
 * card, and the frames while the phones are swiped through. Both start from the account page at
 * rest; the second walks on through the overview to one phone.
 */
import { type Measures, smooth, within } from "../figures.mts";
import { framesWhileScrolling, timeBeyondServer } from "../stopwatch.mts";
import { button, openHome, rest, words } from "../visits.mts";

/** So many phones that a swipe does not reach the last one. */
const PHONES = 10;

async function openAccount() {
  const page = await openHome({ fillers: { lines: PHONES } });
  await button(page, "Profile").click();
  await words(page, "Mobile security").waitFor();
  await rest(page);
  return page;
}

export const security: Measures = {
  overview: within(300, "The security overview's first card, without the server's time", async () => {
    const page = await openAccount();
    return timeBeyondServer(words(page, "Mobile security"), ["calls blocked"]);
  }),

  carousel: smooth(`Swiping through ${PHONES} phones`, async () => {
    const page = await openAccount();
    await words(page, "Mobile security").click();
    await button(page, /^Jane/).click();
    await words(page, "Spam calls").waitFor();
    // The page's arrival must be over, or its frames would mix with those of the swiping.
    await rest(page);
    return framesWhileScrolling(page, { x: 16 });
  }),
};
