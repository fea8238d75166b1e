/*
 * Renders the connected-devices modal inside the app with a prepared answer for its route, then
 * checks what a customer sees: order, pills, click reports and recovery from a failure. The list
 * helper does the rendering and returns readers for the names and pills on screen.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { renderInApp, type Situation } from "@quarvel/testing/screens";
import { expect, it, vi } from "vitest";
import { ConnectedDevicesModal } from ".";

const filters = [
  { id: "tv", capitalized: "TVs" },
  { id: "smart", capitalized: "Smart home" },
  { id: "camera", capitalized: "Cameras" },
  { id: "all", capitalized: "Everything" },
];

const online = { online: true, status: "Active" };
/**
 * Each entry tries a rule. Gateway has the highest rank, 99, yet must stay out because of isRG;
 * Lamp and Lock differ in type but share the smart filter; the two without online belong to the
 * previous list. Lamp's later status overrides the spread "Active".
 */
const devices = [
  { ...online, macId: "1", name: "Lamp", type: "smartDevice", dataUsageRank: 1, status: "Quarantined" },
  { ...online, macId: "2", name: "Den TV", type: "tv", dataUsageRank: 60 },
  { ...online, macId: "3", name: "Lock", type: "smart", dataUsageRank: 2 },
  { ...online, macId: "4", name: "Gateway", type: "router", dataUsageRank: 99, isRG: true },
  { macId: "5", name: "Old TV", type: "tv", lastConnectedTime: 1 },
  {
    macId: "6",
    name: "Porch",
    type: "camera",
    lastConnectedTime: 2,
    status: "Blocked",
    pausedUntil: Date.now(),
  },
];
const route = "*/connected-devices";

async function list(faults: Situation["faults"] = [{ route, status: 200, body: { devices } }]) {
  const app = await renderInApp(
    <ConnectedDevicesModal
      isVisible
      toggleModal={() => {}}
      ban="318820417"
      deviceTypes={filters}
      modalProps={{ title: "Devices" }}
    />,
    { customer: "jane", faults },
  );
  // Gives back a function and not a result, so expect.poll can read the screen afresh until the
  // names settle.
  const shown = (words: RegExp) => () =>
    app
      .getByText(words)
      .elements()
      .map(({ textContent }) => textContent);
  return {
    app,
    names: shown(/^(Lamp|Den TV|Lock|Gateway|Old TV|Porch)$/),
    pills: shown(/^(TVs|Smart home|Cameras|Everything)$/),
  };
}

it("lists the busiest first, and offers the pills that leave something", async () => {
  const { app, names, pills } = await list();
  await expect.poll(names).toEqual(["Den TV", "Lock", "Lamp"]);
  // "Everything" comes last in the input but leads here, and the others follow by their words.
  // Cameras is missing because the one camera is offline.
  expect(pills()).toEqual(["Everything", "Smart home", "TVs"]);
  expect(app.getByText(/Quarantined/).query()).toBeNull();
  // A second press on the chosen one changes nothing.
  for (const _press of [1, 2]) await app.getByText("Smart home").click();
  // Lamp's type is smartDevice, which the smart filter also accepts. Lock leads with rank 2
  // against 1.
  await expect.poll(names).toEqual(["Lock", "Lamp"]);
  await expect.element(app.getByRole("radio", { name: "Smart home" })).toBeChecked();
  await expect.element(app.getByRole("radio", { name: "Everything" })).not.toBeChecked();
});

it("lists those seen before by when, and counts their clicks apart", async () => {
  const { app, names, pills } = await list();
  await app.getByText("Smart home").click();
  await app.getByText("Previous", { exact: true }).last().click();
  await expect.poll(names).toEqual(["Porch", "Old TV"]);
  // No smart device was seen before, so the pill chosen on the other list is gone and the choice
  // is back at "Everything".
  expect(pills()).toEqual(["Everything", "Cameras", "TVs"]);
  await expect.element(app.getByRole("radio", { name: "Everything" })).toBeChecked();
  await expect.element(app.getByRole("button", { name: /^Porch.*Blocked/ })).toBeVisible();

  // The spy starts after the presses on the pill and the tab, so only the row's click is counted.
  // Old TV is second in the list, hence the 2 in the link name.
  const clicks = vi.spyOn(AnalyticsManager, "sendRNLinkClick");
  await app.getByText("Old TV").click();
  expect(clicks.mock.calls).toMatchObject([[{ linkName: "PreviouslyConnectedDevices_2" }]]);
});

it("asks for a list that the card did not bring, and again after a failure", async () => {
  // The fault is used up after two answers. "Work laptop" is not among the devices above, so it
  // has to come from the route's usual answer.
  const { app } = await list([{ route, status: 500, times: 2 }]);
  await app.getByRole("button", { name: "Try again" }).click();
  await expect.element(app.getByText("Work laptop")).toBeVisible();
});
