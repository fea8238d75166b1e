import { AppConfig, appConfig, DeviceConfig } from "@quarvel/core/config";
import { logAsync, logger } from "@quarvel/core/logger";
import { type FlagReader, setFlagReader } from "@quarvel/core/network";
import { type ExperimentValues, type FlagValues, Toggles, toBool } from "@quarvel/core/toggles";
import { TimeInMs } from "@quarvel/core/utils/pure";
import { gzipBase64 } from "@quarvel/platform/compression";
import { isIos } from "@quarvel/platform/device";
import { BehaviorSubject } from "rxjs";
import { defaultFeatureFlags, type ExperimentKey, type FeatureFlagKey } from "./keys";
import { cacheConfig, clearSavedTogglesData } from "./savedToggles";

export type FlagName = FeatureFlagKey;
type ExperimentName = ExperimentKey | (string & {});

interface FeatureFlagsConfig {
  getUserId: () => string | undefined;
  /** The account information, by which the service decides. */
  getRequestBody: () => object | null | undefined;
  /** Flags of the last launch are there; fresh ones are still on their way. */
  onCachedFlagsLoaded: () => void;
}

const REFRESH_AFTER_MS = 60 * TimeInMs.MINUTE;

const defaultOf = (key: string) => defaultFeatureFlags[key as FeatureFlagKey] ?? false;

/** Knows every switch of the app; answers at once with what it holds. */
class FeatureFlagsManager implements FlagReader {
  private featureFlagsConfig?: FeatureFlagsConfig;
  private latestFlagsReceived: FlagValues = {};
  private latestExperimentsReceived: ExperimentValues = {};
  private latestCachedFlagsReceived: FlagValues = {};
  private isDataChanged = false;
  private readonly featureFlags = new BehaviorSubject<FlagValues>({});
  private experiments: ExperimentValues = {};
  private headers: { toggles?: string; experiments?: string } = {};
  private awaySince = Number.POSITIVE_INFINITY;
  private isFollowingOverrides = false;

  readonly featureFlags$ = this.featureFlags.asObservable();

  async init(config: FeatureFlagsConfig): Promise<void> {
    this.featureFlagsConfig = config;
    await this.initToggles(true);
    this.followOverrides();
    logAsync("featureFlagsManager init - DONE");
  }

  /** Asks the service again, after a change of the environment for instance. Never rejects. */
  async initToggles(isOnAppInit = false): Promise<void> {
    try {
      await Toggles.init({
        data: this.buildDataMap(),
        headers: appConfig.usingMockEnv ? { username: this.featureFlagsConfig?.getUserId() ?? "" } : {},
        callbackConfig: {
          onDataChanged: this.onDataChanged,
          onCachedDataChanged: this.onCachedDataChanged,
        },
        cacheConfig,
        logLevel: "prod",
        requestBody: () => this.featureFlagsConfig?.getRequestBody(),
        isOnAppInit,
        nativeFetchTimeOut: TimeInMs.SECOND,
      });
    } catch (error) {
      logger.error("failed to init toggles library", error);
    }
  }

  buildDataMap(): Record<string, string> {
    return {
      host: appConfig.featureFlagsUrl,
      app: "myquarvel-mobile-app",
      deviceType: isIos ? "iphone" : "android",
      appVersion: AppConfig.getAppVersion(),
      deviceVersion: DeviceConfig.getOsVersion(),
    };
  }

  getFeatureFlag = (key: FlagName): boolean => toBool(this.featureFlags.value[key], defaultOf(key));

  getAll = (): FlagValues => this.featureFlags.value;

  /** For code that runs before the first fresh flags: answers with those of the last launch. */
  getFeatureFlagCached = (key: FlagName): boolean => {
    if (this.isDataChanged) return toBool(this.featureFlags.value[key]);
    const value = toBool(this.latestCachedFlagsReceived[key], defaultOf(key));
    logger.debug(`=> CACHED FLAG USED ${key}: ${value}`);
    return value;
  };

  getExperiment = (name: ExperimentName): string | undefined => this.experiments[name];

  getTogglesHeader(): string {
    this.headers.toggles ??= gzipBase64(
      JSON.stringify(this.isDataChanged ? this.featureFlags.value : this.latestCachedFlagsReceived),
    );
    return this.headers.toggles;
  }

  getExperimentsHeader(): string {
    this.headers.experiments ??= gzipBase64(JSON.stringify(this.experiments));
    return this.headers.experiments;
  }

  /**
   * Flags may have changed while the app was away for long. They can replace the page that is open, so who only looked
   * something up elsewhere goes on with theirs.
   */
  stateListener = (state: string): void => {
    if (state === "background") this.awaySince = Date.now();
    if (state !== "active") return;
    const isStale = this.isDataChanged && Date.now() - this.awaySince > REFRESH_AFTER_MS;
    this.awaySince = Number.POSITIVE_INFINITY;
    if (isStale) void this.initToggles();
  };

  clearCache(): void {
    void clearSavedTogglesData();
  }

  private onCachedDataChanged = (flags: FlagValues): void => {
    this.latestCachedFlagsReceived = flags;
    this.headers = {};
    // A refresh reads the device too, but then the live flags already stand.
    if (!this.isDataChanged) this.featureFlagsConfig?.onCachedFlagsLoaded();
  };

  private onDataChanged = (flags: FlagValues, experiments: ExperimentValues): void => {
    this.latestFlagsReceived = flags;
    this.latestExperimentsReceived = experiments;
    this.isDataChanged = true;
    this.mergeExperiments();
    this.mergeFlags();
  };

  private followOverrides(): void {
    if (this.isFollowingOverrides) return;
    this.isFollowingOverrides = true;
    appConfig.debugFeatureFlags$.subscribe(() => this.mergeFlags());
    appConfig.runtimeDebugEnabled$.subscribe(() => {
      this.mergeExperiments();
      this.mergeFlags();
    });
    appConfig.debugExperiments$.subscribe(() => this.mergeExperiments());
  }

  private mergeFlags(): void {
    this.headers = {};
    this.featureFlags.next({
      ...this.latestFlagsReceived,
      ...(areOverridesOn() && appConfig.debugFeatureFlags),
    });
  }

  private mergeExperiments(): void {
    this.headers = {};
    this.experiments = {
      ...this.latestExperimentsReceived,
      ...(areOverridesOn() && appConfig.debugExperiments),
    };
  }
}

/** Testers' values count while their tools are on. */
const areOverridesOn = () => !appConfig.isStoreBuild && appConfig.runtimeDebugEnabled;

export const featureFlagsManager = new FeatureFlagsManager();
setFlagReader(featureFlagsManager);
