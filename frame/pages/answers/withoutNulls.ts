import { isRecord } from "@quarvel/core/utils/pure";

/** What pages are built of. In other lists, a chart's values for one, a gap keeps its place. */
const BUILDING_LISTS = [
  "sections",
  "subSections",
  "cards",
  "wcCards",
  "consumedEvents",
  "actions",
  "children",
];

/** Values that the app only passes on, to the server or to a layout's own state: there `null` says something. */
const PASSED_ON = ["apiParams", "args", "initialStateData"];

/** Fields that tell by being there: a card with this one has failed, whether it names an icon or not. */
const MARKS = ["errorIconName"];

/** The back end writes `null` for what is absent. */
export function withoutNulls(value: unknown, name = ""): unknown {
  if (PASSED_ON.includes(name)) return value;
  if (Array.isArray(value)) {
    const items = BUILDING_LISTS.includes(name) ? value.filter((item) => item !== null) : value;
    return items.map((item) => withoutNulls(item));
  }
  if (!isRecord(value)) return value;
  return Object.fromEntries(
    Object.entries(value)
      .filter(([key, field]) => field !== null || MARKS.includes(key))
      .map(([key, field]) => [key, withoutNulls(field, key)]),
  );
}
