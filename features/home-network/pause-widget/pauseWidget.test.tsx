/*
 * Checks that each kind of item can be paused and resumed with the right report, that a pause
 * outlasts an older card, that a failed pause leaves the profile active, and that actions which
 * name no home find the right one. The first three work through the rendered card, the last two
 * call the navigation functions directly.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { API_ROUTES } from "@quarvel/core/config/routes";
import { getAppSelector } from "@quarvel/core/store";
import { getLoadedBan, pdProfilesSelector, reloadHome } from "@quarvel/features/home-network/household";
import { ConnectedDeviceStatus, PauseType } from "@quarvel/features/home-network/names";
import { renderCard, renderInApp, type Situation, untilQuiet } from "@quarvel/testing/screens";
import { expect, it, vi } from "vitest";
import { openDetails, runWidgetAction } from "./navigation";

const widget = (situation?: Situation & { page?: string }) =>
  renderCard("PROFILES_WIDGET", { customer: "jane", flagSet: "new", ...situation });

it.each([
  { name: "Jane", eventCode: "myQuarvel_Native_Support_Profile_Resume_Submit" },
  { name: "Game console", eventCode: "myQuarvel_SupportInternet_Device_Resume_Submit" },
  { name: "Theo", eventCode: "myQuarvel_Native_Wireless_Device_Resume_Submit" },
])("pauses and resumes $name, and reports it", async ({ name, eventCode }) => {
  const submits = vi.spyOn(AnalyticsManager, "sendRNFormResponse");
  const app = await widget();
  await app.getByRole("button", { name: `Pause ${name}`, exact: true }).click();
  await app.getByText("1 hour").click();
  await app.getByRole("button", { name: `Resume ${name}`, exact: true }).click();
  await expect.element(app.getByRole("button", { name: `Pause ${name}`, exact: true })).toBeVisible();
  // The pause button is back by now, so the last report is the resume's and not that of the pause
  // before it.
  expect(submits.mock.lastCall?.[0]).toMatchObject({ eventCode, statusCode: "0", successFlag: 1 });
});

it.each(["Jane", "Game console", "Theo"])(
  "%s stays paused, though the new card still says otherwise",
  async (name) => {
    const app = await widget({ page: "dynamic-home-skeleton" });
    // Set before the pause, so that a card delivered after it can still carry the old status.
    await app.control("lag", { seconds: 60 });
    await app.getByRole("button", { name: `Pause ${name}`, exact: true }).click();
    await app.getByText("1 hour").click();
    await expect.element(app.getByRole("button", { name: `Resume ${name}`, exact: true })).toBeVisible();
    // The button may change before a new card has come. The second look, once all is quiet, is the
    // one that a stale card could spoil.
    await untilQuiet();
    await expect.element(app.getByRole("button", { name: `Resume ${name}`, exact: true })).toBeVisible();
  },
);

it.each([{ status: 500 }, { body: "" }])("a profile stays active when its pause meets %o", async (fault) => {
  const submits = vi.spyOn(AnalyticsManager, "sendRNFormResponse");
  const app = await widget({
    faults: [{ route: `GET *${API_ROUTES.ADVANCED_PROFILE.pauseProfile}`, ...fault }],
  });
  const control = app.getByRole("button", { name: "Pause Jane", exact: true });
  await control.click();
  await app.getByText("1 hour").click();
  // Waits for the report of the failure first: just after the press the button could still look
  // untouched, and the check below would prove nothing.
  await expect.poll(() => submits.mock.lastCall?.[0]).toMatchObject({ successFlag: 0 });
  await expect.element(control).toHaveAttribute("aria-busy", "false");
});

it("finds a profile that names no home, though another home was looked at last", async () => {
  const app = await renderInApp(null, { customer: "ines", flagSet: "new" });
  // The order matters: the profile is read while its own home is loaded, then another home takes
  // that place, and only then are the details opened, without a `ban`.
  await reloadHome("318860275");
  const [profile] = getAppSelector(pdProfilesSelector);
  const { id, name = "" } = profile ?? {};
  await reloadHome("541207719");
  openDetails({ pauseType: PauseType.PROFILE, status: ConnectedDeviceStatus.ACTIVE, id, name }, {});
  await expect.element(app.getByRole("heading", { name, exact: true })).toBeVisible();
});

it("makes a profile in the customer's first home when none is named, not in the one looked at last", async () => {
  await renderInApp(null, { customer: "ines", flagSet: "new" });
  // Loads the other home on purpose, so that falling back to the one looked at last would end on
  // the wrong number below.
  await reloadHome("541207719");
  runWidgetAction({ type: "addProfile", label: "Add a profile" });
  await expect.poll(getLoadedBan).toBe("318860275");
});
