import { appConfig } from "@quarvel/core/config";
import { logger } from "@quarvel/core/logger";
import { getErrorMessage } from "@quarvel/core/utils/pure";
import { onAppState } from "@quarvel/platform/app-state";
import { appInstanceId } from "@quarvel/platform/crash";
import { appVersion, deviceModel, isAndroid, isIos, osVersion, uniqueId } from "@quarvel/platform/device";
import { morvask } from "./pipeline/morvask";
import { initMorvaskStorage } from "./pipeline/morvaskStorage";
import type { MorvaskConfig, MorvaskStorage } from "./pipeline/types";
import type { AnalyticsConfig } from "./types";

const systemName = isIos ? "iOS" : isAndroid ? "Android" : "Web";

/** What is known only later (the environment, the advertising id) is read when an event is sent. */
function pipelineConfig(appVisitorCookie: string): MorvaskConfig {
  return {
    globalParams: {
      appId: `myQuarvel ${systemName} ${appVersion()}`,
      deviceName: deviceModel(),
      osVersion: osVersion(),
      get "page.location.domain"() {
        return new URL(appConfig.brenlowBaseUrl).hostname;
      },
      get "user.adid"() {
        return appConfig.advertisingId;
      },
      "user.tech.userAgent": `myQuarvel/${appVersion()} (${deviceModel()}; ${systemName} ${osVersion()})`,
      "user.appVisitorCookie": appVisitorCookie,
    },
    get domainPrefix() {
      return appConfig.brenlowBaseUrl;
    },
  };
}

/** Without a visitor id no event leaves the phone, so each return to the app tries again. */
async function register(config: MorvaskConfig, storage: MorvaskStorage): Promise<void> {
  try {
    await morvask.register(config, storage);
  } catch (error) {
    logger.error("analyticsModule: no visitor id", getErrorMessage(error));
    if (config.visitorId) return;
    const stop = onAppState((state) => {
      if (state !== "active") return;
      stop();
      register(config, storage);
    });
  }
}

export const analyticsModule = {
  analyticsConfig: undefined as AnalyticsConfig | undefined,
  firebaseAppInstanceId: undefined as string | undefined,

  get visitorId(): string | undefined {
    return morvask.getConfig()?.visitorId;
  },

  /** The flags tell whose visitor id to use. Events wait for them, as they wait for the id. */
  async init(callbacks: AnalyticsConfig, flags: Promise<void>): Promise<void> {
    this.analyticsConfig = callbacks;
    appInstanceId().then((id) => {
      this.firebaseAppInstanceId = id;
    });
    const [storage, installation] = await Promise.all([initMorvaskStorage(), uniqueId(), flags]);
    await register(pipelineConfig(installation), storage);
  },
};
