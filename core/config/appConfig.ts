import { logger } from "@quarvel/core/logger";
import { appVersion, isIos } from "@quarvel/platform/device";
import { host } from "@quarvel/platform/host";
import { CmsFeedEnv, OrvaneTier, prodUrl } from "./environmentConstants";
import { Live } from "./Live";
import { settings } from "./settings";

/** Ids that the phone's native side reports. */
export const NativeIdType = {
  advertisingId: "advertisingId",
  qmSessionId: "qmSessionId",
  qmReplayUrl: "qmReplayUrl",
  deviceToken: "deviceToken",
  adobeMobileDomain: "adobeMobileDomain",
} as const;
export type NativeIdType = (typeof NativeIdType)[keyof typeof NativeIdType];

interface NativeIdReport {
  type: string;
  id: string;
}

/** A back-end path that is to be answered from debug data. */
export interface DebugApi {
  uri: string;
  isEnabled: boolean;
}

export interface QueueItConfig {
  customerId: string;
  eventId: string;
}

/** Overrides that testers set for the product trial. */
export interface TryQuarvelConfig {
  activationDataOverride?: boolean;
  eSIMInstallationSuccessOverride?: boolean;
  [override: string]: unknown;
}

export type DebugOverrides = Record<string, unknown>;

const ID_FIELDS = {
  [NativeIdType.advertisingId]: "advertisingId",
  [NativeIdType.qmSessionId]: "quantumMetricSid",
  [NativeIdType.qmReplayUrl]: "quantumMetricReplayUrl",
  [NativeIdType.deviceToken]: "deviceToken",
  [NativeIdType.adobeMobileDomain]: "adobeMobileDomain",
} as const;

/** What the app knows of its build, its environment and its phone. Store builds keep most of it as it is here. */
export class AppConfig {
  isStoreBuild = false;
  orvaneTier: OrvaneTier = OrvaneTier.PROD;
  /** The site: base of nearly every request and of relative image paths. */
  brenlowBaseUrl = prodUrl;
  /** The mobile site with the older self-service pages. */
  norvoUrl = settings.mobileSiteUrl;
  featureFlagsUrl = prodUrl;
  assetHostUrl = settings.assetHostUrl;
  customCMSEnv = "";
  customCMSUrl = "";
  originCMSEnv: string = CmsFeedEnv.PROD;
  microServiceEndpoint = "msapi/myquarvel-native-experience";
  deviceToken = "";
  liveActivityStartPushToken = "";
  quantumMetricSid = "";
  quantumMetricReplayUrl = "";
  advertisingId = "";
  adobeMobileDomain = "";
  isLaunchFromWebLoginQr = false;
  /** The virtual waiting room in front of the buy flows. */
  queueItConfig: QueueItConfig = { customerId: settings.waitingRoomCustomerId, eventId: "mobile" };
  loadTestModeEnabled = false;
  /** Test stacks; "" and "none" mean off. */
  yennetStack = "";
  azureStack = "";
  usingMockEnv = false;
  mockUserId = "default-client";
  mockCtn = settings.mockCtn;
  morvaskBaseUrl = "";
  analyticsVisitorIdBaseUrl = prodUrl;
  ivpPushNotificationDomain = settings.pushLoginDomain;
  qrLinkDomain = "myquarvel-auth";
  cookieDomainOverride = "";
  isProd = false;
  isAppiumTestModeEnabled = false;
  kobrixUrl = settings.kobrixUrl;
  kobrixAppId = settings.kobrixAppId;
  loadTrustlySandBoxEnvEnabled = false;
  debugAPIs: DebugApi[] = [];
  dummyNativeCtn = "";
  tryQuarvelConfig?: TryQuarvelConfig;
  /** JSON text of made-up activation data. */
  tryQuarvelActivationMockData?: string;
  networkMapRecommendationsConfig?: DebugOverrides;
  networkMapForceRecommendationCardsConfig?: DebugOverrides;
  deviceIdentifierConfig?: DebugOverrides;

  private readonly live = {
    overrideMORVASKUrlEnabled: new Live(false),
    runtimeDebugEnabled: new Live(false),
    sendLogsToDebugConsole: new Live(false),
    showCookiesOverlay: new Live(false),
    debugFeatureFlags: new Live<DebugOverrides>({}),
    debugExperiments: new Live<Record<string, string>>({}),
    isFirstQuarvelAnimationFinished: new Live(false),
    mainScreenPresentedAfterLaunch: new Live(false),
  };

  readonly runtimeDebugEnabled$ = this.live.runtimeDebugEnabled.changes$;
  readonly debugFeatureFlags$ = this.live.debugFeatureFlags.changes$;
  readonly debugExperiments$ = this.live.debugExperiments.changes$;
  readonly mainScreenPresentedAfterLaunch$ = this.live.mainScreenPresentedAfterLaunch.changes$;

  readonly isRuntimeDebugEnabledHook = this.live.runtimeDebugEnabled.useValue;
  readonly useShowCookiesOverlay = this.live.showCookiesOverlay.useValue;
  readonly useFirstAnimationFinished = this.live.isFirstQuarvelAnimationFinished.useValue;
  readonly useMainScreenPresentedAfterLaunch = this.live.mainScreenPresentedAfterLaunch.useValue;

  private isListeningForIds = false;

  static getAppVersion(): string {
    return appVersion();
  }

  /** From here on the ids of the native side arrive, and the log knows where to write. */
  async init(): Promise<void> {
    if (this.isListeningForIds) return;
    this.isListeningForIds = true;
    host.onNativeId((report) => this.handleIdReceived(report));
    // The root component, which calls this while it draws, hands over the kind of build in the same breath.
    await Promise.resolve();
    // In other builds the environment decides, once its manager has started.
    this.isProd = this.isStoreBuild;
    logger.start({
      isStoreBuild: this.isStoreBuild,
      sendsLogsToDebugConsole: () => this.sendLogsToDebugConsole,
    });
  }

  handleIdReceived({ type, id }: NativeIdReport): void {
    if (Object.hasOwn(ID_FIELDS, type)) this[ID_FIELDS[type as NativeIdType]] = id;
  }

  /** On iOS a grouping of accessible elements hides the inner ones from test tools. */
  get appiumModeIOS(): boolean {
    return isIos && this.isAppiumTestModeEnabled;
  }

  get overrideMORVASKUrlEnabled(): boolean {
    return this.live.overrideMORVASKUrlEnabled.value;
  }
  set overrideMORVASKUrlEnabled(on: boolean) {
    this.live.overrideMORVASKUrlEnabled.value = on;
  }

  get runtimeDebugEnabled(): boolean {
    return this.live.runtimeDebugEnabled.value;
  }
  set runtimeDebugEnabled(on: boolean) {
    this.live.runtimeDebugEnabled.value = on;
  }

  get sendLogsToDebugConsole(): boolean {
    return this.live.sendLogsToDebugConsole.value;
  }
  set sendLogsToDebugConsole(on: boolean) {
    this.live.sendLogsToDebugConsole.value = on;
  }

  get showCookiesOverlay(): boolean {
    return this.live.showCookiesOverlay.value;
  }
  set showCookiesOverlay(on: boolean) {
    this.live.showCookiesOverlay.value = on;
  }

  get debugFeatureFlags(): DebugOverrides {
    return this.live.debugFeatureFlags.value;
  }
  set debugFeatureFlags(overrides: DebugOverrides) {
    this.live.debugFeatureFlags.value = overrides;
  }

  get debugExperiments(): Record<string, string> {
    return this.live.debugExperiments.value;
  }
  set debugExperiments(overrides: Record<string, string>) {
    this.live.debugExperiments.value = overrides;
  }

  get isFirstQuarvelAnimationFinished(): boolean {
    return this.live.isFirstQuarvelAnimationFinished.value;
  }
  set isFirstQuarvelAnimationFinished(finished: boolean) {
    this.live.isFirstQuarvelAnimationFinished.value = finished;
  }

  get mainScreenPresentedAfterLaunch(): boolean {
    return this.live.mainScreenPresentedAfterLaunch.value;
  }
  set mainScreenPresentedAfterLaunch(presented: boolean) {
    this.live.mainScreenPresentedAfterLaunch.value = presented;
  }
}

export const appConfig = new AppConfig();
