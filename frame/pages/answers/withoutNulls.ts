import { isRecord } from "@quarvel/core/utils/pure";

/** Values that the app only passes on, to the server or to a layout's own state: there `null` says something. */
const PASSED_ON = ["apiParams", "args", "initialStateData"];

/** Fields that tell by being there: a card with this one has failed, whether it names an icon or not. */
const MARKS = ["errorIconName"];

/** The back end writes `null` for what is absent. */
export function withoutNulls(value: unknown, name = ""): unknown {
  if (PASSED_ON.includes(name)) return value;
  if (Array.isArray(value)) {
    // A record that is missing among others is absent. Among numbers, a chart's values for one, a gap keeps its place.
    const isOfRecords = value.every((item) => item === null || isRecord(item));
    const items = isOfRecords ? value.filter((item) => item !== null) : value;
    return items.map((item) => withoutNulls(item));
  }
  if (!isRecord(value)) return value;
  return Object.fromEntries(
    Object.entries(value)
      .filter(([key, field]) => field !== null || MARKS.includes(key))
      .map(([key, field]) => [key, withoutNulls(field, key)]),
  );
}
