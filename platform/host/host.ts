import { windowsAtRest } from "@quarvel/platform/modal";
import { nativeModule as native } from "./nativeModule";
import { answerOnce, answerWithin, answerWithinSight } from "./once";
import { standIn } from "./standIn";
import { isStandInAllowed } from "./standInSite";
import type { AuthenticationResult, NativeHost } from "./types";

const NO_HOST: AuthenticationResult = { status: "FAILURE", errorCode: "NO_HOST" };
/**
 * A function, so that the rejected promise is made when a caller is there to handle it. A constant
 * would be an unhandled rejection as soon as this module loads.
 */
const noAnswer = () => Promise.reject(new Error("The native host is missing"));
const NO_REFERRER_AFTER_MS = 2000;

/** Where nobody types, a host that says nothing must keep nobody before "Welcome back" or "Sign out". */
const SERVICE_MS = 15_000;
const PHONE_MS = 5000;
const fromService = <T>(asked: () => Promise<T>) => answerWithin(SERVICE_MS, asked());
const fromPhone = <T>(asked: () => Promise<T>) => answerWithin(PHONE_MS, asked());
/** The phone may have them locked away behind a fingerprint or a PIN. */
const fromKeyStore = <T>(asked: () => Promise<T>) => answerWithinSight(PHONE_MS, asked());

const nativeHost: NativeHost = {
  getFeatureFlags(timeoutMs, done) {
    answerOnce(native?.getFeatureFlags(timeoutMs) ?? noAnswer(), timeoutMs, "", done);
  },
  onNativeId(listener) {
    const subscription = native?.addListener("onNativeId", listener);
    return () => subscription?.remove();
  },

  bridge: {
    // The `??` sees the promise, not its outcome: true stands in for a missing module, while a
    // host that answers false is still heard.
    isLoginEligible: () => fromService(async () => native?.isLoginEligible() ?? true),
    getMostRecentUserInfo: () => fromService(async () => native?.getMostRecentUserInfo() ?? NO_HOST),
    performHandleInvalidRefreshToken: async () => native?.performHandleInvalidRefreshToken() ?? NO_HOST,
    performGetUserInfoForUser: (userId) =>
      fromKeyStore(async () => native?.performGetUserInfoForUser(userId) ?? NO_HOST),
    // Awaited before the `??`, because the host says null where the contract wants undefined.
    getLastCredentials: (option) =>
      fromKeyStore(async () => (await native?.getLastCredentials(option)) ?? undefined),
    // Time under a cover is left out of the 15 seconds, for up to a minute: if a PIN prompt lies
    // over the app for 20 seconds, an answer after 30 is in time, as about 10 were counted.
    refresh: (credentials) =>
      answerWithinSight(SERVICE_MS, (async () => native?.refresh(credentials) ?? NO_HOST)()),
    async presentLogin() {
      await windowsAtRest();
      return native?.presentLogin() ?? NO_HOST;
    },
    async stepUp() {
      await windowsAtRest();
      return (await native?.performThirdPartAuthentication()) ?? undefined;
    },
    forgetCredentials: () => fromPhone(async () => native?.forgetCredentials()),
  },

  login: {
    authorizeOrvaneViaPush: async () => native?.authorizeOrvaneViaPush() ?? false,
    updateEnvConfig: (tier, siteUrl) => native?.updateEnvConfig(tier, siteUrl),
  },

  general: {
    launchQrAuthenticationFlow: async (url) => native?.launchQrAuthenticationFlow(url) ?? false,
    launchIvrAuthenticationFlow: async (url) => native?.launchIvrAuthenticationFlow(url) ?? false,
    launchIvr(done) {
      // The customer may take any time on the phone: no limit here.
      (native?.launchIvr() ?? Promise.resolve()).then(done, done);
    },
    launchVisitStoreFlow: () => native?.launchVisitStoreFlow(),
    launchRiaPdfFlow(request, done) {
      // Both handlers belong to one then, so a done that throws on the script is not called again
      // with the fallback.
      (native?.launchRiaPdfFlow(request) ?? noAnswer()).then(done, () => done(""));
    },
    getSeoLinkReferrer(done) {
      answerOnce(native?.getSeoLinkReferrer() ?? noAnswer(), NO_REFERRER_AFTER_MS, "", done);
    },
    invokeKobrixWithMobileData(url, nonce, appId, timeoutMs, done) {
      // The host and the local timer get the same limit, so an answer at the last moment may lose
      // to the empty object. To done, that looks like an answer without data.
      const asked = native?.invokeKobrixWithMobileData(url, nonce, appId, timeoutMs) ?? noAnswer();
      answerOnce(asked, timeoutMs, {}, done);
    },
    getHotspotPage: () => native?.getHotspotPage(),
    shareMyInfo: (text, title, subtitle) => native?.shareMyInfo(text, title, subtitle),
    clearCache: async () => native?.clearCache(),
    deleteCache: async () => native?.deleteCache(),
    clearWebStorage: () => fromPhone(async () => native?.clearWebStorage()),
    onDeveloperModeChange: (isOn) => native?.onDeveloperModeChange(isOn),
    getValue: async (key) => (await native?.getValue(key)) ?? undefined,
    setValue: async (key, value) => native?.setValue(key, value),
    deleteValue: async (key) => native?.deleteValue(key),
  },

  trial: {
    prepareDeviceTokenProvider: async () => native?.prepareDeviceTokenProvider() ?? false,
    // Without a host this rejects, where prepareDeviceTokenProvider answers false, so callers must
    // handle a failure.
    getDeviceToken: async () => native?.getDeviceToken() ?? noAnswer(),
    getBotDefenceHeaders: async (service) => native?.getBotDefenceHeaders(service) ?? noAnswer(),
  },

  liveActivity: {
    getTokens: async () => native?.getLiveActivityTokens() ?? {},
    onTokens(listener) {
      const subscription = native?.addListener("onLiveActivityTokens", listener);
      return () => subscription?.remove();
    },
  },
};

const serving = () => (!native && isStandInAllowed() ? standIn : nativeHost);

// Not by a spread: Babel would then read the getters at once, before the stand-in can be allowed.
export const host: NativeHost = {
  getFeatureFlags: nativeHost.getFeatureFlags,
  onNativeId: nativeHost.onNativeId,
  login: nativeHost.login,
  trial: nativeHost.trial,
  liveActivity: nativeHost.liveActivity,
  // Chosen at each access. Code that keeps host.bridge from before allowHostStandIn ran stays with
  // nativeHost and its NO_HOST answers.
  get bridge() {
    return serving().bridge;
  },
  get general() {
    return serving().general;
  },
};
