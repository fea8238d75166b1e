import type { WifiNetworks } from "@quarvel/features/home-network/names";

/** Two bands with one name and one password are one network to the customer. */
export function transformNetworks(networks?: WifiNetworks | null): WifiNetworks {
  const { MAIN5G, ...others } = networks ?? {};
  const { MAIN } = others;
  const isCombined = MAIN && MAIN.ssid === MAIN5G?.ssid && MAIN.passphrase === MAIN5G?.passphrase;
  return isCombined ? { ...others, MAIN: { ...MAIN, combined: true } } : { ...networks };
}
