/*
 * Runs the cards in a rendered app and checks what a customer can read, press and reach. Each test
 * renders one card by its name, some with the server's answer replaced or cut down, then finds
 * elements by role and name. Where a press leads is read from the journal, the route or a held
 * navigation.
 */
import { holdNavigation, renderCard, type Situation } from "@quarvel/testing/screens";
import { expect, it } from "vitest";

/**
 * The defaults come first, so a test can give another customer, flags or faults.
 */
const card = (name: string, situation?: Situation) =>
  renderCard(name, { customer: "jane", flagSet: "legacy", ...situation });

/**
 * Replaces the answer of the cards request with just these cards. Tests use it to state exact
 * data, such as a device with a single field.
 */
const answering = (...cards: object[]): Situation => ({
  faults: [{ route: "GET */feed/cards", body: { cards } }],
});

it("each promotion opens its own link, also before it is the page in view", async () => {
  const app = await card("PROMOS_CARD");
  const last = await app.getByRole("link", { name: /Promo card 3 out of 3\./ }).findElement();
  // The click goes to the element itself, as the third promotion isn't the page in view and the
  // test wants it pressed without swiping there.
  (last as HTMLElement).click();
  await expect.poll(() => app.journal("/deals")).not.toEqual([]);
});

it("each device of the upgrade card is a link of its own", async () => {
  const app = await card("UPGRADE_DEVICES_CARD");
  await app.getByRole("link", { name: /Lumo 10 Theo Upgrade now/ }).click();
  await expect.poll(app.route).toMatchObject({ name: "deviceUpgrade", params: { ctn: "5550100143" } });
});

it("a device that the carrier doesn't name can still be found and pressed", async () => {
  // These fields are taken out of the server's answer, so the link's name has to come from the
  // app's own fallback texts.
  const without = ["device_name", "device_owner", "device_status"];
  const app = await card("UPGRADE_DEVICES_CARD", { faults: [{ route: "GET */feed/cards", without }] });
  await expect.element(app.getByRole("link", { name: "Your device See your options" }).first()).toBeVisible();
});

it("a device without a link of its own leads where its card does", async () => {
  const name = "UPGRADE_DEVICES_CARD";
  // The link sits on the card and not on the device, which has nothing but its account number.
  const data = { dest_link: { href: "/deals" }, devices: [{ device_ban: "004417031" }] };
  const app = await card(name, answering({ name, template: "DeviceUpgradeTemplate", data }));
  await app.getByRole("link", { name: "Your device See your options" }).click();
  await expect.poll(() => app.journal("/deals")).not.toEqual([]);
});

it("the case card opens its case", async () => {
  const app = await card("OPEN_CASES_CARD");
  // Has to be in place before the click, or the navigation would have happened already.
  const opened = holdNavigation();
  await app.getByRole("button", { name: /A payment is missing/ }).click();
  expect(opened()).toMatchObject({ name: "supportCaseDetails", params: { caseNumber: "CM2048117" } });
});

// The two forms word the same protection differently: the slim one counts the lines without call
// blocking, the large one those with it, so 1 of 2 active is 1 line off.
it.each([
  { isSlim: true, button: /Call blocking is off on 1 line/, dashboard: "MsdbStackNavigator" },
  { isSlim: false, button: /Call blocking On for 1 of 2/, dashboard: "msdbModal" },
])(
  "the security card, slim: $isSlim, counts the phones and opens $dashboard",
  async ({ isSlim, button, dashboard }) => {
    // Derived from the expected dashboard, so the flag that picks the dashboard can't disagree
    // with the row of the table.
    const isNewer = dashboard === "MsdbStackNavigator";
    const flags = { SVC_SLIM_SECURITY_CARD: isSlim, SVC_USE_MSDB_WITH_SKELETON: isNewer };
    const app = await card("MSDB_CARD", { flags });
    const opened = holdNavigation();
    await app.getByRole("button", { name: button }).click();
    expect(opened()?.name).toBe(dashboard);
  },
);

// The pair sits on both sides of the boundary: 4 of 4 is no alert, and 3 of 4 is one.
it.each([
  { activeDevices: 4, alerts: 0 },
  { activeDevices: 3, alerts: 1 },
])(
  "with call blocking on $activeDevices of 4 lines there are $alerts alerts",
  async ({ activeDevices, alerts }) => {
    const data = { securityDashboardOverview: { totalDevices: 4, ringmoat: { activeDevices } } };
    const flags = { SVC_SLIM_SECURITY_CARD: false };
    const app = await card("MSDB_CARD", { flags, ...answering({ name: "MSDB_CARD", data }) });
    // Waiting for the head of the card comes first, because the count below is read at once.
    // Without it, zero alerts could simply mean that nothing has been drawn yet.
    await expect.element(app.getByTestId("callStateCard")).toBeVisible();
    expect(app.getByRole("img", { name: "Needs attention" }).elements()).toHaveLength(alerts);
  },
);

it("the suspended card names its accounts in a sheet, as often as it is asked", async () => {
  const app = await card("SUSPENDED_CANCELED_CARD", { customer: "omar" });
  const accounts = app.getByText("Account 004420076 is suspended.");
  // Each round opens the sheet again after the one before has closed it, which covers both ways to
  // close and shows that closing resets the state.
  for (const close of ["Got it", "Close"]) {
    await app.getByRole("button", { name: "Show which accounts are affected" }).click();
    await expect.element(accounts).toBeVisible();
    // Other buttons may match the name, so the last match in the document is taken.
    await app.getByRole("button", { name: close }).last().click();
    await expect.element(accounts).not.toBeInTheDocument();
  }
});

it("debug information that is no JSON can still be read, though it has no trace id", async () => {
  // The text ends in an open brace and can't be parsed as JSON, so there is no trace id to find
  // and that button stays disabled.
  const name = "DEBUG_INFORMATION_CARD";
  const app = await card(name, answering({ name, data: { card_content: { text: "cut off {" } } }));
  await expect.element(app.getByRole("button", { name: /trace ID/ })).toBeDisabled();
  // The raw text is hidden until the details are opened; checking this first shows that the press
  // is what reveals it.
  expect(app.getByText("cut off {").elements()).toEqual([]);
  await app.getByRole("button", { name: "Debug details" }).click();
  await expect.element(app.getByText("cut off {")).toBeVisible();
});

it("the parcel stores in a return's instructions are links", async () => {
  const app = await card("EQUIPMENT_RETURN_CARD", { customer: "wes" });
  await app.getByRole("button", { name: /Return your gateway/ }).click();
  // The link is awaited before the next line, which looks at once for brackets left over in the
  // sheet.
  await expect.element(app.getByRole("link", { name: "FedEx Store" })).toBeVisible();
  expect(app.getByText("[[").elements()).toEqual([]);
});
