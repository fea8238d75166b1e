const ESCAPES: Record<string, string> = { n: "\n", r: "\r", t: "\t" };

/** The server's editors write a line break as a backslash and an "n". */
export const unescapeCommonEscapes = (text = "") =>
  text.replace(/\\([nrt])/g, (_, letter: string) => ESCAPES[letter] ?? "");

/** What the share sheet is given; nothing when there is nothing to say. */
export function invitationOf(message: string | undefined, link = "") {
  const parts = [unescapeCommonEscapes(message).trim(), link.trim()].filter(Boolean);
  return parts.length > 0 ? { title: parts[0], message: parts.join("\n") } : undefined;
}
