/*
 * Checks what getLocation does when there is no position, above all when it opens the settings,
 * and how long it waits for one. System, permission and position are all played by one device
 * object, which each test sets before calling.
 */
import { beforeEach, expect, it, vi } from "vitest";

/**
 * Hoisted because the mock factories below are moved above the ordinary declarations and need it
 * there.
 */
const device = vi.hoisted(() => ({
  os: "ios",
  status: "granted",
  error: undefined as { code: number } | undefined,
}));
vi.mock("@quarvel/core/utils/pure", async (original) => ({
  ...(await original<object>()),
  // A getter, so that each read sees the current row; a plain value would fix the system once for
  // all rows.
  get IS_IOS() {
    return device.os === "ios";
  },
}));
vi.mock("@quarvel/frame/prompts/permissions", () => ({
  requestGeoLocationPermissions: vi.fn(async () => device.status),
}));
vi.mock("@quarvel/platform/links", () => ({ openAppSettings: vi.fn(async () => {}) }));
vi.mock("@quarvel/platform/location", () => ({
  PositionErrorCode: { PERMISSION_DENIED: 1, POSITION_UNAVAILABLE: 2, TIMEOUT: 3 },
  getCurrentPosition: vi.fn((ok, fail) =>
    device.error ? fail(device.error) : ok({ coords: { latitude: 31.5 } }),
  ),
}));

/**
 * These are the mocked functions that location.ts calls too, so their calls can be counted here.
 */
const { openAppSettings } = await import("@quarvel/platform/links");
const { getCurrentPosition } = await import("@quarvel/platform/location");
const { getCurrentLocation, getLocation } = await import(".");

beforeEach(() => {
  vi.clearAllMocks();
});

const REFUSED = { code: 1 };
const TIMED_OUT = { code: 3 };
// A blocked permission leads to the settings on both systems, a plain denial on Android does not.
// If the permission is granted but the reading is refused, only iOS goes there; a time-out never
// does.
it.each([
  { os: "android", status: "blocked", opens: 1 },
  { os: "android", status: "denied", opens: 0 },
  { os: "ios", status: "blocked", opens: 1 },
  { os: "ios", status: "granted", error: REFUSED, opens: 1 },
  { os: "ios", status: "granted", error: TIMED_OUT, opens: 0 },
  { os: "android", status: "granted", error: REFUSED, opens: 0 },
])(
  "without a position on $os ($status, $error) it opens the settings $opens times",
  async ({ opens, ...row }) => {
    // The error is reset first, since a row without one would otherwise inherit it from the row
    // before.
    Object.assign(device, { error: undefined }, row);
    expect(await getLocation(true)).toBeUndefined();
    expect(openAppSettings).toHaveBeenCalledTimes(opens);
    // Without the argument the settings stay shut, so the count must not grow.
    await getLocation();
    expect(openAppSettings).toHaveBeenCalledTimes(opens);
  },
);

it("gives the position, and waits no longer than told", async () => {
  Object.assign(device, { status: "granted", error: undefined });
  expect((await getLocation())?.coords.latitude).toBe(31.5);
  await getCurrentLocation(10_000);
  const timeouts = vi.mocked(getCurrentPosition).mock.calls.map(([, , options]) => options?.timeout);
  // The default is 5.5 seconds, a given time replaces it.
  expect(timeouts).toEqual([5500, 10_000]);
});
