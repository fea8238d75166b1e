import { keepConfirmed, withConfirmed } from "@quarvel/core/sending";
import type { DeviceGroupsAnswer, Group, GroupDevice } from "@quarvel/features/device-groups/names";
import { ASK_AGAIN } from "@quarvel/features/home-network/controls";
import { wholeDevice, withConfirmedThings } from "@quarvel/features/home-network/household";

/** The answers that list groups: the service's, and those of the server's cards. */
const LISTS = ["groups", "cards"] as const;
type GroupList = (typeof LISTS)[number];

const readingOf = (list: GroupList, ban: string) => `${list} ${ban}`;

interface GroupsChange {
  /** As in the change's name. */
  thing: string;
  ban: string;
  isMade(groups: Group[]): boolean | undefined;
  lay(groups: Group[]): Group[];
}

/** After a yes: a home's groups stay as they were changed, wherever they are listed. */
export function keepGroupChange({ ban, ...change }: GroupsChange): void {
  for (const list of LISTS)
    void keepConfirmed<Group[]>({ ...change, reading: readingOf(list, ban), askAgain: ASK_AGAIN[list] });
}

export const withGroupChanges = <Listed extends Group>(list: GroupList, ban: string, groups: Listed[]) =>
  withConfirmed<Group[]>(readingOf(list, ban), groups) as Listed[];

/** An answer as it was read, with what was confirmed since of its groups and devices. */
export function withConfirmedGroups(list: GroupList, answer: DeviceGroupsAnswer): DeviceGroupsAnswer {
  const { ban, manageDeviceGroups, devices } = answer;
  const groups = manageDeviceGroups?.deviceGroups;
  const listed = devices?.devices?.map(wholeDevice<GroupDevice>);
  return {
    ...answer,
    ...(groups && {
      manageDeviceGroups: { ...manageDeviceGroups, deviceGroups: withGroupChanges(list, ban, groups) },
    }),
    ...(listed && { devices: { ...devices, devices: withConfirmedThings(list, ban, listed) } }),
  };
}
