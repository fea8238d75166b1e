/*
 * Starts the flag client: it checks the configuration, builds a provider on it and waits for that
 * provider's first fetch before handing it over. A wrong configuration is logged and thrown before
 * a request leaves. A failed fetch is caught inside the provider, so the caller still gets one,
 * with saved flags or none.
 */
import { logAsync } from "@quarvel/core/logger";
import { Logger } from "./Logger";
import { ToggleProviderTamrelProvider } from "./ToggleProviderTamrelProvider";
import type { TogglesConfig } from "./types";

const PACKAGE_NAME = "toggles";
const VERSION = "1.0.0";

/** The client of the flag and experiment service. */
export const Toggles = {
  /** Answers once the first fetch has ended, well or not; rejects when the configuration is wrong. */
  async init(config: TogglesConfig): Promise<ToggleProviderTamrelProvider> {
    // The `?.` matters because this runs before `validate`: a missing config then gets the
    // described error, not a TypeError here.
    Logger.setLogLevel(config?.logLevel ?? "production");
    Logger.info(`[Init] Starting ${PACKAGE_NAME} version: ${VERSION}`);
    const provider = Toggles.initProvider(config);
    logAsync("FF - Toggles - initFetch - Start (Async)");
    await provider.initFetch();
    logAsync("FF - Toggles - initFetch - Done (Async)");
    Logger.info("[Init] Complete");
    return provider;
  },

  initProvider(config: TogglesConfig): ToggleProviderTamrelProvider {
    Toggles.validate(config);
    return new ToggleProviderTamrelProvider(config);
  },

  validate(config: TogglesConfig | undefined): void {
    if (!config || Object.keys(config).length === 0) throwProviderErrorNotFound("Toggles Config");
    const missing = [...(config.cacheConfig ? [] : ["Cache Config"]), ...(config.data?.host ? [] : ["host"])];
    // Comes before the missing fields are reported, so a config with `os` and no host is told
    // about the outdated parameters first.
    if ("os" in config || "version" in config) throwOldVersion();
    if (missing.length > 0) throwProviderErrorNotFound(missing.join(","));
  },

  throwProviderErrorNotFound,
  throwOldVersion,
};

function throwProviderErrorNotFound(missing: string): never {
  return fail(`The following data was not provided: ${missing}`);
}

function throwOldVersion(): never {
  return fail(
    "Your code is using old config version. os/version parameters are no longer supported. use appVersion/deviceType/DeviceVersion",
  );
}

function fail(message: string): never {
  Logger.error(message);
  throw new Error(message);
}
