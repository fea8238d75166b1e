import { API_ROUTES } from "@quarvel/core/config";
import { logger } from "@quarvel/core/logger";
import { RequestMethod } from "@quarvel/core/network";
import type { AppDispatch } from "@quarvel/core/store";
import { getErrorMessage, isRecord, type ServiceResult, until } from "@quarvel/core/utils/pure";
import { setStatusDevice } from "@quarvel/features/home-network/household";
import {
  ConnectedDeviceStatus,
  type DeviceAssociationAction,
  type NetworkDevice,
} from "@quarvel/features/home-network/names";
import { isAccepted, isBlocked, requestChange, type Switch } from "./request";

const { DOMIVO } = API_ROUTES;

/** Blocks a device, or unblocks a blocked one. False when the back end refuses; a failed request rejects. */
export async function blockedDevice(
  currentStatus: ConnectedDeviceStatus,
  macId: string,
  dispatch: AppDispatch,
  ban = "",
): Promise<boolean> {
  const isBlock = currentStatus !== ConnectedDeviceStatus.BLOCKED;
  const [error, isDone] = await until(
    isAccepted(DOMIVO.blockDevice, { data: isBlock, id: macId, ban }, isBlocked(macId, isBlock)),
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
    isAccepted(DOMIVO.blockMobilityDevice, { data, ctn, ban }, isBlocked(ctn, data === "true")),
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
  const [error, answer] = await until(
    requestChange<PriorityAnswer>(DOMIVO.prioritizeDevice, { queryParams: { data: flag, id: macId, ban } }),
  );
  if (error) {
    logger.error(`Error occured while setting prioritize status: ${getErrorMessage(error)}`);
    return false;
  }
  return Boolean(answer.payload.prioritizedDevices?.includes(macId)) === (flag === "true");
}

type VpnAction = "enable" | "disable";
export type DeviceVpn = Pick<NetworkDevice, "macId" | "vpnProfileId" | "vpnLocation">;

export async function postDeviceVPN(
  ban: string,
  macId: string,
  action: VpnAction,
): Promise<ServiceResult<DeviceVpn>> {
  const result = await post<DeviceVpn>(DOMIVO.enableVpn, { ban, macId, action });
  if (result[0]) logger.info(`Error occured while post device vpn ${action}: ${getErrorMessage(result[0])}`);
  return result;
}

/** Tells the back end that a device on the Wi-Fi and a line are the same phone, or no longer. */
export async function associateMobilityDevice(
  action: DeviceAssociationAction,
  macId: string,
  ctn: string,
): Promise<ServiceResult<unknown>> {
  const result = await post(DOMIVO.associateMobilityDevice, { action, macId, ctn });
  if (result[0])
    logger.info(`Error occured while associating mobility device: ${getErrorMessage(result[0])}`);
  return result;
}

export interface DeviceChange {
  ban: string;
  macAddress: string;
  /** What is empty or left out stays as it is. */
  name?: string;
  deviceType?: string;
}

export const updateDeviceNameAndType = (change: DeviceChange): Promise<ServiceResult<unknown>> =>
  answerOf(requestChange(DOMIVO.updateDeviceNameAndType, { queryParams: { ...change } }));

const post = <Answer>(route: string, queryParams: Record<string, string>) =>
  answerOf(requestChange<Answer>(route, { requestMethod: RequestMethod.POST, queryParams }));

async function answerOf<Answer>(sent: Promise<{ payload: Answer }>): Promise<ServiceResult<Answer>> {
  const [error, answer] = await until(sent);
  if (error) return [error, undefined];
  return isRecord(answer.payload)
    ? [undefined, answer.payload]
    : [new Error("The answer was empty"), undefined];
}
