// No journey: what `npm run walk` does in the app.
import type { Page } from "@playwright/test";
import { type FlagChoice, test } from "./app";

interface Walk extends FlagChoice {
  customer: string;
  steps: string[];
  isDark: boolean;
  folder: string;
}

const { customer, steps, isDark, folder, ...choice }: Walk = JSON.parse(process.env.WALK ?? "{}");

/** Long enough for a page to arrive and fetch its cards. */
const SETTLE_MS = 1200;

test.use({ colorScheme: isDark ? "dark" : "light", actionTimeout: 15_000 });

test(`${customer} walks through the app`, async ({ app, page }) => {
  page.on("response", (answer) => answer.status() >= 400 && console.log(answer.status(), answer.url()));
  if (customer === "guest") {
    await app.haveFlags(choice);
    await app.skipFirstRun();
    await page.goto("/");
  } else {
    await app.openAs(customer, choice);
  }
  await picture(page, 0);
  for (const [index, step] of steps.entries()) {
    await take(page, step).finally(() => picture(page, index + 1));
  }
});

async function take(page: Page, step: string) {
  if (step.startsWith("/")) return page.goto(`/?link=${encodeURIComponent(new URL(step, page.url()).href)}`);
  const [words = "", typed] = step.split(/=(.*)/);
  if (typed !== undefined) return page.getByRole("textbox", { name: words }).last().fill(typed);

  const labelled = page.getByLabel(words, { exact: true });
  const written = page.getByText(words, { exact: true });
  // Pages that lie beneath the one in front are hidden from screen readers, not from the eye.
  const inFront = page.locator(':not([aria-hidden="true"] *)');
  return labelled.or(written).and(inFront).filter({ visible: true }).last().click();
}

async function picture(page: Page, number: number) {
  await page.waitForTimeout(SETTLE_MS);
  const path = `${folder}/${number}.png`;
  await page.screenshot({ path });
  console.log(path);
}
