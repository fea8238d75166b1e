import type { Page } from "@playwright/test";

/** Compressed, until a visitor sees the welcome page: what a slow connection and an old phone can take. */
export const MAX_FIRST_SCRIPTS_KB = 440;

/** Kilobytes of the scripts that the open page has loaded, as they came over the line. */
export const scriptsKb = (page: Page) =>
  page.evaluate(() => {
    const files = performance.getEntriesByType("resource") as PerformanceResourceTiming[];
    const scripts = files.filter(({ name }) => name.endsWith(".js"));
    return Math.round(scripts.reduce((sum, { encodedBodySize }) => sum + encodedBodySize, 0) / 1024);
  });
