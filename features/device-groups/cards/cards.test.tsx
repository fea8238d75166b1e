import { API_EXPERIENCE, API_ROUTES } from "@quarvel/core/config";
import {
  advancedPauseProfile,
  pauseDevice,
  updateDeviceNameAndType,
} from "@quarvel/features/home-network/controls";
import { initRouterReboot } from "@quarvel/features/home-network/gateway";
import { restartNetwork } from "@quarvel/features/home-network/restart";
import {
  type Bench,
  holdRequests,
  hurry,
  renderBuilderCard,
  renderCard,
  renderScreen,
  takeOverTimers,
  untilQuiet,
} from "@quarvel/testing/screens";
import { expect, it, onTestFinished, vi } from "vitest";

const section = (customer: string) => renderCard("ACTIVITY_DEVICE_GROUPS_CARD", { customer });
const button = (app: Bench, name: string | RegExp) => app.getByRole("button", { name }).first();

it("saves the switches of a group's downtimes when their sheet closes, if any has changed", async () => {
  const app = await section("jane");
  const sheet = app.getByRole("dialog");
  async function switchAndClose(times: number) {
    await expect.element(sheet).not.toBeInTheDocument();
    await button(app, "Set downtime").click();
    for (let count = 0; count < times; count++) await sheet.getByRole("switch").click();
    await sheet.getByRole("button", { name: "Close" }).click();
  }

  await button(app, "Set downtime").click();
  await button(app, "Create downtime").click();
  await switchAndClose(2);
  await switchAndClose(1);

  await expect.element(app.getByText("Downtime updated").last()).toBeVisible();
  expect((await app.journal("update-device-group")).map(({ body }) => body)).toMatchObject([
    { downtimes: [{ enabled: true }] },
    { downtimes: [{ enabled: false }] },
  ]);
});

it("keeps a turned switch when the sheet is closed from a schedule's form", async () => {
  const app = await section("jane");
  const sheet = app.getByRole("dialog");
  await button(app, "Set downtime").click();
  await button(app, "Create downtime").click();
  await expect.element(sheet).not.toBeInTheDocument();

  await button(app, "Set downtime").click();
  await sheet.getByRole("switch").click();
  await button(app, "Create a downtime schedule").click();
  await sheet.getByRole("button", { name: "Close" }).click();
  await expect.element(app.getByText("Downtime updated").last()).toBeVisible();
  expect((await app.journal("update-device-group")).at(-1)?.body).toMatchObject({
    downtimes: [{ enabled: false }],
  });
});

it("a second save of a group begins with the first, though the home still answers as before", async () => {
  const app = await renderCard("ACTIVITY_DEVICE_GROUPS_CARD", {
    customer: "jane",
    page: "activity-lander-skeleton",
  });
  await app.control("lag", { seconds: 60 });
  const sheet = app.getByRole("dialog");
  await button(app, "Set downtime").click();
  await button(app, "Create downtime").click();
  await expect.element(app.getByText(/^Downtime scheduled/).last()).toBeVisible();
  await untilQuiet();

  await button(app, "Set downtime").click();
  await sheet.getByRole("switch").click();
  await sheet.getByRole("button", { name: "Close" }).click();
  await expect.element(app.getByText("Downtime updated").last()).toBeVisible();
  expect((await app.journal("update-device-group")).at(-1)?.body).toMatchObject({
    downtimes: [{ enabled: false }],
  });
});

it.each([
  { page: "activity-lander-skeleton", card: "ACTIVITY_DEVICE_GROUPS_CARD", render: renderCard },
  { page: "zidarudu-home-skeleton", card: "HOME_DEVICE_GROUPS_CARD", render: renderBuilderCard },
])(
  "a device stays paused on $page, though the home still answers as before",
  async ({ page, card, render }) => {
    const app = await render(card, { customer: "jane", page });
    await app.control("lag", { seconds: 60 });
    await button(app, "Pause device Living room TV").click();
    await app.getByText("1 hour").click();
    await expect.element(button(app, "Resume device Living room TV")).toBeVisible();
    await untilQuiet();
    await expect.element(button(app, "Resume device Living room TV")).toBeVisible();
  },
);

it("stays in sight on home while it asks again about a pause that the carrier hasn't heard of", async () => {
  const app = await renderBuilderCard("HOME_DEVICE_GROUPS_CARD", {
    customer: "jane",
    page: "zidarudu-home-skeleton",
  });
  await app.control("lag", { seconds: 60 });
  takeOverTimers();
  await button(app, "Pause device Living room TV").click();
  await app.getByText("1 hour").click();
  await expect.element(button(app, "Resume device Living room TV")).toBeVisible();
  // The first time that it is told of, the card gives way to its new data.
  await hurry(1000);
  await untilQuiet();
  onTestFinished(holdRequests(""));
  await vi.advanceTimersByTimeAsync(15_000);
  await untilQuiet();
  await expect.element(button(app, "Resume device Living room TV"), { timeout: 1000 }).toBeVisible();
});

it("stays in sight on home when a pause ends", async () => {
  const app = await renderBuilderCard("HOME_DEVICE_GROUPS_CARD", {
    customer: "jane",
    page: "zidarudu-home-skeleton",
    prepare() {
      takeOverTimers();
      return pauseDevice("true", "02:c9:e9:92:20:04", 10);
    },
  });
  await expect.element(button(app, "Resume device Living room TV")).toBeVisible();
  await untilQuiet();
  onTestFinished(holdRequests(""));
  await vi.advanceTimersByTimeAsync(11 * 60_000);
  await untilQuiet();
  await expect.element(button(app, "Resume device Living room TV"), { timeout: 1000 }).toBeVisible();
});

it("offers no group and no pause of its devices while the network restarts", async () => {
  const app = await section("jane");
  await expect.element(button(app, "Manage device groups")).toBeVisible();
  const pauses = app.getByRole("button", { name: /^(Pause|Resume) device/ });
  await expect.element(pauses.first()).toBeVisible();
  restartNetwork("318820417");
  await expect.element(app.getByText("Your network is restarting")).toBeVisible();
  await expect.element(button(app, /Set downtime|Create group|Manage device groups/)).not.toBeInTheDocument();
  const atHome = app.getByRole("group").filter({ hasText: /Wi-?Fi|Wired|Ethernet/ });
  expect(atHome.elements()).not.toEqual([]);
  expect(atHome.getByRole("button", { name: /^(Pause|Resume) device/ }).elements()).toEqual([]);
});

it("hears on Controls that a gateway is back whose restart the app no longer follows", async () => {
  const app = await renderScreen("MainPage", { customer: "jane" });
  await initRouterReboot("318820417");
  await app.getByRole("tab", { name: "Controls" }).click();
  await expect.element(app.getByText("Your gateway is offline")).toBeVisible();
  await app.getByRole("tab", { name: "Home" }).click();
  await app.moveClock(10 * 60_000);
  await app.getByRole("tab", { name: "Controls" }).click();
  await expect.element(button(app, "Manage device groups")).toBeVisible();
});

it("gives a line of a paused group its mobile data back while the gateway is away", async () => {
  const theos = "5550100143";
  const save = (route: "updateDeviceGroup" | "pauseDeviceGroup", body: object) =>
    fetch(`${API_EXPERIENCE}${API_ROUTES.DEVICE_GROUPS[route]}`, {
      method: "POST",
      headers: { "content-type": "application/json" },
      body: JSON.stringify(body),
    });
  const group = { id: "group-318820417-1", ban: "318820417" };
  const app = await renderCard("ACTIVITY_DEVICE_GROUPS_CARD", {
    customer: "jane",
    async prepare(world) {
      await save("updateDeviceGroup", { ...group, name: "Living room", mobilityDevices: [theos] });
      await save("pauseDeviceGroup", { ...group, duration: -1 });
      await world.control("household", { gatewayOnline: false });
    },
  });

  await expect.element(app.getByText("Your gateway is offline")).toBeVisible();
  await button(app, /Show more devices/).click();
  await button(app, /^Resume device Theo/).click();
  await app.getByText("Resume group").click();
  await expect.element(button(app, /^Pause device Theo/)).toBeVisible();
});

it("tells devices apart that have one name", async () => {
  const app = await renderCard("ACTIVITY_DEVICE_GROUPS_CARD", {
    customer: "jane",
    prepare: (world) =>
      world.control("household", { strangers: ["Jane's Lumo 12", "Theo's Lumo 10", "Game console"] }),
  });
  await button(app, /Show more devices/).click();
  const names = () =>
    app
      .getByRole("button", { name: /^Pause device Phone, 4F\d\d$/ })
      .elements()
      .map((element) => element.getAttribute("aria-label"));
  await expect.poll(() => new Set(names()).size).toBe(3);
  await expect.element(app.getByText("4F00", { exact: true })).toBeVisible();
});

it("tells them apart on the home page, too", async () => {
  const app = await renderBuilderCard("HOME_DEVICE_GROUPS_CARD", {
    customer: "jane",
    prepare: () =>
      updateDeviceNameAndType({
        ban: "318820417",
        macAddress: "02:c9:e9:92:20:04",
        name: "Work laptop",
      }),
  });
  await expect.element(app.getByRole("group", { name: "Work laptop, 2004" })).toBeVisible();
  await expect.element(app.getByText("2004", { exact: true })).toBeVisible();
});

it("draws a crowded home's devices a few at a time", async () => {
  const app = await section("ines");
  const drawn = () => app.getByTestId("dataUsageText_device").elements().length;
  await expect.poll(drawn).toBe(6);
  await button(app, /Show more devices/).click();
  await expect.poll(drawn).toBe(30);
});

it.each([
  { page: "activity-lander-skeleton", card: "ACTIVITY_DEVICE_GROUPS_CARD", render: renderCard },
  { page: "zidarudu-home-skeleton", card: "HOME_DEVICE_GROUPS_CARD", render: renderBuilderCard },
])("shows on $page that a pause has ended", async ({ page, card, render }) => {
  const app = await render(card, {
    customer: "jane",
    page,
    // For three seconds.
    prepare: () => pauseDevice("true", "02:c9:e9:92:20:04", 0.05),
  });
  await expect.element(button(app, "Pause device Living room TV")).toBeVisible();
});

it("gives one device its internet back while the others of its profile stay paused", async () => {
  const app = await renderCard("ACTIVITY_DEVICE_GROUPS_CARD", {
    customer: "jane",
    prepare: () => advancedPauseProfile("true", "profile-318820417-2", 60),
  });
  await button(app, /Show more devices/).click();
  await button(app, "Resume device Slate 8").click();
  await expect.element(button(app, "Pause device Slate 8")).toBeVisible();
});

it("pauses a device from the home page, and opens the group that is pressed there", async () => {
  const app = await renderBuilderCard("HOME_DEVICE_GROUPS_CARD", { customer: "jane" });
  const row = app.getByRole("group").first();
  await row.getByRole("button", { name: /^Pause device/ }).click();
  await app.getByText("1 hour").click();
  await expect.element(row.getByText("Paused")).toBeVisible();

  await button(app, /^Smart home/).click();
  await expect.element(app.getByRole("tab", { name: "Smart home" })).toHaveAttribute("aria-selected", "true");
});
