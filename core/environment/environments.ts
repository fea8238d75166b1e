import { CmsFeedEnv, OrvaneTier, prodUrl, settings, stageUrl } from "@quarvel/core/config";

/** One place that the whole app can be pointed at. */
export interface EnvironmentPreset {
  /** "" for one put together by hand. */
  label: string;
  brenlowBaseUrl: string;
  norvoUrl: string;
  featureFlagsUrl: string;
  customCMSEnv: string;
  originCMSEnv: string;
  orvaneTier: OrvaneTier;
  morvaskBaseUrl: string;
  analyticsVisitorIdBaseUrl: string;
  ivpPushNotificationDomain: string;
  cookieDomainOverride: string;
}

const production: EnvironmentPreset = {
  label: "PROD",
  brenlowBaseUrl: prodUrl,
  norvoUrl: settings.mobileSiteUrl,
  featureFlagsUrl: prodUrl,
  customCMSEnv: "",
  originCMSEnv: CmsFeedEnv.PROD,
  orvaneTier: OrvaneTier.PROD,
  morvaskBaseUrl: "",
  analyticsVisitorIdBaseUrl: prodUrl,
  ivpPushNotificationDomain: settings.pushLoginDomain,
  cookieDomainOverride: "",
};

const at = (url: string) => ({ brenlowBaseUrl: url, norvoUrl: url, featureFlagsUrl: url });

/** The first is where a fresh installation starts. Bug replays add theirs until the app ends. */
export const environments: EnvironmentPreset[] = [
  production,
  {
    ...production,
    ...at(stageUrl),
    label: "STAGE",
    originCMSEnv: CmsFeedEnv.STAGE,
    orvaneTier: OrvaneTier.TEST,
    analyticsVisitorIdBaseUrl: stageUrl,
  },
  ...settings.mockSiteUrls.map((url) => ({
    ...production,
    ...at(url),
    label: "MOCK",
    originCMSEnv: CmsFeedEnv.DEV,
    orvaneTier: OrvaneTier.TEST_NON_2FA,
  })),
];
