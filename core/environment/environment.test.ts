/*
 * Checks that a chosen environment survives a restart, that bug replays stay within the known
 * presets, and that testers' settings reach `appConfig` and the logger. The tests share one
 * manager, one `appConfig` and one storage, so `beforeEach` returns them to PROD with no stored
 * choice. `initToggles` is replaced by a spy, which lets the tests count requests for flags
 * without making them.
 */
import { appConfig, stageUrl } from "@quarvel/core/config";
import { featureFlagsManager } from "@quarvel/core/flags";
import { logger } from "@quarvel/core/logger";
import { storage } from "@quarvel/core/storage";
import { beforeEach, expect, it, vi } from "vitest";
import { EnvConfigManager, environments } from ".";

/**
 * Takes the first preset with that label, as several mock sites may share "MOCK". A misspelt label
 * gives `undefined` despite the `!`.
 */
const preset = (label: string) => environments.find((known) => known.label === label)!;
const initToggles = vi.spyOn(featureFlagsManager, "initToggles").mockResolvedValue();
const stored = () => storage.get<{ label: string }>("ENVIRONMENT_STORAGE");

beforeEach(async () => {
  await storage.remove("ENVIRONMENT_STORAGE");
  appConfig.isStoreBuild = false;
  // Loaded as at start-up, so it does not write to the storage that was just emptied.
  EnvConfigManager.updateAppConfig(preset("PROD"));
  // Forgets the calls of earlier tests but keeps the spy's resolved answer.
  initToggles.mockClear();
});

it("keeps a chosen environment for the next launch, and asks it for its flags", async () => {
  await EnvConfigManager.init();
  expect(EnvConfigManager.getEnvLabel()).toBe("PROD");
  expect(await stored()).toBeUndefined();
  expect(initToggles).not.toHaveBeenCalled();

  EnvConfigManager.updateAppConfig(preset("MOCK"), false);
  expect(appConfig.usingMockEnv).toBe(true);
  expect(initToggles).toHaveBeenCalledOnce();

  // Resets the memory to PROD while storage still holds MOCK. The label checked below can
  // therefore have come only from what `init` read.
  EnvConfigManager.updateAppConfig(preset("PROD"));
  expect(appConfig.usingMockEnv).toBe(false);
  await EnvConfigManager.init();
  expect(EnvConfigManager.getEnvLabel()).toBe("MOCK");
});

// The third row gives its name in lower case and a site that no preset has: the name still finds
// STAGE, and STAGE's own address replaces the site.
it.each([
  { when: "a store build", isStoreBuild: true, env: "STAGE", site: stageUrl, ends: "PROD" },
  { when: "an unknown environment", isStoreBuild: false, env: "nowhere", site: stageUrl, ends: "PROD" },
  { when: "a known one", isStoreBuild: false, env: "stage", site: "https://evil.example", ends: "STAGE" },
])("a bug replay link in $when ends at $ends and never at a foreign site", async (row) => {
  appConfig.isStoreBuild = row.isStoreBuild;
  await EnvConfigManager.updateEnvForBugReplay("r7", row.env, row.site, "", "true");
  expect(appConfig.brenlowBaseUrl).toBe(preset(row.ends).brenlowBaseUrl);
  // `skipLogin` is "true" in each row, but the first two return before it is looked at and keep
  // PROD's `false`.
  expect(appConfig.usingMockEnv).toBe(row.ends === "STAGE");
});

it("puts testers' settings where the app reads them", () => {
  const followed: unknown[] = [];
  appConfig.debugFeatureFlags$.subscribe((flags) => followed.push(flags));
  EnvConfigManager.updateRuntimeDebugData(
    { debugFeatureFlags: { SVC_A: true }, debugExperiments: {}, webViewUrl: "" },
    false,
  );
  // Looks at the latest value, so it does not matter whether subscribing also delivers the current
  // one.
  expect(followed.at(-1)).toEqual({ SVC_A: true });

  const debugApis = [{ uri: "/bills", isEnabled: true }];
  EnvConfigManager.updateAppConfigWithExtraData({
    logLevel: "warn",
    queueItConfig: appConfig.queueItConfig,
    yennetStack: "y3",
    azureStack: "",
    mockUserName: "late-payer",
    runtimeDebugEnabled: true,
    loadTestModeEnabled: false,
    loadTrustlySandBoxEnvEnabled: false,
    overrideMORVASKUrlEnabled: true,
    sendLogsToDebugConsole: false,
    showCookiesOverlay: false,
    isAppiumTestModeEnabled: false,
    debugApis,
    dummyNativeCtn: "",
  });
  expect(appConfig).toMatchObject({
    mockUserId: "late-payer",
    debugAPIs: debugApis,
    yennetStack: "y3",
    overrideMORVASKUrlEnabled: true,
  });
  expect(logger.getConfig().logLevel).toBe("warn");
});
