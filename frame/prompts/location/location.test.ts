import { beforeEach, expect, it, vi } from "vitest";

const device = vi.hoisted(() => ({
  os: "ios",
  status: "granted",
  error: undefined as { code: number } | undefined,
}));
vi.mock("@quarvel/core/utils/pure", async (original) => ({
  ...(await original<object>()),
  get IS_IOS() {
    return device.os === "ios";
  },
}));
vi.mock("@quarvel/frame/prompts/permissions", () => ({
  requestGeoLocationPermissions: vi.fn(async () => device.status),
}));
vi.mock("@quarvel/platform/links", () => ({
  open: vi.fn(async () => {}),
  openAppSettings: vi.fn(async () => {}),
}));
vi.mock("@quarvel/platform/location", () => ({
  PositionErrorCode: { PERMISSION_DENIED: 1, POSITION_UNAVAILABLE: 2, TIMEOUT: 3 },
  getCurrentPosition: vi.fn((ok, fail) =>
    device.error ? fail(device.error) : ok({ coords: { latitude: 31.5 } }),
  ),
}));

const { open, openAppSettings } = await import("@quarvel/platform/links");
const { getCurrentPosition } = await import("@quarvel/platform/location");
const { getCurrentLocation, getLocation } = await import(".");

beforeEach(() => {
  vi.clearAllMocks();
});

const REFUSED = { code: 1 };
const TIMED_OUT = { code: 3 };
it.each([
  { os: "android", status: "blocked", opens: "the app's settings" },
  { os: "android", status: "denied", opens: "nothing" },
  { os: "ios", status: "blocked", opens: "App-Prefs:LOCATION_SERVICES" },
  { os: "ios", status: "granted", error: REFUSED, opens: "App-Prefs:LOCATION_SERVICES" },
  { os: "ios", status: "granted", error: TIMED_OUT, opens: "nothing" },
  { os: "android", status: "granted", error: REFUSED, opens: "nothing" },
])("without a position on $os ($status, $error) it opens $opens", async ({ opens, ...row }) => {
  Object.assign(device, { error: undefined }, row);
  expect(await getLocation(true)).toBeUndefined();
  const opened = vi.mocked(open).mock.calls.map(([url]) => url);
  if (vi.mocked(openAppSettings).mock.calls.length) opened.push("the app's settings");
  expect(opened.join() || "nothing").toBe(opens);

  vi.clearAllMocks();
  await getLocation();
  expect([...vi.mocked(open).mock.calls, ...vi.mocked(openAppSettings).mock.calls]).toEqual([]);
});

it("gives the position, and waits no longer than told", async () => {
  Object.assign(device, { status: "granted", error: undefined });
  expect((await getLocation())?.coords.latitude).toBe(31.5);
  await getCurrentLocation(10_000);
  const timeouts = vi.mocked(getCurrentPosition).mock.calls.map(([, , options]) => options?.timeout);
  expect(timeouts).toEqual([5500, 10_000]);
});
