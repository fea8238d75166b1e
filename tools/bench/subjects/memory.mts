import type { Page } from "playwright";
import type { Figure, Measures } from "../figures.mts";
import { button, openApp, openHome, rest, signIn, tab, WELCOME, words } from "../visits.mts";

/** Within this time the app takes a page's repeated message for the same one. */
const MESSAGE_PAUSE_MS = 1000;

/** Compiled code, and what the browser holds outside the scripts' memory. */
const NOT_THE_APPS = new Set(["code", "native"]);

/** All objects in one row of numbers, as many for each as there are fields. */
interface HeapSnapshot {
  snapshot: { meta: { node_fields: string[]; node_types: (string | string[])[] } };
  nodes: number[];
}

async function heapMbAfterRoad(page: Page): Promise<number> {
  await signIn(page);
  await button(page, "See bill details").click();
  await page.frameLocator("iframe").last().getByRole("button", { name: "Back to the app" }).click();
  await page.getByRole("button", { name: "Profile", exact: true }).first().click();
  await button(page, "Settings").click();
  await button(page, "Sign out").click();
  await page.getByText(WELCOME).waitFor();
  await page.waitForTimeout(MESSAGE_PAUSE_MS);
  return heapMb(page);
}

/** Of each tab a card that opens a screen, and words of that screen. */
const MAIN_SCREENS = [
  { name: "Services", card: /010-0142/, shows: "Unlimited Premium" },
  { name: "Controls", card: "See account usage", shows: "Account usage" },
  { name: "Controls", card: "Groups", shows: "Device groups" },
  { name: "Shop", card: /^Your benefits/, shows: "Kindrel" },
  { name: "Home", card: "Make a payment", shows: "Swipe to pay" },
  { name: "Home", card: /^Messages/, shows: "Unread" },
  { name: "Chat", card: "Explain my bill", shows: "$80.00" },
] as const;

async function heapMbAfterTabs(page: Page): Promise<number> {
  for (const { name, card, shows } of MAIN_SCREENS) {
    await tab(page, name).click();
    // Words of the tab before must not pass for this one's.
    await rest(page);
    const opener = button(page, card);
    await opener.or(words(page, shows)).first().waitFor();
    // The chat leads back to its open conversation. A card's words lie over its button.
    if (await opener.isVisible()) await opener.click({ force: true });
    await rest(page);
    await words(page, shows).waitFor();
    await button(page, /^(Back|Go back|Close|Cancel)/).click();
    await rest(page);
  }
  return heapMb(page);
}

/** What the app's own objects take. The browser also compiles ever more of what runs often: that is no leak. */
async function heapMb(page: Page): Promise<number> {
  const session = await page.context().newCDPSession(page);
  const chunks: string[] = [];
  session.on("HeapProfiler.addHeapSnapshotChunk", ({ chunk }) => chunks.push(chunk));
  await session.send("HeapProfiler.takeHeapSnapshot");
  await session.detach();
  const { snapshot, nodes }: HeapSnapshot = JSON.parse(chunks.join(""));
  const { node_fields: fields, node_types: types } = snapshot.meta;
  const kind = fields.indexOf("type");
  const size = fields.indexOf("self_size");
  let bytes = 0;
  for (let node = 0; node < nodes.length; node += fields.length) {
    if (!NOT_THE_APPS.has(types[kind]?.[nodes[node + kind] ?? 0] ?? "")) bytes += nodes[node + size] ?? 0;
  }
  return bytes / 1024 / 1024;
}

/** The first walk loads the screens: what it leaves is the app itself. */
async function leftByThreeMore(what: string, heapMbAfterWalk: () => Promise<number>): Promise<Figure[]> {
  const loaded = await heapMbAfterWalk();
  for (let walk = 0; walk < 2; walk++) await heapMbAfterWalk();
  const value = Math.max(0, (await heapMbAfterWalk()) - loaded);
  return [{ what: `Memory that three more walks ${what} leave`, value, unit: "MB", atMost: 0.5 }];
}

export const memory: Measures = {
  async road() {
    const page = await openApp();
    return leftByThreeMore("of the first road", () => heapMbAfterRoad(page));
  },
  async tabs() {
    const page = await openHome();
    return leftByThreeMore("through all tabs", () => heapMbAfterTabs(page));
  },
};
