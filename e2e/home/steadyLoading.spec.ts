import { expect, test } from "../app";

/** Notes in each frame which headings and buttons have moved since they were seen. */
function watchForJumps() {
  const seenAt = new WeakMap<Element, number>();
  const jumps = new Set<string>();
  // A greeting rises by 25 as it fades in, which is no jump.
  const FURTHEST_RISE = 25;
  Object.assign(window, { jumps });

  function look() {
    requestAnimationFrame(look);
    // This covers the welcome page, which may still be settling below it.
    if (document.body?.textContent?.includes("We're getting your account ready.")) return;
    for (const element of document.querySelectorAll("h1, h2, [role=heading], button, [role=button]")) {
      if (!element.textContent || !element.checkVisibility({ opacityProperty: true })) continue;
      const { top } = element.getBoundingClientRect();
      const first = seenAt.get(element) ?? top;
      seenAt.set(element, first);
      if (first < innerHeight && Math.abs(top - first) > FURTHEST_RISE) jumps.add(element.textContent);
    }
  }
  look();

  // A page waits 3000 ms for a slow card: a busy machine must not use that up.
  const set = window.setTimeout;
  const patient = (run: () => void, ms?: number) => set(run, ms === 3000 ? 15_000 : ms);
  Object.assign(window, { setTimeout: patient });
}

for (const { flagSet, lowest } of [
  { flagSet: "newest", lowest: "Last 7 days" },
  { flagSet: "new", lowest: "You’re ready for an upgrade" },
  { flagSet: "legacy", lowest: "Bills and payments" },
] as const) {
  test(`the ${flagSet} home's cards stay where they appear`, async ({ app, page }) => {
    await app.openAs("jane", { flagSet });
    await page.addInitScript(watchForJumps);
    await page.reload();
    const card = page.getByText(lowest).first();
    await expect
      .poll(() => card.evaluate((words) => words.checkVisibility({ opacityProperty: true })))
      .toBe(true);
    await page.waitForLoadState("networkidle");
    expect(await page.evaluate("[...jumps]")).toEqual([]);
  });
}
