/** An id where it is given, and where "url(#…)" or a link points to it. */
const ID = /(\sid\s*=\s*["']|url\(\s*["']?#|href\s*=\s*["']#)/g;

/**
 * In browsers all drawings share the document's ids, and the first gradient or clip of a name serves them all:
 * with its colours, or with none when it stands on a hidden page.
 */
export const withOwnIds = (xml: string, prefix: string): string =>
  xml.replace(ID, (start) => `${start}${prefix}-`);
