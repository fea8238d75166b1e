import { API_ROUTES, appConfig, MEASURING_PATH } from "@quarvel/core/config";
import { endSession } from "@quarvel/core/session";
import { ipAddress } from "@quarvel/platform/connection";
import { type SpeedTestEvents, speedTestEngine } from "@quarvel/platform/speed-test-engine";
import { renderInApp } from "@quarvel/testing/screens";
import { describe, expect, it, onTestFinished, vi } from "vitest";
import { type DeviceTest, runDeviceTest } from "./deviceTest";
import { extractOoklaData, getCarrier, summarize } from "./engineResults";
import { buildConnectionFlags, connectionStateOf, lookUpPhoneConnection } from "./phoneConnection";

describe("an engine that falls silent in the upload", () => {
  async function uploading() {
    vi.useFakeTimers();
    let engine: SpeedTestEvents | undefined;
    vi.spyOn(speedTestEngine, "startSpeedTest").mockReturnValue();
    vi.spyOn(speedTestEngine, "subscribe").mockImplementation((events) => {
      engine = events;
      return () => {};
    });
    const told: DeviceTest[] = [];
    const stop = runDeviceTest((test) => told.push(test));
    onTestFinished(() => {
      stop();
      vi.useRealTimers();
      vi.restoreAllMocks();
    });
    await vi.advanceTimersByTimeAsync(0);
    for (const kbps of [87_500, 0]) engine?.onDownload?.(kbps);
    for (const kbps of [40_000, 41_000, 41_000]) {
      engine?.onUpload?.(kbps);
      vi.advanceTimersByTime(1900);
    }
    return { engine, last: () => told.at(-1) };
  }

  it("ends with its last readings two seconds later", async () => {
    const { last } = await uploading();
    expect(last()?.phase).toBe("upload");
    vi.advanceTimersByTime(100);
    expect(last()).toEqual({ phase: "done", downloadKbps: 87_500, uploadKbps: 41_000, isCutShort: true });
  });

  it.each([
    {
      when: "it then fails",
      happen: (engine?: SpeedTestEvents) => engine?.onError?.("offline"),
      phase: "failed",
    },
    {
      when: "its result is unreadable",
      happen: (engine?: SpeedTestEvents) => engine?.onResult("{"),
      phase: "failed",
    },
    { when: "the customer signs out", happen: () => endSession(), phase: "upload" },
  ])("has no result when $when", async ({ happen, phase }) => {
    const { engine, last } = await uploading();
    happen(engine);
    vi.advanceTimersByTime(5000);
    expect(last()?.phase).toBe(phase);
  });
});

it("measures no speed of two networks: a phone that leaves the Wi-Fi loses a transfer or two", async () => {
  const app = await renderInApp(null, { customer: "jane" });
  await app.control("phone", { connection: "wifi" });
  await speedTestEngine.init(`${appConfig.brenlowBaseUrl.replace(/\/$/, "")}${MEASURING_PATH}`);
  const { promise: outcome, resolve } = Promise.withResolvers<string>();
  const started = Promise.withResolvers<void>();
  onTestFinished(
    speedTestEngine.subscribe({
      onDownload: () => started.resolve(),
      onResult: () => resolve("result"),
      onError: () => resolve("error"),
    }),
  );
  speedTestEngine.runShortTest(true);
  await started.promise;
  await app.control("phone", { connection: "cellular" });
  expect(await outcome).toBe("error");
});

it("reads a result of the host's engine", () => {
  const instances = [
    { simState: 1, simCarrierIdName: "Old" },
    { simState: 5, simCarrierIdName: "Quarvel" },
  ];
  const extended = {
    connectivity: { activeNetworkInfo: { typeName: "MOBILE", subtypeName: "LTE" } },
    telephony: { telephonyManager: { instances } },
  };
  const result = {
    download: { speed: 0 },
    upload: { server: { speed: 12_346 } },
    latency: { pings: [10, 14] },
    config: { isp: "Provider" },
    start: { extended },
  };

  expect(getCarrier(result, true)).toBe("Quarvel");
  expect(extractOoklaData(result)).toMatchObject({
    connectionDetailedType: "LTE",
    cellularDetailedType: "LTE",
    carrier: "Provider",
  });
  expect(
    extractOoklaData({ ...result, start: { network: { connectionDetailedType: "wifi" } } }).carrier,
  ).toBe("");
  expect(summarize(result)).toMatchObject({
    downloadSpeed: undefined,
    uploadSpeed: 12.35,
    ping: 12,
    jitter: 2,
  });
});

it.each([
  { wifiName: "Juniper", isKnown: false, state: "HOME_WIFI" },
  { wifiName: "Café", isKnown: true, state: "UNKNOWN_WIFI" },
  { wifiName: undefined, isKnown: true, state: "HOME_WIFI" },
])(
  "on $wifiName, with an address known at home: $isKnown, the phone is on $state",
  ({ wifiName, isKnown, state }) => {
    expect(connectionStateOf({ isConnected: true, type: "wifi", wifiName }, ["Juniper"], isKnown)).toBe(
      state,
    );
  },
);

it("knows a third name of the gateway's Wi-Fi, and of two devices with the phone's address the one that is there", async () => {
  const { connectedDevices, routerStatus } = API_ROUTES.DOMIVO;
  const app = await renderInApp(null, { customer: "jane" });
  await app.control("phone", { connection: "wifi", wifiName: "Attic" });
  const ip = await ipAddress();
  const devices = [
    { macId: "1", name: "Visitor's phone", status: "Active", online: false, ip },
    { macId: "2", name: "Jane's Lumo 12", status: "Active", online: true, ip },
  ];
  await app.haveFaults(
    { route: `GET *${routerStatus}`, body: { status: "online", ssids: ["JaneHome", "Attic"] } },
    { route: `GET *${connectedDevices}`, body: { devices } },
  );
  expect(await lookUpPhoneConnection("318820417")).toMatchObject({
    state: "HOME_WIFI",
    deviceName: "Jane's Lumo 12",
  });
});

it.each([
  ["HOME_WIFI", "Juniper", { wirelessWifiKnownFlag: "1", deviceSpeedTestFlag: "0" }],
  ["CELLULAR", "Quarvel Passpoint", { wirelessCellularQuarvelFlag: "1", wirelessWifiPublicFlag: "1" }],
  ["CELLULAR", "Other", { wirelessCellularNonQuarvelFlag: "1" }],
  ["CELLULAR", "", {}],
  ["UNKNOWN", "", {}],
] as const)("reports %s by %s", (connectionState, accessPoint, flags) => {
  expect(buildConnectionFlags({ connectionState, accessPoint, successFlag: 0 })).toEqual(flags);
});
