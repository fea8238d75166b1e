/*
 * Runs the permission functions through the folder's index against a mocked platform. The mocks
 * read their replies from the shared device and flags objects, so a test sets fields there first
 * and then calls the code. Tables cover the notification request, the location request and the
 * choice of moment; two single tests cover the order of status checks over time.
 */
import { beforeEach, expect, it, vi } from "vitest";

/**
 * Hoisted because vi.mock factories are lifted above ordinary declarations and could not reach a
 * plain constant.
 */
const device = vi.hoisted(() => ({
  os: "ios",
  status: "denied",
  answer: "granted",
  onState: (_state: string) => {},
  chooseSettings: false,
}));
vi.mock("@quarvel/core/utils/pure", async (original) => ({
  ...(await original<object>()),
  // A getter is evaluated at each access, so a row can switch the platform after the modules have
  // loaded. A plain value would stay fixed at "ios".
  get IS_ANDROID() {
    return device.os === "android";
  },
  get IS_IOS() {
    return device.os === "ios";
  },
  IS_WEB: false,
}));
vi.mock("@quarvel/platform/permissions", () => ({
  permission: { check: vi.fn(async () => device.status), request: vi.fn(async () => device.answer) },
}));
vi.mock("@quarvel/platform/app-state", () => ({
  // Keeps just the latest listener, and unsubscribing puts a no-op back, so a later onState call
  // reaches nobody.
  onAppState: (listener: (state: string) => void) => {
    device.onState = listener;
    return () => {
      device.onState = () => {};
    };
  },
}));
vi.mock("@quarvel/platform/alert", () => ({ showAlert: async () => device.chooseSettings }));
vi.mock("@quarvel/platform/links", () => ({ openAppSettings: vi.fn(async () => {}) }));
vi.mock("@quarvel/core/analytics", () => ({ AnalyticsManager: { sendRNSystemEvent: vi.fn() } }));
const flags = vi.hoisted(() => ({ experiment: undefined as string | undefined, on2ndLogin: false }));
vi.mock("@quarvel/core/flags", () => ({
  ExpNotificationPermissionValues: { REMOVE_ONBOARDING_POPUP_IN_UNAUTHENTICATED_WELCOME_SCREEN: "remove" },
  featureFlagsManager: { getExperiment: () => flags.experiment, getFeatureFlag: () => flags.on2ndLogin },
}));

const { AnalyticsManager } = await import("@quarvel/core/analytics");
const { permission } = await import("@quarvel/platform/permissions");
const { openAppSettings } = await import("@quarvel/platform/links");
const {
  getNotificationPermissionRequestTime,
  NotificationPermissionRequestTime,
  notificationPermissionRequest,
  PermissionRequestResult,
  requestLocationPermissionIfNeeded,
  subscribeNotificationPermissionStatusChanges,
  waitForNotificationPermissionResolution,
} = await import(".");

// Clears recorded calls and restores the device fields. The flags object is not reset, so each row
// of the last table sets both of its values.
beforeEach(() => {
  vi.clearAllMocks();
  Object.assign(device, { os: "ios", status: "denied", answer: "granted", chooseSettings: false });
});

const comeBack = async (status: string) => {
  // Must precede onState, because the listener calls the mocked check synchronously and that reads
  // device.status at once.
  device.status = status;
  device.onState("active");
  await vi.waitFor(() => expect(permission.check).toHaveReturned());
  await Promise.resolve();
};

it.each([
  { os: "ios", status: "denied", answer: "blocked", reported: "0" },
  { os: "android", status: "denied", answer: "granted", reported: "1" },
  { os: "android", status: "denied", answer: "unavailable", reported: undefined },
  { os: "web", status: "denied", answer: "granted", reported: undefined },
  { os: "ios", status: "blocked", answer: "granted", reported: undefined },
])("on $os with $status, an answer of $answer is reported as $reported", async (row) => {
  Object.assign(device, row);
  const result = await notificationPermissionRequest();
  // Only "denied" reaches the request. The iOS row with "blocked" therefore returns "blocked",
  // although the mock would have answered "granted".
  expect(result).toBe(row.status === "denied" ? row.answer : row.status);
  const events = vi
    .mocked(AnalyticsManager.sendRNSystemEvent)
    .mock.calls.map(([event]) => event?.optionalData);
  expect(events).toEqual(
    row.reported ? [{ statusMessage: "SUCCESS", notificationAllowFlag: row.reported }] : [],
  );
});

it("reports a status that was changed in the settings, once, and nothing after its end", async () => {
  const listener = vi.fn();
  const stop = subscribeNotificationPermissionStatusChanges(listener);
  await comeBack("denied");
  await comeBack("granted");
  await comeBack("granted");
  // The first check records "denied" silently, since fireImmediately is off. The second "granted"
  // equals the recorded status and is dropped, which leaves one call.
  expect(listener.mock.calls).toEqual([[{ previous: "denied", current: "granted" }]]);
  device.status = "blocked";
  device.onState("active");
  // The check for "blocked" has started but is still awaiting its result here, so this covers the
  // isStopped test after the await, not just the unsubscribing.
  stop();
  await Promise.resolve();
  expect(listener).toHaveBeenCalledTimes(1);
});

it("hears of a decision that falls between its two first looks", async () => {
  // The first look sees "denied" and the subscription's own first look sees "granted". Without
  // fireImmediately that second look would be recorded silently and the promise would stay
  // pending.
  vi.mocked(permission.check).mockResolvedValueOnce("denied");
  device.status = "granted";
  await expect(waitForNotificationPermissionResolution()).resolves.toBe("granted");
});

// An alert needs "blocked" both before and after. In the row that goes from "denied" to "blocked",
// the refusal is fresh, so settings stay unopened even though chooseSettings is true. Android asks
// again on "blocked" and can still end as GRANTED.
it.each([
  { status: "granted", result: "GRANTED", settings: 0 },
  { status: "denied", answer: "denied", result: "DENIED", settings: 0 },
  { status: "unavailable", result: "PERMISSION_UNAVAILABLE", settings: 0 },
  { status: "blocked", result: "DENIED", settings: 0 },
  { status: "blocked", chooseSettings: true, result: "USER_REDIRECTED_TO_SETTINGS", settings: 1 },
  { status: "denied", answer: "blocked", chooseSettings: true, result: "DENIED", settings: 0 },
  { os: "android", status: "blocked", answer: "granted", result: "GRANTED", settings: 0 },
] as const)(
  "a location permission that is $status leads to $result",
  async ({ result, settings, ...row }) => {
    Object.assign(device, row);
    expect(PermissionRequestResult[await requestLocationPermissionIfNeeded()]).toBe(result);
    expect(openAppSettings).toHaveBeenCalledTimes(settings);
  },
);

// The first row has the flag on and still expects ONBOARDING, which pins the precedence of the
// experiment.
it.each([
  { experiment: undefined, on2ndLogin: true, time: "ONBOARDING" },
  { experiment: "remove", on2ndLogin: true, time: "ON_2ND_LOGIN" },
  { experiment: "remove", on2ndLogin: false, time: "ON_1ST_LOGIN" },
])("with experiment $experiment and flag $on2ndLogin it asks at $time", async ({ time, ...values }) => {
  Object.assign(flags, values);
  expect(NotificationPermissionRequestTime[await getNotificationPermissionRequestTime()]).toBe(time);
});
