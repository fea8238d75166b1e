import { logger } from "@quarvel/core/logger";
import { isRecord } from "@quarvel/core/utils/pure";

const STYLE_NAME = /style|^fill$/i;
const HARMLESS_CALLS = /\b(rgba?|hsla?|calc|(linear|radial)-gradient|(translate|scale|rotate|skew)[XYZ]?)\(/g;

/** In browsers a style can load a picture too, by functions of many names and spellings: only known ones stay. */
export function withHarmlessStyles(value: unknown, isStyle = false): unknown {
  if (typeof value === "string") {
    if (!isStyle || !/[(\\]/.test(value.replace(HARMLESS_CALLS, " "))) return value;
    logger.error("A layout's style may not load anything");
    return undefined;
  }
  if (Array.isArray(value)) return value.map((item) => withHarmlessStyles(item, isStyle));
  if (!isRecord(value)) return value;
  return Object.fromEntries(
    Object.entries(value).map(([name, item]) => [
      name,
      withHarmlessStyles(item, isStyle || STYLE_NAME.test(name)),
    ]),
  );
}
