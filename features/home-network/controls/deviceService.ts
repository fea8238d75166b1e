import { API_ROUTES } from "@quarvel/core/config";
import { logger } from "@quarvel/core/logger";
import { ask, RequestMethod, tell } from "@quarvel/core/network";
import { type AppDispatch, getAppSelector } from "@quarvel/core/store";
import { getErrorMessage, isRecord, type ServiceResult, until } from "@quarvel/core/utils/pure";
import { getAccountInfo, selectBanOfDevice, setStatusDevice } from "@quarvel/features/home-network/household";
import {
  ConnectedDeviceStatus,
  type ConnectedDevices,
  DeviceAssociationAction,
  type NetworkDevice,
  normalizeDeviceType,
} from "@quarvel/features/home-network/names";
import { changeInHome, deviceIn, isAccepted, isBlocked, lineIn, type Switch } from "./request";

const { DOMIVO } = API_ROUTES;
const POST = { requestMethod: RequestMethod.POST };

/** Blocks a device, or unblocks a blocked one. False when the back end refuses; a failed request rejects. */
export async function blockedDevice(
  currentStatus: ConnectedDeviceStatus,
  macId: string,
  dispatch: AppDispatch,
  ban = "",
): Promise<boolean> {
  const isBlock = currentStatus !== ConnectedDeviceStatus.BLOCKED;
  const [error, isDone] = await until(
    isAccepted(
      DOMIVO.blockDevice,
      { data: isBlock, id: macId, ban },
      { ban, find: deviceIn(macId), isMade: isBlocked(isBlock) },
    ),
  );
  if (error) {
    logger.error(`Error occured while setting block status: ${getErrorMessage(error)}`);
    throw error;
  }
  const status = isBlock ? ConnectedDeviceStatus.BLOCKED : ConnectedDeviceStatus.ACTIVE;
  if (isDone) dispatch(setStatusDevice({ macId, status }));
  return isDone;
}

export async function blockMobilityDevice(
  data: Switch,
  ctn: string,
  ban = "",
  onError?: (error: Error) => void,
): Promise<boolean> {
  const [error, isDone] = await until(
    isAccepted(
      DOMIVO.blockMobilityDevice,
      { data, ctn, ban },
      { ban, find: lineIn(ctn), isMade: isBlocked(data === "true") },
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

/** True only when the answer confirms the new state. Storing it is the caller's business. */
export async function prioritizeDevice(flag: Switch, macId: string, ban = ""): Promise<boolean> {
  const isOn = flag === "true";
  async function send(): Promise<ServiceResult<boolean>> {
    const options = { isChange: true, needsPayload: true, queryParams: { data: flag, id: macId, ban } };
    const [error, answer] = await ask<PriorityAnswer>(DOMIVO.prioritizeDevice, options, () => true);
    if (error) return [error, undefined];
    return [undefined, Boolean(answer.prioritizedDevices?.includes(macId)) === isOn];
  }
  const [error, isDone] = await changeInHome(send, {
    ban,
    find: deviceIn(macId),
    isMade: ({ isPriority = false }) => isPriority === isOn,
  });
  if (error) logger.error(`Error occured while setting prioritize status: ${getErrorMessage(error)}`);
  return Boolean(isDone);
}

type VpnAction = "enable" | "disable";
export type DeviceVpn = Pick<NetworkDevice, "vpnProfileId" | "vpnLocation">;

/** The answer need not name the profile: the lists do. */
export async function postDeviceVPN(
  ban: string,
  macId: string,
  action: VpnAction,
): Promise<ServiceResult<DeviceVpn>> {
  const options = { ...POST, needsPayload: true, queryParams: { ban, macId, action } };
  const [error, answer] = await changeInHome(() => tell(DOMIVO.enableVpn, options), {
    ban,
    find: deviceIn(macId),
    isMade: ({ vpnProfileId }) => Boolean(vpnProfileId) === (action === "enable"),
  });
  if (!error) return [undefined, isRecord(answer) ? answer : {}];
  logger.info(`Error occured while post device vpn ${action}: ${getErrorMessage(error)}`);
  return [error, undefined];
}

/** Tells the back end that a device on the Wi-Fi and a line are the same phone, or no longer. */
export async function associateMobilityDevice(
  action: DeviceAssociationAction,
  macId: string,
  ctn: string,
): Promise<ServiceResult<unknown>> {
  const isLink = action === DeviceAssociationAction.GROUP;
  const options = { ...POST, queryParams: { action, macId, ctn } };
  const result = await changeInHome(() => tell(DOMIVO.associateMobilityDevice, options), {
    ban: getAppSelector(selectBanOfDevice(macId)) ?? getAccountInfo().internetAccountBan,
    // A home that tells of no links at all would seem to refuse each.
    find: (home) => (!isLink || hasLinks(home) ? deviceIn(macId)(home) : undefined),
    isMade: ({ associatedCtn }) => (associatedCtn === ctn) === isLink,
  });
  if (result[0])
    logger.info(`Error occured while associating mobility device: ${getErrorMessage(result[0])}`);
  return result;
}

const hasLinks = ({ devices = [] }: ConnectedDevices) => devices.some(({ associatedCtn }) => associatedCtn);

export interface DeviceChange {
  ban: string;
  macAddress: string;
  /** What is empty or left out stays as it is. */
  name?: string;
  deviceType?: string;
}

export const updateDeviceNameAndType = (change: DeviceChange): Promise<ServiceResult<unknown>> =>
  changeInHome(() => tell(DOMIVO.updateDeviceNameAndType, { queryParams: { ...change } }), {
    ban: change.ban,
    find: deviceIn(change.macAddress),
    isMade: ({ name, type = "" }) =>
      (!change.name || change.name === name) &&
      (!change.deviceType || normalizeDeviceType(change.deviceType) === normalizeDeviceType(type)),
  });
