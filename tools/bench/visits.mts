// The built app with its sandbox, and a browser that visits it.
import { resolve } from "node:path";
import { chromium, type Page } from "playwright";
import { customerPassword } from "../../sandbox/data/customers";
import type { FlagSet, FlagSetName } from "../../sandbox/data/flags/flagSets";
import { createServer } from "../../sandbox/frame/server";
import { findChromium } from "../chromium.mjs";

export const VIEWPORT = { width: 390, height: 844 };
export const WELCOME = "Welcome to myQuarvel";

/** Jane's tabs, each with words of its first cards. */
export const TABS = {
  Home: ["Welcome, Jane", "See bill details"],
  Services: ["010-0142", "Add a line"],
  Controls: ["Speed test", "in 7 days"],
  Shop: ["Ways to save", "Offer details"],
  Chat: ["how can I help you?", "Explain my bill"],
};

/** Longer than a page takes to slide in and to draw its cards. */
const REST_MS = 1500;

export const root = resolve(import.meta.dirname, "../..");

async function serve(folder: string): Promise<string> {
  const server = await createServer({ app: { folder: resolve(root, folder) } });
  return server.listen({ port: 0, host: "127.0.0.1" });
}

export const app = await serve(process.env.WEB_FOLDER ?? "dist/web");
export const scenes = await serve(".cache/bench-scenes");
export const browser = await chromium.launch({ executablePath: findChromium() });

/** In a browser with empty caches, and so in a world of its own. */
export async function newPage(slowdown = 1): Promise<Page> {
  const context = await browser.newContext({ viewport: VIEWPORT, locale: "en-US" });
  const page = await context.newPage();
  // The compiler names inner functions through a helper that pages don't have.
  await page.addInitScript("globalThis.__name = (named) => named");
  await page.addInitScript(() => {
    performance.setResourceTimingBufferSize(5000);
    // The first run has pages of its own; measured is what everybody sees from then on.
    localStorage.setItem("myquarvel/SETUP_LAST_UNCOMPLETED_SCREEN", "s:MainPage");
    localStorage.setItem("myquarvel/SETUP_IS_FIRST_TIME_ONBOARDING_PENDING", "b:false");
  });
  if (slowdown > 1) {
    const session = await context.newCDPSession(page);
    await session.send("Emulation.setCPUThrottlingRate", { rate: slowdown });
  }
  return page;
}

export async function closePages() {
  for (const context of browser.contexts()) await context.close();
}

interface Situation {
  flagSet?: FlagSetName;
  /** What differs from the flag set. */
  flags?: Partial<FlagSet>;
  /** How many of them there are to be. */
  fillers?: { cards?: number; lines?: number; payments?: number; activities?: number };
}

/** The welcome page, as Jane finds it. */
export async function openApp({ flagSet = "newest", flags, fillers = {} }: Situation = {}): Promise<Page> {
  const page = await newPage();
  const ask = (what: string, data: object) =>
    page.request.post(`${app}/sandbox/${what}`, { data, failOnStatusCode: true });
  await ask("flags", { set: flagSet, flags });
  for (const [kind, count] of Object.entries(fillers)) await ask(`filler-${kind}`, { userId: "jane", count });
  await page.goto(app);
  return page;
}

/** Answers the button that sends the form. */
export async function fillSignIn(page: Page, userId = "jane") {
  await page.getByRole("button", { name: "Sign in" }).click();
  const form = page.frameLocator('iframe[src*="/signin"]');
  await form.getByLabel("User ID").fill(userId);
  await form.getByLabel("Password").fill(customerPassword());
  return form.getByRole("button", { name: "Sign in" });
}

export async function signIn(page: Page, userId?: string) {
  await (await fillSignIn(page, userId)).click();
}

/** Jane's home page, at rest. */
export async function openHome(situation?: Situation): Promise<Page> {
  const page = await openApp(situation);
  await signIn(page);
  await words(page, /Make a payment|184\.37/).waitFor();
  await rest(page);
  return page;
}

export async function openServices(situation?: Situation): Promise<Page> {
  const page = await openHome(situation);
  await page.getByRole("tab", { name: "Services" }).click();
  await words(page, /010-0142/).waitFor();
  await rest(page);
  return page;
}

export const rest = (page: Page) => page.waitForTimeout(REST_MS);

export const button = (page: Page, name: string | RegExp) =>
  page.getByRole("button", { name, exact: true }).filter({ visible: true }).last();

export const tab = (page: Page, name: string) => page.getByRole("tab", { name });

export const words = (page: Page, text: string | RegExp) =>
  page.getByText(text).filter({ visible: true }).last();
