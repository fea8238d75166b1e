import { API_ROUTES, appConfig } from "@quarvel/core/config";
import { logger } from "@quarvel/core/logger";
import { getErrorCode, mayHaveArrived, network, RequestMethod } from "@quarvel/core/network";
import { sendOrLook } from "@quarvel/core/sending";
import { isRecord, type ServiceResult, until } from "@quarvel/core/utils/pure";
import type { DeviceGroupsAnswer, Group, NewGroup } from "@quarvel/features/device-groups/names";
import { isStored } from "@quarvel/features/home-network/controls";
import {
  profileDevicesDispatch,
  refreshDeviceAndProfileData,
  setDeviceGroupSelectedBan,
} from "@quarvel/features/home-network/household";
import { ConnectedDeviceStatus } from "@quarvel/features/home-network/names";
import { hasSameMembers, wholeGroup } from "./rules";

export type GroupsResult = ServiceResult<DeviceGroupsAnswer>;

type Route = keyof typeof API_ROUTES.DEVICE_GROUPS;
type Options = Parameters<typeof network.sendRequest>[2];

/** The answer is about the home that was asked for, whether or not it says so. */
async function ask(route: Route, ban: string, options: Options): Promise<GroupsResult> {
  const path = `/${appConfig.microServiceEndpoint}${API_ROUTES.DEVICE_GROUPS[route]}`;
  const [error, answer] = await until(network.sendRequest<unknown>(appConfig.brenlowBaseUrl, path, options));
  if (error) {
    logger.error(`${route} failed`, getErrorCode(error, "GROUPS"));
    return [error, undefined];
  }
  const payload = typeof answer.payload === "string" ? parsed(answer.payload) : answer.payload;
  return isAnswer(payload)
    ? [undefined, { ban, ...payload }]
    : [new Error("The answer named no groups"), undefined];
}

function parsed(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch (error) {
    logger.error("Failed to parse payload:", getErrorCode(error, "GROUPS"));
  }
}

const isAnswer = (payload: unknown): payload is Partial<DeviceGroupsAnswer> =>
  isRecord(payload) && ("ban" in payload || "manageDeviceGroups" in payload);

async function change<Body extends { ban: string }>(
  route: Route,
  bodyParams: Body,
  isMade: (groups: Group[]) => boolean,
  once?: string,
): Promise<GroupsResult> {
  const { ban } = bodyParams;
  const options = { requestMethod: RequestMethod.POST, bodyParams, needsPayload: true, retryCount: 0 };
  const result = await sendOrLook({
    name: { thing: once ?? `device group ${ban} ${route}`, wish: JSON.stringify(bodyParams) },
    send: () => ask(route, ban, options),
    look: () => getDeviceGroups(ban),
    isMade: ({ manageDeviceGroups }) => isMade((manageDeviceGroups?.deviceGroups ?? []).map(wholeGroup)),
    once: !!once,
  });
  const [error] = result;
  if (error && mayHaveArrived(error)) {
    // The screens ask for their groups again.
    profileDevicesDispatch(setDeviceGroupSelectedBan(null));
    void refreshDeviceAndProfileData();
  }
  return result;
}

const isPaused = (groups: Group[], id: string) =>
  groups.find((group) => group.id === id)?.status === ConnectedDeviceStatus.PAUSED;

const holds = (stored: Group, { name, imageName, downtimes, ...members }: Group) =>
  isStored(stored, { name, imageName, downtimes }) && hasSameMembers(stored, members);

export const getDeviceGroups = (ban: string) => ask("deviceGroups", ban, { queryParams: { ban } });
export const createDeviceGroup = (group: NewGroup) =>
  change(
    "createDeviceGroup",
    group,
    (groups) => groups.some(({ name }) => name === group.name),
    `device group ${group.ban} ${group.name}`,
  );
export const updateDeviceGroup = (group: Group) =>
  change("updateDeviceGroup", group, (groups) =>
    groups.some((stored) => stored.id === group.id && holds(stored, wholeGroup(group))),
  );
export const deleteDeviceGroup = ({ id, ban }: Group) =>
  change("deleteDeviceGroup", { id, ban }, (groups) => groups.every((group) => group.id !== id));
export const resumeDeviceGroup = ({ id, ban }: Group) =>
  change("resumeDeviceGroup", { id, ban }, (groups) => !isPaused(groups, id));
/** For so many minutes, or `UNTIL_RESUMED`. */
export const pauseDeviceGroup = ({ id, ban }: Group, duration: number) =>
  change("pauseDeviceGroup", { id, duration, ban }, (groups) => isPaused(groups, id));
