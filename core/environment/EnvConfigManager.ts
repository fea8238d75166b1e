/*
 * Applies an environment preset, and the testers' settings beside it, to the shared `appConfig`,
 * the native host and the logger. At start-up `init` reads what earlier launches stored and passes
 * it through the same update methods that later changes use; their flag arguments decide whether
 * the data is written back. The current preset is held in `env`, from which the label and the
 * production check are worked out on demand. A bug replay builds a preset of its own and then
 * takes the same path.
 */
import { appConfig, CmsFeedEnv, Live, prodUrl, settings } from "@quarvel/core/config";
import { featureFlagsManager } from "@quarvel/core/flags";
import { logger } from "@quarvel/core/logger";
import { storage } from "@quarvel/core/storage";
import { isAndroid } from "@quarvel/platform/device";
import { host } from "@quarvel/platform/host";
import { cookiesDebug } from "./cookiesDebug";
import { type EnvironmentExtraData, noRuntimeDebugData, type RuntimeDebugData } from "./debugData";
import { type EnvironmentPreset, environments } from "./environments";

/**
 * Renaming one of these keys would cut the app off from what earlier launches saved, and `init`
 * would start as if nothing had been chosen.
 */
const ENVIRONMENT = "ENVIRONMENT_STORAGE";
const EXTRA_DATA = "ENVIRONMENT_STORAGE_ADDITIONAL_DATA";
const RUNTIME_DEBUG = "RUNTIME_DEBUG_STORAGE_KEY";

/** Environment names of bug recordings that are not labels themselves. */
const REPLAY_ENVIRONMENTS: Record<string, string> = { production: "PROD", staging: "STAGE", uat: "STAGE" };

/** Points the whole app at another environment. Store builds never start it. */
class EnvironmentManager {
  /**
   * Holds a usable preset before `init` has run, so `isProd` and `getEnvLabel` have something to
   * compare. The `!` relies on the list never being empty.
   */
  env: EnvironmentPreset = environments[0]!;
  runtimeDebugData: RuntimeDebugData = noRuntimeDebugData;
  private readonly _envLabel$ = new Live("");

  readonly envLabel$ = this._envLabel$.changes$;
  readonly useEnvLabel = this._envLabel$.useValue;

  async init(): Promise<void> {
    cookiesDebug.start();
    // Awaited ahead of the reads below, since settings brought over from the older store would
    // otherwise come too late for this start.
    if (!(await storage.getBoolean("hasMigratedFromOlderStore"))) await storage.migrateFromOlderStore();

    const stored = await storage.get<EnvironmentPreset>(ENVIRONMENT);
    this.updateAppConfig(stored ?? environments[0]!);

    const extraData = await storage.get<EnvironmentExtraData>(EXTRA_DATA);
    if (extraData) this.updateAppConfigWithExtraData(extraData);

    const runtimeDebugData = await storage.get<RuntimeDebugData>(RUNTIME_DEBUG);
    this.updateRuntimeDebugData(runtimeDebugData ?? noRuntimeDebugData, false);
  }

  /** A change after start-up also asks for new flags and is kept for the next launch. */
  updateAppConfig(env: EnvironmentPreset, isStartupLoad = true): void {
    // Must come first: `isProd()` below and `getEnvLabel()` at the end read this field and not the
    // argument, so they would otherwise describe the previous environment.
    this.env = env;
    // Changes the existing object in place, so modules that imported `appConfig` earlier see the
    // new values.
    Object.assign(appConfig, {
      brenlowBaseUrl: env.brenlowBaseUrl,
      featureFlagsUrl: env.featureFlagsUrl,
      customCMSEnv: env.customCMSEnv,
      originCMSEnv: env.originCMSEnv,
      customCMSUrl: this.getCmsFeedUrl(env.customCMSEnv),
      norvoUrl: env.norvoUrl,
      orvaneTier: env.orvaneTier,
      usingMockEnv: settings.mockSiteUrls.includes(env.brenlowBaseUrl),
      morvaskBaseUrl: env.morvaskBaseUrl,
      analyticsVisitorIdBaseUrl: env.analyticsVisitorIdBaseUrl,
      ivpPushNotificationDomain: env.ivpPushNotificationDomain,
      cookieDomainOverride: env.cookieDomainOverride,
      isProd: this.isProd(),
    });
    // Started once `appConfig` holds the new `featureFlagsUrl`. It is not awaited, so callers
    // cannot count on the new flags when this method returns.
    if (!isStartupLoad) void featureFlagsManager.initToggles();
    host.login.updateEnvConfig(String(env.orvaneTier), env.brenlowBaseUrl);
    if (!isStartupLoad) void storage.set(ENVIRONMENT, env);
    this._envLabel$.value = this.getEnvLabel();
  }

  updateAppConfigWithExtraData(data: EnvironmentExtraData, save = false): void {
    // The three fields taken out go to the logger or get another name in `appConfig`; the rest are
    // copied as they are. A new field whose name differs there must be taken out here too, or it
    // lands under the wrong name.
    const { logLevel, mockUserName, debugApis, ...sameNames } = data;
    if (logLevel !== logger.getConfig().logLevel) {
      console.log(`log level = ${logLevel}`);
      logger.setConfig({ logLevel });
    }
    Object.assign(appConfig, sameNames, { mockUserId: mockUserName, debugAPIs: debugApis });
    // Reads `appConfig` after the assignment above, so it sees the `runtimeDebugEnabled` that has
    // just arrived.
    if (isAndroid && appConfig.runtimeDebugEnabled) host.general.onDeveloperModeChange(true);
    if (save) void storage.set(EXTRA_DATA, data);
  }

  updateRuntimeDebugData(data: RuntimeDebugData, save: boolean): void {
    this.runtimeDebugData = data;
    // The overrides of flags and experiments are copied to `appConfig`; the web view's address and
    // markup stay in `runtimeDebugData`.
    appConfig.debugFeatureFlags = data.debugFeatureFlags;
    appConfig.debugExperiments = data.debugExperiments;
    if (save) void storage.set(RUNTIME_DEBUG, data);
  }

  /** Goes where a recorded fault was seen. Only sites that a preset names are accepted: links come from outside. */
  async updateEnvForBugReplay(
    recordingId: string,
    envName: string,
    siteUrl: string,
    mobileSiteUrl: string,
    skipLogin: string,
  ): Promise<void> {
    if (appConfig.isStoreBuild) return;
    // A cache that cannot be deleted does not stop the replay.
    await host.general.deleteCache().catch(() => {});
    // For example, "uat" is mapped to "STAGE" and lowered to "stage", which finds the preset
    // labelled "STAGE". "nowhere" stays as it is, finds nothing, and the environment is left
    // alone.
    const label = this.fromBugReplayEnvName(envName).toLowerCase();
    const found = environments.find((preset) => preset.label.toLowerCase() === label);
    if (!found) return;

    // Addresses are compared whole, so one with an extra slash counts as unknown and the found
    // preset's own is used. The two sites are judged separately.
    const isKnownSite = environments.some(({ brenlowBaseUrl }) => brenlowBaseUrl === siteUrl);
    const isKnownMobileSite = environments.some(({ norvoUrl }) => norvoUrl === mobileSiteUrl);
    const brenlowBaseUrl = isKnownSite ? siteUrl : found.brenlowBaseUrl;
    const replay: EnvironmentPreset = {
      ...found,
      brenlowBaseUrl,
      norvoUrl: isKnownMobileSite ? mobileSiteUrl : found.norvoUrl,
      featureFlagsUrl: brenlowBaseUrl,
      cookieDomainOverride: `https://.${settings.webDomain}`,
      label: `${recordingId} - ${envName}`,
    };
    // Added before the update because `getEnvLabel` searches this list: a replay with a new
    // combination of addresses would otherwise be shown as "CUSTOM".
    environments.push(replay);
    this.updateAppConfig(replay, false);
    // Has to follow the update, which derives `usingMockEnv` from the address and would overwrite
    // it. The stored preset does not contain it, so the next launch derives it anew.
    if (skipLogin === "true") appConfig.usingMockEnv = true;
  }

  getEnvLabel(): string {
    const compared = [
      "brenlowBaseUrl",
      "norvoUrl",
      "featureFlagsUrl",
      "orvaneTier",
      "customCMSEnv",
    ] as const satisfies (keyof EnvironmentPreset)[];
    // `find` stops at the first match: when several presets agree in all five fields, the one that
    // stands earlier in the list gives the label.
    const same = environments.find((preset) => compared.every((field) => preset[field] === this.env[field]));
    return same?.label ?? "CUSTOM";
  }

  getCmsFeedUrl(cmsEnv: string): string {
    if (!cmsEnv) return "";
    // "Feature 12-B" becomes "feature12b", which is appended to the feed's address. Production
    // uses the bare address.
    const name = cmsEnv.toLowerCase().replace(/[^a-z0-9]+/g, "");
    return cmsEnv === CmsFeedEnv.PROD ? settings.contentFeedUrl : `${settings.contentFeedUrl}/${name}`;
  }

  isProd(): boolean {
    // The address alone decides, whatever the label or the tier says.
    return this.env.brenlowBaseUrl === prodUrl;
  }

  fromBugReplayEnvName(name: string): string {
    return REPLAY_ENVIRONMENTS[name.toLowerCase()] ?? name;
  }
}

export const EnvConfigManager = new EnvironmentManager();
