import { appConfig } from "@quarvel/core/config";
import { gunzipBase64 } from "@quarvel/platform/compression";
import { beforeEach, expect, it } from "vitest";
import { setFlagReader } from "../flagReader";
import type { AccountsInfo, NetworkConfig } from "../types";
import { HeadersManager } from "./HeadersManager";

const profile = { firstName: "Núria" };
const accounts: AccountsInfo = { isDraviel: true, serviceTypes: ["wireless", "internet"] };
const debugAPIs = [
  { uri: "/bills", isEnabled: true },
  { uri: "/usage", isEnabled: false },
];

const config = (changes: Partial<NetworkConfig> = {}): NetworkConfig => ({
  getCtn: (useKobrix) => (useKobrix ? "5550100777" : "5550100142"),
  getCtnType: () => "MOBILE",
  getUserId: () => "nuria",
  getUserAccountsInfo: () => accounts,
  getUserProfileAccounts: () => ({ profile }),
  getDefaultTimeout: () => 15_000,
  getLoginState: () => true,
  getQmSessionId: () => "",
  ...changes,
});

function flagsOn(...on: string[]) {
  const read = (key: string) => on.includes(key);
  setFlagReader({
    getFeatureFlag: read,
    getFeatureFlagCached: read,
    getTogglesHeader: () => "t",
    getExperimentsHeader: () => "e",
  });
}

const unpacked = (header: string | undefined) =>
  header && JSON.parse(gunzipBase64(header.replace("gzip ", "")));

beforeEach(() => {
  Object.assign(appConfig, {
    runtimeDebugEnabled: false,
    usingMockEnv: false,
    debugAPIs: [],
    customCMSUrl: "",
  });
});

it("always carries the eight common headers, and of the line the number that the network vouches for", () => {
  flagsOn();
  expect(new HeadersManager(config()).getCommonHeaders()).toEqual({
    "native-locale": "en-US",
    "native-tz": expect.stringMatching(/./),
    "native-version": expect.stringMatching(/\d/),
    "native-os": expect.stringMatching(/^android-/),
    "native-ctn": "5550100142",
    "qm-session-id": "",
    toggles: "t",
    experiments: "e",
    "client-ctn": "5550100777",
    "client-ctn-type": "MOBILE",
  });
});

it("packs what the server should know of the customer", () => {
  flagsOn("SVC_ENABLE_USER_ACCOUNTS_INFO_HEADER", "SVC_ACCT_HEADER_USER_PROFILE_ASSOCIATIONS");
  const headers = new HeadersManager(config()).getCommonHeaders();
  expect(unpacked(headers["user-accounts-info"])).toEqual(accounts);
  expect(unpacked(headers["user-profile"])).toEqual(profile);
  expect(headers).not.toHaveProperty("user-account-associations-map");

  const signed = config({ getUserAccountsInfo: () => ({ ...accounts, jwtToken: "a.b.c" }) });
  expect(new HeadersManager(signed).getCommonHeaders()["user-accounts-info"]).toBe("a.b.c");
});

it.each([
  {
    when: "customers of the fixed-wireless system sign in",
    flag: "SVC_ENABLE_DRAVIEL_USER_ACCOUNT_HEADER",
    change: {},
    headers: { "user-is-draviel": "true", "user-service-types": "wireless,internet" },
  },
  {
    when: "a tester pretends to have another line",
    flag: "SVC_ENABLE_NATIVE_CTN_DEBUG",
    change: { dummyNativeCtn: "5550100999" },
    headers: { "client-ctn": "5550100999" },
  },
  {
    when: "canned data is asked for",
    flag: "",
    change: { usingMockEnv: true, mockUserId: "late-payer" },
    headers: { username: "late-payer" },
  },
])("adds what is needed when $when", ({ flag, change, headers }) => {
  flagsOn(flag);
  Object.assign(appConfig, change);
  expect(new HeadersManager(config()).getCommonHeaders()).toMatchObject(headers);
});

it("names the paths to be answered from debug data only while run-time debugging is on", () => {
  flagsOn();
  Object.assign(appConfig, { debugAPIs, mockUserId: "default-client" });
  expect(new HeadersManager(config()).getCommonHeaders()).not.toHaveProperty("debug-api");
  appConfig.runtimeDebugEnabled = true;
  expect(unpacked(new HeadersManager(config()).getCommonHeaders()["debug-api"])).toEqual({
    mockUserId: "default-client",
    debugPaths: ["/bills"],
  });
});
