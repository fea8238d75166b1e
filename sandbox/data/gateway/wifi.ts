/*
 * Applies a change to the stored Wi-Fi networks of a home: to the one with the given id, or, for
 * the combined id, to whichever are not guest networks.
 */
import { CombinedNetwork, type WifiNetwork } from "@quarvel/features/home-network/names";
import { refuse } from "../../frame/routes";
import type { Home } from "../household/model";

const NEW_GUEST_NETWORK: WifiNetwork = {
  networkId: "2",
  ssid: "",
  passphrase: "",
  frequency: "2.4GHz",
  authenticationType: "WPA",
  guest: true,
  enabled: true,
};

/** The first change to a guest network that is not there creates it. */
export function changeNetwork({ networks }: Home, id: string | undefined, change: Partial<WifiNetwork>) {
  // The spread copies the template, so the change assigned below leaves NEW_GUEST_NETWORK
  // untouched.
  if (id === NEW_GUEST_NETWORK.networkId) networks.GUEST ??= { ...NEW_GUEST_NETWORK };
  const meant = Object.values(networks).filter(({ networkId, guest }) =>
    id === CombinedNetwork.COMBINED ? !guest : networkId === id,
  );
  if (meant.length === 0) refuse(404, { message: "There is no such network" });
  for (const network of meant) Object.assign(network, change);
}
