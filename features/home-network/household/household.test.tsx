/*
 * Tests the household's loads, device changes and limits through the app's store. A test renders
 * the app for a named customer, starts a load or dispatches a change, and reads the outcome
 * through selectors. Faults delay or replace answers, and the journal tells how many requests were
 * made. The load helper waits for a full load to end, while tests about overlap start one without
 * waiting.
 */
import { getAppDispatch, getAppSelector as read } from "@quarvel/core/store";
import { MAX_PAUSED_DEVICES_LIMIT } from "@quarvel/features/home-network/names";
import { renderInApp } from "@quarvel/testing/screens";
import { describe, expect, it, vi } from "vitest";
import {
  fetchDevices,
  getAccountInfo,
  getProfileNetworkDevices,
  isOverPriorityLimit,
  pdCellularDevicesSelector,
  pdHardwareDevicesSelector,
  pdNetworkDevicesByBanSelector,
  pdNetworkDevicesSelector,
  pdProfilesSelector,
  refreshDeviceAndProfileData,
  selectAccounts,
  selectConnectedDevicesServiceStatus,
  setDeviceProfileId,
  setProfileDevices,
  setStatusDevice,
  startConnectedDevicesService,
} from ".";
import { pauseAndBlockLimits } from "./limits";

const dispatch = getAppDispatch();
const LOAD = "/connected-devices";
const [JANE, INES, INES_SECOND] = ["318820417", "318860275", "541207719"];

/**
 * A function, not a value, so that each call sees the state of that moment.
 */
const devices = () => read(pdNetworkDevicesSelector);
const status = () => read(selectConnectedDevicesServiceStatus);
const named = (name: string) => devices().filter((device) => device.name === name);

/**
 * An error ends the wait as well, which the failure cases rely on. A status not yet set would end
 * it, too, so the start must set loading before it returns.
 */
async function load(ban: string) {
  startConnectedDevicesService(dispatch, ban);
  await vi.waitUntil(() => status() !== "loading");
}

// Jane has both kinds of account, so neither flag is set and the internet account is the one
// named; the case without a customer has neither flag because it has no account.
it.each([
  { customer: "jane", accountBan: JANE, isWirelessOnlyAccount: false, isInternetOnlyAccount: false },
  { customer: "ravi", accountBan: "318845902", isWirelessOnlyAccount: false, isInternetOnlyAccount: true },
  { customer: "studio", accountBan: "771204418", isWirelessOnlyAccount: true, isInternetOnlyAccount: false },
  { customer: undefined, accountBan: "", isWirelessOnlyAccount: false, isInternetOnlyAccount: false },
])("calls for the right account of $customer", async ({ customer, ...info }) => {
  await renderInApp(null, { customer });
  expect(getAccountInfo()).toMatchObject(info);
});

it("offers a customer's homes by their addresses", async () => {
  await renderInApp(null, { customer: "ines" });
  await expect
    .poll(() => read(selectAccounts))
    .toEqual([
      { ban: INES, address: "6 Observatory Hill, Raleigh" },
      { ban: INES_SECOND, address: "118 Cedar Hollow, Wimberley" },
    ]);
});

describe("a load", () => {
  it("is shared with one that runs for the same home", async () => {
    const app = await renderInApp(null, { customer: "jane" });
    // Both starts run before either wait ends, so the second meets a running load.
    await Promise.all([load(JANE), load(JANE)]);
    expect(await app.journal(LOAD)).toHaveLength(1);
    const lists = [
      pdNetworkDevicesSelector,
      pdHardwareDevicesSelector,
      pdCellularDevicesSelector,
      pdProfilesSelector,
    ];
    // In the order above: 17 network devices, 3 hardware units, 3 lines and 2 profiles.
    expect(lists.map((list) => read<unknown[]>(list).length)).toEqual([17, 3, 3, 2]);
  });

  it("never shows one home's late answer as another's", async () => {
    const app = await renderInApp(null, { customer: "ines" });
    // Just one answer is held for 400 ms, that of the first home, so the second home's can
    // overtake it.
    await app.haveFaults({ route: `GET *${LOAD}`, delayMs: 400, times: 1 });
    startConnectedDevicesService(dispatch, INES);
    await load(INES_SECOND);
    await expect.poll(() => app.journal(LOAD)).toHaveLength(2);
    // Its answer comes after the late one.
    await fetchDevices(dispatch, INES_SECOND, true);
    // The first home has 250 devices and this one 3, so a late overwrite would show.
    expect(devices()).toHaveLength(3);
  });

  it("leaves nothing for the next customer, who can load at once", async () => {
    const app = await renderInApp(null, { customer: "ines" });
    await load(INES);
    await app.haveFaults({ route: `GET *${LOAD}`, delayMs: 300, times: 1 });
    // Not awaited: the customer changes while this answer is still held back.
    startConnectedDevicesService(dispatch, INES);
    await app.signIn("ravi");
    await load("318845902");
    expect(devices()).toHaveLength(5);
    // The first load had filled this list, so an empty one shows that it was dropped.
    expect(read(pdNetworkDevicesByBanSelector(INES))).toEqual([]);
  });

  it.each([
    { answer: "a failure", fault: { status: 500 }, ends: "error" },
    { answer: "an empty text", fault: { status: 200, body: "" }, ends: "error" },
    { answer: "no lists", fault: { status: 200, body: {} }, ends: "finished" },
    {
      answer: "lists with gaps",
      fault: { status: 200, body: { devices: [null], hardwareDevices: [null], profiles: null } },
      ends: "finished",
    },
  ])("ends in $ends with $answer, without the other home's gateway", async ({ fault, ends }) => {
    const app = await renderInApp(null, { customer: "ines" });
    // Fills the lists first; otherwise empty ones at the end would prove nothing.
    await load(INES);
    await app.haveFaults({ route: `GET *${LOAD}`, ...fault });
    await load(INES_SECOND);
    expect([status(), devices(), read(pdHardwareDevicesSelector)]).toEqual([ends, [], []]);
  });

  it("brings only lines to a wireless customer", async () => {
    await renderInApp(null, { customer: "studio" });
    await fetchDevices(dispatch, "771204418", true);
    expect(read(pdCellularDevicesSelector).map(({ name }) => name)).toContain("Van 1");
    expect(status()).toBeUndefined();
  });

  it("keeps the lists on screen when it is a refresh", async () => {
    const app = await renderInApp(null, { customer: "jane" });
    await load(JANE);
    await app.control("household", { outage: "area" });
    refreshDeviceAndProfileData();
    // Read right after the refresh starts, so the old answer must still stand; the outage shows
    // once the new one arrives.
    expect(named("Work laptop")).toMatchObject([{ online: true }]);
    await expect.poll(() => named("Work laptop")).toMatchObject([{ online: false }]);
  });

  it("follows when a pause has ended, also while nobody leaves the screen", async () => {
    const app = await renderInApp(null, { customer: "jane" });
    const paused = { macId: "1", name: "Work laptop", status: "Paused", pausedUntil: Date.now() + 5000 };
    // Only the first answer is made up. The next one, asked for when the pause ends, has the
    // laptop active, which makes the two requests counted below.
    await app.haveFaults({ route: `GET *${LOAD}`, status: 200, body: { devices: [paused] }, times: 1 });
    await load(JANE);
    expect(named("Work laptop")).toMatchObject([{ status: "Paused" }]);
    await expect.poll(() => named("Work laptop")).toMatchObject([{ status: "Active" }]);
    expect(await app.journal(LOAD)).toHaveLength(2);
  });
});

it("carries every change of a device into each list that holds it", async () => {
  await renderInApp(null, { customer: "jane" });
  await load(JANE);
  const [profile = { id: "", devices: [] }] = read(pdProfilesSelector);

  dispatch(setProfileDevices({ profileId: profile.id, deviceUpdates: { status: "Paused", pausedUntil: 1 } }));
  // Only the first of the three lines belongs to the profile.
  expect(read(pdCellularDevicesSelector).map((line) => line.status)).toEqual(["Paused", "Active", "Active"]);

  const [phone = { macId: "" }] = getProfileNetworkDevices(devices(), profile);
  // No pausedUntil is sent, so the 1 from the change above has to go.
  dispatch(setStatusDevice({ macId: phone.macId, status: "Blocked" }));
  expect(named("Jane's Lumo 12")).toMatchObject([{ status: "Blocked", pausedUntil: undefined }]);

  const members = () =>
    devices()
      .filter(({ profileId }) => profileId === profile.id)
      .map(({ name }) => name);
  // With false the members stay and the laptop joins them; the next call leaves the flag out, and
  // the printer is the only member left.
  dispatch(setDeviceProfileId({ devices: named("Work laptop"), profile, shouldRemoveProfileIds: false }));
  expect(members()).toEqual(["Jane's Lumo 12", "Work laptop", "Jane's watch"]);
  dispatch(setDeviceProfileId({ devices: named("Printer"), profile }));
  expect(members()).toEqual(["Printer"]);

  expect(read(pdNetworkDevicesByBanSelector(JANE))).toEqual(devices());
});

describe("the limits", () => {
  it("are all reached in the crowded home, but not for a device that has priority", async () => {
    await renderInApp(null, { customer: "ines" });
    await load(INES);
    expect(devices()).toHaveLength(250);
    expect(pauseAndBlockLimits(devices())).toMatchObject({
      isMaxPausedReached: true,
      isMaxBlockedReached: true,
    });
    // The priority limit is reached, yet a device that already has priority is not over it.
    expect([false, true].map((isPriority) => isOverPriorityLimit(devices(), { isPriority }))).toEqual([
      true,
      false,
    ]);
  });

  it.each([
    { count: MAX_PAUSED_DEVICES_LIMIT - 1, isReached: false },
    { count: MAX_PAUSED_DEVICES_LIMIT + 1, isReached: true },
  ])("count $count paused devices as reached: $isReached", ({ count, isReached }) => {
    const paused = Array.from({ length: count }, () => ({ status: "Paused" as const }));
    expect(pauseAndBlockLimits(paused).isMaxPausedReached).toBe(isReached);
  });
});
