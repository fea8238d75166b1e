/*
 * Follows profiles, which group devices and cellular lines, through creating, scheduling, pausing,
 * renaming and deleting, under different flag sets and customers. The small helpers take the whole
 * app fixture and act on its page, so the tests read as a list of steps. Results are checked away
 * from where the change was made, for example a pause on a profile's page that must turn up on the
 * Home tab.
 */
import { type App, expect, test } from "../app";

/**
 * Screens that were opened earlier can leave buttons of the same name in the document; last()
 * takes the latest in document order, and also avoids Playwright's error for several matches.
 */
const button = ({ page }: App, name: string | RegExp) =>
  page.getByRole("button", { name, exact: true }).last();
const tick = ({ page }: App, name: string | RegExp) => page.getByRole("checkbox", { name }).click();
const sees = ({ page }: App, words: string | RegExp) => expect(page.getByText(words).last()).toBeVisible();
const nameIt = ({ page }: App, name: string) =>
  page.getByRole("textbox", { name: /Profile name/ }).fill(name);

async function openDevices({ page }: App, tab: string) {
  await page.getByRole("tab", { name: "Devices" }).click();
  await page.getByRole("radio", { name: tab, exact: true }).click();
}

/**
 * Works for a profile, a device or a line alike, since the control's name is passed in and the
 * choice of time is the same.
 */
async function pauseForAnHour(app: App, control: string) {
  await button(app, control).click();
  await app.page.getByText("1 hour").click();
}

test("a profile of a device and a line gets a downtime and a zone, is paused, renamed and deleted", async ({
  app,
  page,
}) => {
  await app.openAs("jane", { flagSet: "new" });
  await openDevices(app, "Profiles");
  await button(app, "Create a profile").click();
  await nameIt(app, "Theo's things");
  await tick(app, /^Game console/);
  // The opening bracket of the phone number picks the line and not a device whose name begins with
  // Theo.
  await tick(app, /^Theo \(555\)/);
  await button(app, "Save").click();
  await button(app, /Theo's things/).click();
  await sees(app, "2 devices · Active");

  // From a time to the same time is the whole day.
  await button(app, "Schedule downtime").click();
  for (const day of ["Sunday", "Monday", "Tuesday", "Wednesday", "Thursday", "Friday", "Saturday"])
    await tick(app, day);
  await button(app, /^Start time/).click();
  await button(app, /^End time/).click();
  // The start time is opened but not changed. The downtime covers the whole day because the start
  // already stands at 21:00 too, and with seven days ticked the profile is in downtime whenever
  // the test runs.
  await page.getByLabel("End time").fill("21:00");
  await button(app, "Save downtime").click();
  await sees(app, "2 devices · In downtime");
  // The downtime has to reach the members as well: the line shows it next to its number.
  await sees(app, "(555) 010-0143 · In downtime");

  await button(app, /Central Time Zone/).click();
  await page.getByRole("radio", { name: "Pacific (PT)" }).click();
  await sees(app, "Pacific Time Zone");
  // Switching the schedule off ends the downtime at once, which the return to Active confirms. The
  // pause that follows is then the sole reason for a paused state.
  await page.getByRole("switch", { name: /Every day/ }).click();
  await sees(app, "2 devices · Active");

  await pauseForAnHour(app, "Pause");
  await sees(app, /2 devices · Paused until/);
  // One badge for the console and one for the line.
  await expect(page.getByTestId("DeviceStatusBadge")).toHaveCount(2);
  await page.getByRole("tab", { name: "Home" }).click();
  await expect(button(app, "Resume Theo's things")).toBeVisible();

  await button(app, "Details of Theo's things").click();
  await button(app, "Edit").click();
  await nameIt(app, "Homework");
  await button(app, "Save").click();
  await expect(page.getByRole("heading", { name: "Homework" }).last()).toBeVisible();
  await button(app, "Edit").click();
  await button(app, "Delete profile").click();
  await button(app, "Delete").click();
  // With the profile gone, the console has its own pause control on Home again. Waiting for it
  // first gives the check for no Homework a finished screen to look at.
  await expect(button(app, "Pause Game console")).toBeVisible();
  await expect(button(app, "Resume Homework")).toHaveCount(0);
});

test("the home widget stays with what was paused, and opens a device and a line", async ({ app, page }) => {
  await app.openAs("jane", { flagSet: "new" });
  await pauseForAnHour(app, "Pause Theo");
  await sees(app, /^Paused until/);
  // Being in the document is not enough here: the widget must not scroll away from the line that
  // was just paused.
  await expect(button(app, "Resume Theo")).toBeInViewport();

  await button(app, "Details of Theo").click();
  await button(app, "Resume data").click();
  await expect(button(app, "Pause data")).toBeVisible();
  await button(app, /back/i).click();
  // The line was resumed on its own page, and the widget has to follow without a reload.
  await expect(button(app, "Pause Theo")).toBeVisible();

  await button(app, "Details of Game console").click();
  await button(app, "Add to profile").click();
  await button(app, "Create a new profile").click();
  // A profile begun from a device's page starts with that device ticked.
  await expect(page.getByRole("checkbox", { name: /^Game console/ })).toBeChecked();
});

test("a first profile is made from the widget's invitation", async ({ app }) => {
  await app.openAs("ravi", { flagSet: "new" });
  await button(app, "Create a profile").click();
  await nameIt(app, "Evening");
  await tick(app, /^TV/);
  await button(app, "Save").click();
  await expect(button(app, "Pause Evening")).toBeVisible();
});

test("the first generation creates a profile with a schedule, renames it and deletes it", async ({
  app,
  page,
}) => {
  await app.openAs("ravi", { flagSet: "legacy" });
  await openDevices(app, "Profiles");
  await button(app, "Create a profile").click();
  await nameIt(app, "Evening");
  // In this flag set the downtime is part of the creation form, not a later step on the profile's
  // page.
  await page.getByRole("switch", { name: /Schedule downtime/ }).click();
  await tick(app, "Friday");
  await tick(app, /^TV/);
  await button(app, "Save").click();

  await button(app, /Evening/).click();
  // Opening the profile leads straight to its form, so the ticked day can be read and the name
  // changed without pressing Edit.
  await expect(page.getByRole("checkbox", { name: "Friday" })).toBeChecked();
  await nameIt(app, "Night");
  await button(app, "Save").click();
  await button(app, /Night/).click();
  await button(app, "Delete profile").click();
  await button(app, "Delete").click();
  await sees(app, "No profiles yet");
});

test("a wireless-only customer pauses a profile of lines, and each line has its own page", async ({
  app,
  page,
}) => {
  await app.openAs("studio", { flagSet: "new" });
  await openDevices(app, "Cellular");
  await button(app, /^Van 1/).click();
  await button(app, "Add to profile").click();
  await button(app, "Create a new profile").click();
  await nameIt(app, "Vans");
  await button(app, "Save").click();
  await button(app, /^Vans/).click();
  await pauseForAnHour(app, "Pause");
  await sees(app, /1 device · Paused until/);
  // Called without a route, the journal is narrowed by path here. Creating and pausing the profile
  // together must leave one such request.
  expect((await app.journal()).filter(({ path }) => path.includes("wireless-only-profile"))).toHaveLength(1);

  await button(app, /back/i).click();
  // Back leads to the page of Van 1, where the profile's pause shows as Resume data. The line can
  // be resumed there by itself.
  await button(app, "Resume data").click();
  await expect(button(app, "Pause data")).toBeVisible();
  await button(app, /back/i).click();
  await button(app, /^Van 2/).click();
  await expect(page.getByRole("heading", { name: "Van 2", exact: true })).toBeVisible();
  await sees(app, "(555) 010-0184");
});
