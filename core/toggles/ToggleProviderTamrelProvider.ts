import { appConfig, FLAG_SERVICE_PATH } from "@quarvel/core/config";
import { logAsync } from "@quarvel/core/logger";
import { network, TOKEN_COOKIE_NAME, TOKEN_COOKIE_VALUE } from "@quarvel/core/network";
import { delay, isRecord, TimeInMs } from "@quarvel/core/utils/pure";
import { host as nativeHost } from "@quarvel/platform/host";
import { Cache, type CacheRecord } from "./Cache";
import { httpService } from "./httpService";
import { Logger } from "./Logger";
import { toBool } from "./toBool";
import type { ExperimentValues, FlagValues, ServiceData, TogglesConfig, TogglesStatus } from "./types";

const SERVICE_COOKIE = "tamrel";
/** How long a start waits for fresh flags; without any of its own it needs them to choose how the app looks. */
const PATIENCE_MS = { withSavedFlags: 3000, withoutFlags: 6000 };

const COMMON_HEADERS = { Accept: "application/json" };

/** Gets the flags of one host for one customer: those kept on the device at once, then fresh ones. */
export class ToggleProviderTamrelProvider {
  private latestFeatureFlags?: FlagValues;
  private latestExperiments?: ExperimentValues;
  private latestData?: ServiceData;
  private TAMRELResponseCookie = "";

  constructor(private readonly togglesConfig: TogglesConfig) {}

  async initFetch(): Promise<void> {
    const { cacheConfig = {}, data } = this.togglesConfig;
    const host = data.host ?? "";
    const record = await Cache.fetch(cacheConfig);
    this.returnCachedFeatureFlags(record);
    if (record?.prefix === host) this.latestData = record.data;
    else await Cache.clear(cacheConfig.clear);
    if (record?.cookies) this.TAMRELResponseCookie = record.cookies;

    // After an update the saved flags know nothing of what is new, and the carrier may not have opened it yet.
    const areOwnFlags = this.latestData && record?.appVersion === data.appVersion;
    const patienceMs = areOwnFlags ? PATIENCE_MS.withSavedFlags : PATIENCE_MS.withoutFlags;
    const fresh = await Promise.race([this.renew(host), delay(patienceMs)]);
    if (fresh) this.latestData = fresh;
    await this.callDataChangedCallback();
  }

  /** Keeps fresh flags on the device. Those that come too late for this run are there for the next one. */
  private async renew(host: string): Promise<ServiceData | undefined> {
    const { cacheConfig = {}, data } = this.togglesConfig;
    try {
      const fresh = await this.fetchFresh(host);
      if (!hasFlags(fresh)) return undefined;
      await Cache.clear(cacheConfig.clear);
      await Cache.save(fresh, this.TAMRELResponseCookie, host, cacheConfig.set, data.appVersion);
      return fresh;
    } catch (failure) {
      Logger.info("Fetch Failed Cause : ", failure);
      return undefined;
    }
  }

  private async fetchFresh(host: string): Promise<ServiceData | undefined> {
    const isNativeAsked = appConfig.isStoreBuild && this.togglesConfig.isOnAppInit;
    const prefetched = isNativeAsked ? await this.fetchFlagsFromNative() : undefined;
    if (hasFlags(prefetched)) return prefetched;
    logAsync(`Toggles -> initFetch -> Fetching from TAMREL Service: ${host}`);
    return this.fetchFromTAMRELService(host);
  }

  /** Flags of another host too: old ones are better than none until the fresh ones come. */
  returnCachedFeatureFlags(record?: CacheRecord): void {
    if (!record?.data?.allocations) return;
    this.togglesConfig.callbackConfig?.onCachedDataChanged?.(statusOf(record.data).featureFlags);
  }

  /** What the phone's host fetched while the app was being loaded. */
  fetchFlagsFromNative(): Promise<ServiceData | undefined> {
    return new Promise((resolve) => {
      nativeHost.getFeatureFlags(this.togglesConfig.nativeFetchTimeOut ?? TimeInMs.SECOND, (json) => {
        try {
          resolve(json && json !== "{}" ? JSON.parse(json) : undefined);
        } catch {
          resolve(undefined);
        }
      });
    });
  }

  async fetchFromTAMRELService(host: string): Promise<ServiceData | undefined> {
    const url = host + FLAG_SERVICE_PATH;
    const params = paramsOf(this.togglesConfig.data);
    const headers = await this.prepareHeadersForTAMRELServiceCall();
    Logger.info(`[Fetch] Tamrel Service Url : ${url}`);
    Logger.info("[Fetch] Request Headers: ", without(headers, "cookie"));
    Logger.info("[Fetch] Request Params: ", params);

    const body = this.togglesConfig.requestBody?.();
    const response = body
      ? await httpService.sendRequest({ url, method: "POST", params, headers, data: body })
      : await httpService.get(url, params, headers);
    if (response?.status !== 200) return undefined;

    this.TAMRELResponseCookie ||= serviceCookieOf(response.headers["set-cookie"]);
    Logger.debug("TAMREL Cookie : ", this.TAMRELResponseCookie !== "");
    Logger.info("Response Data : ", response.data);
    Logger.info("Response Headers : ", without(response.headers, "set-cookie"));
    return response.data as ServiceData | undefined;
  }

  /** The request may leave before the network client has started; then the app's token cookie goes alone. */
  async prepareHeadersForTAMRELServiceCall(): Promise<Record<string, string>> {
    let cookie = `${TOKEN_COOKIE_NAME}=${TOKEN_COOKIE_VALUE}`;
    try {
      const header = await network.headersManager?.getCookieHeader(appConfig.brenlowBaseUrl);
      if (header) cookie = header.cookie;
    } catch (failure) {
      Logger.debug("Failed to get Cookie header with error: ", failure);
    }
    const own = this.TAMRELResponseCookie;
    return {
      Cookie: own ? `${SERVICE_COOKIE}=${own};${cookie}` : cookie,
      ...this.togglesConfig.headers,
      ...COMMON_HEADERS,
    };
  }

  async callDataChangedCallback(): Promise<void> {
    const onDataChanged = this.togglesConfig.callbackConfig?.onDataChanged;
    const { featureFlags, experiments } = this.getStatus();
    if (!onDataChanged) return;
    Logger.debug("Calling Data Changed Callback");
    onDataChanged(featureFlags, experiments, this);
  }

  /** Of the fresh data, else of what the device kept from the same host: offline launches keep their flags. */
  getStatus(): TogglesStatus {
    const status = statusOf(this.latestData);
    this.latestFeatureFlags = status.featureFlags;
    this.latestExperiments = status.experiments;
    return status;
  }

  getFeatureFlag(flagName: string, defaultValue = false): boolean {
    if (!this.latestFeatureFlags || !this.togglesConfig.cacheConfig?.get) return defaultValue;
    const result = toBool(this.latestFeatureFlags[flagName], defaultValue);
    Logger.debug(`[isActive] flagName: ${flagName} defaultValue: ${defaultValue} result : ${result}`);
    return result;
  }

  getExperimentSync(name: string, defaultValue?: string): string | undefined {
    if (!this.latestExperiments || !this.togglesConfig.cacheConfig?.get) return defaultValue;
    const result = this.latestExperiments[name] || defaultValue;
    Logger.info(
      `[getExperiments] Experiment: ${name} defaultValue: ${defaultValue} Experiment Result : ${result}`,
    );
    return result;
  }
}

/** A service in maintenance may answer with something else, and call it a success. */
const hasFlags = (data: ServiceData | undefined): data is ServiceData => isRecord(data?.allocations);

function statusOf(data: ServiceData | undefined): TogglesStatus {
  const status: TogglesStatus = { featureFlags: {}, experiments: {} };
  for (const [name, entry] of Object.entries(data?.allocations ?? {})) {
    const value = isRecord(entry) ? entry.value : entry;
    if (name.startsWith("EXP_")) status.experiments[name] = String(value ?? "");
    else status.featureFlags[name] = value;
  }
  return status;
}

function paramsOf(data: Record<string, string>): Record<string, string> {
  const { teams, app = "", deviceVersion, appVersion, deviceType } = data;
  return {
    ...(teams !== undefined && { teams }),
    app,
    ...(deviceVersion && { deviceVersion }),
    ...(appVersion && { appVersion }),
    ...(deviceType && { deviceType }),
  };
}

const serviceCookieOf = (setCookie = "") =>
  new RegExp(`(?:^|,\\s*)${SERVICE_COOKIE}=([^;,]*)`).exec(setCookie)?.[1] ?? "";

const without = (headers: Record<string, string>, name: string) =>
  Object.fromEntries(Object.entries(headers).filter(([key]) => key.toLowerCase() !== name));
