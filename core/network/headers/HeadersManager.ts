import { AppConfig, appConfig, DeviceConfig } from "@quarvel/core/config";
import { getCurrentLocale } from "@quarvel/core/i18n";
import { banOverrides, ctnOverrides } from "@quarvel/core/utils/overrides";
import { gzipBase64 } from "@quarvel/platform/compression";
import { isIos } from "@quarvel/platform/device";
import { timeZone } from "@quarvel/platform/locale";
import { flags } from "../flagReader";
import type { AccountsInfo, NetworkConfig } from "../types";
import { getCookieHeaderText } from "./cookieHeader";

export type HeaderRecord = Record<string, string>;

const packed = new WeakMap<object, string>();

/** Each record is packed once: profile and accounts go along with every request, and a change brings new ones. */
function zipped(record: object): string {
  const text = packed.get(record) ?? gzipBase64(JSON.stringify(record));
  packed.set(record, text);
  return text;
}

export const getTimezone = (): string => timeZone();

/** The headers that every request to the carrier's hosts carries, built anew each time. */
export class HeadersManager {
  constructor(private readonly config: NetworkConfig) {}

  getCommonHeaders(): HeaderRecord {
    const accountsInfo = this.config.getUserAccountsInfo();
    return {
      "native-locale": getCurrentLocale(),
      "native-tz": getTimezone(),
      "native-version": AppConfig.getAppVersion(),
      // The site knows two kinds of app; the browser build shows the pages of the first.
      "native-os": `${isIos ? "ios" : "android"}-${DeviceConfig.getOsVersion()}`,
      "native-ctn": this.config.getCtn() ?? "",
      "qm-session-id": this.config.getQmSessionId() ?? "",
      toggles: flags.getTogglesHeader(),
      experiments: flags.getExperimentsHeader(),
      ...this.getUserProfileAccountsHeaders(),
      ...present("custom-cms-feed", this.getCmsFeedHeader(appConfig.customCMSUrl)),
      ...present("user-accounts-info", this.getUserAccountsInfoHeader()),
      ...debugHeaders(),
      ...this.addCtnHeader(),
      ...this.addDravielHeaders(accountsInfo),
      ...this.addDebugOverrideHeaders(),
    };
  }

  async getCookieHeader(url: string): Promise<{ cookie: string }> {
    return { cookie: await getCookieHeaderText(url) };
  }

  getUserProfileAccountsHeaders(): HeaderRecord {
    if (!flags.getFeatureFlagCached("SVC_ACCT_HEADER_USER_PROFILE_ASSOCIATIONS")) return {};
    const { profile, accountAssociations } = this.config.getUserProfileAccounts() ?? {};
    return {
      ...(profile && { "user-profile": zipped(profile) }),
      ...(accountAssociations && { "user-account-associations-map": zipped(accountAssociations) }),
    };
  }

  getUserAccountsInfoHeader(): string {
    if (!flags.getFeatureFlagCached("SVC_ENABLE_USER_ACCOUNTS_INFO_HEADER")) return "";
    const info = this.config.getUserAccountsInfo();
    return info ? info.jwtToken || zipped(info) : "";
  }

  /** The feed's address, by which the site knows where to take its texts from. */
  getCmsFeedHeader(customCmsUrl: string): string {
    return customCmsUrl;
  }

  addCtnHeader(): HeaderRecord {
    const ctn = flags.getFeatureFlagCached("SVC_ENABLE_NATIVE_CTN_DEBUG")
      ? appConfig.dummyNativeCtn
      : this.config.getCtn(true) || this.config.getCtn();
    return ctn ? { "client-ctn": ctn, "client-ctn-type": this.config.getCtnType() ?? "" } : {};
  }

  addDravielHeaders(info: AccountsInfo | null | undefined): HeaderRecord {
    if (!info || !flags.getFeatureFlagCached("SVC_ENABLE_DRAVIEL_USER_ACCOUNT_HEADER")) return {};
    return {
      ...(info.isDraviel && { "user-is-draviel": "true" }),
      ...(info.serviceTypes && { "user-service-types": info.serviceTypes.join(",") }),
    };
  }

  canAddDebugOverrideHeaders(): boolean {
    return !appConfig.isStoreBuild;
  }

  addDebugOverrideHeaders(): HeaderRecord {
    if (!this.canAddDebugOverrideHeaders()) return {};
    return {
      ...present("test-ctn", ctnOverrides.getPrimaryCtn()),
      ...present("test-ban", banOverrides.getAddedBans().join(",")),
    };
  }
}

const present = (name: string, value: string | undefined): HeaderRecord => (value ? { [name]: value } : {});

function debugHeaders(): HeaderRecord {
  const debugPaths = appConfig.debugAPIs.filter(({ isEnabled }) => isEnabled).map(({ uri }) => uri);
  return {
    ...(appConfig.runtimeDebugEnabled &&
      debugPaths.length > 0 && {
        "debug-api": `gzip ${zipped({ mockUserId: appConfig.mockUserId, debugPaths })}`,
      }),
    ...(appConfig.usingMockEnv && { username: appConfig.mockUserId }),
    ...(appConfig.loadTestModeEnabled && { "load-test-mode": "true", BRENLOWDEV: "true" }),
  };
}
