// Several cookies of one answer arrive as one text, joined by commas; their dates hold commas too.
// A new cookie begins where a name and "=" follow.
const BEFORE_ANY_NAME = /,\s*(?=[^\s=;,]+=)/;
/** Misses names with other characters than letters, digits and "_". */
const BEFORE_PLAIN_NAME = /,\s*(?=\w+=)/;

export const splitCookies = (text: string, isFixEnabled = true): string[] =>
  text ? text.split(isFixEnabled ? BEFORE_ANY_NAME : BEFORE_PLAIN_NAME) : [];
