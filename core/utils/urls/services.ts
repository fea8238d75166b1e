import { SERVICES_PATH } from "@quarvel/core/config";

const SERVICE = new RegExp(`(^|[/\\\\=])${SERVICES_PATH.slice(1)}([/\\\\?#&;]|$)`, "i");
const MOST_ENCODINGS = 5;

/** An address, or a part of one, as servers and browsers read it in the end, without the signs that they drop. */
export function plainAddress(address: string): string {
  let text = address;
  for (let times = 0; times < MOST_ENCODINGS; times++) {
    text = text.replace(/%([\da-f]{2})/gi, (_, code) => String.fromCharCode(Number.parseInt(code, 16)));
  }
  return text.replace(/[^!-~]/g, "");
}

/** Whether a link leads to another place of its own page, as a table of contents does. */
export function leadsWithin(url: string, page: string): boolean {
  const [address = "", place] = url.split("#");
  return place !== undefined && plainAddress(address) === plainAddress(page.split("#")[0] ?? "");
}

/**
 * Whether an address leads to a service of the back end, or brings one along for the page that it leads to.
 * To open it could already change something: such a request looks like one of the app's own.
 */
export const leadsToService = (address: string | undefined): boolean =>
  SERVICE.test(plainAddress(address ?? ""));
