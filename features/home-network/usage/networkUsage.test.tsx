/*
 * Drives the usage cards and pages as a customer would and checks what is shown, reported and
 * requested. Each test picks a customer, and often a flag set, and bends single answers through
 * faults. Expected amounts come from another endpoint or from what the screen showed before, so
 * they follow the sample data. Awaited assertions retry until the screen has settled, while a
 * plain expect reads it once and therefore stands after a step that has waited.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { API_EXPERIENCE, API_ROUTES } from "@quarvel/core/config/routes";
import { getAppDispatch, getAppSelector } from "@quarvel/core/store";
import { fileSizeText } from "@quarvel/core/utils/pure";
import { getDomivoPageUrl } from "@quarvel/features/home-network/analytics";
import { selectAccounts, setSelectedAccount } from "@quarvel/features/home-network/household";
import { internetUsageApi } from "@quarvel/features/home-network/usage-data";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { type Bench, comeBackAfter, renderInApp, renderScreen } from "@quarvel/testing/screens";
import { expect, it, vi } from "vitest";
import { NetworkUsageCard, NetworkUsagePreviewCard, UsageMeter } from ".";
import { NetworkUsageGraphHeaderTestId, UsageMeterTestId } from "./testIds";

const HOURS = `GET ${API_EXPERIENCE}${API_ROUTES.DOMIVO.dataUsage}`;

/**
 * An element assertion needs a single match, so the last one is taken in case several totals are
 * mounted.
 */
const total = (app: Bench) => app.getByTestId(NetworkUsageGraphHeaderTestId.totalUsage).last();
/**
 * The pattern is tied to the start only, so an amount or other words may follow the name. The name
 * goes in unescaped and must hold no special characters.
 */
const row = (app: Bench, name: string) => app.getByRole("button", { name: new RegExp(`^${name}`) });

it("shows the week and the cycle that the back end's other answers give", async () => {
  const app = await renderScreen("NetworkUsageRg", { customer: "jane", flagSet: "new" });
  const { getLast31DaysInternetDataUsage, getInternetBillingData } = internetUsageApi.endpoints;
  const ban = "318820417";
  const month = await getAppDispatch()(
    getLast31DaysInternetDataUsage.initiate({ accountNumber: ban }),
  ).unwrap();
  // The last seven of the 31 days make the week, and a day without a value adds 0.
  const week = month.graph?.byHouse?.slice(-7).reduce((sum, day) => sum + (day.adjustedValue ?? 0), 0) ?? 0;
  await expect.element(total(app)).toHaveTextContent(fileSizeText(week));

  await app.getByRole("radio", { name: "Billing cycle" }).click();
  const { billingCycleData, billingRange = "" } = await getAppDispatch()(
    getInternetBillingData.initiate({ ban }),
  ).unwrap();
  await expect.element(app.getByText(billingRange)).toBeVisible();
  // The cycle's value is turned into bytes before it is formatted: 2 becomes 2147483648.
  await expect
    .element(total(app))
    .toHaveTextContent(fileSizeText((billingCycleData?.at(-1)?.value ?? 0) * 1024 ** 3));
});

it("saves a span, opens a point, and lays a device into the chart until it is pressed again", async () => {
  const saved = vi.spyOn(AnalyticsManager, "sendRNFormResponse");
  const app = await renderScreen("NetworkUsageRg", { customer: "jane", flagSet: "new" });
  await app.getByRole("button", { name: "Select dates" }).click();
  await expect.element(app.getByRole("button", { name: "Save" })).toBeDisabled();
  // The boxes are the two ends of the span and are counted from 0. Ticking 4 and 6 takes in 5 as
  // well, hence the three points awaited below.
  await app.getByRole("checkbox").nth(4).click();
  await app.getByRole("checkbox").nth(6).click();
  await app.getByRole("button", { name: "Save" }).click();
  expect(saved).toHaveBeenCalledWith(
    expect.objectContaining({ statusCode: "1", linkName: expect.stringMatching(/ Today$/) }),
  );

  const points = app.getByRole("button", { name: /: [\d.]+ \w?B$/ });
  await expect.poll(() => points.all().length).toBe(3);
  await points.first().click();
  await app.getByRole("button", { name: "Close" }).click();

  // The home's total is read before a device is chosen, to show first that the device changes it
  // and then that a second press brings it back.
  const ofHome = total(app).element().textContent ?? "";
  await row(app, "Work laptop").click();
  await expect.element(app.getByRole("heading", { name: "Work laptop" })).toBeVisible();
  await expect.element(total(app)).not.toHaveTextContent(ofHome);
  await row(app, "Work laptop").click();
  await expect.element(total(app)).toHaveTextContent(ofHome);

  // Choosing the device again sets up the last check: saving a span drops the device, and the
  // heading is the home's once more.
  await row(app, "Work laptop").click();
  await app.getByRole("button", { name: "Select dates" }).click();
  await app.getByRole("button", { name: "Save" }).click();
  await expect.element(app.getByRole("heading", { name: "Your home’s data usage" })).toBeVisible();
});

it("draws no flat line under a device's usage when nobody tells of its hours", async () => {
  // Then the day's sum is all there is, which is nothing soon after midnight.
  const untilEvening = Math.max(0, new Date().setHours(18, 0, 0, 0) - Date.now());
  const app = await renderScreen("NetworkUsageDevice", {
    customer: "jane",
    flagSet: "new",
    params: { macId: "02:c9:e9:92:20:02", usageType: "HOURLY" },
    faults: [{ route: HOURS, without: ["hourlyPerDeviceUsageData"] }],
    // At 10:00 the clock moves on by eight hours, to 18:00. Later in the evening the difference is
    // negative and becomes 0, so the clock is not turned back.
    prepare: (world) => world.moveClock(untilEvening),
  });
  // The sum must be on screen first, since the empty list expected next would also be found on a
  // page that is still loading.
  await expect.element(app.getByText(/downloaded$/)).toBeVisible();
  expect(app.getByRole("button", { name: /: 0 B$/ }).all()).toEqual([]);
});

it("offers another try when a cycle has come without its devices", async () => {
  // The fault serves one request only, so the second try gets a full answer and the message can
  // go.
  const faults = [{ route: `GET ${API_EXPERIENCE}${API_ROUTES.USAGE.internetUsage}`, status: 404, times: 1 }];
  const app = await renderScreen("NetworkUsageRg", { customer: "jane", flagSet: "new", faults });
  await app.getByRole("radio", { name: "Billing cycle" }).click();
  await expect.element(app.getByText("We couldn’t load the usage of each device.")).toBeVisible();
  await app.getByText("Try again").click();
  await expect.element(app.getByText("We couldn’t load the usage of each device.")).not.toBeInTheDocument();
});

it("leads from the older card to 31 days, and from a row to its device with that range", async () => {
  const app = await renderInApp(<NetworkUsageCard />, { customer: "ravi", flagSet: "legacy" });
  await app.getByRole("button", { name: "See usage details" }).click();
  await app.getByRole("radio", { name: "Last 31 days" }).click();
  // Waiting for 31 points makes sure that the new range is in place before the row is pressed,
  // because the row passes that range on.
  await expect.poll(() => app.getByRole("button", { name: /: [\d.]+ \w?B$/ }).all().length).toBe(31);
  await app.getByRole("button", { name: "Open Laptop" }).click();
  await expect
    .poll(() => app.route())
    .toMatchObject({ name: "internetDeviceDetails", params: { show31DaysData: true } });
});

it("shows the chosen home, although the other's answer comes later, and nothing to the next customer", async () => {
  // Only the first request is held back, so the first home's answer arrives after the second home
  // has been chosen.
  const faults = [{ route: HOURS, delayMs: 1000, times: 1 }];
  const app = await renderScreen("NetworkUsageRg", { customer: "ines", flagSet: "new", faults });
  await expect.poll(() => getAppSelector(selectAccounts)).toHaveLength(2);
  const [first, second] = getAppSelector(selectAccounts);
  if (!first || !second) throw new Error("Ines has two homes");
  getAppDispatch()(setSelectedAccount(second));
  const selectFirstHome = internetUsageApi.endpoints.getHourlyInternetDataUsage.select({ ban: first.ban });
  // The selector reads the cache entry of the first home without asking for it, so it shows when
  // the late answer has landed and, at the end, that signing out has removed it.
  const firstHome = () => getAppSelector((state) => selectFirstHome(state as never)).data;
  // Without this wait the rows could be checked before the late answer had any chance to replace
  // them.
  await expect.poll(firstHome).toBeDefined();
  await expect.element(row(app, "Den TV")).toBeVisible();
  expect(app.getByRole("button", { name: /^Open / }).all()).toHaveLength(3);

  await app.signOut();
  expect(firstHome()).toBeUndefined();
});

it.each([
  { how: "an error", fault: { status: 404 } },
  { how: "an empty answer", fault: { body: "" } },
  { how: "an answer without usage", fault: { body: {} } },
])("after $how the preview is left out, and the older card offers another try", async ({ fault }) => {
  const cards = (
    <>
      <NetworkUsagePreviewCard isDeviceSpecific={false} online />
      <NetworkUsageCard />
    </>
  );
  // Each case spoils one request in its own way, and the one after it succeeds.
  const app = await renderInApp(cards, { customer: "jane", faults: [{ route: HOURS, times: 1, ...fault }] });
  await expect.element(app.getByText("We couldn’t load your data usage.")).toBeVisible();
  // A single heading means that the older card stands alone. After the second try both cards are
  // back, each with its button, which makes two.
  expect(app.getByRole("heading", { name: "Data usage" }).all()).toHaveLength(1);
  await app.getByRole("button", { name: "Try again" }).click();
  await expect.poll(() => app.getByRole("button", { name: "See usage details" }).all()).toHaveLength(2);
});

it("shows the cycle's newest usage after a return", async () => {
  const app = await renderInApp(<UsageMeter />, { customer: "jane" });
  await expect.element(app.getByTestId(UsageMeterTestId.container)).toBeVisible();
  const asked = () => app.journal(API_ROUTES.DOMIVO.billingData);
  // The first load has already asked, so the requests are counted from here and exactly one more
  // is expected.
  const before = (await asked()).length;
  comeBackAfter(20);
  await expect.poll(async () => (await asked()).length).toBe(before + 1);
});

it.each([
  { from: "a device", params: { macId: "a1" }, to: "internetDeviceDetails" },
  { from: "a named page", params: { sourceName: "usage" }, to: "usage" },
  { from: "the internet page", params: {}, to: undefined },
])("goes back to $from and reports it", async ({ params, to }) => {
  const app = await renderInApp(<NetworkUsageCard />, { customer: "ravi" });
  await expect.element(total(app)).toBeVisible();
  rootNavigation.navigate("NetworkUsageDetailsPage", params);
  // The spy starts after the navigation, so reports made on the way to the page are not among its
  // calls.
  const clicks = vi.spyOn(AnalyticsManager, "sendRNLinkClick");
  await app.getByRole("button", { name: /back/i }).last().click();
  expect(clicks).toHaveBeenCalledWith(
    expect.objectContaining({ linkName: "Back_Arrow", linkDestinationUrl: getDomivoPageUrl(to) }),
  );
  await expect.element(app.getByRole("button", { name: "Select dates" })).not.toBeInTheDocument();
});
