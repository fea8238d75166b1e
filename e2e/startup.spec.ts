/*
 * Checks that the app starts in the right order and still comes up when something it needs is
 * slow, broken or absent. The order is read from console lines that stagesOf collects, so it has
 * to listen before the app is opened. The later tests break the network's answers, the stored
 * values or the script files, and expect the app to start all the same or to offer another try.
 */
import { type App, expect, test } from "./app";
import { MAX_FIRST_SCRIPTS_KB, scriptsKb } from "./firstScripts";

/** The stages as the log tells of them. */
function stagesOf({ page }: App) {
  const stages: string[] = [];
  page.on("console", (lines) => {
    // One message may hold several lines; of each, the part after the time stamp's "Z " is taken.
    // What follows SKIPPED is cut, as the check by endsWith below relies on it.
    for (const marker of lines.text().match(/(?<=Z )(=>|initModules).*/g) ?? [])
      stages.push(marker.replace(/ - SKIPPED.*/, " - SKIPPED"));
  });
  return stages;
}

test("the first launch waits for the flags, later ones begin with those of the last", async ({ app }) => {
  const stages = stagesOf(app);
  await app.open();
  expect(stages.filter((stage) => !/initStore|generateNonce/.test(stage))).toEqual([
    "=> appConfig.init - START",
    "=> appConfig.init - DONE",
    "=> PreFF modules init - START",
    "=> initPostFFModules - START",
    "initModulesPreNetwork - START",
    "initModulesPreNetwork - DONE",
    "=> initNetwork - START",
    "=> initNetwork - DONE",
    "=> initKobrix - DONE",
    "initModulesPostNetwork - START",
    "=> updateAppFinishedInitialize",
  ]);

  // Emptied in place, because the console listener goes on filling this same array.
  stages.length = 0;
  // The flags now take 2.5 seconds, so the cached ones must be what the start goes on with.
  await app.haveFaults({ route: "/msapi/tamrel*", delayMs: 2500 });
  await app.open();
  const order = ["=> onCachedFlagsLoaded", "=> initNetwork - DONE", "=> initPostFFModules - START"];
  expect(stages.filter((stage) => order.includes(stage))).toEqual(order);
  expect(stages.filter((stage) => stage.endsWith("SKIPPED")).length).toBe(1);
  expect(stages.filter((stage) => stage === "initModulesPostNetwork - START").length).toBe(1);
});

test("the welcome page shows before many scripts are loaded", async ({ app, page }) => {
  await app.skipFirstRun();
  await page.goto("/");
  await page.getByText("Welcome to myQuarvel").waitFor();
  expect(await scriptsKb(page)).toBeLessThan(MAX_FIRST_SCRIPTS_KB);
});

for (const { what, fault } of [
  { what: "a dead flag service", fault: { route: "/msapi/tamrel*", status: 503 } },
  { what: "a flag service that talks nonsense", fault: { route: "/msapi/tamrel*", body: "<html>" } },
  { what: "a dead back end", fault: { route: "*", status: 503 } },
  { what: "a back end that never answers", fault: { route: "*", delayMs: 120_000 } },
]) {
  test(`the app can be used with ${what}`, async ({ app, page }) => {
    test.slow();
    await app.skipFirstRun();
    await page.goto("/signin");
    await app.haveFaults(fault);
    await page.goto("/");
    // Without any answer the start gives up after a quarter of a minute. Another request's wait in a row shows here.
    await expect(page.getByRole("button", { name: "Sign in" })).toBeVisible({ timeout: 28_000 });
    await page.getByRole("tab", { name: "Shop" }).click();
    await expect(page.getByRole("heading", { name: "Shop" })).toBeVisible();
  });
}

test("damaged values on the device don't keep the app from starting", async ({ app, page }) => {
  await app.open();
  // Overwrites only the keys the first start has stored, each with text that can't be parsed as
  // JSON.
  await page.evaluate(() => {
    for (const key of Object.keys(localStorage)) localStorage.setItem(key, "s:{half");
  });
  await app.open();
});

for (const { what, isMissing } of [
  { what: "its first script", isMissing: (isFirst: boolean) => isFirst },
  { what: "the scripts of its screens", isMissing: (isFirst: boolean) => !isFirst },
]) {
  test(`an app without ${what} offers another try`, async ({ app, page }) => {
    await app.skipFirstRun();
    const html = await (await page.request.get("/")).text();
    // A script is a first one if the served HTML names it in a src; isMissing then picks either
    // those or the others.
    const isLost = ({ pathname }: URL) =>
      /^\/assets\/.*\.js$/.test(pathname) && isMissing(html.includes(`src="${pathname}"`));
    await page.route(isLost, (route) => route.abort());
    await page.goto("/");
    const retry = page.getByRole("button", { name: "Try again" });
    await expect(retry).toBeVisible();
    // Lifted before the retry, with the same function, by which Playwright finds the route to
    // remove.
    await page.unroute(isLost);
    await retry.click();
    await expect(page.getByRole("button", { name: "Sign in" })).toBeVisible();
  });
}
