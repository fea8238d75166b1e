/*
 * Browser tests of device groups: making, editing, pausing and deleting one, setting a downtime,
 * and keeping the groups of two homes apart. Each change is made on one page and then looked for
 * on others, since the same group shows on the Controls and Home tabs and on a home's own
 * dashboard. Cards further down are not drawn until they come near, so `scrollTo` goes before most
 * lookups on a fresh page.
 */
import type { Page } from "@playwright/test";
import { expect, test } from "../app";

/**
 * Without `exact`, a string matches any part of a name and ignores case; patterns are anchored
 * where that would catch too much.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole("button", { name }).last();
const openTab = (page: Page, name: string) => page.getByRole("tab", { name, exact: true }).click();
const goBack = (page: Page) => button(page, /back$/i).click();
/**
 * Exact, because "Living room" would otherwise also match "Living room TV".
 */
const card = (page: Page, name: string) => page.getByRole("group", { name, exact: true });

/** Pages draw their cards as they come into sight. */
async function scrollTo(page: Page, heading: string) {
  // `isVisible` answers at once without waiting, so `toPass` does the repeating: another 400
  // pixels every 300 ms until the heading is there. It scrolls down only, and at least once, so
  // start above the heading.
  await expect(async () => {
    await page.mouse.move(200, 400);
    await page.mouse.wheel(0, 400);
    expect(await page.getByRole("heading", { name: heading }).isVisible()).toBe(true);
  }).toPass({ intervals: [300] });
}

test("a group is made, edited, paused and deleted, and the other pages follow", async ({ app, page }) => {
  await app.openAs("jane");
  await openTab(page, "Controls");
  await scrollTo(page, "Device groups");
  await button(page, "Create group").click();
  await page.getByRole("textbox", { name: "Group name" }).fill("Theo");
  await button(page, "Change image").click();
  await button(page, "Image 3").click();
  await page.getByRole("button", { name: "Save", exact: true }).click();
  await page.getByRole("checkbox", { name: "Game console" }).click();
  await page.getByRole("checkbox", { name: "Theo", exact: true }).click();
  // The group is made, but the app gets a 504 once in place of the answer. The test presses the
  // button a single time and still expects the group with its two devices.
  await app.haveFaults({ route: "POST */create-device-group", status: 504, arrives: true, times: 1 });
  await button(page, "Create group").click();

  await button(page, /^Theo 2 devices/).click();
  await button(page, "Edit group").click();
  await page.getByRole("textbox", { name: "Group name" }).fill("Gaming");
  // Leaving with an unsaved name brings up a dialog, and the change is saved from there.
  await goBack(page);
  await page.getByRole("dialog").getByRole("button", { name: "Save changes" }).click();
  await button(page, "Pause group").click();
  await page.getByText("Until I resume").click();
  await expect(card(page, "Game console")).toContainText("Paused");

  await openTab(page, "Home");
  await scrollTo(page, "Devices and groups");
  await expect(button(page, /^Gaming/)).toContainText("Paused");
  await openTab(page, "Services");
  await page.getByText("Fiber 1000").filter({ visible: true }).first().click();
  await scrollTo(page, "Device groups");
  await expect(card(page, "Gaming")).toContainText("Paused");
  await openTab(page, "Controls");
  await button(page, /^Gaming/).click();
  await button(page, "Resume group").click();
  await expect(card(page, "Game console")).not.toContainText("Paused");

  await button(page, /^Game console/).click();
  await expect(page.getByRole("heading", { name: "Game", exact: true })).toBeVisible();
  await goBack(page);
  // The device keeps its own name, although the group that shared it is now called Gaming.
  await button(page, /^Theo Cellular/).click();
  await expect(page.getByText("Lumo 10").filter({ visible: true }).first()).toBeVisible();
  await goBack(page);

  await button(page, "Delete group").click();
  await page.getByRole("dialog").getByRole("button", { name: "Delete group" }).click();
  await expect(page.getByText("Gaming was deleted").last()).toBeVisible();
  await goBack(page);
  // Another group's card is awaited first; on a page without any cards the next check would pass
  // for nothing.
  await expect(card(page, "Smart home")).toBeAttached();
  await expect(card(page, "Gaming")).toHaveCount(0);
});

test("a downtime that covers this hour shows on the group's card until it is undone", async ({
  app,
  page,
}) => {
  // The hour at the home, whatever time zone the test runs in. `h23` makes midnight 0 and not 24.
  const homeHour = Number(
    new Date().toLocaleString("en-US", { timeZone: "America/Chicago", hour: "numeric", hourCycle: "h23" }),
  );
  // Wraps past midnight: a start at 23 gives "23:00", and two hours later 25 becomes "01:00".
  // Starting on the full hour puts the present moment inside the downtime.
  const time = (hour: number) => `${String(hour % 24).padStart(2, "0")}:00`;
  await app.openAs("jane");
  await openTab(page, "Controls");
  await scrollTo(page, "Device groups");
  await card(page, "Living room").getByRole("button", { name: "Set downtime" }).click();
  await page.getByLabel("Starts").fill(time(homeHour));
  await page.getByLabel("Ends").fill(time(homeHour + 2));
  await button(page, "Create downtime").click();

  await expect(card(page, "Living room")).toContainText("Downtime on");
  await expect(card(page, "Living room TV")).toContainText("Downtime on");
  // The notice passes from the closing sheet to the page.
  await expect(page.getByRole("dialog")).toHaveCount(0);
  // Exactly one notice, so that none is left behind in the sheet and doubled on the page.
  await expect(page.getByText("Undo", { exact: true })).toHaveCount(1);
  await page.getByText("Undo", { exact: true }).click();
  await expect(card(page, "Living room")).not.toContainText("Downtime on");
});

test("back from another home's dashboard, the groups of the chosen home are the ones that change", async ({
  app,
  page,
}) => {
  await app.openAs("noor");
  await openTab(page, "Controls");
  await scrollTo(page, "Device groups");
  await openTab(page, "Services");
  await button(page, /Heron Point/).click();
  await scrollTo(page, "Device groups");
  // The pause is made on the other home's dashboard, while Controls was last used for the first
  // home.
  await card(page, "Outdoors").getByRole("button", { name: "Pause" }).click();
  await page.getByText("1 hour").click();
  await expect(card(page, "Outdoors")).toContainText("Paused");

  await openTab(page, "Controls");
  await button(page, /^Movie night/).click();
  // The chosen home's internet must still be on. Switching homes on this page then has to show the
  // pause set before.
  await expect(page.getByText("Internet is on", { exact: true })).toBeVisible();
  await button(page, /Larkspur/).click();
  await page.getByRole("radio", { name: /Heron Point/ }).click();
  await expect(page.getByText("Internet is paused")).toBeVisible();
  await goBack(page);
  await scrollTo(page, "Device groups");
  await expect(card(page, "Outdoors")).toContainText("Paused");
});
