/*
 * Plays the service against the flag manager: `Toggles.init` is replaced by a stub that captures
 * the config it is given, so a test can call `onCachedDataChanged` for the flags of the last
 * launch and `onDataChanged` for a fresh answer. The promise the stub returns stays pending until
 * `finish` is called. Modules are loaded anew before each test, so a test reaches the config and
 * Toggles objects through dynamic imports in its own body; a static import at the top would hold
 * other instances than the manager uses.
 */
import type { Toggles } from "@quarvel/core/toggles";
import { gunzipBase64 } from "@quarvel/platform/compression";
import { beforeEach, expect, it, vi } from "vitest";
import type { AgnosticStatusGroup } from ".";
import type { FlagName } from "./featureFlagsManager";

type Flags = typeof import(".");
type TogglesConfig = Parameters<typeof Toggles.init>[0];

let flags: Flags;
let client: TogglesConfig;
let finish: () => void;
const onCachedFlagsLoaded = vi.fn();

/** The manager as it is while the service has not answered yet. */
beforeEach(async () => {
  // The manager is built once when its module loads, so flags and `isDataChanged` would leak from
  // one test into the next without this reset. The spy has to be placed after it and on the
  // freshly imported `Toggles`, the same object the manager will call.
  vi.resetModules();
  onCachedFlagsLoaded.mockReset();
  const { Toggles } = await import("@quarvel/core/toggles");
  vi.spyOn(Toggles, "init").mockImplementation((config) => {
    client = config;
    return new Promise((resolve) => {
      finish = () => resolve(undefined as never);
    });
  });
  flags = await import(".");
});

async function launch(answer?: { flags: Record<string, unknown>; experiments?: Record<string, string> }) {
  const started = flags.featureFlagsManager.init({
    getUserId: () => "maria",
    getRequestBody: () => undefined,
    onCachedFlagsLoaded,
  });
  // `init` runs synchronously as far as `Toggles.init`, so `client` is already set here. Without
  // an answer the promise is still pending, and awaiting `started` would hang the test.
  if (!answer) return;
  client.callbackConfig?.onDataChanged?.(answer.flags, answer.experiments ?? {}, undefined as never);
  finish();
  await started;
}

it("answers from defaults, then from the last launch, then from the service", async () => {
  const { featureFlagsManager: manager } = flags;
  const read = () => [
    manager.getFeatureFlagCached("SVC_ENABLE_HOME_DOMAIN"),
    manager.getFeatureFlag("SVC_ENABLE_HOME_DOMAIN"),
  ];
  expect(read()).toEqual([true, true]);

  await launch();
  client.callbackConfig?.onCachedDataChanged?.({ SVC_ENABLE_HOME_DOMAIN: "false" });
  expect(onCachedFlagsLoaded).toHaveBeenCalledOnce();
  // Cached flags reach only `getFeatureFlagCached`, where the text "false" becomes false;
  // `getFeatureFlag` still gives the default, true.
  expect(read()).toEqual([false, true]);

  client.callbackConfig?.onDataChanged?.({ SVC_ENABLE_HOME_DOMAIN: " TRUE " }, {}, undefined as never);
  expect(read()).toEqual([true, true]);
  client.callbackConfig?.onDataChanged?.({}, {}, undefined as never);
  // Once fresh data has arrived, the cached getter no longer consults the defaults, so a flag
  // absent from the answer reads false there and true in `getFeatureFlag`.
  expect(read()).toEqual([false, true]);
});

it("lays a tester's values over the service's while the tools are on, and tells everybody", async () => {
  const { appConfig: config } = await import("@quarvel/core/config");
  const { featureFlagsManager: manager } = flags;
  await launch({ flags: { SVC_A: false }, experiments: { EXP_B: "blue" } });
  const seen: unknown[] = [];
  manager.featureFlags$.subscribe(({ SVC_A }) => seen.push(SVC_A));

  config.debugExperiments = { EXP_B: "green" };
  config.debugFeatureFlags = { SVC_A: true };
  // Overrides are stored but the tools are still off, so the service's "blue" stands until the
  // next line switches them on.
  expect(manager.getExperiment("EXP_B")).toBe("blue");
  config.runtimeDebugEnabled = true;
  expect(manager.getExperiment("EXP_B")).toBe("green");
  expect(seen.at(-1)).toBe(true);
  expect(JSON.parse(gunzipBase64(manager.getTogglesHeader()))).toEqual({ SVC_A: true });
  config.runtimeDebugEnabled = false;
  // The service's answer is kept apart from the overrides, so switching the tools off brings its
  // false back.
  expect(manager.getFeatureFlag("SVC_A" as FlagName)).toBe(false);
});

it("goes on with what it has when the client cannot start", async () => {
  const { Toggles } = await import("@quarvel/core/toggles");
  vi.mocked(Toggles.init).mockRejectedValue(new Error("host"));
  await launch();
  expect(flags.featureFlagsManager.getFeatureFlag("SVC_ENABLE_HOME_DOMAIN")).toBe(true);
});

it("asks for new flags after an hour's absence, once, and not because somebody looked something up", async () => {
  const { Toggles } = await import("@quarvel/core/toggles");
  await launch({ flags: {} });
  vi.useFakeTimers({ now: Date.now() });
  const returnAfter = (minutes: number) => {
    flags.featureFlagsManager.stateListener("background");
    vi.setSystemTime(Date.now() + minutes * 60_000);
    for (const state of ["inactive", "active", "active"]) flags.featureFlagsManager.stateListener(state);
    return vi.mocked(Toggles.init).mock.calls.length;
  };
  vi.setSystemTime(Date.now() + 5 * 60 * 60_000);
  // Launch accounts for the first call. Five minutes away is under the limit of 60, so the count
  // stays 1; 61 minutes adds one call at the first "active", which also resets the start of the
  // absence, so the second "active" adds none. The five hours before the first "background" count
  // for nothing.
  expect([returnAfter(5), returnAfter(61), returnAfter(5)]).toEqual([1, 2, 2]);
  vi.useRealTimers();
});

// Group D is expected in the first row although an experiment value is there, since the enabling
// flag is off. The second row needs no experiment value to reach group A, while the last, without
// the disabling flag, ends in D.
it.each<{ on: string[]; experiment?: string; group: AgnosticStatusGroup }>([
  { on: [], experiment: "agnostic_pdp", group: "group_D_BAU_old_PDP" },
  { on: ["SVC_ENABLE_AGNOSTIC", "SVC_DISABLE_AGNOSTIC_EXPERIMENTS"], group: "group_A_Agnostic" },
  { on: ["SVC_ENABLE_AGNOSTIC"], experiment: "agnostic_pdp", group: "group_A_Agnostic" },
  { on: ["SVC_ENABLE_AGNOSTIC"], experiment: "existing_pdp", group: "group_B_old_PDP" },
  { on: ["SVC_ENABLE_AGNOSTIC"], experiment: "control", group: "group_C_control_old_PDP" },
  { on: ["SVC_ENABLE_AGNOSTIC"], group: "group_D_BAU_old_PDP" },
])("with $on and $experiment the product page's group is $group", async ({ on, experiment, group }) => {
  await launch({
    flags: Object.fromEntries(
      ["SVC_ENABLE_AGNOSTIC", "SVC_DISABLE_AGNOSTIC_EXPERIMENTS"].map((name) => [name, on.includes(name)]),
    ),
    experiments: experiment ? { EXP_AGNOSTIC_PDP: experiment } : {},
  });
  expect(flags.getAgnosticExperimentStatusGroup()).toBe(group);
});
