/*
 * Condenses call and text records into the rows of a summary. `prepareCallTextDetails` makes one
 * row for each line, direction and other number; `filterCallTextDetails` takes those rows, picks
 * one direction or joins both, and cuts the list to the most frequent. The second step relies on
 * the directions that the first has put in upper case.
 */
import { getFormattedUSPhoneNumber } from "@quarvel/core/utils/pure";
import { MAX_DISPLAY_ITEMS_IN_SUMMARY, UsageTabKeyEnum, WirelessUsageType } from "./constants";
import type { LineUsagePoint } from "./wirelessDays";

/** The calls or texts between one line and one other number. */
export interface CallTextDetail {
  date: number;
  usageType: WirelessUsageType;
  phoneNumber: string;
  partyNumber: string;
  lineNickName: string;
  direction: string;
  count: number;
}

export type LineNames = Record<string, string | undefined>;

/**
 * The number is trimmed for the lookup; an empty name counts as none.
 */
export const lineNameOf = (names: LineNames, phoneNumber: string) =>
  names[phoneNumber.trim()] || getFormattedUSPhoneNumber(phoneNumber, false);

/** The first of each key stays and gets the others' counts. */
function merged(details: CallTextDetail[], keyOf: (detail: CallTextDetail) => string): CallTextDetail[] {
  const byKey = new Map<string, CallTextDetail>();
  for (const detail of details) {
    const key = keyOf(detail);
    const first = byKey.get(key);
    // Adds into a copy, so the caller's details keep their own counts.
    byKey.set(key, first ? { ...first, count: first.count + detail.count } : detail);
  }
  return [...byKey.values()];
}

export function prepareCallTextDetails(
  records: LineUsagePoint[],
  usageType: WirelessUsageType,
  names: LineNames,
): CallTextDetail[] {
  // A voice record counts as one call whatever its value, so three calls to one number merge to 3;
  // other types add up their values.
  const details = records.map(({ date, phoneNumber, partyNumber, direction, value }) => ({
    date,
    usageType,
    phoneNumber,
    partyNumber: getFormattedUSPhoneNumber(partyNumber, false),
    lineNickName: lineNameOf(names, phoneNumber),
    direction: direction?.toUpperCase() || UsageTabKeyEnum.INCOMING,
    count: usageType === WirelessUsageType.VOICE ? 1 : value,
  }));
  return merged(
    details,
    ({ phoneNumber, direction, partyNumber }) => `${phoneNumber}|${direction}|${partyNumber}`,
  );
}

/** The most frequent ones of a direction, or of both together. */
export function filterCallTextDetails(details: CallTextDetail[], tabKey: UsageTabKeyEnum): CallTextDetail[] {
  // Three incoming and two outgoing with one number make 5 under TOP. Both branches build a new
  // array, so the sort below leaves `details` in its order.
  const listed =
    tabKey === UsageTabKeyEnum.TOP
      ? merged(details, ({ phoneNumber, partyNumber }) => `${phoneNumber}|${partyNumber}`)
      : details.filter(({ direction }) => direction === tabKey);
  return listed.sort((one, other) => other.count - one.count).slice(0, MAX_DISPLAY_ITEMS_IN_SUMMARY);
}
