/*
 * Runs the bill history screen in a rendered app for a chosen customer, presses its bars and
 * buttons, and checks the text that appears. Faults put on the history and breakdown routes delay,
 * fail or replace an answer; with times: 1 a fault hits only the first request, so a retry gets
 * the regular answer. The last group leaves the page aside and checks which way
 * handleBillDetailsNavigation goes for a given list of user IDs.
 */
import { API_ROUTES } from "@quarvel/core/config/routes";
import { loginModule } from "@quarvel/frame/login/module";
import { type Bench, renderInApp, renderScreen, type Situation, untilQuiet } from "@quarvel/testing/screens";
import { expect, it, vi } from "vitest";
import { handleBillDetailsNavigation } from "./handleBillDetailsNavigation";

const HISTORY = `GET ${API_ROUTES.PAYMENTS.billHistory}`;
const BREAKDOWN = `GET ${API_ROUTES.PAYMENTS.billBreakdown}`;

/**
 * The situation is spread last, so a test can add faults or replace the customer.
 */
const openHistory = (situation?: Situation, accountNumber = "004417285") =>
  renderScreen("billHistoryPage", {
    customer: "jane",
    params: { accountNumber, serviceName: "Wireless" },
    ...situation,
  });

const bars = (app: Bench) => app.getByRole("group", { name: "Bill history" }).getByRole("button");
/**
 * Bars run from oldest to newest and there are sixteen, so the newest has index 15: barOf(app, 0)
 * is nth(15) and barOf(app, 5) is nth(10).
 */
const barOf = (app: Bench, monthsAgo: number) => bars(app).nth(15 - monthsAgo);

it("begins at the newest of sixteen bills, and shows another with its charges", async () => {
  const app = await openHistory();
  await expect.element(app.getByText(/bill is \$184\.37/)).toBeVisible();
  await expect.element(app.getByText("$3.99 more than last month")).toBeVisible();
  await expect.element(barOf(app, 0)).toBeInViewport();
  await expect.element(barOf(app, 0)).toHaveAccessibleName(/, \$184\.37$/);
  expect(bars(app).elements()).toHaveLength(16);
  // The newest bill's charges came along with the history, so opening the page asks for no
  // breakdown.
  expect(await app.journal(API_ROUTES.PAYMENTS.billBreakdown)).toEqual([]);

  await barOf(app, 1).click();
  await expect.element(app.getByText(/bill is \$180\.38/)).toBeVisible();
  // Read at once rather than polled, which works because the line above has already waited for the
  // new bill's text.
  expect(app.getByText(/than last month/).elements()).toEqual([]);

  await barOf(app, 0).click();
  await app.getByRole("button", { name: "See bill breakdown" }).click();
  await expect.element(app.getByText("New", { exact: true })).toBeVisible();
  expect(app.getByText("New", { exact: true }).elements()).toHaveLength(1);
});

it("drops the charges of a bar that is no longer chosen", async () => {
  // Only the first breakdown request is slow, so the answer for bar 5, the one with credits,
  // arrives after bar 3 has been chosen.
  const app = await openHistory({ faults: [{ route: BREAKDOWN, delayMs: 600, times: 1 }] });
  await barOf(app, 5).click();
  await barOf(app, 3).click();
  await expect.element(app.getByText("One-time charges")).toBeVisible();
  // Lets the late answer come in; without this wait the checks below could pass before it had a
  // chance to show.
  await untilQuiet();
  await expect.element(app.getByText("One-time charges")).toBeVisible();
  expect(app.getByText("Credits").elements()).toEqual([]);
});

// The first fault carries its status in the body, the second is a plain HTTP status; both must end
// in a notice with a retry.
it.each([
  { fault: { body: { error: { status: 503 } } }, says: "This is taking too long" },
  { fault: { status: 404 }, says: "We couldn't load this bill's charges" },
])("says '$says' in place of the charges, and tries again", async ({ fault, says }) => {
  const app = await openHistory({ faults: [{ route: BREAKDOWN, times: 1, ...fault }] });
  await barOf(app, 5).click();
  await expect.element(app.getByText(says)).toBeVisible();
  await app.getByRole("button", { name: "Try again" }).click();
  await expect.element(app.getByText("Credits")).toBeVisible();
});

it("shows a bill whose sections list no items", async () => {
  // A null items list must leave the section's own row standing in the sheet.
  const sections = [{ description: "Monthly charges", amount: "172.25", items: null }];
  const app = await openHistory({
    faults: [{ route: BREAKDOWN, body: { period: "Oct 17 – Nov 16", sections } }],
  });
  await barOf(app, 1).click();
  await expect.element(app.getByText("Oct 17 – Nov 16")).toBeVisible();
  await app.getByRole("button", { name: "See bill breakdown" }).click();
  await expect.element(app.getByRole("dialog").getByText("Monthly charges")).toBeVisible();
});

it("tells a history that did not load from one without bills", async () => {
  const app = await openHistory(
    { customer: "nell", faults: [{ route: HISTORY, status: 404, times: 1 }] },
    "004431001",
  );
  await app.getByRole("button", { name: "Try again" }).click();
  await expect.element(app.getByText("No bills yet")).toBeVisible();
});

it.each([
  { list: "names her", approved: (hers: string) => ["other", hers], isInApp: true },
  { list: "names others", approved: () => ["other"], isInApp: false },
  { list: "is missing", approved: () => undefined, isInApp: false },
])(
  "where the list of approved user IDs $list, history is in the app: $isInApp",
  async ({ approved, isInApp }) => {
    const app = await renderInApp(null, { customer: "jane" });
    const onTheWeb = { onPress: vi.fn() };
    await handleBillDetailsNavigation(
      { accountNumber: "004417285", serviceName: "Wireless", serviceIcon: "wireless" },
      { approvedSlids: approved(loginModule.getCredentials().accessId ?? "") },
      onTheWeb,
    );
    expect(onTheWeb.onPress).toHaveBeenCalledTimes(isInApp ? 0 : 1);
    await expect.poll(() => app.route().name).toBe(isInApp ? "billHistoryPage" : "Start");
  },
);
