export type { DeepLinkEntry, MobileConfiguration } from "./defaultConfigurations";
export { defaultConfigurations } from "./defaultConfigurations";
export { mobileConfigManager } from "./mobileConfigManager";
