import { keepConfirmed } from "@quarvel/core/sending";
import { getAppDispatch } from "@quarvel/core/store";
import { isRecord } from "@quarvel/core/utils/pure";
import {
  type HomeThing,
  readingOfThing,
  refreshCardsQuietly,
  refreshQuietly,
  setDeviceGroupSelectedBan,
  THING_LISTS,
  type ThingList,
} from "@quarvel/features/home-network/household";

/** Has what shows a list of a home's things ask for it again: the other lists and cards are as old by then. */
export const ASK_AGAIN: Record<ThingList, () => unknown> = {
  home: refreshQuietly,
  groups: () => getAppDispatch()(setDeviceGroupSelectedBan(null)),
  cards: refreshCardsQuietly,
};

interface Change<Thing> {
  /** As in the change's name. */
  thing: string;
  ban: string;
  isMade(thing: Thing): boolean | undefined;
  /** What is new of it, with the id by which it is listed. */
  changed: Partial<Thing> & HomeThing;
  /** Has what else tells of it ask anew. */
  askOthers?: () => unknown;
}

const IDS: string[] = ["macId", "ctn", "id"] satisfies (keyof HomeThing)[];

/** Cards tell less of a thing than its home does, and would seem to lack the change for ever. */
const tellsOf = (changed: object, found: unknown) =>
  isRecord(found) && Object.keys(changed).some((key) => !IDS.includes(key) && key in found);

/** After a yes: a device, a line, a profile or a group stays as it was changed, wherever it is listed. */
export function keepChanged<Thing>({ thing, ban, isMade, changed, askOthers }: Change<Thing>): void {
  for (const list of THING_LISTS)
    void keepConfirmed<Thing>({
      thing,
      reading: readingOfThing(list, ban, changed),
      isMade: (found) => (list === "home" || tellsOf(changed, found) ? isMade(found) : undefined),
      lay: (found) => ({ ...found, ...changed }),
      askAgain() {
        ASK_AGAIN[list]();
        if (list === "home") askOthers?.();
      },
    });
}
