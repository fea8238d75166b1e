/*
 * Checks the support state through the folder's index. Most tests render the app for a sample
 * customer, so that sign-in, network and store work together; the last two only dispatch actions
 * and read selectors. Labels arrive on their own time, which is why the tests about fetching them
 * wait before they compare.
 */
import { getAppDispatch, getAppSelector } from "@quarvel/core/store";
import { loginModule } from "@quarvel/frame/login/module";
import { host } from "@quarvel/platform/host";
import { renderInApp } from "@quarvel/testing/screens";
import { expect, it, vi } from "vitest";
import {
  fetchSuppportLabelsData,
  ownInternetAccounts,
  selectedInternetAccount,
  selectInternetAccount,
  selectNetworkHealthLabels,
  selectStatusByBan,
  selectSupportLabelsError,
  selectWirelessAccount,
  selectWirelessDeviceAssociation,
  setRebootingByBan,
  setStatusByBan,
  setSupportLabelsData,
} from ".";

const dispatch = getAppDispatch();
/**
 * Reads the store anew at each call and is undefined until the labels arrive, so a test can wait
 * on it.
 */
const healthTitle = () => getAppSelector(selectNetworkHealthLabels)?.networkHealthPageTitle;

// Covers customers with both kinds of account and with just one. `toEqual` would fail on extra
// fields, so the expected `{ ban }` also shows that nothing else of the login account was stored.
it.each([
  { customer: "jane", internet: { ban: "318820417" }, wireless: "004417285" },
  { customer: "ravi", internet: { ban: "318845902" }, wireless: "" },
  { customer: "studio", internet: null, wireless: "771204418" },
  { customer: "wes", internet: { ban: "541210031" }, wireless: "" },
])("knows the accounts of $customer when the sign-in ends", async ({ customer, internet, wireless }) => {
  await renderInApp(null, { customer });
  expect(getAppSelector(selectInternetAccount)).toEqual(internet);
  expect(getAppSelector(selectWirelessAccount).ban).toBe(wireless);
});

it("stays with the chosen home when the session is renewed", async () => {
  await renderInApp(null, { customer: "noor" });
  // Takes the second account because the first is what sign-in picks by itself; with that one the
  // test would pass even if the choice were lost.
  const chosen = { ban: ownInternetAccounts()[1]?.ban ?? "", serialNumber: "QG4471" };
  dispatch(selectedInternetAccount(chosen));
  const page = vi.spyOn(host.bridge, "presentLogin");
  // Answers the login page once with the credentials already held, so the session is renewed for
  // the same customer.
  page.mockResolvedValueOnce({ status: "SUCCESS", raduzaDredentials: loginModule.getCredentials() });
  await loginModule.startLoginSequence();
  expect(getAppSelector(selectInternetAccount)).toEqual(chosen);
});

it("fetches the labels at each sign-in, and keeps nothing of the customer before", async () => {
  const app = await renderInApp(null, { customer: "jane" });
  await vi.waitFor(() => expect(healthTitle()).toBe("Network health"));
  dispatch(setStatusByBan({ ban: "318820417", data: { status: "online" } }));

  await app.signIn("studio");
  // Two requests are expected, one for each sign-in.
  await vi.waitFor(async () => expect(await app.journal("/support/labels")).toHaveLength(2));
  expect(getAppSelector(selectStatusByBan)).toEqual({});
});

// An empty body has to count as a failure even though its status is 200.
it.each([
  { when: "fails", fault: { status: 500 } },
  { when: "is empty", fault: { status: 200, body: "" } },
])("keeps the labels when a later answer $when", async ({ fault }) => {
  const app = await renderInApp(null, { customer: "jane" });
  // The first labels have to be stored before the fault is set, or there would be nothing to keep.
  await vi.waitUntil(healthTitle);
  await app.haveFaults({ route: "GET */support/labels", ...fault });
  await dispatch(fetchSuppportLabelsData());
  expect(healthTitle()).toBe("Network health");
  expect(getAppSelector(selectSupportLabelsError)).toBeTruthy();
});

it("reads the association labels under either spelling, the right one first", () => {
  // Sent alone first and then beside the other spelling, so the second check proves which one is
  // preferred.
  const misspelt = { wirelessDeviceAssosciation: { title: "old" } };
  dispatch(setSupportLabelsData(misspelt));
  expect(getAppSelector(selectWirelessDeviceAssociation)).toEqual({ title: "old" });
  dispatch(setSupportLabelsData({ ...misspelt, wirelessDeviceAssociation: { title: "new" } }));
  expect(getAppSelector(selectWirelessDeviceAssociation)).toEqual({ title: "new" });
});

// Record 1 keeps its status beside the mark. Record 2 begins as a mark alone and loses it when
// `setStatusByBan` replaces the record.
it("marks a reboot with or without a record, until the next status replaces it", () => {
  dispatch(setStatusByBan({ ban: "1", data: { status: "online" } }));
  for (const ban of ["1", "2"]) dispatch(setRebootingByBan({ ban, rebooting: true }));
  dispatch(setStatusByBan({ ban: "2", data: { status: "offline" } }));
  // Object keys are strings, so `1` here matches the `ban` "1".
  expect(getAppSelector(selectStatusByBan)).toEqual({
    1: { status: "online", rebooting: true },
    2: { status: "offline" },
  });
});
