/*
 * Sends the changes a customer makes to a device or line: block, priority, VPN, link to a line,
 * name and type. They are described to `changeInHome` or `isAccepted` by the request, by how to
 * find the device or line in a home (`find`) and by how to tell there that the change holds
 * (`isMade`), so a lost answer can be settled by reading the home. Failures surface differently:
 * `blockedDevice` throws, `blockMobilityDevice` and `prioritizeDevice` give false, and the others
 * return the error as the first element.
 */
import { API_ROUTES } from "@quarvel/core/config";
import { logger } from "@quarvel/core/logger";
import { ask, RequestMethod, tell } from "@quarvel/core/network";
import { type AppDispatch, getAppDispatch, getAppSelector } from "@quarvel/core/store";
import { getErrorMessage, isRecord, type ServiceResult, until } from "@quarvel/core/utils/pure";
import { getAccountInfo, selectBanOfDevice, setStatusDevice } from "@quarvel/features/home-network/household";
import {
  ConnectedDeviceStatus,
  type ConnectedDevices,
  DeviceAssociationAction,
  type NetworkDevice,
  normalizeDeviceType,
} from "@quarvel/features/home-network/names";
import { refreshInternetUsage } from "@quarvel/features/home-network/usage-data";
import {
  changeInHome,
  deviceIn,
  isAccepted,
  isBlocked,
  lineIn,
  type Switch,
  thingInHome,
} from "./changeInHome";
import { keepChanged } from "./keepChanged";

const { DOMIVO } = API_ROUTES;
const POST = { requestMethod: RequestMethod.POST };

/** Blocks a device, or unblocks a blocked one. False when the back end refuses; a failed request rejects. */
export async function blockedDevice(
  currentStatus: ConnectedDeviceStatus,
  macId: string,
  dispatch: AppDispatch,
  ban = "",
): Promise<boolean> {
  // Whatever isn't Blocked gets blocked, a paused device included. "Active" sends true and ends as
  // Blocked; "Blocked" sends false and ends as Active.
  const isBlock = currentStatus !== ConnectedDeviceStatus.BLOCKED;
  const status = isBlock ? ConnectedDeviceStatus.BLOCKED : ConnectedDeviceStatus.ACTIVE;
  const [error, isDone] = await until(
    isAccepted(
      DOMIVO.blockDevice,
      { data: isBlock, id: macId, ban },
      {
        ban,
        thing: `block of device ${macId}`,
        find: deviceIn(macId),
        isMade: isBlocked(isBlock),
        changed: { macId, status, pausedUntil: undefined },
      },
    ),
  );
  if (error) {
    logger.error(`Error occured while setting block status: ${getErrorMessage(error)}`);
    throw error;
  }
  // A refusal leaves the store as it was.
  if (isDone) dispatch(setStatusDevice({ macId, ban, status }));
  return isDone;
}

/**
 * False stands for a refusal and a failure alike; `onError` is called for the failure alone.
 * Unlike `blockedDevice`, this function dispatches no new status to the store itself.
 */
export async function blockMobilityDevice(
  data: Switch,
  ctn: string,
  ban = "",
  onError?: (error: Error) => void,
): Promise<boolean> {
  const isBlock = data === "true";
  const status = isBlock ? ConnectedDeviceStatus.BLOCKED : ConnectedDeviceStatus.ACTIVE;
  const [error, isDone] = await until(
    isAccepted(
      DOMIVO.blockMobilityDevice,
      { data, ctn, ban },
      {
        ban,
        thing: `block of line ${ctn}`,
        find: lineIn(ctn),
        isMade: isBlocked(isBlock),
        changed: { ctn, status, pausedUntil: undefined },
      },
    ),
  );
  if (!error) return isDone;
  logger.error(`Error occured while setting mobility block status: ${getErrorMessage(error)}`);
  onError?.(error);
  return false;
}

export interface PriorityAnswer {
  /** MAC addresses, after the change. */
  prioritizedDevices?: string[];
}

/** Gives a device priority or takes it away. Storing it is the caller's business. */
export async function setPriority(
  isOn: boolean,
  macId: string,
  ban: string,
): Promise<ServiceResult<unknown>> {
  const queryParams = { data: `${isOn}`, id: macId, ban };
  const options = { isChange: true, needsPayload: true, queryParams };
  const result = await changeInHome({
    ban,
    thing: `priority of device ${macId}`,
    wish: [DOMIVO.prioritizeDevice, queryParams],
    send: () => ask<PriorityAnswer>(DOMIVO.prioritizeDevice, options, () => true),
    // Refused means that the list contradicts the wish. Asked to turn priority on, a list without
    // `macId` gives false !== true, a refusal; asked to turn it off, the same list gives false !==
    // false, a yes.
    isRefusal: ({ prioritizedDevices = [] }) => prioritizedDevices.includes(macId) !== isOn,
    find: deviceIn(macId),
    // A home that leaves `isPriority` out counts as saying no, which confirms a removal.
    isMade: ({ isPriority = false }) => isPriority === isOn,
    changed: { macId, isPriority: isOn },
  });
  const [error] = result;
  if (error) logger.error(`Error occured while setting prioritize status: ${getErrorMessage(error)}`);
  return result;
}

/** True only when the new state was confirmed. */
export async function prioritizeDevice(flag: Switch, macId: string, ban = ""): Promise<boolean> {
  // A refusal comes back as an error too, so the lack of one is enough.
  const [error] = await setPriority(flag === "true", macId, ban);
  return !error;
}

type VpnAction = "enable" | "disable";
export type DeviceVpn = Pick<NetworkDevice, "vpnProfileId" | "vpnLocation">;

/** Until the lists name the profile: the answer need not. */
const UNNAMED_VPN = "on";

/**
 * Calls `keepChanged` itself instead of passing `changed` along, because the profile's id is known
 * only from the answer, if at all. The caller gets the answer without the placeholder, so a VPN
 * that is on may come back as `{}`.
 */
export async function postDeviceVPN(
  ban: string,
  macId: string,
  action: VpnAction,
): Promise<ServiceResult<DeviceVpn>> {
  const queryParams = { ban, macId, action };
  const isOn = action === "enable";
  const thing = `VPN of device ${macId}`;
  // Compares presence, not identity: the placeholder counts as a profile just as a real id does.
  const isMade = ({ vpnProfileId }: DeviceVpn) => Boolean(vpnProfileId) === isOn;
  const [error, answer] = await changeInHome({
    ban,
    thing,
    wish: [DOMIVO.enableVpn, queryParams],
    send: () => tell(DOMIVO.enableVpn, { ...POST, needsPayload: true, queryParams }),
    find: deviceIn(macId),
    isMade,
  });
  if (error) {
    logger.info(`Error occured while post device vpn ${action}: ${getErrorMessage(error)}`);
    return [error, undefined];
  }
  const vpn: DeviceVpn = isRecord(answer) ? answer : {};
  const { vpnProfileId = UNNAMED_VPN, vpnLocation } = vpn;
  // When the VPN goes off, both fields are named as undefined, so that the old profile and
  // location count as changed as well.
  const changed = isOn ? { vpnProfileId, vpnLocation } : { vpnProfileId: undefined, vpnLocation: undefined };
  keepChanged<DeviceVpn>({ thing: thingInHome(ban, thing), ban, isMade, changed: { macId, ...changed } });
  return [undefined, vpn];
}

/** Tells the back end that a device on the Wi-Fi and a line are the same phone, or no longer. */
export async function associateMobilityDevice(
  action: DeviceAssociationAction,
  macId: string,
  ctn: string,
): Promise<ServiceResult<unknown>> {
  // The caller names no home: the `ban` found for the device is used, else that of the internet
  // account.
  const isLink = action === DeviceAssociationAction.GROUP;
  const queryParams = { action, macId, ctn };
  const result = await changeInHome({
    thing: `line of device ${macId}`,
    wish: [DOMIVO.associateMobilityDevice, queryParams],
    send: () => tell(DOMIVO.associateMobilityDevice, { ...POST, queryParams }),
    ban: getAppSelector(selectBanOfDevice(macId)) ?? getAccountInfo().internetAccountBan,
    // A home that tells of no links at all would seem to refuse each.
    find: (home) => (!isLink || hasLinks(home) ? deviceIn(macId)(home) : undefined),
    // An unlink also counts as made when the device is linked to a different line: the comparison
    // is false, and so is `isLink`.
    isMade: ({ associatedCtn }) => (associatedCtn === ctn) === isLink,
    changed: { macId, associatedCtn: isLink ? ctn : undefined },
  });
  if (result[0])
    logger.info(`Error occured while associating mobility device: ${getErrorMessage(result[0])}`);
  return result;
}

/**
 * One linked device is enough to show that the home reports links. An unlink does without this
 * test, since a missing link is just what it looks for.
 */
const hasLinks = ({ devices = [] }: ConnectedDevices) => devices.some(({ associatedCtn }) => associatedCtn);

export interface DeviceChange {
  ban: string;
  macAddress: string;
  /** What is empty or left out stays as it is. */
  name?: string;
  deviceType?: string;
}

/**
 * Spreading an empty string or undefined adds no key, so `changed` holds only what was asked for.
 * With the name "Studio" and no type, the kept change has no `type` that could overwrite the old
 * one.
 */
export const updateDeviceNameAndType = (change: DeviceChange): Promise<ServiceResult<unknown>> =>
  changeInHome({
    ban: change.ban,
    thing: `name of device ${change.macAddress}`,
    wish: [DOMIVO.updateDeviceNameAndType, change],
    send: () => tell(DOMIVO.updateDeviceNameAndType, { queryParams: { ...change } }),
    find: deviceIn(change.macAddress),
    // Has three outcomes. A different name or type gives false, a match gives true, and a home
    // that tells no type gives undefined, which neither confirms nor denies. A name or type that
    // wasn't asked for isn't compared.
    isMade({ name, type }) {
      if (change.name && change.name !== name) return false;
      if (!change.deviceType) return true;
      return type ? normalizeDeviceType(type) === normalizeDeviceType(change.deviceType) : undefined;
    },
    changed: {
      macId: change.macAddress,
      ...(change.name && { name: change.name }),
      ...(change.deviceType && { type: change.deviceType }),
    },
    askOthers: () => getAppDispatch()(refreshInternetUsage()),
  });
