import { mayHaveArrived, NotConfirmed, NotMade } from "@quarvel/core/network";
import { keepConfirmed, sendOrLook } from "@quarvel/core/sending";
import { isEqual, type ServiceResult, until } from "@quarvel/core/utils/pure";
import {
  enableGuestWifi,
  gatewayRecord,
  loadGatewayStatus,
  readingOfGateway,
  readingOfHomeTitle,
  recordGateway,
  updateNetworkPassphrase,
  updateNetworkSSID,
} from "@quarvel/features/home-network/gateway";
import { refreshInternetLanderData } from "@quarvel/features/home-network/household";
import {
  CombinedNetwork,
  type GatewayStatus,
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

  constructor({ ssid, passphrase }: WifiChange = {}, failure?: Error) {
    super(failure);
    if (ssid) this.savedHalf = "ssid";
    else if (passphrase) this.savedHalf = "passphrase";
  }
}

/** Name and password are two calls. Gives what each has met. */
async function sendChange(
  ban: string,
  { networkId, combined }: WifiNetwork,
  { ssid, passphrase }: WifiChange,
): Promise<Partial<Record<keyof WifiChange, Error>>> {
  const id = combined ? CombinedNetwork.COMBINED : networkId;
  const [[nameError] = [], [passwordError] = []] = await Promise.all([
    ssid ? updateNetworkSSID(ssid, id, ban) : undefined,
    passphrase ? updateNetworkPassphrase(passphrase, id, ban) : undefined,
  ]);
  return { ssid: nameError, passphrase: passwordError };
}

/** Those halves of a change that pass. */
const halvesOf = ({ ssid, passphrase }: WifiChange, passes: (half: keyof WifiChange) => boolean) => ({
  ...(ssid && passes("ssid") && { ssid }),
  ...(passphrase && passes("passphrase") && { passphrase }),
});

const namesOf = (networks: WifiNetworks = {}) => Object.values(networks).map(({ ssid }) => ssid);

/** A gateway's status with a change of one of its networks in it. */
function withChange(
  status: GatewayStatus | undefined,
  { networkId, guest, combined }: WifiNetwork,
  change: Partial<WifiNetwork>,
): GatewayStatus {
  const networks = { ...status?.networks };
  if (guest) networks.GUEST ??= NEW_GUEST_NETWORK;
  for (const type of Object.values(NetworkType)) {
    const known = networks[type];
    const isMeant = combined ? type !== NetworkType.GUEST : known?.networkId === networkId;
    if (known && isMeant) networks[type] = { ...known, ...change };
  }
  // A gateway may have more names than those of the networks that it shows.
  const former = namesOf(status?.networks);
  const others = (status?.ssids ?? []).filter((name) => !former.includes(name));
  return { ...status, networks, ssids: [...new Set([...namesOf(networks), ...others])] };
}

const inNetworks = (networks: WifiNetworks | undefined, id: string) =>
  Object.values(networks ?? {}).find(({ networkId }) => networkId === id);

/**
 * A change restarts the radio, so the gateway may not answer now, or as before: what it accepted is written into its
 * record, and stays there.
 */
function recordChange(thing: string, ban: string, network: WifiNetwork, change: Partial<WifiNetwork>) {
  recordGateway(ban, withChange(gatewayRecord(ban), network, change));
  void keepConfirmed<GatewayStatus>({
    thing,
    reading: readingOfGateway(ban),
    isMade({ networks }) {
      const seen = inNetworks(networks, network.networkId);
      return seen && isEqual({ ...seen, ...change }, seen);
    },
    lay: (status) => (status.networks ? withChange(status, network, change) : status),
    askAgain: () => loadGatewayStatus(ban),
  });
  const { ssid } = change;
  if (ssid)
    void keepConfirmed<string>({
      // The title has a lag of its own: the gateway can tell meanwhile what became of the next change.
      thing: `title after ${thing}`,
      reading: readingOfHomeTitle(ban),
      isMade: (title) => title !== network.ssid,
      lay: () => ssid,
    });
}

async function lookAtGateway(ban: string): Promise<ServiceResult<WifiNetworks>> {
  const networks = (await loadGatewayStatus(ban))?.networks;
  return networks ? [undefined, networks] : [new Error("The gateway told no networks"), undefined];
}

// Each change restarts the radio: one that was made, its answer lost, isn't sent again.

export async function switchGuestWifi(ban: string, enabled: boolean): Promise<ServiceResult<unknown>> {
  const thing = `guest Wi-Fi ${ban}`;
  const result = await sendOrLook({
    name: { thing, wish: enabled },
    async send(): Promise<ServiceResult<unknown>> {
      const [error, isAccepted] = await until(enableGuestWifi(enabled, ban));
      if (isAccepted) return [undefined, isAccepted];
      return [error ?? new NotSaved(), undefined];
    },
    look: () => lookAtGateway(ban),
    isMade: ({ GUEST }) => GUEST && GUEST.enabled === enabled,
    renew: () => loadGatewayStatus(ban),
  });
  if (!result[0]) recordChange(thing, ban, NEW_GUEST_NETWORK, { enabled });
  return result;
}

export async function saveWifi(
  ban: string,
  network: WifiNetwork,
  change: WifiChange,
): Promise<ServiceResult<WifiChange>> {
  let saved: WifiChange = {};
  const thing = `Wi-Fi ${ban} ${network.networkId}`;
  const [error] = await sendOrLook({
    name: { thing, wish: change },
    async send(): Promise<ServiceResult<unknown>> {
      const errors = await sendChange(ban, network, change);
      saved = halvesOf(change, (half) => !errors[half]);
      // Also after a half success: a dead password must be neither shown nor shared.
      if (saved.ssid || saved.passphrase) recordChange(thing, ban, network, saved);
      const failures = Object.values(errors).filter((error) => error !== undefined);
      const failure = failures.find(mayHaveArrived) ?? failures[0];
      return failure ? [failure, undefined] : [undefined, saved];
    },
    look: () => lookAtGateway(ban),
    isMade(networks) {
      const seen = inNetworks(networks, network.networkId);
      saved = halvesOf(change, (half) => seen?.[half] === change[half]);
      return isEqual(saved, change);
    },
    renew: () => loadGatewayStatus(ban),
  });
  // Speed tests and the gateway's page tell the home's Wi-Fi by its name.
  if (change.ssid) {
    refreshSpeedTestMetaData();
    refreshInternetLanderData();
  }
  if (!error) return [undefined, change];
  return [mayHaveArrived(error) ? new NotConfirmed() : new NotSaved(saved, error), undefined];
}
