/*
 * Measures the app's start: the size of the scripts until the welcome page shows, and the time
 * until it is drawn, at full speed and with a slowed processor. The time is also set against a
 * bare page, which shows how much of it is the app's own and how much the machine's. Each load
 * gets a new browser context that is closed afterwards, so no round profits from the caches of an
 * earlier one.
 */
import { MAX_FIRST_SCRIPTS_KB, scriptsKb } from "../../../e2e/firstScripts";
import { type Figure, type Measures, middleOf } from "../figures.mts";
import { app, closePages, newPage, scenes, WELCOME } from "../visits.mts";

const ROUNDS = 7;

/** Seconds from the start of the navigation until the text is on the screen, in a browser with empty caches. */
async function timeToText(url: string, text: string, slowdown: number): Promise<number> {
  const page = await newPage(slowdown);
  // Returns as soon as the navigation is committed, so the watching below starts before the page
  // is drawn.
  await page.goto(url, { waitUntil: "commit" });
  // Looks once in each animation frame. The text alone is not enough, as it can be in the document
  // while the launch picture still stands. The result is performance.now(), which counts from the
  // start of the navigation, so the delay of this call does not enter the figure.
  const drawn = await page.waitForFunction(
    (wanted) =>
      document.body?.textContent.includes(wanted) &&
      !document.querySelector("#root > svg, [data-testid=launchPicture]") &&
      performance.now(),
    text,
    { polling: "raf" },
  );
  const ms = Number(await drawn.jsonValue());
  await closePages();
  return ms / 1000;
}

/** The two pages take turns, so that a busy moment of the machine meets both. */
async function welcomeBesideBare(slowdown: number, limits: { s: number; times?: number }): Promise<Figure[]> {
  const welcomes: number[] = [];
  const bares: number[] = [];
  for (let round = 0; round < ROUNDS; round++) {
    welcomes.push(await timeToText(app, WELCOME, slowdown));
    bares.push(await timeToText(`${scenes}/?bare`, "A bare page", slowdown));
  }
  const welcome = middleOf(welcomes);
  const how = slowdown > 1 ? `, processor slowed ${slowdown} times` : "";
  return [
    { what: `Welcome page drawn${how}`, value: welcome, unit: "s", atMost: limits.s },
    {
      what: "… compared with a bare page on the same libraries",
      value: welcome / middleOf(bares),
      unit: "times",
      atMost: limits.times,
    },
  ];
}

export const start: Measures = {
  async scripts() {
    const page = await newPage();
    await page.goto(app);
    await page.getByText(WELCOME).waitFor();
    const what = "JavaScript until the welcome page shows, compressed";
    return [{ what, value: await scriptsKb(page), unit: "KB", atMost: MAX_FIRST_SCRIPTS_KB }];
  },
  // Without a limit for the comparison, which is then only reported.
  welcome: () => welcomeBesideBare(1, { s: 0.8 }),
  slowed: () => welcomeBesideBare(4, { s: 2, times: 2.2 }),
};
