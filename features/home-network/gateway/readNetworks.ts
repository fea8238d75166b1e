import { NetworkType, type WifiNetworks } from "@quarvel/features/home-network/names";

/** The gateway leaves out, or sends as null, what a network lacks: an open one has no password. */
export function readNetworks(told: WifiNetworks | null | undefined): WifiNetworks | undefined {
  if (!told) return undefined;
  const networks: WifiNetworks = {};
  for (const type of Object.values(NetworkType)) {
    const network = told[type];
    if (!network) continue;
    networks[type] = {
      ...network,
      ssid: network.ssid ?? "",
      passphrase: network.passphrase ?? "",
      guest: type === NetworkType.GUEST,
    };
  }
  return networks;
}
