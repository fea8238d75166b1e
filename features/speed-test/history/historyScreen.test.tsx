/*
 * Opens the history screens on a test bench and works them as a user does, by role and accessible
 * name. Most cases answer one route with tests from the same made-up list, so a changed day there
 * also changes the counts, row positions and labels expected further down. The screen loads and
 * redraws in its own time, which is why counts and labels are awaited, not read once.
 */
import { type Bench, renderScreen } from "@quarvel/testing/screens";
import { expect, it } from "vitest";

const ravi = { customer: "ravi", flagSet: "new" } as const;
const ROUTE = "GET */internet-history";

/** One on each of the days 1 to 11 and on the 20th of a past March, newest first. */
const data = [20, 11, 10, 9, 8, 7, 6, 5, 4, 3, 2, 1].map((day) => ({
  id: String(day),
  timestamp: new Date(2024, 2, day, 15, 7).toISOString(),
  downloadSpeedFormatted: `${day}.5`,
  uploadSpeedFormatted: day === 9 ? null : "1.0",
  latency: 6,
  deviceName: "Gateway",
  isNetworkRun: day === 11,
}));
const history = { internet: { label: "Internet", data }, device: { label: "Device", data: [] } };
const withHistory = { ...ravi, faults: [{ route: ROUTE, body: { card: {}, history } }] };

const button = (app: Bench, name: string | RegExp) => app.getByRole("button", { name });
/**
 * The chart's columns are radios too; the device name in the label picks out the rows.
 */
const rows = (app: Bench) => app.getByRole("radio", { name: /Gateway/ });
const rowCount = (app: Bench) => expect.poll(() => rows(app).elements().length);
/**
 * The exact match keeps day 2 from also finding 12 or 20.
 */
const pickDay = (app: Bench, day: number) =>
  app.getByRole("dialog").getByText(String(day), { exact: true }).first().click();

it("shows the ten newest, one chosen day, and all; a range without tests cannot be saved", async () => {
  const app = await renderScreen("speedTestHistory", withHistory);
  // Twelve tests came in. The ten newest are the 20th and the 11th down to the 3rd.
  await rowCount(app).toBe(10);

  // The list has nothing from the 12th to the 19th, so 13 to 15 is an empty range.
  await button(app, /Choose dates/).click();
  await pickDay(app, 13);
  await pickDay(app, 15);
  await expect.element(app.getByText("No tests on these days")).toBeVisible();
  await expect.element(button(app, "Save")).toBeDisabled();
  // A pick after a full range starts a new one, and one day is enough to save. The 2nd was not
  // among the ten rows, so the range must search the whole list.
  await pickDay(app, 2);
  await button(app, "Save").click();
  await rowCount(app).toBe(1);
  await expect.element(rows(app)).toHaveAccessibleName(/Mar 02, 3:07 p\.m\./);

  await expect.element(app.getByRole("dialog")).not.toBeInTheDocument();
  await button(app, /Choose dates/).click();
  await app.getByRole("dialog").getByText("Show all tests").click();
  await rowCount(app).toBe(12);
});

it("keeps the tests of both sides where past tests also come as a list", async () => {
  // The bare list holds two tests, so counts of ten and one can come only from the two sides.
  const [internet, device] = [history.internet, { label: "Device", data: data.slice(0, 1) }];
  const body = { card: {}, history: data.slice(0, 2), internet, device };
  const app = await renderScreen("speedTestHistory", { ...ravi, faults: [{ route: ROUTE, body }] });
  await rowCount(app).toBe(10);
  await app.getByRole("tab", { name: "Device" }).click();
  await rowCount(app).toBe(1);
});

it("leaves the mouse wheel to the page, and what is turned sideways to the chart", async () => {
  const app = await renderScreen("speedTestHistory", withHistory);
  const column = app.getByRole("radio", { name: /^Mar 10.*: Download/ });
  await expect.element(column).toBeVisible();
  // `dispatchEvent` returns false when a listener has cancelled the event, so true means that the
  // page may still scroll.
  const scrollsPage = (way: WheelEventInit) =>
    column.element().dispatchEvent(new WheelEvent("wheel", { ...way, bubbles: true, cancelable: true }));
  expect([scrollsPage({ deltaY: 100 }), scrollsPage({ deltaX: 100 })]).toEqual([true, false]);
});

it("selects a column's test until the tab changes, and explains a network run", async () => {
  const app = await renderScreen("speedTestHistory", withHistory);
  await app.getByRole("radio", { name: /^Mar 10.*: Download/ }).click();
  // Positions count from zero: 20th, 11th, 10th. The next row is the 9th, whose upload is null.
  await expect.element(rows(app).nth(2)).toBeChecked();
  await expect.element(rows(app).nth(3)).toHaveAccessibleName(/Download 9.5 Mbps, upload not measured$/);
  await app.getByRole("tab", { name: "Device" }).click();
  await expect.element(app.getByText("No tests yet")).toBeVisible();
  await app.getByRole("tab", { name: "Internet" }).click();
  await expect.element(rows(app).nth(2)).not.toBeChecked();
  await button(app, "Network run").click();
  await expect.element(app.getByText("Tests that we ran")).toBeVisible();
});

it("starts a wireless history with the last 30 days, and widens it", async () => {
  const app = await renderScreen("speedTestStackScreen", {
    customer: "jane",
    flagSet: "new",
    params: { screen: "speedTestHistory", isWireless: true },
  });
  const count = () => expect.poll(() => app.getByRole("radio", { name: /Ping/ }).elements().length);
  await count().toBe(2);
  // The windows overlap: the six tests of 180 days include the two already shown.
  await app.getByRole("radio", { name: "180 days" }).click();
  await count().toBe(6);
});

it.each([{ status: 503 }, { body: "" }])("says so when the history meets %o", async (fault) => {
  const app = await renderScreen("speedTestHistory", { ...ravi, faults: [{ route: ROUTE, ...fault }] });
  await expect.element(app.getByText("We couldn't load your tests")).toBeVisible();
  // This case never hands over the list above, so the row after the retry comes from the bench's
  // own answer.
  await app.haveFaults();
  await button(app, "Try again").click();
  await expect.element(rows(app).first()).toBeVisible();
});
