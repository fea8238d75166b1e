import { type DeepLinkEntry, defaultConfigurations, type MobileConfiguration } from "./defaultConfigurations";
import { fittingOf } from "./fitting";

let remote: Partial<MobileConfiguration> = {};

function getConfigValue<Key extends keyof MobileConfiguration>(key: Key): MobileConfiguration[Key];
function getConfigValue<Value = unknown>(key: string): Value | undefined;
function getConfigValue(key: string): unknown {
  const name = key as keyof MobileConfiguration;
  return remote[name] ?? defaultConfigurations[name];
}

/** Settings that may change without a new release; read at once and at any time. */
export const mobileConfigManager = {
  getConfigValue,

  async getDeepLinkList(): Promise<DeepLinkEntry[]> {
    return getConfigValue("deepLinkList");
  },

  /** Takes over what the remote configuration holds; every later read gets it. What can't be right is left out. */
  update(values: Partial<MobileConfiguration>): void {
    remote = fittingOf(values);
  },
};
