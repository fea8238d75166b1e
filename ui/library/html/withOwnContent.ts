import { appConfig } from "@quarvel/core/config";
import { ownOrigins } from "@quarvel/core/network";
import { parseWebAddress } from "@quarvel/core/utils/urls";

/** What a page loads tells its host that it is being read, and by whom: only the carrier may know. */
export function withOwnContent(html: string): string {
  const own = [...ownOrigins(), parseWebAddress(appConfig.assetHostUrl)?.origin, "data:"].join(" ");
  const policy = `default-src 'none'; img-src ${own}; media-src ${own}; font-src ${own}; style-src 'unsafe-inline' ${own}`;
  const doctype = /^\s*<!doctype[^>]*>/i.exec(html)?.[0] ?? "";
  const rule = `<meta http-equiv="Content-Security-Policy" content="${policy}">`;
  return doctype + rule + html.slice(doctype.length);
}
