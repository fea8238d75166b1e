import { logger } from "@quarvel/core/logger";
import { isOwnHost } from "@quarvel/core/network";
import { isRecord } from "@quarvel/core/utils/pure";

// A layout writes the addresses of what it shows, and could put the customer's data into them.

/** Signs that browsers drop or read as a slash, and the one that ends an address inside a style. */
const ODD_SIGNS = /^\s|[\\"]|[^ -\uffff]/;
const NAMES_A_HOST = /^([a-z][a-z\d+.-]*:|\/\/)/i;

/** A layout's pictures and videos come from our own hosts alone. */
export function isOwnAddress(address: string): boolean {
  return !ODD_SIGNS.test(address) && (!NAMES_A_HOST.test(address) || isOwnHost(address));
}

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
