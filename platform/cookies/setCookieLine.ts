/*
 * Turns one `Set-Cookie` line into a cookie: the part before the first semicolon gives name and
 * value, the rest are attributes read in turn, and unknown ones are passed over.
 */
import type { Cookie } from "./types";

/** Reads a `Set-Cookie` line; nothing when it names no cookie. */
export function parseSetCookie(line: string): Cookie | undefined {
  const [pair = "", ...attributes] = line.split(";");
  const [name, value] = splitAtFirst(pair, "=");
  if (!name || value === undefined) return undefined;

  const cookie: Cookie = { name, value };
  for (const attribute of attributes) {
    const [key, text = ""] = splitAtFirst(attribute, "=");
    switch (key.toLowerCase()) {
      case "domain":
        // The leading dot goes, so ".Shop.example" becomes "shop.example", the form that the
        // memory jar compares hosts with.
        cookie.domain = text.replace(/^\./, "").toLowerCase() || undefined;
        break;
      case "path":
        cookie.path = text.startsWith("/") ? text : undefined;
        break;
      case "expires":
        // Many servers write "01-Jan-2027", which phones read only without the hyphens.
        cookie.expires ??= isoDate(Date.parse(text.replace(/(\d)-([a-z]{3})-(\d)/i, "$1 $2 $3")));
        break;
      case "max-age":
        // Stands above "Expires", wherever in the line.
        cookie.expires = isoDate(Date.now() + Number(text) * 1000);
        break;
      case "secure":
        cookie.secure = true;
        break;
      case "httponly":
        cookie.httpOnly = true;
        break;
    }
  }
  return cookie;
}

/**
 * Cuts at the first mark only, so "session=abc.def==" keeps the value "abc.def==". Without the
 * mark the second element is absent, which lets the caller tell "flag" from "flag=".
 */
export function splitAtFirst(text: string, mark: string): [string, string?] {
  const at = text.indexOf(mark);
  return at < 0 ? [text.trim()] : [text.slice(0, at).trim(), text.slice(at + 1).trim()];
}

/**
 * `toISOString` throws on an invalid date, so an unreadable time becomes undefined instead.
 */
function isoDate(timeMs: number): string | undefined {
  return Number.isNaN(timeMs) ? undefined : new Date(timeMs).toISOString();
}
