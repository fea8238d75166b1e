import { HttpStatusCode, NotConfirmed } from "@quarvel/core/network";
import { sessionDelay } from "@quarvel/core/session";
import { type ServiceResult, TimeInMs } from "@quarvel/core/utils/pure";
import {
  enableSecuredGuestWifi,
  gatewayRecord,
  getPassphraseUpdate,
  getSSIDUpdate,
  loadGatewayStatus,
  recordGateway,
} from "@quarvel/features/home-network/gateway";
import { CombinedNetwork, NetworkType, type WifiNetwork } from "@quarvel/features/home-network/names";
import { refreshSpeedTestMetaData } from "@quarvel/features/speed-test/state";

/** The gateway creates the guest network with the first change to its id. */
export const NEW_GUEST_NETWORK: WifiNetwork = {
  networkId: "2",
  ssid: "",
  passphrase: "",
  frequency: "2.4GHz",
  authenticationType: "WPA",
  guest: true,
  enabled: false,
};

type WifiChange = Partial<Pick<WifiNetwork, "ssid" | "passphrase">>;

/** Name and password are two calls. Gives the part of the change that the gateway accepted. */
async function getSSIDPassphraseApiCalls(
  { networkId, combined }: WifiNetwork,
  ban: string,
  { ssid, passphrase }: WifiChange,
): Promise<WifiChange> {
  const id = combined ? CombinedNetwork.COMBINED : networkId;
  const [isRenamed, isRekeyed] = await Promise.all([
    ssid && getSSIDUpdate(ssid, id, ban),
    passphrase && getPassphraseUpdate(passphrase, id, ban),
  ]);
  return { ...(isRenamed && { ssid }), ...(isRekeyed && { passphrase }) };
}

/** A change restarts the radio, so the gateway may not answer now: what it accepted is written into its record. */
function recordChange(
  ban: string,
  { networkId, guest, combined }: WifiNetwork,
  change: Partial<WifiNetwork>,
) {
  const networks = { ...gatewayRecord(ban)?.networks };
  if (guest) networks.GUEST ??= NEW_GUEST_NETWORK;
  for (const type of Object.values(NetworkType)) {
    const known = networks[type];
    const isMeant = combined ? type !== NetworkType.GUEST : known?.networkId === networkId;
    if (known && isMeant) networks[type] = { ...known, ...change };
  }
  recordGateway(ban, { networks, ssids: [...new Set(Object.values(networks).map(({ ssid }) => ssid))] });
}

export async function switchGuestWifi(ban: string, enabled: boolean): Promise<ServiceResult<boolean>> {
  const { status } = await enableSecuredGuestWifi(enabled, ban);
  if (status === HttpStatusCode.OK_200) recordChange(ban, NEW_GUEST_NETWORK, { enabled });
  // A call whose answer was lost may have been applied all the same.
  else if ((await loadGatewayStatus(ban))?.networks?.GUEST?.enabled !== enabled)
    return [new Error("Guest Wi-Fi was not switched"), undefined];
  return [undefined, enabled];
}

export async function saveWifi(
  ban: string,
  network: WifiNetwork,
  change: WifiChange,
): Promise<ServiceResult<WifiChange>> {
  const accepted = await getSSIDPassphraseApiCalls(network, ban, change);
  // Also after a half success: a dead password must be neither shown nor shared.
  if (accepted.ssid || accepted.passphrase) recordChange(ban, network, accepted);
  // The speed tests tell the home's Wi-Fi by its name.
  if (change.ssid) refreshSpeedTestMetaData();
  if (isSame(accepted, change)) return [undefined, change];
  const seen = await lookAtGateway(ban, network);
  if (!seen) return [new NotConfirmed(), undefined];
  return isSame(seen, change)
    ? [undefined, change]
    : [new Error("The Wi-Fi network was not changed"), undefined];
}

const isSame = (network: WifiChange, { ssid, passphrase }: WifiChange) =>
  (ssid === undefined || network.ssid === ssid) &&
  (passphrase === undefined || network.passphrase === passphrase);

const LOOKS = 3;
const PAUSE_BETWEEN_LOOKS_MS = 3 * TimeInMs.SECOND;

/**
 * A change whose answer was lost may have been applied all the same. With the radio the customer's own connection
 * may be gone for a moment, so one look is not enough.
 */
async function lookAtGateway(ban: string, { networkId }: WifiNetwork): Promise<WifiChange | undefined> {
  for (let look = 1; look <= LOOKS; look++) {
    const networks = (await loadGatewayStatus(ban))?.networks;
    if (networks) return Object.values(networks).find((one) => one.networkId === networkId) ?? {};
    if (look < LOOKS) await sessionDelay(PAUSE_BETWEEN_LOOKS_MS);
  }
}
