/*
 * Drives the line's details page and the refresh flow as a customer would, by pressing buttons by
 * their names and reading the words on the screen. Each test opens the page with openVan, where
 * faults can make a chosen route answer badly, late or not at all. Where a submit counts, a spy on
 * AnalyticsManager is set before the page opens, so that no report is missed.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { API_ROUTES } from "@quarvel/core/config/routes";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { type Bench, renderScreen, type Situation } from "@quarvel/testing/screens";
import { expect, it, vi } from "vitest";

const REFRESH = `POST *${API_ROUTES.WIRELESS_SUPPORT.refreshConnection}`;
const PAUSE = `GET *${API_ROUTES.DOMIVO.pauseCellularDevice}`;

/**
 * The situation is spread last and shallowly, so one with its own params would replace the line
 * number as a whole.
 */
const openVan = (situation?: Situation) =>
  renderScreen("wirelessDeviceDetailsPage", {
    customer: "studio",
    flagSet: "new",
    params: { lineNumber: "555.010.0183" },
    ...situation,
  });
/**
 * Takes the last match, since stacked pages and dialogs can hold several buttons of one name. The
 * name must match exactly: "Refresh now" does not answer to "Refresh".
 */
const press = (app: Bench, name: string) => app.getByRole("button", { name, exact: true }).last().click();

it.each([{ status: 500 }, { body: "" }])(
  "a resume that meets %o leaves the line paused, and is reported as failed",
  async (fault) => {
    const submits = vi.spyOn(AnalyticsManager, "sendRNFormResponse");
    const app = await openVan();
    await press(app, "Pause data");
    await app.getByText("1 hour").click();
    await expect.element(app.getByText(/^Paused until/)).toBeVisible();

    // Set only now, because the resume calls the same route as the pause: an earlier fault would
    // keep the line from being paused at all.
    await app.haveFaults({ route: PAUSE, ...fault });
    await press(app, "Resume data");
    // Looks at the latest submit only, and polls because the report comes after the failed answer.
    await expect
      .poll(() => submits.mock.lastCall?.[0])
      .toMatchObject({ linkName: "Resume data", statusCode: "-1", successFlag: 0 });
    await expect.element(app.getByRole("button", { name: "Resume data" })).toBeEnabled();
    await expect.element(app.getByRole("alert")).toBeVisible();
  },
);

it("pauses and refreshes a line whose card tells no more than its state", async () => {
  // Takes the pause and refresh parts out of the card's answer, to show that the controls work
  // from the line's state alone.
  const app = await openVan({ faults: [{ route: "GET */cards*", without: ["pause", "refresh"] }] });
  await press(app, "Pause data");
  await app.getByText("1 hour").click();
  await expect.element(app.getByRole("button", { name: "Resume data" })).toBeVisible();
  await press(app, "Refresh connection");
  await expect.element(app.getByRole("button", { name: "Refresh now" })).toBeVisible();
});

// A status the server names gets the "didn't work" words, even an unexpected one such as "Error".
// A refusal or an unreadable body gets "couldn't refresh". A 504 whose request arrives is
// "probably refreshed", yet still counts as unsuccessful in the report.
it.each([
  { fault: { body: { status: "Success" } }, says: "Your connection is refreshed", successFlag: "1" },
  { fault: { body: { status: "Failure" } }, says: "The refresh didn't work", successFlag: "0" },
  { fault: { status: 403 }, says: "We couldn't refresh your line", successFlag: "0" },
  { fault: { body: { status: "Error" } }, says: "The refresh didn't work", successFlag: "0" },
  { fault: { body: "<html>" }, says: "We couldn't refresh your line", successFlag: "0" },
  { fault: { status: 504, arrives: true }, says: "Your line is probably refreshed", successFlag: "0" },
])("a refresh answered with $fault says so, once", async ({ fault, says, successFlag }) => {
  const submits = vi.spyOn(AnalyticsManager, "sendRNFormResponse");
  const app = await openVan({ faults: [{ route: REFRESH, ...fault }] });
  await press(app, "Refresh connection");
  await press(app, "Refresh now");
  await expect.element(app.getByText(says)).toBeVisible();
  // The outer array must match in length too, so a second submit would fail the test.
  expect(submits.mock.calls).toMatchObject([[{ successFlag }]]);

  await press(app, "Done");
  await expect.poll(() => app.route()?.name).toBe("wirelessDeviceDetailsPage");
});

it("leads from a refresh's result to the line's speed test, and closes the flow on the way", async () => {
  const app = await openVan({ faults: [{ route: REFRESH, body: { status: "Failure" } }] });
  await press(app, "Refresh connection");
  await press(app, "Refresh now");
  await press(app, "Test your speed");
  // The line was opened as 555.010.0183, and the speed test must get it as bare digits.
  await expect.poll(() => app.route()?.params).toMatchObject({ isWireless: true, phoneNumber: "5550100183" });
  await expect.element(app.getByText("The refresh didn't work")).not.toBeInTheDocument();
});

it.each([
  { by: "its close button", leave: (app: Bench) => press(app, "Close") },
  { by: "the back button", leave: () => rootNavigation.goBack() },
])("asks before a running refresh is left by $by", async ({ leave }) => {
  // The long delay keeps the refresh running while the question is answered twice.
  const app = await openVan({ faults: [{ route: REFRESH, delayMs: 30_000 }] });
  await press(app, "Refresh connection");
  await press(app, "Refresh now");
  await expect.element(app.getByText("Refreshing your connection")).toBeVisible();
  await leave(app);
  await press(app, "Stay");
  await expect.element(app.getByText("Leave now?")).not.toBeInTheDocument();
  expect(app.route()?.name).toBe("wirelessRefresh");

  await leave(app);
  await press(app, "Leave");
  await expect.poll(() => app.route()?.name).toBe("wirelessDeviceDetailsPage");
});

it("a refresh that is left from beneath another page closes alone", async () => {
  const app = await openVan({ faults: [{ route: REFRESH, delayMs: 30_000 }] });
  await press(app, "Refresh connection");
  await press(app, "Refresh now");
  await press(app, "Close");
  await expect.element(app.getByText("Leave now?")).toBeVisible();
  // Puts another page over the flow while the question is open. Leaving must then take away the
  // flow beneath and not this page.
  rootNavigation.navigate("MessageCenterMainScreen");
  await press(app, "Leave");
  await expect.element(app.getByText("Leave now?")).not.toBeInTheDocument();
  expect(app.route()?.name).toBe("MessageCenterMainScreen");
  // Going back lands on the details page, which shows that the flow is really gone from under the
  // message page.
  rootNavigation.goBack();
  await expect.poll(() => app.route()?.name).toBe("wirelessDeviceDetailsPage");
});
