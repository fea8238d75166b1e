/** The flag service needs this client and this client needs flags, so the flags hand themselves in. */
export interface FlagReader {
  getFeatureFlag(key: string): boolean;
  getFeatureFlagCached(key: string): boolean;
  getTogglesHeader(): string;
  getExperimentsHeader(): string;
}

export let flags: FlagReader = {
  getFeatureFlag: () => false,
  getFeatureFlagCached: () => false,
  getTogglesHeader: () => "",
  getExperimentsHeader: () => "",
};

export function setFlagReader(reader: FlagReader): void {
  flags = reader;
}

/** Query services repeat failed reads as plain requests do. */
export const isAppNetworkLayerEnabled = () => flags.getFeatureFlag("SVC_USE_QUERY_APP_NETWORK_LAYER");
