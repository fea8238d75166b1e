import { analyticsModule } from "@quarvel/core/analytics";
import { featureFlagsManager } from "@quarvel/core/flags";
import { logger } from "@quarvel/core/logger";
import { network } from "@quarvel/core/network";
import { kobrixService } from "@quarvel/frame/login/line-number";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { beforeEach, expect, it, vi } from "vitest";
import { setupScreensModule } from "../setup";
import { AppInitializer } from "./Initializer";

const broken = { init: () => Promise.reject(new Error("no card generator")) };
const feature = { init: vi.fn() };
vi.mock("./featureModules", () => ({
  preNetworkModules: () => ({}),
  postNetworkModules: () => ({}),
  featureModules: () => ({ broken, feature }),
}));

const wait = (ms: number) => new Promise((done) => setTimeout(done, ms));
const startNetwork = vi.spyOn(network, "init");
const errors = vi.spyOn(logger, "error").mockReturnValue();
let markers: string[] = [];

beforeEach(() => {
  markers = [];
  errors.mockClear();
  feature.init.mockClear();
  vi.spyOn(logger, "info").mockImplementation((line) => {
    if (/^(=>|init)/.test(line)) markers.push(line);
  });
  vi.spyOn(analyticsModule, "init").mockResolvedValue();
  vi.spyOn(kobrixService, "init").mockResolvedValue();
  vi.spyOn(urlNavigationHandler, "init").mockResolvedValue();
  vi.spyOn(setupScreensModule, "init").mockResolvedValue();
  startNetwork.mockReset().mockResolvedValue();
});

/** How long the flag service takes, and whether the device holds flags of the last launch. */
function haveFlags({ isCached, afterMs }: { isCached: boolean; afterMs: number }) {
  vi.spyOn(featureFlagsManager, "init").mockImplementation(async ({ onCachedFlagsLoaded }) => {
    if (isCached) onCachedFlagsLoaded();
    await wait(afterMs);
  });
}

async function start() {
  const app = new AppInitializer();
  await Promise.all([app.initialize(), app.initialize()]).catch(() => {});
  await expect.poll(() => app.currentState).not.toBe("starting");
  return app.currentState;
}

const skipped = (network: boolean, preNetwork: boolean) =>
  "initModulesPostNetwork - SKIPPED - waiting for network, FF and preNetwork modules to be ready." +
  `isNetworkInitCompleted ${network}, initModulesPreNetworkComplete: ${preNetwork}`;
const config = ["initialize...", "=> appConfig.init - START", "=> appConfig.init - DONE"];
const flags = ["=> PreFF modules init - START", "=> initStore - START"];
const preNetwork = [
  "=> initPostFFModules - START",
  "initModulesPreNetwork - START",
  "initModulesPreNetwork - DONE",
];
const networkDone = ["=> initNetwork - DONE", "=> initKobrix - DONE"];
const end = ["initModulesPostNetwork - START", "=> updateAppFinishedInitialize"];

it.each([
  {
    launch: "the first launch",
    isCached: false,
    flagsMs: 5,
    networkMs: 0,
    expected: [
      ...[...config, ...flags, "=> initStore - DONE", ...preNetwork],
      ...["=> initNetwork - START", ...networkDone, ...end],
    ],
  },
  {
    launch: "a launch with flags on the device",
    isCached: true,
    flagsMs: 40,
    networkMs: 5,
    expected: [
      ...[...config, ...flags, "=> onCachedFlagsLoaded", "=> initNetwork - START", "=> initStore - DONE"],
      ...[...networkDone, skipped(true, false), ...preNetwork, ...end],
    ],
  },
  {
    launch: "a launch whose network is the last to be ready",
    isCached: true,
    flagsMs: 5,
    networkMs: 40,
    expected: [
      ...[...config, ...flags, "=> onCachedFlagsLoaded", "=> initNetwork - START", "=> initStore - DONE"],
      ...[...preNetwork, skipped(false, true), ...networkDone, ...end],
    ],
  },
])("$launch goes through its stages once, in order", async ({ isCached, flagsMs, networkMs, expected }) => {
  haveFlags({ isCached, afterMs: flagsMs });
  startNetwork.mockImplementation(() => wait(networkMs) as Promise<void>);
  expect(await start()).toBe("ready");
  expect(markers).toEqual(expected);
});

it("goes on without a feature that fails", async () => {
  haveFlags({ isCached: false, afterMs: 0 });
  expect(await start()).toBe("ready");
  expect(feature.init).toHaveBeenCalledOnce();
  await expect.poll(() => errors.mock.calls.map(([line]) => line)).toEqual(["broken could not start"]);
});

it.each([
  { failures: 1, isCached: true, state: "ready" },
  { failures: 2, isCached: true, state: "failed" },
  { failures: 2, isCached: false, state: "failed" },
])("is $state after $failures failed starts of the network", async ({ failures, isCached, state }) => {
  haveFlags({ isCached, afterMs: 5 });
  for (let i = 0; i < failures; i++) startNetwork.mockRejectedValueOnce(new Error("cookies are locked"));
  expect(await start()).toBe(state);
});

it("tells of a failure before the flags", async () => {
  vi.spyOn(featureFlagsManager, "init").mockRejectedValue(new Error("no storage"));
  expect(await start()).toBe("failed");
});
