import { isRecord } from "@quarvel/core/utils/pure";

/** Values that the app only passes on, to the server or to a layout's own state: there `null` says something. */
const PASSED_ON = ["apiParams", "args", "initialStateData"];

/**
 * Fields that say something by `null`: a card with the first has failed, whether it names an icon or not, and the
 * native router's others keep an address on the web.
 */
const MARKS = ["errorIconName", "exactMatch", "prefixMatch"];

/** The back end writes `null` for what is absent. Answers can be large: what was just parsed is changed, not copied. */
export function withoutNulls(value: unknown, name = ""): unknown {
  if (PASSED_ON.includes(name)) return value;
  if (Array.isArray(value)) {
    // What is missing among records or texts is absent. Among numbers, a chart's values for one, a gap keeps its place.
    const items = value.some(Number.isFinite) ? value : value.filter((item) => item !== null);
    return items.map((item) => withoutNulls(item));
  }
  if (!isRecord(value)) return value;
  for (const key in value) {
    const field = value[key];
    if (typeof field !== "object") continue;
    if (field) value[key] = withoutNulls(field, key);
    else if (!MARKS.includes(key)) delete value[key];
  }
  return value;
}
