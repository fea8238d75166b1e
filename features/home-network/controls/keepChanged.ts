import { keepConfirmed } from "@quarvel/core/sending";
import { getAppDispatch } from "@quarvel/core/store";
import {
  type HomeThing,
  readingOfThing,
  refreshInternetLanderData,
  reloadLists,
  setDeviceGroupSelectedBan,
  THING_LISTS,
  type ThingList,
} from "@quarvel/features/home-network/household";

/** Has the screens that show a list of a home's things ask for it again. */
export const ASK_AGAIN: Record<ThingList, () => unknown> = {
  home: reloadLists,
  groups: () => getAppDispatch()(setDeviceGroupSelectedBan(null)),
  cards: refreshInternetLanderData,
};

interface Change<Thing> {
  /** As in the change's name. */
  thing: string;
  ban: string;
  isMade(thing: Thing): boolean | undefined;
  /** What is new of it, with the id by which it is listed. */
  changed: Partial<Thing> & HomeThing;
}

/** After a yes: a device, a line, a profile or a group stays as it was changed, wherever it is listed. */
export function keepChanged<Thing>({ thing, ban, isMade, changed }: Change<Thing>): void {
  for (const list of THING_LISTS)
    void keepConfirmed<Thing>({
      thing,
      reading: readingOfThing(list, ban, changed),
      isMade,
      lay: (found) => ({ ...found, ...changed }),
      askAgain: ASK_AGAIN[list],
    });
}
