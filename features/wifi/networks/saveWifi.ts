import { failureFate, NotConfirmed, NotMade } from "@quarvel/core/network";
import { sessionDelay } from "@quarvel/core/session";
import { isEqual, type ServiceResult, TimeInMs, until } from "@quarvel/core/utils/pure";
import {
  enableGuestWifi,
  gatewayRecord,
  loadGatewayStatus,
  recordGateway,
  updateNetworkPassphrase,
  updateNetworkSSID,
} from "@quarvel/features/home-network/gateway";
import {
  CombinedNetwork,
  NetworkType,
  type WifiNetwork,
  type WifiNetworks,
} from "@quarvel/features/home-network/names";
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

/** The gateway has not made the change, or only one half of it. */
export class NotSaved extends NotMade {
  readonly savedHalf?: keyof WifiChange;

  constructor({ ssid, passphrase }: WifiChange = {}) {
    super(undefined);
    if (ssid) this.savedHalf = "ssid";
    else if (passphrase) this.savedHalf = "passphrase";
  }
}

/** Name and password are two calls. Gives the part of the change that the gateway accepted, and what the others met. */
async function sendChange(
  { networkId, combined }: WifiNetwork,
  ban: string,
  { ssid, passphrase }: WifiChange,
): Promise<{ accepted: WifiChange; failures: Error[] }> {
  const id = combined ? CombinedNetwork.COMBINED : networkId;
  const [[nameError] = [], [passwordError] = []] = await Promise.all([
    ssid ? updateNetworkSSID(ssid, id, ban) : undefined,
    passphrase ? updateNetworkPassphrase(passphrase, id, ban) : undefined,
  ]);
  return {
    accepted: { ...(ssid && !nameError && { ssid }), ...(passphrase && !passwordError && { passphrase }) },
    failures: [nameError, passwordError].filter((error) => error !== undefined),
  };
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

/** Only what may have been applied all the same is worth a look. */
const isOpen = (failure: Error) => failureFate(failure) === "open";

export async function switchGuestWifi(ban: string, enabled: boolean): Promise<ServiceResult<boolean>> {
  const [error, isAccepted] = await until(enableGuestWifi(enabled, ban));
  if (isAccepted) {
    recordChange(ban, NEW_GUEST_NETWORK, { enabled });
    return [undefined, enabled];
  }
  if (error && !isOpen(error)) return [error, undefined];
  const networks = error && (await lookAtGateway(ban));
  if (error && !networks) return [new NotConfirmed(), undefined];
  return networks?.GUEST?.enabled === enabled ? [undefined, enabled] : [new NotSaved(), undefined];
}

export async function saveWifi(
  ban: string,
  network: WifiNetwork,
  change: WifiChange,
): Promise<ServiceResult<WifiChange>> {
  const { accepted, failures } = await sendChange(network, ban, change);
  // Also after a half success: a dead password must be neither shown nor shared.
  if (accepted.ssid || accepted.passphrase) recordChange(ban, network, accepted);
  // The speed tests tell the home's Wi-Fi by its name.
  if (change.ssid) refreshSpeedTestMetaData();
  if (failures.length === 0) return [undefined, change];
  if (!failures.some(isOpen)) return [new NotSaved(accepted), undefined];

  const networks = await lookAtGateway(ban);
  if (!networks) return [new NotConfirmed(), undefined];
  const seen = Object.values(networks).find(({ networkId }) => networkId === network.networkId);
  const saved = {
    ...(change.ssid && seen?.ssid === change.ssid && { ssid: change.ssid }),
    ...(change.passphrase && seen?.passphrase === change.passphrase && { passphrase: change.passphrase }),
  };
  return isEqual(saved, change) ? [undefined, change] : [new NotSaved(saved), undefined];
}

const LOOKS = 3;
const PAUSE_BETWEEN_LOOKS_MS = 3 * TimeInMs.SECOND;

/**
 * A change whose answer was lost may have been applied all the same. With the radio the customer's own connection
 * may be gone for a moment, so one look is not enough.
 */
async function lookAtGateway(ban: string): Promise<WifiNetworks | undefined> {
  for (let look = 1; look <= LOOKS; look++) {
    const networks = (await loadGatewayStatus(ban))?.networks;
    if (networks) return networks;
    if (look < LOOKS) await sessionDelay(PAUSE_BETWEEN_LOOKS_MS);
  }
}
