import { logger } from "@quarvel/core/logger";
import { isOwnHost } from "@quarvel/core/network";
import { isRecord, parseHtmlEntities } from "@quarvel/core/utils/pure";

/** Only ever drawn as words, so that they may speak of any site. */
const WORDS = new Set([
  "text",
  "title",
  "subtitle",
  "label",
  "items",
  "accessibilityLabel",
  "accessibilityHint",
]);

/** Where an absolute address begins for a browser, which reads "\" as "/". */
const ADDRESS = /(?:https?:|[\\/]{2})[^\s"'<>()]*/gi;

/** Says whether a text leads to a host that is none of ours. */
export function leadsAway(text: string): boolean {
  // Browsers leave white space out of an address, and markup may spell its signs in another way.
  const addresses =
    parseHtmlEntities(text)
      .replace(/[\t\n\r]/g, "")
      .match(ADDRESS) ?? [];
  return addresses.some((address) => {
    const url = address.replaceAll("\\", "/");
    return !isOwnHost(/^https?:/i.test(url) ? url : `https:${url}`);
  });
}

/**
 * What a component is given may be loaded at once: a picture, a video, a style's background. Its address could carry
 * the customer's data to any host, so only those to our own hosts stay.
 */
export function withOwnAddresses(name: string, value: unknown): unknown {
  if (typeof value === "string") {
    if (WORDS.has(name) || !leadsAway(value)) return value;
    logger.error(`A layout may not load '${name}' from another host`);
    return undefined;
  }
  if (Array.isArray(value)) return value.map((item) => withOwnAddresses(name, item));
  if (!isRecord(value)) return value;
  return Object.fromEntries(Object.entries(value).map(([key, item]) => [key, withOwnAddresses(key, item)]));
}
