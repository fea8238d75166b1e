// No journey: what `npm run walk` does in the app.
import type { Page, Request } from "@playwright/test";
import { expect, type FlagChoice, test } from "./app";

interface Walk extends FlagChoice {
  customer: string;
  steps: string[];
  isDark: boolean;
  folder: string;
}

/**
 * The walk is handed over as JSON in the environment. Whatever is not named here stays in choice
 * and goes to the app as its flags.
 */
const { customer, steps, isDark, folder, ...choice }: Walk = JSON.parse(process.env.WALK ?? "{}");

/** A page that has asked for nothing for so long is there, with its cards. */
const QUIET_MS = 1200;

/** Some pages never stop asking. */
const MAX_WAIT_MS = 15_000;

test.use({ colorScheme: isDark ? "dark" : "light", actionTimeout: 15_000 });

test(`${customer} walks through the app`, async ({ app, page }) => {
  page.on("response", (answer) => answer.status() >= 400 && console.log(answer.status(), answer.url()));
  // Listening has to begin before the app is opened, as requests already under way would not be
  // counted.
  const untilQuiet = watchRequests(page);
  const picture = async (number: number) => {
    await untilQuiet();
    const path = `${folder}/${number}.png`;
    await page.screenshot({ path });
    console.log(path);
  };

  if (customer === "guest") {
    await app.haveFlags(choice);
    await app.skipFirstRun();
    await page.goto("/");
  } else {
    await app.openAs(customer, choice);
  }
  await picture(0);
  for (const [index, step] of steps.entries()) {
    // The picture is taken even when a step fails, and the failure still ends the walk afterwards.
    // Picture 0 shows the start, so step 1 gives 1.png.
    await take(page, step).finally(() => picture(index + 1));
  }
});

/**
 * A step is an address, a field with its text, or something to click. "Email=a=b" types "a=b" into
 * Email, as the split is at the first equals sign; "Email=" empties the field.
 */
async function take(page: Page, step: string) {
  if (step.startsWith("/")) return page.goto(`/?link=${encodeURIComponent(new URL(step, page.url()).href)}`);
  const [words = "", typed] = step.split(/=(.*)/);
  if (typed !== undefined) return page.getByRole("textbox", { name: words }).last().fill(typed);

  const labelled = page.getByLabel(words, { exact: true });
  const written = page.getByText(words, { exact: true });
  // Pages that lie beneath the one in front are hidden from screen readers, not from the eye.
  const inFront = page.locator(':not([aria-hidden="true"] *)');
  // Words may be a label or plain text. Of the visible matches in front, the last is clicked.
  return labelled.or(written).and(inFront).filter({ visible: true }).last().click();
}

function watchRequests(page: Page): () => Promise<void> {
  const underWay = new Set<Request>();
  let lastChange = 0;
  const end = (request: Request) => {
    underWay.delete(request);
    lastChange = Date.now();
  };
  page.on("request", (request) => underWay.add(request));
  page.on("requestfinished", end);
  page.on("requestfailed", end);

  return async () => {
    // Restarting the count here makes each wait last at least QUIET_MS, which gives a click time
    // to send its first request.
    lastChange = Date.now();
    const isQuiet = () => underWay.size === 0 && Date.now() - lastChange >= QUIET_MS;
    // Running out of time is no failure: the error is dropped and the picture is taken of whatever
    // is there.
    await expect
      .poll(isQuiet, { timeout: MAX_WAIT_MS })
      .toBe(true)
      .catch(() => undefined);
  };
}
