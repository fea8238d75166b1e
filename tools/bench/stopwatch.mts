// Times and frames are taken inside the page: the way to the browser and back is no part of them.
import type { Locator, Page } from "playwright";
import { VIEWPORT } from "./visits.mts";

const SCROLLING_MS = 3000;
const PATIENCE_MS = 20_000;

export interface Point {
  x: number;
  y: number;
}

/** Finding an element keeps the page busy, so that is done before the watch runs. */
export async function middleOfBox(element: Locator): Promise<Point> {
  await element.hover();
  const box = await element.boundingBox();
  if (!box) throw new Error(`${element} is not drawn`);
  return { x: box.x + box.width / 2, y: box.y + box.height / 2 };
}

/** Frames a second over so many milliseconds, which begin with the action. */
export async function framesDuring(page: Page, ms: number, act?: () => Promise<unknown>): Promise<number> {
  const counting = await page.evaluateHandle((duration) => {
    const counted = new Promise<number>((done) => {
      let start: number | undefined;
      let frames = 0;
      requestAnimationFrame(function count(now) {
        start ??= now;
        if (now - start >= duration) return done((frames * 1000) / (now - start));
        frames++;
        requestAnimationFrame(count);
      });
    });
    return { counted };
  }, ms);
  await act?.();
  return counting.evaluate(({ counted }) => counted);
}

export async function framesAfterPress(element: Locator, ms: number): Promise<number> {
  const page = element.page();
  const { x, y } = await middleOfBox(element);
  return framesDuring(page, ms, () => page.mouse.click(x, y));
}

/** While the wheel turns, so many points at a time. A short page needs a slow wheel, lest it only lie at its end. */
export async function framesWhileScrolling(
  page: Page,
  { x = 0, y = 0 }: Partial<Point>,
  over: Point = { x: VIEWPORT.width / 2, y: 200 },
): Promise<number> {
  await page.mouse.move(over.x, over.y);
  const scrolls = await page.evaluateHandle(() => {
    const last = { at: 0 };
    addEventListener("scroll", ({ timeStamp }) => Object.assign(last, { at: timeStamp }), true);
    return last;
  });
  const frames = await framesDuring(page, SCROLLING_MS, async () => {
    for (const end = Date.now() + SCROLLING_MS; Date.now() < end; await page.waitForTimeout(25))
      await page.mouse.wheel(x, y);
  });
  const stillMs = await scrolls.evaluate(({ at }) => performance.now() - at);
  if (stillMs > SCROLLING_MS / 5)
    throw new Error(`The page lay still for the last ${Math.round(stillMs)} ms`);
  return frames;
}

/** The page's clock at the end of the first frame in which the action has made each of the texts show in a new place. */
async function momentOfShowing(page: Page, texts: string[], act: () => Promise<unknown>): Promise<number> {
  const watch = await page.evaluateHandle(
    ({ texts, patienceMs }) => {
      const showing = (text: string) => {
        const found = document.evaluate(
          `//text()[contains(., "${text}")]/..`,
          document,
          null,
          XPathResult.ORDERED_NODE_SNAPSHOT_TYPE,
        );
        return Array.from(
          { length: found.snapshotLength },
          (_, at) => found.snapshotItem(at) as Element,
        ).filter((element) => element.checkVisibility({ opacityProperty: true, visibilityProperty: true }));
      };
      const before = new Set(texts.flatMap(showing));
      const isShown = (text: string) => showing(text).some((element) => !before.has(element));
      const moment = new Promise<number>((done, fail) => {
        setTimeout(
          () => fail(new Error(`Never shown: ${texts.filter((text) => !isShown(text))}`)),
          patienceMs,
        );
        requestAnimationFrame(function look() {
          if (texts.every(isShown)) setTimeout(() => done(performance.now()));
          else requestAnimationFrame(look);
        });
      });
      return { moment };
    },
    { texts, patienceMs: PATIENCE_MS },
  );
  await act();
  return watch.evaluate(({ moment }) => moment);
}

/** Milliseconds from the first answer under the path, which the action asks for, until the texts are drawn. */
export async function timeAfterData(
  page: Page,
  { path, texts }: { path: string; texts: string[] },
  act: () => Promise<unknown>,
): Promise<number> {
  // The browser has a large answer for some time before it hands it over.
  await page.evaluate((wanted) => {
    const { text } = Response.prototype;
    Response.prototype.text = async function () {
      const answer = await text.call(this);
      if (this.url.includes(wanted)) performance.mark("arrived");
      return answer;
    };
  }, path);
  const drawn = await momentOfShowing(page, texts, act);
  const arrived = await page.evaluate(() => performance.getEntriesByName("arrived")[0]?.startTime);
  if (arrived === undefined) throw new Error(`Nothing came from ${path}`);
  return drawn - arrived;
}

/** Milliseconds from a press, which may be in an inner page, until the texts are drawn, less the server's own time. */
export async function timeBeyondServer(element: Locator, texts: string[]): Promise<number> {
  const page = element.page();
  const { x, y } = await middleOfBox(element);
  await element.evaluate(() => {
    const mark = ({ timeStamp }: Event) => {
      const clock = (window.top as Window).performance;
      clock.mark("pressed", { startTime: performance.timeOrigin + timeStamp - clock.timeOrigin });
    };
    addEventListener("pointerup", mark, { capture: true, once: true });
  });
  const drawn = await momentOfShowing(page, texts, () => page.mouse.click(x, y));
  return page.evaluate((end) => {
    const pressed = performance.getEntriesByName("pressed").at(-1)?.startTime ?? Number.NaN;
    const calls = (performance.getEntriesByType("resource") as PerformanceResourceTiming[])
      .filter(({ initiatorType, responseStart }) => initiatorType === "fetch" && responseStart < end)
      .sort((one, other) => one.requestStart - other.requestStart);
    // Calls that are out side by side count once.
    let waited = 0;
    let countedUntil = pressed;
    for (const { requestStart, responseStart } of calls) {
      waited += Math.max(0, responseStart - Math.max(requestStart, countedUntil));
      countedUntil = Math.max(countedUntil, responseStart);
    }
    return end - pressed - waited;
  }, drawn);
}

/** Milliseconds from lifting the finger until the text is drawn. */
export async function timeAfterTap(page: Page, { x, y }: Point, text: string): Promise<number> {
  const tap = await page.evaluateHandle(() => {
    const lifted = { at: Number.NaN };
    addEventListener("pointerup", ({ timeStamp }) => Object.assign(lifted, { at: timeStamp }), true);
    return lifted;
  });
  const drawn = await momentOfShowing(page, [text], () => page.mouse.click(x, y));
  return drawn - (await tap.evaluate(({ at }) => at));
}

/** Milliseconds from pressing the key in the focused field to the end of the frame that shows it. */
export async function timeAfterKey(page: Page, key: string): Promise<number> {
  const watch = await page.evaluateHandle(() => {
    const took = new Promise<number>((done) => {
      const once = { capture: true, once: true };
      addEventListener(
        "keydown",
        ({ timeStamp }) => {
          const atEndOfFrame = () => setTimeout(() => done(performance.now() - timeStamp));
          addEventListener("input", () => requestAnimationFrame(atEndOfFrame), once);
        },
        once,
      );
    });
    return { took };
  });
  await page.keyboard.press(key);
  return watch.evaluate(({ took }) => took);
}
