import { API_ROUTES, appConfig } from "@quarvel/core/config";
import { logger } from "@quarvel/core/logger";
import { getErrorCode, mayHaveArrived, network, RequestMethod } from "@quarvel/core/network";
import { isRecord, type ServiceResult, until } from "@quarvel/core/utils/pure";
import type { DeviceGroupsAnswer, Group, NewGroup } from "@quarvel/features/device-groups/names";
import {
  profileDevicesDispatch,
  refreshDeviceAndProfileData,
  setDeviceGroupSelectedBan,
} from "@quarvel/features/home-network/household";

export type GroupsResult = ServiceResult<DeviceGroupsAnswer>;

type Route = keyof typeof API_ROUTES.DEVICE_GROUPS;
type Options = Parameters<typeof network.sendRequest>[2];

async function ask(route: Route, options: Options): Promise<GroupsResult> {
  const path = `/${appConfig.microServiceEndpoint}${API_ROUTES.DEVICE_GROUPS[route]}`;
  const [error, answer] = await until(network.sendRequest<unknown>(appConfig.brenlowBaseUrl, path, options));
  if (error) {
    logger.error(`${route} failed`, getErrorCode(error, "GROUPS"));
    return [error, undefined];
  }
  const payload = typeof answer.payload === "string" ? parsed(answer.payload) : answer.payload;
  return isAnswer(payload) ? [undefined, payload] : [new Error("The answer named no home"), undefined];
}

function parsed(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch (error) {
    logger.error("Failed to parse payload:", getErrorCode(error, "GROUPS"));
  }
}

const isAnswer = (payload: unknown): payload is DeviceGroupsAnswer =>
  isRecord(payload) && typeof payload.ban === "string";

async function change(route: Route, bodyParams: object): Promise<GroupsResult> {
  const result = await ask(route, { requestMethod: RequestMethod.POST, bodyParams, retryCount: 0 });
  const [error] = result;
  // A change whose answer was lost may have been made all the same: the screens ask for their groups again.
  if (error && mayHaveArrived(error)) {
    profileDevicesDispatch(setDeviceGroupSelectedBan(null));
    refreshDeviceAndProfileData();
  }
  return result;
}

export const getDeviceGroups = (ban: string) => ask("deviceGroups", { queryParams: { ban } });
export const createDeviceGroup = (group: NewGroup) => change("createDeviceGroup", group);
export const updateDeviceGroup = (group: Group) => change("updateDeviceGroup", group);
export const deleteDeviceGroup = ({ id, ban }: Group) => change("deleteDeviceGroup", { id, ban });
export const resumeDeviceGroup = ({ id, ban }: Group) => change("resumeDeviceGroup", { id, ban });
/** For so many minutes, or `UNTIL_RESUMED`. */
export const pauseDeviceGroup = ({ id, ban }: Group, duration: number) =>
  change("pauseDeviceGroup", { id, duration, ban });
