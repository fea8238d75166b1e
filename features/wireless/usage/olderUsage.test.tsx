/*
 * Walks through the app with the legacy flags, from the services tab to one line's page and on to
 * its plan, and checks the texts of both usage cards on the way.
 */
import { renderScreen } from "@quarvel/testing/screens";
import { expect, it } from "vitest";

// A file of its own: the card's generation is chosen once, when the app starts.
it("shows a business its shared data in rows and bars", async () => {
  const app = await renderScreen("MainPage", { customer: "studio", flagSet: "legacy" });
  await app.getByRole("tab", { name: "Services" }).click();
  await app.getByRole("button", { name: /^Mara/ }).click();
  await expect.element(app.getByText(/GB \(\d+%\) used by all lines/)).toBeVisible();
  // Checked only after the shared text is visible; before the card has loaded, the absence of
  // bubbles would prove nothing.
  expect(app.getByRole("button", { name: /Mobile data/ }).query(), "no bubbles").toBeNull();

  await app.getByRole("button", { name: "See plan for Mara" }).click();
  await expect.element(app.getByText(/GB \(\d+%\) used by this line/)).toBeVisible();
  await app.getByRole("button", { name: "More information" }).click();
  // The name is the row's label: title, value, then place.
  await expect.element(app.getByRole("group", { name: /^Calls, \d+ min, Option 3 of 3/ })).toBeVisible();
});
