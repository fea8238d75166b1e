import { kv } from "@quarvel/platform/key-value";
import { share } from "@quarvel/platform/share";
import { signIn } from "./signIn.web";
import type { NativeHost } from "./types";

const keyOf = (key: string) => `host/${key}`;
const nothing = () => {};

/** Stands in for the phone's native host: it signs customers in and answers the rest with "nothing there". */
export const host: NativeHost = {
  getFeatureFlags: (_timeoutMs, done) => done(""),
  onNativeId: () => nothing,
  bridge: signIn,

  login: {
    authorizeOrvaneViaPush: async () => false,
    updateEnvConfig: nothing,
  },

  general: {
    launchQrAuthenticationFlow: async () => false,
    launchIvrAuthenticationFlow: async () => false,
    launchIvr: (done) => done(),
    launchVisitStoreFlow: nothing,
    launchRiaPdfFlow: (_request, done) => done(""),
    getSeoLinkReferrer: (done) => done(""),
    // A browser cannot choose the mobile network, so the line stays unknown.
    invokeKobrixWithMobileData: (_url, _nonce, _appId, _timeoutMs, done) => done({}),
    getHotspotPage: nothing,
    shareMyInfo(message, title) {
      share({ message, title }).catch(nothing);
    },
    clearCache: async () => {},
    deleteCache: async () => {},
    onDeveloperModeChange: nothing,
    async getValue(key) {
      const value = kv.get(keyOf(key));
      return value === undefined ? undefined : String(value);
    },
    setValue: async (key, value) => kv.set(keyOf(key), value),
    deleteValue: async (key) => kv.delete(keyOf(key)),
  },

  trial: {
    prepareDeviceTokenProvider: async () => true,
    getDeviceToken: async () => "browser",
  },

  liveActivity: {
    getTokens: async () => ({}),
    onTokens: () => nothing,
  },
};
