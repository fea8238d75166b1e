/*
 * Implements the host contract without native code. The web build uses the whole object, while on
 * a phone host.ts takes just bridge and general from it, and those once a site is allowed. Sign-in
 * goes to signIn, kept values go to the key-value store, and the remaining calls mostly give fixed
 * answers.
 */
import { kv } from "@quarvel/platform/key-value";
import { phoneSituation } from "@quarvel/platform/phone-situation";
import { share } from "@quarvel/platform/share";
import { signIn } from "./signIn";
import { atSite } from "./standInSite";
import type { NativeHost } from "./types";

/**
 * The prefix keeps these entries apart from others in the same store, so reading, writing and
 * deleting must all use it.
 */
const keyOf = (key: string) => `host/${key}`;
const nothing = () => {};

/** Stands in for the phone's native host: it signs customers in and answers the rest with "nothing there". */
export const standIn: NativeHost = {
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
    // Only native code can choose the mobile network: here the sandbox says which line this is.
    async invokeKobrixWithMobileData(_url, _nonce, _appId, _timeoutMs, done) {
      const { ownNumber } = await phoneSituation(atSite(""));
      // JSON text inside the answer: the number 5550100142 gives data the text
      // {"data":"line:5550100142"}.
      done(ownNumber ? { data: JSON.stringify({ data: `line:${ownNumber}` }) } : {});
    },
    getHotspotPage: nothing,
    shareMyInfo(message, title) {
      share({ message, title }).catch(nothing);
    },
    clearCache: async () => {},
    deleteCache: async () => {},
    clearWebStorage: async () => {},
    onDeveloperModeChange: nothing,
    async getValue(key) {
      const value = kv.get(keyOf(key));
      // Compared with undefined, so that a stored 0 or false would come back as text and not as
      // missing.
      return value === undefined ? undefined : String(value);
    },
    setValue: async (key, value) => kv.set(keyOf(key), value),
    deleteValue: async (key) => kv.delete(keyOf(key)),
  },

  trial: {
    prepareDeviceTokenProvider: async () => true,
    getDeviceToken: async () => "browser",
    getBotDefenceHeaders: async () => ({}),
  },

  liveActivity: {
    getTokens: async () => ({}),
    onTokens: () => nothing,
  },
};
