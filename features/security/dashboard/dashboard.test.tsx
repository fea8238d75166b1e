/*
 * Checks the dashboard through what a customer sees and presses, with whole screens or single
 * cards rendered for named customers.
 */
import { MsdbStorage } from "@quarvel/features/security/state";
import { holdNavigation, renderCard, renderScreen } from "@quarvel/testing/screens";
import { expect, it } from "vitest";

it("opens the phone that was pressed, and keeps its alert closed", async () => {
  const app = await renderScreen("MSDB_OVERVIEW", { customer: "jane" });
  const alert = app.getByText(/^You decide for each phone/);
  await expect.element(alert).toBeVisible();
  await app.getByRole("button", { name: "Close", exact: true }).click();
  await expect.element(alert).not.toBeInTheDocument();
  // Closing the alert has to be stored as well, not just hide it on this screen.
  expect(await MsdbStorage.getSpamSettingsVisited()).toBe(true);

  // Navigation is held only from here on, after the overview has opened, so that what is read back
  // comes from the press on the phone.
  const opened = holdNavigation();
  await app.getByRole("button", { name: /^Theo/ }).click();
  expect(opened()).toMatchObject({ name: "MSDB_DEVICE_DETAILS", params: { lineNumber: "5550100143" } });
});

it("says on the entry card what is most pressing", async () => {
  const card = await renderCard("MSDB_ENTRYPOINT_CARD", { customer: "cole" });
  await expect.element(card.getByText("Robin: No call blocking yet")).toBeVisible();
});

// With both lines drawn, 7 images are expected and not 14, since a day counts once however many
// lines pass through it.
it.each([
  { when: "told", without: [], days: 7, legend: ["These 7 days", "The 7 days before"] },
  { when: "told of these days alone", without: ["comparedCalls"], days: 7, legend: ["These 7 days"] },
  {
    when: "left out: a flat line would say that nobody called",
    without: ["calls", "comparedCalls"],
    days: 0,
    legend: [],
  },
])("draws and explains the week's calls when they are $when", async ({ without, days, legend }) => {
  const faults = [{ route: "*", without }];
  const app = await renderCard("MSDB_OVERVIEW_GRAPH_CARD", { customer: "jane", faults });
  // The heading is awaited first because the calls to elements() below read the page as it stands,
  // without waiting.
  await expect.element(app.getByRole("heading", { name: /calls blocked$/ })).toBeVisible();
  expect(app.getByRole("img", { name: /^\w+day: / }).elements()).toHaveLength(days);
  // The pattern fits both labels, and the comparison also fixes their order: these days first,
  // then the days before.
  const explained = app.getByText(/^The(se)? 7 days/).elements();
  expect(explained.map((label) => label.textContent)).toEqual(legend);
});

it("has a way out for a customer without phones", async () => {
  const app = await renderScreen("MSDB_OVERVIEW", { customer: "ravi" });
  await expect.element(app.getByRole("button", { name: "Go back" })).toBeVisible();
});
