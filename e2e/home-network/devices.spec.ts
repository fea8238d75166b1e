/*
 * Drives the device pages in the browser and checks that a change made in one place shows in the
 * others: a pause, a new name, a priority, a block, a link between a line and a phone. Two further
 * tests hold back the answers for one home while the customer moves to another home or signs out,
 * and check that the late data does not surface. The tests share no state beyond the two locator
 * helpers; each opens the app as a customer of its own choosing.
 */
import type { Page } from "@playwright/test";
import { expect, test } from "../app";

/**
 * The exact flag counts for string names alone; Playwright ignores it for a regular expression, so
 * patterns bring their own anchors.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole("button", { name, exact: true });

/**
 * Keeps visible matches and drops those in hidden elements, so a count of zero here means that
 * nothing on view has the words, not that the document lacks them.
 */
const shown = (page: Page, words: string | RegExp) => page.getByText(words).filter({ visible: true });

test("a laptop that is paused from the services' list is paused there and under Controls", async ({
  app,
  page,
}) => {
  await app.openAs("jane", { flags: { SVC_ENABLE_ACTIVITY_LANDER: false } });
  await page.getByRole("tab", { name: "Services" }).click();
  await button(page, /devices connected$/).click();
  await page.getByRole("dialog").getByText("Computers", { exact: true }).click();
  // The console's absence proves that the Computers filter has taken effect before a row is
  // picked.
  await expect(button(page, /^Game console/)).toHaveCount(0);
  await button(page, /^Work laptop/).click();
  await button(page, "Pause connection").click();
  await button(page, "1 hour").click();
  await expect(page.getByText(/^Paused until \d/)).toBeVisible();

  await button(page, /back/i).click();
  await button(page, /devices connected$/).click();
  // The row's accessible name holds the device's name and then its state, so one pattern checks
  // that the pause belongs to this laptop and not to another row.
  await expect(button(page, /^Work laptop.*Paused until/)).toBeVisible();
  await page.keyboard.press("Escape");
  await page.getByRole("tab", { name: "Controls" }).click();
  await expect(button(page, /^Work laptop.*Paused until/)).toBeVisible();
});

test("a device that is renamed from the dashboard has its new name there and in the usage", async ({
  app,
  page,
}) => {
  async function openUsage() {
    await page.getByRole("tab", { name: "Controls" }).click();
    await button(page, /^Internet.* in 7 days/).click();
  }
  await app.openAs("jane");
  await openUsage();
  await expect(shown(page, "Work laptop").first()).toBeVisible();

  await page.getByRole("tab", { name: "Services" }).click();
  await button(page, "1418 Alder Lane").press("Enter");
  await button(page, /^Work laptop/).click();
  await button(page, "Edit").click();
  await page.getByRole("textbox").fill("Drawing board");
  await button(page, /^Device type/).click();
  await page.getByRole("radio", { name: "Tablet" }).click();
  await button(page, "Save").click();
  await expect(page.getByRole("heading", { name: "Drawing board" })).toBeVisible();

  await button(page, /back/i).click();
  // The icon sits inside the renamed row, which shows that the device type was saved along with
  // the name.
  await expect(button(page, /^Drawing board/).getByTestId("tabletIcon_testID")).toBeVisible();
  await openUsage();
  await expect(page.getByRole("heading", { name: "Internet usage" })).toBeVisible();
  await expect(shown(page, "Drawing board").first()).toBeVisible();
  // Zero matches would also pass on a page that has not drawn its list yet. The heading and the
  // new name are therefore awaited first.
  await expect(shown(page, "Work laptop")).toHaveCount(0);
});

test("a device that is renamed on the Devices tab has its new name in the older home's usage", async ({
  app,
  page,
}) => {
  await app.openAs("jane", { flagSet: "new" });
  // A locator is looked up anew at each use, so this one still works after the trip to the Devices
  // tab and back.
  const usage = page.getByRole("radiogroup").filter({ hasText: "Living room TV" });
  await expect(usage.getByText("Work laptop")).toBeVisible();
  await page.getByRole("tab", { name: "Devices" }).click();
  await button(page, /^Work laptop/).click();
  await button(page, "Edit").click();
  await page.getByRole("textbox").fill("Drawing board");
  await button(page, "Save").click();
  await expect(page.getByRole("heading", { name: "Drawing board" })).toBeVisible();

  await page.getByRole("tab", { name: "Home" }).click();
  await expect(usage.getByText("Drawing board")).toBeVisible();
});

test("what is done on the console's page is still there after a reload", async ({ app, page }) => {
  async function openConsole() {
    await page.getByRole("tab", { name: "Devices" }).click();
    await button(page, /^Game console/).click();
  }
  async function comeBack() {
    // Loading the address again throws away what the app held in memory. What openConsole then
    // finds must have been kept elsewhere.
    await page.goto("/");
    await openConsole();
  }
  await app.openAs("jane", { flagSet: "new" });
  await openConsole();

  await button(page, "Add to profile").click();
  await button(page, /new profile/i).click();
  // The profile form opens with the console already ticked. The test leaves it without saving, so
  // no profile is expected later.
  await expect(page.getByRole("checkbox", { name: /Game console/ })).toBeChecked();
  await comeBack();

  await button(page, /^Pause /).click();
  await button(page, "Until I resume").click();
  await button(page, /^Prioritize /).click();
  await button(page, "Done").click();
  await page.getByRole("switch", { name: "VPN" }).click();
  // Waiting for the connected text keeps the reload from cutting off the switch's work halfway.
  await expect(page.getByText("Protected through Dallas, TX")).toBeVisible();
  await comeBack();
  // The labels name the next action, so Resume stands for a paused console and Remove priority for
  // a prioritized one.
  await expect(button(page, /^Resume /)).toBeVisible();
  await expect(button(page, /^Remove priority /)).toBeVisible();
  await expect(page.getByRole("switch", { name: "VPN" })).toBeChecked();

  await button(page, /^Block /).click();
  await button(page, "Block device").click();
  await expect(page.getByText("This device is blocked")).toBeVisible();
  await comeBack();
  await expect(button(page, /^Unblock /)).toBeVisible();
  await button(page, "Edit").click();
  await expect(page.getByRole("textbox")).toHaveValue("Game console");
});

test("a line that is linked from its own page is linked on the phone's page too", async ({ app, page }) => {
  await app.openAs("jane", { flagSet: "new" });
  await page.getByRole("tab", { name: "Devices" }).click();
  await page.getByRole("radio", { name: "Cellular" }).click();
  // The lookahead passes over the phone: a name starting with "Theo's Lumo" is refused, while the
  // line's own "Theo" followed by anything else matches.
  await button(page, /^Theo(?!'s Lumo)/).click();
  await shown(page, "Find it on your network").click();
  await page.getByRole("radio", { name: "Theo's Lumo 10" }).click();
  await button(page, "Save").click();
  await expect(shown(page, "On your Wi-Fi as Theo's Lumo 10")).toBeVisible();

  await page.goto("/");
  await page.getByRole("tab", { name: "Devices" }).click();
  await button(page, /^Theo's Lumo 10/).click();
  await expect(shown(page, /^Linked to the line of Theo/)).toBeVisible();
});

test("the late answers of the home that was left do not replace the chosen one's", async ({ app, page }) => {
  await app.openAs("ines");
  // Just the requests with this account number are slowed. The home chosen next answers at its
  // normal speed, so the old answers come in after the new ones.
  await app.haveFaults({ route: "/msapi/*", query: { ban: "318860275" }, delayMs: 3000 });
  await page.getByRole("tab", { name: "Controls" }).click();
  await button(page, /Account 318860275/)
    .first()
    .click();
  await page.getByRole("radio", { name: /541207719/ }).click();
  await button(page, /^Internet/)
    .first()
    .click();
  await expect(shown(page, "Den TV").first()).toBeVisible();
  // Nothing shows that an answer was dropped, so there is nothing else to wait for.
  await page.waitForTimeout(3000);
  // Hidden elements are not part of an aria snapshot. It is taken once, after the wait has
  // outlasted the delay, because a retrying check could pass before the late answers land.
  const inFront = await page.getByRole("main").ariaSnapshot();
  expect(inFront).toContain("Den TV");
  // "Laptop 1" or "Console 2" in front would mean that the first home's list had replaced the
  // chosen one.
  expect(inFront).not.toMatch(/(Laptop|Console) \d/);
});

test("the next customer sees nothing of a home that was still loading", async ({ app, page }) => {
  await app.openAs("ines", { flagSet: "new" });
  // Four seconds keep the device list under way while the customer signs out and the next one
  // signs in.
  await app.haveFaults({ route: "*/connected-devices", query: { ban: "318860275" }, delayMs: 4000 });
  await page.getByRole("tab", { name: "Devices" }).click();
  await app.signOut();
  await app.signIn("ravi");
  await page.getByRole("tab", { name: "Devices" }).click();
  // Ravi's own row must be there first, or the check for no traces of Ines could pass on an empty
  // list.
  await expect(button(page, /^Ravi's/).first()).toBeVisible();
  await expect(page.getByText(/Ines|Laptop 1|First floor/)).toHaveCount(0);
});
