/*
 * Gives the shapes of the testers' settings that the environment manager stores and applies, and
 * the empty value it starts from.
 */
import type { DebugApi, DebugOverrides, QueueItConfig, TryQuarvelConfig } from "@quarvel/core/config";
import type { LogLevel } from "@quarvel/core/logger";

/** What testers set beside the environment. */
export interface EnvironmentExtraData {
  logLevel: LogLevel;
  queueItConfig: QueueItConfig;
  yennetStack: string;
  azureStack: string;
  mockUserName: string;
  runtimeDebugEnabled: boolean;
  /**
   * `Object.assign` carries this over, so leaving an optional field out keeps what `appConfig`
   * has, while an explicit `undefined` overwrites it.
   */
  tryQuarvelConfig?: TryQuarvelConfig;
  tryQuarvelActivationMockData?: string;
  networkMapRecommendationsConfig?: DebugOverrides;
  networkMapForceRecommendationCardsConfig?: DebugOverrides;
  loadTestModeEnabled: boolean;
  loadTrustlySandBoxEnvEnabled: boolean;
  overrideMORVASKUrlEnabled: boolean;
  sendLogsToDebugConsole: boolean;
  showCookiesOverlay: boolean;
  isAppiumTestModeEnabled: boolean;
  debugApis: DebugApi[];
  dummyNativeCtn: string;
  deviceIdentifierConfig?: DebugOverrides;
}

/** What testers change while the app runs. */
export interface RuntimeDebugData {
  debugFeatureFlags: DebugOverrides;
  debugExperiments: Record<string, string>;
  webViewUrl: string;
  webViewHtml?: string;
}

/**
 * One shared object serves as the starting value and as the fallback when nothing is stored.
 * Replace it as a whole; an entry added in place would turn up wherever the empty value is
 * expected.
 */
export const noRuntimeDebugData: RuntimeDebugData = {
  debugFeatureFlags: {},
  debugExperiments: {},
  webViewUrl: "",
};
