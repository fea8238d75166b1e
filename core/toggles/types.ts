import type { ToggleProviderTamrelProvider } from "./ToggleProviderTamrelProvider";

export type FlagValues = Record<string, unknown>;
export type ExperimentValues = Record<string, string>;

export interface ServiceData {
  /** What the service decided for this customer, by the flag's or experiment's name: the value, or a record with it. */
  allocations?: Record<string, unknown>;
}

export interface TogglesStatus {
  featureFlags: FlagValues;
  experiments: ExperimentValues;
}

/** Where the last answer is kept between launches, as one text; "" means none. */
export interface CacheConfig {
  get?: () => Promise<string> | string;
  set?: (text: string) => Promise<void> | void;
  clear?: () => Promise<void> | void;
}

export interface TogglesConfig {
  /** "host", "app", "deviceType", "appVersion", "deviceVersion" and, for some, "teams". */
  data: Record<string, string>;
  headers?: Record<string, string>;
  callbackConfig?: {
    onDataChanged?: (
      flags: FlagValues,
      experiments: ExperimentValues,
      provider: ToggleProviderTamrelProvider,
    ) => void;
    onCachedDataChanged?: (flags: FlagValues) => void;
  };
  cacheConfig?: CacheConfig;
  logLevel?: string;
  /** Asked when the request leaves, so that it tells of the customer of that moment. */
  requestBody?: () => object | null | undefined;
  isOnAppInit?: boolean;
  nativeFetchTimeOut?: number;
}
