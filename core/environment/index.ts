export type { NetworkCall } from "@quarvel/core/network";
export { cookiesDebug } from "./cookiesDebug";
export type { EnvironmentExtraData, RuntimeDebugData } from "./debugData";
export { EnvConfigManager } from "./EnvConfigManager";
export type { EnvironmentPreset } from "./environments";
export { environments } from "./environments";
