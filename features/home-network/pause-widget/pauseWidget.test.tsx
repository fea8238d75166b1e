import { AnalyticsManager } from "@quarvel/core/analytics";
import { API_ROUTES } from "@quarvel/core/config/routes";
import { renderCard, type Situation } from "@quarvel/testing/screens";
import { expect, it, vi } from "vitest";

const widget = (situation?: Situation) =>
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
  expect(submits.mock.lastCall?.[0]).toMatchObject({ eventCode, statusCode: "0", successFlag: 1 });
});

it.each([{ status: 500 }, { body: "" }])("a profile stays active when its pause meets %o", async (fault) => {
  const submits = vi.spyOn(AnalyticsManager, "sendRNFormResponse");
  const app = await widget({
    faults: [{ route: `GET *${API_ROUTES.ADVANCED_PROFILE.pauseProfile}`, ...fault }],
  });
  const control = app.getByRole("button", { name: "Pause Jane", exact: true });
  await control.click();
  await app.getByText("1 hour").click();
  await expect.poll(() => submits.mock.lastCall?.[0]).toMatchObject({ successFlag: 0 });
  await expect.element(control).toHaveAttribute("aria-busy", "false");
});
