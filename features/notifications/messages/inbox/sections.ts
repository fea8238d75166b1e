/*
 * Groups messages by how far back they lie in the customer's calendar. Each message gets its time
 * once, the list is sorted by it, and a single pass cuts the sorted list into runs that share a
 * key.
 */
import { type CalendarDay, Tempo } from "@quarvel/core/utils/pure";
import type { MessageCenterMessage } from "../answers";
import { timeOf } from "../times";

export const DateSectionsKeys = {
  TODAY: "today",
  YESTERDAY: "yesterday",
  THIS_WEEK: "thisWeek",
  THIS_MONTH: "thisMonth",
  OLDER: "older",
} as const;
export type DateSectionsKeys = (typeof DateSectionsKeys)[keyof typeof DateSectionsKeys];

export interface MessageCenterSection {
  key: DateSectionsKeys;
  data: MessageCenterMessage[];
}

/** How many days of the customer's calendar each section reaches back. */
const REACH: [DateSectionsKeys, number][] = [
  [DateSectionsKeys.TODAY, 0],
  [DateSectionsKeys.YESTERDAY, 1],
  [DateSectionsKeys.THIS_WEEK, 6],
  [DateSectionsKeys.THIS_MONTH, 29],
];

/** The newest first, and no empty section. A message without a usable time stands last. */
export function buildSectionsFromMessages(
  messages: MessageCenterMessage[],
  today: CalendarDay,
): MessageCenterSection[] {
  // With today the 15th, the sections start on the 15th, the 14th, the 9th, and 29 days back.
  const starts = REACH.map(([key, days]) => ({ key, start: Tempo(Tempo.addDays(today, -days)).valueOf() }));
  // The map makes a new array, so sorting in place leaves the caller's list as it was.
  const dated = messages
    .map((message) => ({ message, time: timeOf(message.sentAt) ?? 0 }))
    .sort((one, other) => other.time - one.time);

  const sections: MessageCenterSection[] = [];
  for (const { message, time } of dated) {
    // REACH runs from the nearest start to the farthest, so the first match is the narrowest
    // section. A time later than today still falls under today.
    const key = starts.find(({ start }) => time >= start)?.key ?? DateSectionsKeys.OLDER;
    const last = sections.at(-1);
    // Comparing with the last section is enough because the times descend; unsorted input would
    // repeat a key.
    if (last?.key === key) last.data.push(message);
    else sections.push({ key, data: [message] });
  }
  return sections;
}
