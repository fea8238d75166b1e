export type {
  DebugApi,
  DebugOverrides,
  QueueItConfig,
  TryQuarvelConfig,
} from "./appConfig";
export { AppConfig, appConfig, NativeIdType } from "./appConfig";
export { DeviceConfig, deviceConfig } from "./deviceConfig";
export {
  CmsFeedEnv,
  OrvaneTier,
  prodOrvaneRedirectionHost,
  prodUrl,
  stageOrvaneRedirectionHost,
  stageUrl,
} from "./environmentConstants";
export { Live } from "./Live";
export {
  API_AEM,
  API_CART,
  API_CHAT,
  API_EXPERIENCE,
  API_EXPERIENCE_AZURE,
  API_ROUTES,
  API_SALES,
  API_SANITY_IO,
  API_SUPPORT,
  API_VERSION,
  API_VERSION_2,
  API_WEB_MGMT,
  BASE_VERSION_V1,
  BASE_VERSION_V2,
  BASE_VERSION_V3,
  FLAG_SERVICE_PATH,
  LEGACY_SEARCH_PATH,
  LOGIN_ROUTES,
  MEASURING_PATH,
  MOBILE_CONFIG_PATH,
  PAGE_TREES_PATH,
  QUERY_API_ROUTES,
  SEARCH_SUGGESTIONS_PATH,
  SERVICES_PATH,
} from "./routes";
export { settings } from "./settings";
