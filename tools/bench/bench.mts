import { spawn } from "node:child_process";
import { availableParallelism, loadavg } from "node:os";
import { resolve } from "node:path";
import { type Browser, type BrowserContext, chromium, type Page } from "playwright";
import { MAX_FIRST_SCRIPTS_KB, scriptsKb } from "../../e2e/firstScripts";
import { customerPassword } from "../../sandbox/data/customers";
import { createServer } from "../../sandbox/frame/server";
import { findChromium } from "../chromium.mjs";
import { freePort } from "../ports.mjs";

const ROUNDS = 5;
const VIEWPORT = { width: 390, height: 844 };

const folder = (path: string) => resolve(import.meta.dirname, "../..", path);

async function serve(path: string): Promise<string> {
  const server = await createServer({ app: { folder: folder(path) } });
  return server.listen({ port: 0, host: "127.0.0.1" });
}

const app = await serve(process.env.WEB_FOLDER ?? "dist/web");
const scenes = await serve(".cache/bench-scenes");
const browser: Browser = await chromium.launch({ executablePath: findChromium() });

function say(what: string, value: number, unit: string, limit?: { atMost?: number; atLeast?: number }) {
  const isGood = !limit || (value <= (limit.atMost ?? Infinity) && value >= (limit.atLeast ?? 0));
  const wanted =
    limit?.atMost !== undefined ? `at most ${limit.atMost}` : limit && `at least ${limit.atLeast}`;
  const shown = value >= 100 ? Math.round(value) : Number(value.toFixed(2));
  console.log(`${isGood ? "✓" : "✗"} ${what.padEnd(76)} ${`${shown} ${unit}`.padStart(14)}  ${wanted ?? ""}`);
}

const median = (values: number[]) => [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)] ?? 0;

async function newPage(slowdown = 1): Promise<Page> {
  const context: BrowserContext = await browser.newContext({ viewport: VIEWPORT, locale: "en-US" });
  const page = await context.newPage();
  // The compiler names inner functions through a helper that pages don't have.
  await page.addInitScript("globalThis.__name = (named) => named");
  // The first run has pages of its own; measured is what everybody sees from then on.
  await page.addInitScript(() => {
    localStorage.setItem("myquarvel/SETUP_LAST_UNCOMPLETED_SCREEN", "s:MainPage");
    localStorage.setItem("myquarvel/SETUP_IS_FIRST_TIME_ONBOARDING_PENDING", "b:false");
  });
  if (slowdown > 1) {
    const session = await context.newCDPSession(page);
    await session.send("Emulation.setCPUThrottlingRate", { rate: slowdown });
  }
  return page;
}

/** Milliseconds from the start of the navigation until the text is on the screen, in a browser with empty caches. */
async function timeToText(url: string, text: string, slowdown: number): Promise<number> {
  const times: number[] = [];
  for (let round = 0; round < ROUNDS; round++) {
    const page = await newPage(slowdown);
    await page.goto(url, { waitUntil: "commit" });
    const drawn = await page.waitForFunction(
      (wanted) =>
        document.body?.textContent.includes(wanted) &&
        !document.querySelector("#root > svg, [data-testid=launchPicture]") &&
        performance.now(),
      text,
      { polling: "raf" },
    );
    times.push((await drawn.jsonValue()) as number);
    await page.context().close();
  }
  return median(times);
}

async function measureStart() {
  const page = await newPage();
  await page.goto(app);
  await page.getByText("Welcome to myQuarvel").waitFor();
  const kilobytes = await scriptsKb(page);
  await page.context().close();
  say("JavaScript until the welcome page shows, compressed", kilobytes, "KB", {
    atMost: MAX_FIRST_SCRIPTS_KB,
  });

  for (const { slowdown, limit, times } of [
    { slowdown: 1, limit: 0.8 },
    { slowdown: 4, limit: 2, times: { atMost: 2.2 } },
  ]) {
    const how = slowdown > 1 ? ", processor slowed four times" : "";
    const welcome = await timeToText(app, "Welcome to myQuarvel", slowdown);
    const bare = await timeToText(`${scenes}/?bare`, "A bare page", slowdown);
    say(`Welcome page drawn${how}`, welcome / 1000, "s", { atMost: limit });
    say(`… compared with a bare page on the same libraries${how}`, welcome / bare, "times", times);
  }
}
async function signIn(page: Page, userId: string) {
  await page.getByRole("button", { name: "Sign in" }).click();
  const form = page.frameLocator('iframe[src*="/signin"]');
  await form.getByLabel("User ID").fill(userId);
  await form.getByLabel("Password").fill(customerPassword());
  await form.getByRole("button", { name: "Sign in" }).click();
}

/** Within this time the app takes a page's repeated message for the same one. */
const MESSAGE_PAUSE_MS = 1000;

async function heapAfterRoad(page: Page): Promise<number> {
  await signIn(page, "jane");
  await page.getByRole("button", { name: "See bill details" }).click();
  await page.frameLocator("iframe").last().getByRole("button", { name: "Back to the app" }).click();
  await page.getByRole("button", { name: "Profile", exact: true }).first().click();
  await page.getByRole("button", { name: "Settings", exact: true }).click();
  await page.getByRole("button", { name: "Sign out" }).click();
  await page.getByText("Welcome to myQuarvel").waitFor();
  await page.waitForTimeout(MESSAGE_PAUSE_MS);
  const session = await page.context().newCDPSession(page);
  await session.send("HeapProfiler.collectGarbage");
  const { usedSize } = await session.send("Runtime.getHeapUsage");
  await session.detach();
  return usedSize / 1024 / 1024;
}

async function measureMemory() {
  const page = await newPage();
  await page.goto(app);
  // The first walk loads the screens: what it leaves is the app itself.
  const loaded = await heapAfterRoad(page);
  for (let walk = 0; walk < 2; walk++) await heapAfterRoad(page);
  const grown = (await heapAfterRoad(page)) - loaded;
  say("Memory that three more walks of the first road leave", Math.max(0, grown), "MB", { atMost: 2 });
  await page.context().close();
}

/** Frames a second while the wheel turns over the middle of the page. */
async function framesWhileScrolling(page: Page, direction: "down" | "right"): Promise<number> {
  await page.mouse.move(VIEWPORT.width / 2, 200);
  const counting = page.evaluate(
    () =>
      new Promise<number>((done) => {
        const start = performance.now();
        let frames = 0;
        const count = (now: number) => {
          frames++;
          if (now - start < 3000) requestAnimationFrame(count);
          else done((frames * 1000) / (now - start));
        };
        requestAnimationFrame(count);
      }),
  );
  for (let turn = 0; turn < 90; turn++) {
    await page.mouse.wheel(direction === "right" ? 150 : 0, direction === "down" ? 150 : 0);
    await page.waitForTimeout(25);
  }
  return counting;
}

/** Milliseconds from the answer that holds the bill until its card is on the screen. */
async function timeToBill(page: Page): Promise<number> {
  const drawn = await page.waitForFunction(
    () => document.body.textContent.includes("See bill details") && performance.now(),
    undefined,
    { polling: "raf" },
  );
  const arrived = await page.evaluate(
    () =>
      (performance.getEntriesByType("resource") as PerformanceResourceTiming[]).find(({ name }) =>
        name.includes("/pages/page?"),
      )?.responseEnd ?? 0,
  );
  return ((await drawn.jsonValue()) as number) - arrived;
}

async function measureLongPages() {
  const page = await newPage();
  await page.goto(app);
  await signIn(page, "jane");
  say("First cards drawn after their data arrived", await timeToBill(page), "ms", { atMost: 300 });
  await page.context().close();

  // Filler cards stand on skeleton pages, such as the classic home.
  const classic = await newPage();
  await classic.request.post(`${app}/sandbox/flags`, { data: { set: "legacy" } });
  await classic.request.post(`${app}/sandbox/filler-cards`, { data: { count: 200 } });
  await classic.goto(app);
  await signIn(classic, "jane");
  await classic.getByText("Order on its way").waitFor();
  say("Scrolling a page of 200 cards", await framesWhileScrolling(classic, "down"), "frames/s", {
    atLeast: 55,
  });
  await classic.context().close();

  for (const { scene, text, direction } of [
    { scene: "list", text: "Device 1", direction: "down" },
    { scene: "carousel", text: "Offer 1", direction: "right" },
  ] as const) {
    const long = await newPage();
    await long.goto(`${scenes}/?${scene}`);
    await long.getByText(text, { exact: true }).waitFor();
    const frames = await framesWhileScrolling(long, direction);
    say(`Scrolling a ${scene} of 1000 items`, frames, "frames/s", { atLeast: 55 });
    await long.context().close();
  }
}

/** Seconds until a command has printed the text, or has ended well. */
async function timeOfCommand(args: string[], text?: string): Promise<number> {
  const port = String(await freePort());
  const start = Date.now();
  return new Promise((done) => {
    // A group of its own, so that what it has started can be ended with it.
    const child = spawn("npm", args, {
      cwd: folder("."),
      env: { ...process.env, PORT: port },
      detached: true,
    });
    const seconds = () => (Date.now() - start) / 1000;
    child.on("close", (code) => done(code === 0 && !text ? seconds() : Infinity));
    child.stdout.on("data", (printed) => {
      if (!text || !String(printed).includes(text)) return;
      done(seconds());
      process.kill(-(child.pid ?? 0), "SIGINT");
    });
  });
}

async function measureCommands() {
  const start = await timeOfCommand(["start"], "myQuarvel is at");
  say("npm start with nothing changed", start, "s", { atMost: 4 });
  say("npm run check on everything", await timeOfCommand(["run", "check"]), "s", { atMost: 10 });
}

const parts = {
  start: measureStart,
  memory: measureMemory,
  scrolling: measureLongPages,
  commands: measureCommands,
};
const wanted = process.argv.slice(2);

if ((loadavg()[0] ?? 0) > availableParallelism() / 2)
  console.log("This machine is busy with other work: the times below are too long.");
for (const [name, measure] of Object.entries(parts)) {
  if (wanted.length === 0 || wanted.includes(name)) await measure();
}
await browser.close();
process.exit(0);
