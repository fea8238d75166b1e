import { API_ROUTES, appConfig } from "@quarvel/core/config";
import { logger } from "@quarvel/core/logger";
import { getErrorCode, network, RequestMethod, servicePath } from "@quarvel/core/network";
import { sendOrLook } from "@quarvel/core/sending";
import { isRecord, type ServiceResult, until } from "@quarvel/core/utils/pure";
import type { DeviceGroupsAnswer, Group, NewGroup } from "@quarvel/features/device-groups/names";
import {
  forgetPausesOf,
  isPauseMade,
  isStored,
  standingAfter,
} from "@quarvel/features/home-network/controls";
import {
  profileDevicesDispatch,
  refreshDeviceAndProfileData,
  setDeviceGroupSelectedBan,
} from "@quarvel/features/home-network/household";
import { keepGroupChange, withConfirmedGroups } from "./confirmedGroups";
import { hasSameMembers, wholeGroup } from "./rules";

type GroupsResult = ServiceResult<DeviceGroupsAnswer>;

type Route = keyof typeof API_ROUTES.DEVICE_GROUPS;
type Options = Parameters<typeof network.sendRequest>[2];

/** The answer is about the home that was asked for, whether or not it says so. */
async function ask(route: Route, ban: string, options: Options): Promise<GroupsResult> {
  const path = servicePath(API_ROUTES.DEVICE_GROUPS[route]);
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

export async function getDeviceGroups(ban: string): Promise<GroupsResult> {
  const [error, answer] = await ask("deviceGroups", ban, { queryParams: { ban } });
  return error ? [error, undefined] : [undefined, withConfirmedGroups("groups", answer)];
}

const post = <Body extends { ban: string }>(route: Route, bodyParams: Body) =>
  ask(route, bodyParams.ban, {
    requestMethod: RequestMethod.POST,
    bodyParams,
    needsPayload: true,
    retryCount: 0,
  });

/** A change to a home's groups, and what they look like after it. */
export interface GroupRequest {
  ban: string;
  /** The group by its id, or its pause. A new one is known by its name. */
  thing: string;
  wish: unknown;
  send: () => Promise<GroupsResult>;
  /** `before` are the groups before the first try. */
  isMade: (groups: Group[], before?: Group[]) => boolean | undefined;
  before?: Group[];
  once?: boolean;
  /** Older groups with the change in them. `told` are those of its answer. */
  lay: (groups: Group[], told: Group[]) => Group[];
  /** Whom it pauses or resumes. */
  members?: Pick<Group, "devices" | "mobilityDevices">;
}

export async function sendGroupRequest({
  ban,
  thing,
  wish,
  send,
  isMade,
  before,
  once,
  lay,
  members,
}: GroupRequest): Promise<GroupsResult> {
  const name = { thing: `device group ${ban} ${thing}`, wish };
  const result = await sendOrLook({
    name,
    send,
    look: () => getDeviceGroups(ban),
    isMade({ manageDeviceGroups }, earlier) {
      // A home that lists no groups has none when the first one is made. Of others it tells nothing.
      const groups = manageDeviceGroups?.deviceGroups ?? (once ? [] : undefined);
      return groups && isMade(groups.map(wholeGroup), earlier?.manageDeviceGroups?.deviceGroups);
    },
    before: before && { ban, manageDeviceGroups: { deviceGroups: before } },
    once,
    renew() {
      // The screens ask for their groups again.
      profileDevicesDispatch(setDeviceGroupSelectedBan(null));
      void refreshDeviceAndProfileData();
    },
  });
  const [error, answer] = result;
  if (!error) {
    forgetPausesOf(ban, members);
    keepGroupChange({
      thing: name.thing,
      ban,
      isMade: (groups) => isMade(groups.map(wholeGroup), before),
      lay: (groups) => lay(groups, answer.manageDeviceGroups?.deviceGroups ?? []),
    });
  }
  return result;
}

const holds = (stored: Group, { name, imageName, downtimes, ...members }: Group) =>
  isStored(stored, { name, imageName, downtimes }) && hasSameMembers(stored, members);

/** `listed` are the groups that the home had before. */
export function createDeviceGroup(group: NewGroup, listed: Group[]): Promise<GroupsResult> {
  // By an earlier try, whose answer was lost. What was added to the form since is an update of it.
  let made: Group | undefined;
  return sendGroupRequest({
    ban: group.ban,
    thing: `new ${group.name}`,
    wish: "create",
    send: () =>
      made ? post("updateDeviceGroup", { ...made, ...group }) : post("createDeviceGroup", { ...group }),
    isMade(groups, before = []) {
      made = groups.find(
        ({ id, name }) => name === group.name && !before.some((earlier) => earlier.id === id),
      );
      return made !== undefined && holds(made, wholeGroup({ ...made, ...group }));
    },
    before: listed,
    once: true,
    lay: (groups, told) => [
      ...groups,
      ...told.filter(({ id, name }) => name === group.name && !groups.some((known) => known.id === id)),
    ],
  });
}

/** Of a group that is not listed any more nobody can tell. */
function requestOf(
  route: Route,
  body: Pick<Group, "id" | "ban">,
  isMade: (group: Group) => boolean,
  changed: Partial<Group>,
  wish: object = body,
): GroupRequest {
  const { id, ban } = body;
  return {
    ban,
    thing: id,
    wish: [route, wish],
    send: () => post(route, body),
    isMade(groups) {
      const group = groups.find((listed) => listed.id === id);
      return group && isMade(group);
    },
    lay: (groups) => groups.map((group) => (group.id === id ? { ...group, ...changed } : group)),
  };
}

export function updateOf(group: Group): GroupRequest {
  const wished = wholeGroup(group);
  const { name, imageName, downtimes, devices, mobilityDevices } = wished;
  // Whether it is paused may change between two tries, and is not asked for.
  const wish = { name, imageName, downtimes, devices, mobilityDevices };
  return requestOf("updateDeviceGroup", wished, (stored) => holds(stored, wished), wish, wish);
}

export const deletionOf = ({ id, ban }: Group): GroupRequest => ({
  ban,
  thing: id,
  wish: "delete",
  send: () => post("deleteDeviceGroup", { id, ban }),
  isMade: (groups) => groups.every((group) => group.id !== id),
  lay: (groups) => groups.filter((group) => group.id !== id),
});

/** A save that is confirmed says nothing of a pause whose answer was lost. */
const ofPause = (members: Group, request: GroupRequest): GroupRequest => ({
  ...request,
  thing: `pause of ${request.thing}`,
  members,
});

/** For so many minutes, or `UNTIL_RESUMED`. */
export function pauseOf(group: Group, duration: number): GroupRequest {
  const { id, ban } = group;
  const body = { id, duration, ban };
  return ofPause(
    group,
    requestOf("pauseDeviceGroup", body, isPauseMade(true, duration), standingAfter(duration)),
  );
}

export const resumeOf = (group: Group): GroupRequest =>
  ofPause(
    group,
    requestOf("resumeDeviceGroup", { id: group.id, ban: group.ban }, isPauseMade(false), standingAfter("")),
  );
