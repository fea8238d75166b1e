/*
 * Hands EnvConfigManager complete records built from partial changes. The testers' settings and
 * the runtime overrides are each merged over what is in force and passed with true as the second
 * argument, while an environment is passed with false. For an environment, editedPartOf first cuts
 * a larger object down to the fields in EDITED, and saveEnvironment later completes that part
 * again from appConfig and the caller's changes.
 */
import { appConfig } from "@quarvel/core/config";
import {
  EnvConfigManager,
  type EnvironmentExtraData,
  type EnvironmentPreset,
  type RuntimeDebugData,
} from "@quarvel/core/environment";
import { logger } from "@quarvel/core/logger";

/** Changes some of the testers' settings, at once and for the next launches. */
export function saveEnvExtraData(changes: Partial<EnvironmentExtraData>): void {
  const {
    queueItConfig,
    yennetStack,
    azureStack,
    mockUserId: mockUserName,
    runtimeDebugEnabled,
    tryQuarvelConfig,
    tryQuarvelActivationMockData,
    networkMapRecommendationsConfig,
    networkMapForceRecommendationCardsConfig,
    loadTestModeEnabled,
    loadTrustlySandBoxEnvEnabled,
    overrideMORVASKUrlEnabled,
    sendLogsToDebugConsole,
    showCookiesOverlay,
    isAppiumTestModeEnabled,
    debugAPIs: debugApis,
    dummyNativeCtn,
    deviceIdentifierConfig,
  } = appConfig;
  // Most names match appConfig, but mockUserId becomes mockUserName, debugAPIs becomes debugApis,
  // and the log level comes from the logger. A setting left out here would be absent from the
  // record whenever a caller changes a different one.
  const inForce: EnvironmentExtraData = {
    logLevel: logger.getConfig().logLevel,
    queueItConfig,
    yennetStack,
    azureStack,
    mockUserName,
    runtimeDebugEnabled,
    tryQuarvelConfig,
    tryQuarvelActivationMockData,
    networkMapRecommendationsConfig,
    networkMapForceRecommendationCardsConfig,
    loadTestModeEnabled,
    loadTrustlySandBoxEnvEnabled,
    overrideMORVASKUrlEnabled,
    sendLogsToDebugConsole,
    showCookiesOverlay,
    isAppiumTestModeEnabled,
    debugApis,
    dummyNativeCtn,
    deviceIdentifierConfig,
  };
  // Spread last, the changes win; a key that is present with undefined also replaces the value in
  // force.
  EnvConfigManager.updateAppConfigWithExtraData({ ...inForce, ...changes }, true);
}

/** Changes what testers override while the app runs; that too is kept. */
export const saveRuntimeDebugData = (changes: Partial<RuntimeDebugData>): void =>
  EnvConfigManager.updateRuntimeDebugData({ ...EnvConfigManager.runtimeDebugData, ...changes }, true);

/**
 * The literal names also produce the EditedEnvironment type, so a field added here reaches both
 * the type and the copying.
 */
const EDITED = [
  "brenlowBaseUrl",
  "norvoUrl",
  "customCMSEnv",
  "originCMSEnv",
  "featureFlagsUrl",
  "orvaneTier",
  "morvaskBaseUrl",
  "analyticsVisitorIdBaseUrl",
] as const satisfies (keyof EnvironmentPreset)[];

/** What the configuration screen edits of an environment. */
export type EditedEnvironment = Pick<EnvironmentPreset, (typeof EDITED)[number]>;

/**
 * Object.fromEntries forgets which keys it was given, hence the cast.
 */
export const editedPartOf = (env: EditedEnvironment): EditedEnvironment =>
  Object.fromEntries(EDITED.map((field) => [field, env[field]])) as EditedEnvironment;

export function saveEnvironment(edited: EditedEnvironment, changes: Partial<EnvironmentPreset> = {}): void {
  const { ivpPushNotificationDomain, cookieDomainOverride } = appConfig;
  // Later spreads win: a preset given as changes brings its own label and domains, while a save
  // without changes gets an empty label and keeps both domains of appConfig.
  const env = { label: "", ...edited, ivpPushNotificationDomain, cookieDomainOverride, ...changes };
  EnvConfigManager.updateAppConfig(env, false);
}
