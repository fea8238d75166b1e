/*
 * Drives the devices screens as a customer would, by role and visible label, with faults and
 * household state that a test can set beforehand. The tests of the lander start with `open`, find
 * rows with `row` and then look at the screen, at the journal of requests or at the analytics
 * calls. Spies are set before the screen renders, so that reports from its first moments are
 * caught as well.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { API_ROUTES } from "@quarvel/core/config/routes";
import { getAppDispatch, getAppSelector } from "@quarvel/core/store";
import { pdNetworkDevicesSelector, setNetworkDevicesForBan } from "@quarvel/features/home-network/household";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import {
  type Bench,
  hurryUntil,
  renderScreen,
  type Situation,
  takeOverTimers,
} from "@quarvel/testing/screens";
import { expect, it, vi } from "vitest";

const { connectedDevices, connectedMobilityDevices, restartExtender } = API_ROUTES.DOMIVO;

/**
 * The situation is spread last, so a test can replace the flag set, as the one for the legacy look
 * does.
 */
const open = (customer?: string, situation?: Situation) =>
  renderScreen("DevicesLander", { customer, flagSet: "new", ...situation });
/**
 * The name matches anywhere in the button's label, so "Upstairs extender" also finds "Upstairs
 * extender Restarting". A test that cares about the state has to name it too.
 */
const row = (app: Bench, name: string) => app.getByRole("button", { name: new RegExp(name) });
const tabsOf = (app: Bench) =>
  app
    .getByRole("radio")
    .elements()
    .map(({ textContent }) => textContent);

it.each([
  { customer: "jane", tabs: ["Wi-Fi & Ethernet", "Cellular", "Profiles"], first: "Upstairs extender" },
  { customer: "ravi", tabs: ["Wi-Fi & Ethernet", "Profiles"], first: "Smart plug" },
  { customer: "studio", tabs: ["Cellular", "Profiles"], first: "Van 1" },
])("$customer has the tabs $tabs", async ({ customer, tabs, first }) => {
  const app = await open(customer);
  await expect.element(row(app, first)).toBeVisible();
  expect(tabsOf(app)).toEqual(tabs);
});

it("lets a customer without home internet make a profile of their lines, also in the oldest look", async () => {
  const app = await open("studio", { flagSet: "legacy" });
  await app.getByRole("radio", { name: "Profiles" }).click();
  await row(app, "Create a profile").click();
  await app.getByRole("textbox", { name: /Profile name/ }).fill("Vans");
  await app.getByRole("checkbox", { name: /^Van 1/ }).click();
  await app.getByRole("button", { name: "Save" }).click();
  await expect.element(row(app, "Vans")).toBeVisible();
});

it("shows the lines of a customer whose home may not be read", async () => {
  // Only the request for the home's devices is refused, so the Cellular tab must not depend on its
  // answer.
  const app = await open("jane", { faults: [{ route: `GET *${connectedDevices}`, status: 403 }] });
  await expect.element(app.getByText("We couldn't load your devices")).toBeVisible();
  await app.getByRole("radio", { name: "Cellular" }).click();
  await expect.element(row(app, "Theo")).toBeVisible();
});

it("asks a guest to sign in", async () => {
  const app = await open();
  await expect.element(app.getByText("Sign in to see your devices")).toBeVisible();
  // An empty journal shows that no request for devices went out, which the text on the screen
  // alone would not prove.
  expect(await app.journal(connectedDevices)).toEqual([]);
});

it("opens a named tab, and reports each tab as its own page", async () => {
  const pageLoads = vi.spyOn(AnalyticsManager, "sendRNPageLoad");
  const app = await open("luis");
  await expect.element(app.getByRole("radio", { name: "Cellular" })).toBeChecked();
  rootNavigation.navigate("DevicesLander", { screen: "Profiles" });
  await expect.element(app.getByText("No profiles yet")).toBeVisible();
  await expect.element(app.getByRole("radio", { name: "Profiles" })).toBeChecked();
  // Polled, because the report may come after the tab is drawn. It is the last call that counts:
  // luis starts on Cellular, whose own report comes first.
  await expect
    .poll(() => pageLoads.mock.lastCall?.[0]?.locationUrl)
    .toBe("/myquarvelapp/virtual/devices/profiles");
});

it.each([
  { customer: "jane", route: connectedDevices, first: "Work laptop" },
  { customer: "studio", route: connectedMobilityDevices, first: "Van 1" },
])("offers $customer another try when the devices do not load", async ({ customer, route, first }) => {
  // The failing route differs by customer: home devices for jane, mobility devices for studio.
  // Both must lead to the same message and the same button.
  const app = await open(customer, { faults: [{ route: `GET *${route}`, status: 500 }] });
  await expect.element(app.getByText("We couldn't load your devices")).toBeVisible();
  // Called without a fault, this lifts the earlier ones, so the second try can succeed.
  await app.haveFaults();
  await row(app, "Try again").click();
  await expect.element(row(app, first)).toBeVisible();
});

it("calls no gateway offline of which the carrier doesn't say so", async () => {
  // The answer arrives, but without its `online` field. An unknown state must not be shown as
  // offline.
  const app = await open("ravi", { faults: [{ route: `GET *${connectedDevices}`, without: ["online"] }] });
  await expect.element(row(app, "Gateway")).toBeVisible();
  expect(app.getByText("Offline").query()).toBeNull();
  await app.getByRole("radio", { name: "Profiles" }).click();
  await expect.element(app.getByText("No profiles yet")).toBeVisible();
});

it("opens a device in the home that lists it, though another has it too", async () => {
  const app = await open("jane");
  await expect.element(row(app, "Work laptop")).toBeVisible();
  const devices = getAppSelector(pdNetworkDevicesSelector).map((device) => ({
    ...device,
    name: "Elsewhere",
  }));
  // Stores the same devices, with the same macIds, under a second account. A lookup by macId alone
  // could then return "Elsewhere", so the heading shows that the home was taken into account.
  getAppDispatch()(setNetworkDevicesForBan({ ban: "100000001", devices }));
  await row(app, "Work laptop").click();
  await expect.element(app.getByRole("heading", { name: "Work laptop" })).toBeVisible();
});

it("lists the devices that left in the last 30 days apart", async () => {
  const app = await open("jane");
  await expect.element(row(app, "Work laptop")).toBeVisible();
  // Its absence here gives meaning to its appearance after the press.
  await expect.element(row(app, "Printer")).not.toBeInTheDocument();
  await row(app, "Previously connected").click();
  await expect.element(row(app, "Printer")).toBeVisible();
  await expect.element(row(app, "E-reader")).not.toBeInTheDocument();
});

it("an extender's row spins until it is back, and its neighbour's does not", async () => {
  const app = await open("jane");
  await row(app, "Upstairs extender").click();
  await row(app, "Restart extender").click();
  // Taken over before the restart is confirmed, so that the timers it sets off run on the test's
  // clock.
  takeOverTimers();
  await row(app, "Restart now").click();
  await expect
    .poll(() => app.journal(restartExtender))
    .toMatchObject([{ query: { extenderSerial: "Q3188204171" } }]);
  rootNavigation.goBack();
  await expect.element(row(app, "Upstairs extender Restarting")).toBeVisible();
  await expect.element(row(app, "Garage extender Online")).toBeVisible();

  await app.moveClock(60_000);
  await hurryUntil(() => app.getByText("Upstairs extender is back online").query());
  await expect.element(row(app, "Upstairs extender Online")).toBeVisible();
});

it("restarts an extender that is offline, too", async () => {
  const app = await open("jane", {
    prepare: (world) => world.control("units", { name: "Garage extender", online: false }),
  });
  await row(app, "Garage extender Offline").click();
  await row(app, "Restart extender").click();
  await row(app, "Restart now").click();
  await expect.poll(() => app.journal(restartExtender)).toHaveLength(1);
});

it("keeps my devices on screen when a refresh fails, and reports both outcomes", async () => {
  const reports = vi.spyOn(AnalyticsManager, "sendRNFormResponse");
  const app = await renderScreen("internetMyDevices", { customer: "jane", flagSet: "new" });
  await row(app, "Refresh").click();
  await expect.poll(() => reports.mock.lastCall?.[0]).toMatchObject({ statusCode: "0", successFlag: 1 });

  // The fault is set only after a good load and a good refresh, so there are rows on screen that
  // the failure could wrongly remove.
  await app.haveFaults({ route: `GET *${connectedDevices}`, status: 500 });
  await row(app, "Refresh").click();
  await expect.element(app.getByText("We couldn't refresh your devices")).toBeVisible();
  expect(reports.mock.lastCall?.[0]).toMatchObject({ statusCode: "-1", successFlag: 0 });
  // The row must still work, not just be visible: a press opens the details.
  await row(app, "Work laptop").click();
  await expect.poll(() => app.route().name).toBe("internetDeviceDetails");
});
